// Ancient Rome and Greece, in two tables.
import './places'
import './belongings'
