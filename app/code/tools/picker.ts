// The colour picker: takes the colour under the pointer and hands back to the tool that was in use before.
import { play } from '../audio/effects'
import { rgbToHex } from '../core/colors'
import { H, W } from '../core/config'
import { set, state } from '../core/state'
import { burst } from '../widgets/fx'
import { note } from '../widgets/optionkit'
import { compositeImageData, registerTool } from '../paint/engine'

export const picker = registerTool({
  id: 'picker',
  icon: 'picker',
  label: 'Pick a colour',
  tip: 'Pick up a colour from your picture',
  cursor: () => ({ icon: 'picker', hot: [0.08, 0.92] }),

  down(p) {
    const x = Math.floor(p.x)
    const y = Math.floor(p.y)
    if (x < 0 || y < 0 || x >= W || y >= H) {
      play('bonk')
      return
    }
    const { data } = compositeImageData()
    const at = (y * W + x) * 4
    const color = rgbToHex(data[at], data[at + 1], data[at + 2])
    set('color', color)
    play('plink')
    burst(p.cx, p.cy, { count: 10, colors: [color], shapes: ['dot'], size: 8 })
    if (state.previousTool !== 'picker') set('tool', state.previousTool)
  },

  options(body) {
    body.append(note('Click any colour in your picture to pick it up.'))
  },
})
