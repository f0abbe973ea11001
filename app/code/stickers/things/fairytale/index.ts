// The things of the old fairy tales, in three tables.
import './feasts'
import './places'
import './wonders'
