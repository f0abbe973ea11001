// What a traveller brings home from Europe, in three tables.
import './keepsakes'
import './music'
import './dishes'
