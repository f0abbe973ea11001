// The colour picker: takes the colour under the pointer and hands back to the tool that was in use before.
import { play } from '../audio/effects'
import { H, W } from '../core/config'
import { set, state } from '../model/state'
import { burst } from '../widgets/fx'
import { note } from '../widgets/optionkit'
import { colorAt, registerTool } from '../paint/engine'
import { letters } from './letters'

export const picker = registerTool({
  id: 'picker',
  icon: 'picker',
  label: 'Pick a colour',
  tip: 'Pick up a colour from your picture',
  cursor: () => ({ icon: 'picker', hot: [0.08, 0.92] }),

  down(p) {
    if (p.x < 0 || p.y < 0 || p.x >= W || p.y >= H) {
      play('bonk')
      return
    }
    const color = colorAt(p)
    set('color', color)
    play('plink')
    burst(p.cx, p.cy, { count: 10, colors: [color], shapes: ['dot'], size: 8 })
    if (state.previousTool !== 'picker') set('tool', state.previousTool)
  },

  // Whoever picks a colour for a word may type on.
  key: event => state.previousTool === letters.id && letters.key!(event),

  options(body) {
    body.append(note('Click any colour in your picture to pick it up.'))
  },
})
