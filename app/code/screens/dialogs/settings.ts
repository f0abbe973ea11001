// The grown-ups' corner: the few settings of the studio, behind a button that little hands let go too soon.
import '../../../styles/settings.css'
import type { AppInfo, AppSettings } from '../../../../main/channels'
import { stop } from '../../anim/player'
import { setMasterVolume, setUiVolume } from '../../audio/engine'
import { play, setUiSounds } from '../../audio/effects'
import { setTalk } from '../../audio/voice'
import { APP_NAME, PUBLISHER } from '../../core/config'
import { el } from '../../core/elements'
import { clamp } from '../../core/numbers'
import { isMac } from '../../core/system'
import { stickerCount } from '../../stickers/catalog'
import { button, holdButton, openModal } from '../../widgets'
import { showDataFolder } from './where'

const DEFAULT_VOLUME = 0.9

export function applySettings({ volume = DEFAULT_VOLUME, uiSounds, readAloud }: AppSettings) {
  setMasterVolume(clamp(volume, 0, 1))
  setUiSounds(uiSounds !== false)
  setUiVolume(uiSounds !== false ? 1 : 0)
  setTalk(readAloud !== false)
}

export function openSettings() {
  stop()
  const modal = openModal({
    title: 'Grown-ups only',
    icon: 'gear',
    cls: 'modal--words',
    body: [
      el('div.big-emoji', { text: '🧑‍🔧' }),
      el('p', { text: 'Press and hold the button to open the settings.' }),
    ],
    foot: [
      holdButton({
        icon: 'gear',
        label: 'Hold me',
        cls: 'btn--big btn--sun',
        ms: 1500,
        onDone() {
          modal.close()
          void openGrownUps()
        },
      }),
    ],
  })
}

// ---------------------------------------------------------------- the settings

type Switch = 'uiSounds' | 'readAloud' | 'fullscreen'

let showFullscreen = (_on: boolean) => {}
let watching = false

/** The window may also leave full screen by a key. The shell keeps its listeners for good: one will do. */
function watchFullscreen(show: (on: boolean) => void) {
  showFullscreen = show
  if (watching) return
  watching = true
  mb.app.onFullscreenChanged(on => showFullscreen(on))
  // The browser doesn't notice everything that a desktop does to its window, except for the new size.
  addEventListener('resize', async () => showFullscreen((await mb.app.info()).fullscreen))
}

async function openGrownUps() {
  const [info, stored] = await Promise.all([mb.app.info(), mb.settings.get()])
  let settings: AppSettings = { ...stored, fullscreen: info.fullscreen }
  const change = async (patch: AppSettings) => {
    const stored = await mb.settings.set(patch)
    // The stored choice may differ from how the window stands now.
    settings = { ...stored, fullscreen: settings.fullscreen, ...patch }
    applySettings(settings)
  }
  /** One press after the other, however quick they come: each goes on from what the one before has changed. */
  let last = Promise.resolve()
  const inTurn = (press: () => Promise<void>) => () => {
    last = last.then(press).catch(error => console.error('Could not change the settings:', error))
  }

  const level = el('b.level')
  const volume = () => settings.volume ?? DEFAULT_VOLUME
  const showLevel = () => {
    level.textContent = `${Math.round(volume() * 10)} / 10`
  }
  const step = (by: number) => async () => {
    await change({ volume: clamp(Math.round((volume() + by) * 10) / 10, 0, 1) })
    showLevel()
    play('pop')
  }
  const stepper = (icon: string, by: number) =>
    button({ icon, cls: 'btn--mini', sound: null, onClick: inTurn(step(by)) })
  showLevel()

  const onOff = (key: Switch) => {
    const show = () => {
      const on = settings[key] !== false
      element.querySelector('.label')!.textContent = on ? 'On' : 'Off'
      element.classList.toggle('is-out', !on)
    }
    const flip = async () => {
      const on = settings[key] === false
      await change({ [key]: on })
      if (key === 'fullscreen') await mb.app.setFullscreen(on)
      show()
    }
    const element = button({
      label: 'On',
      cls: 'btn--sky switch',
      sound: 'select',
      onClick: inTurn(flip),
    })
    show()
    return { element, show }
  }
  const fullscreen = onOff('fullscreen')
  watchFullscreen(on => {
    settings = { ...settings, fullscreen: on }
    fullscreen.show()
  })

  const folder = { icon: 'folder', label: 'Open folder', cls: 'btn--sun' }
  openModal({
    title: 'Grown-ups',
    icon: 'gear',
    body: el(
      'div.settings',
      null,
      row('Volume', stepper('minus', -0.1), level, stepper('plus', 0.1)),
      row('Button and brush sounds', onOff('uiSounds').element),
      row('Mibbo talks out loud', onOff('readAloud').element),
      row(`Full screen (${isMac() ? '⌃⌘F' : 'F11'})`, fullscreen.element),
      row(
        'Projects, pictures and videos',
        button({ ...folder, toggles: true, onClick: () => void showDataFolder(info.dataRoot) }),
      ),
      about(info),
    ),
  })
}

const row = (label: string, ...controls: HTMLElement[]) =>
  el('div.row', null, el('span', { text: label }), controls)

/** Texts that a grown-up can select, to copy the folder's path. */
const about = ({ dataRoot, version }: AppInfo) => [
  el(
    'p.fine-print',
    null,
    `Everything is saved automatically in: ${dataRoot}. Pictures and videos go in its "Exports" folder. `,
    'A project can be saved as a single .marblot file from My Stuff, to back it up or move it to another computer.',
  ),
  el(
    'p.fine-print',
    null,
    `${APP_NAME} ${version}, from ${PUBLISHER}. ${stickerCount()} stickers. `,
    'Some stickers use the Noto Color Emoji font and lettering uses open fonts (SIL Open Font License; ',
    'Luckiest Guy and Permanent Marker: Apache License 2.0). ',
    'Videos are made with Mediabunny and its AAC encoder (Mozilla Public License 2.0), which contains parts of ',
    'FFmpeg (GNU Lesser General Public License 2.1), GIFs with gifenc (MIT License). ',
    'Nothing leaves this computer: the app never goes online.',
  ),
]
