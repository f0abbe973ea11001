// The realm of kings, queens and knights, in three tables.
import './court'
import './castles'
import './arms'
