// The first code that runs, and little of it, so that the dark cover shows at once. The studio itself takes the
// browser a while to read, and loads behind that.
import '../styles/fonts.css'
import '../styles/base.css'
import '../styles/widgets.css' // every other stylesheet refines these two

void import('./main')

// The studio waits for its fonts, and nothing takes longer to arrive than the emoji: they come while it is read.
for (const font of document.fonts) {
  if (font.family.includes('Noto Color Emoji')) font.load().catch(() => {})
}
