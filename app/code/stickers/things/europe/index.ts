// A journey through old Europe, in two tables.
import './coaches'
import './sights'
