// Application menus that were set up before this folder was called scripts/ still start the studio from here.
import '../scripts/start.mjs'
