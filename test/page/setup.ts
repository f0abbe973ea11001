// Every page test draws with the studio's own fonts and finds the packaged files where the page does.
import '../../app/styles/fonts.css'

const base = document.createElement('base')
base.href = '/app/'
document.head.prepend(base)
