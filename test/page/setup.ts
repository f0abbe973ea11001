// Every page test draws with the studio's own fonts and styles.
import '../../app/styles/fonts.css'
