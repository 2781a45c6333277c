import { getDispatchModel } from '../profiles'
import type { Maybe, PanelInput, Texts } from '../types'
import { ownEntry } from '../values'

export type HailPanel = {
  id: string
  nameKey: string
  /** New jobs start with the glue technique on these: their inside can't be reached. */
  defaultGlue: boolean
}

function panel(id: string, defaultGlue = false): HailPanel {
  return { id, nameKey: id, defaultGlue }
}

/** The fixed panels of a car in the order in which a new job lists them. */
export const HAIL_PANELS: readonly HailPanel[] = [
  panel('hood'),
  panel('fenderFL'),
  panel('doorFL'),
  panel('doorRL'),
  panel('quarterPanelL', true),
  panel('roofRailL', true),
  panel('roof'),
  panel('trunkUpper'),
  panel('trunkLower'),
  panel('roofRailR', true),
  panel('quarterPanelR', true),
  panel('doorRR'),
  panel('doorFR'),
  panel('fenderFR'),
]

/** What there is to repair of a panel: nothing where a new part takes its place. */
export const getRepairedPanel = (panel: PanelInput): PanelInput => (panel.neuTeil ? {} : panel)

/** The German and the Belgian list price the dents of a new part too, so its row shows them. */
export const billsNewParts = (profileId: Maybe<string>) =>
  ['bvat', 'upex'].includes(getDispatchModel(profileId))

export function translatePanelName(panel: PanelInput, texts: Maybe<Texts>): string {
  return ownEntry(texts, panel.nameKey) || panel.nameKey || ''
}
