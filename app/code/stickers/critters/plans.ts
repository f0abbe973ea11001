// The five body plans. All drawing is theirs: a species only names its plan and gives it settings.
import type { Pen } from '../kit'
import { birdLooks, drawBird } from './bird'
import type { BirdSettings } from './bird/settings'
import { bugLooks, drawBug } from './bug'
import type { BugSettings } from './bug/settings'
import { drawFish, fishLooks } from './fish'
import type { FishSettings } from './fish/settings'
import type { Look } from './kit'
import { drawOdd, oddLooks } from './one-offs'
import type { OddSettings } from './one-offs/settings'
import { drawQuad, quadLooks } from './quad'
import type { QuadSettings } from './quad/settings'

interface SettingsByPlan {
  quad: QuadSettings
  bird: BirdSettings
  fish: FishSettings
  odd: OddSettings
  bug: BugSettings
}

/** Settings that name no plan are four-legged. */
export type CritterSettings = SettingsByPlan[keyof SettingsByPlan]

/** One species. Its records are shared with its family, so nothing writes into it. */
export type CritterSpec = CritterSettings & {
  /** Stored in movies and named in story scripts: it never changes. */
  id: string
  name: string
}

interface BodyPlan<Settings> {
  /** Paints the animal on an empty sheet: '' asks for the plain picture, else it is one of `looks`. */
  draw(g: Pen, spec: Settings, look: string): void
  looks(spec: Settings): readonly Look[]
}

const PLANS: { [Plan in keyof SettingsByPlan]: BodyPlan<SettingsByPlan[Plan]> } = {
  quad: { draw: drawQuad, looks: quadLooks },
  bird: { draw: drawBird, looks: birdLooks },
  fish: { draw: drawFish, looks: fishLooks },
  odd: { draw: drawOdd, looks: oddLooks },
  bug: { draw: drawBug, looks: bugLooks },
}

export const planOf = (spec: CritterSettings): BodyPlan<CritterSettings> => PLANS[spec.plan ?? 'quad']
