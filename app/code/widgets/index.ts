// The interface kit: every screen of the studio takes its buttons, dialogs and bubbles from here.
import '../../styles/base.css'
import '../../styles/widgets.css'

export { cancelCountdown, countdown, hushTips, say } from './bubble'
export * from './buttons'
export * from './modals'
export { initTooltips } from './tooltips'
