import { expect, test, vi } from 'vitest'
import { dressWindow } from '../../main/desktop/x11'
import { hasDesktop, openDesktop, soon, xprop } from './desktop'

vi.setConfig({ testTimeout: 60_000 })

test.skipIf(!hasDesktop)(
  'the window gets its name, and its icon again whenever that is replaced',
  async () => {
    const { pid, window } = await openDesktop()
    const open = new AbortController()
    const dressing = dressWindow(
      pid,
      'My Studio',
      async () => ({ side: 2, pixels: [5, 6, 7, 8] }),
      open.signal,
    )
    const hasIcon = () => expect(xprop('-id', window, '32c', '_NET_WM_ICON')).toContain('2, 2, 5, 6, 7, 8')
    await soon(hasIcon)
    expect(xprop('-id', window, 'WM_CLASS')).toContain('"my-studio", "My Studio"')
    xprop('-id', window, '-f', '_NET_WM_ICON', '32c', '-set', '_NET_WM_ICON', '1,1,9')
    await soon(hasIcon)
    open.abort()
    await dressing
  },
)
