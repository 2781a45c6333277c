import { PARK_PANELS } from '../../engine/parking/parkCatalogue'
import { trimmedText } from '../../engine/values'
import { getFullLabel } from '../../locales/getFullLabel'
import { translateKey } from '../../locales/translateKey'
import type { LabelTable, TextTable } from '../../locales/types'
import { matchesWords } from '../search/matchesWords'

export type DiagramPanel = { panelId: string; isCustom?: true }

/** What the regions of the car drawings stand for. The sills are no hail panels. */
export const DIAGRAM_PANEL_MAP: { readonly [regionId: string]: DiagramPanel } = {
  haube: { panelId: 'hood' },
  'teil-l-v': { panelId: 'fenderFL' },
  'ture-l-v': { panelId: 'doorFL' },
  'ture-l-h': { panelId: 'doorRL' },
  'teil-l-h': { panelId: 'quarterPanelL' },
  'dachrahmen-l': { panelId: 'roofRailL' },
  'sill-l': { panelId: 'schwellerL', isCustom: true },
  dach: { panelId: 'roof' },
  'deckel-oben': { panelId: 'trunkUpper' },
  'deckel-unten': { panelId: 'trunkLower' },
  'dachrahmen-r': { panelId: 'roofRailR' },
  'teil-r-v': { panelId: 'fenderFR' },
  'ture-r-v': { panelId: 'doorFR' },
  'türe-r-v': { panelId: 'doorFR' },
  'ture-r-h': { panelId: 'doorRR' },
  'teil-r-h': { panelId: 'quarterPanelR' },
  'sill-r': { panelId: 'schwellerR', isCustom: true },
}

/** The panel picker's buttons, as the panels lie on the car. */
export const PANEL_PICKER_GROUPS = {
  left: ['fenderFL', 'doorFL', 'doorRL', 'quarterPanelL', 'roofRailL', 'schwellerL'],
  front: ['hood'],
  centre: ['roof', 'trunkUpper', 'trunkLower'],
  right: ['fenderFR', 'doorFR', 'doorRR', 'quarterPanelR', 'roofRailR', 'schwellerR'],
} as const

const SILL_LABELS = new Map([
  ['schwellerL', 'Schweller L'],
  ['schwellerR', 'Schweller R'],
])

/** The name under which parking damages store their panel: German in every language. */
export function getPanelDisplayLabel(panelId: string): string {
  const panel = PARK_PANELS.find(({ id }) => id === panelId)
  return SILL_LABELS.get(panelId) ?? panel?.label ?? panelId
}

/** A sill is stored as a panel that the user named himself. */
export const isCustomParkPanel = (panelId: string) => SILL_LABELS.has(panelId)

/** The short name on the screen. */
export function translateParkPanel(panelId: string, texts: TextTable): string {
  return translateKey(texts, panelId, getPanelDisplayLabel(panelId))
}

const PANEL_IDS = [...PARK_PANELS.map(({ id }) => id), ...SILL_LABELS.keys()]

/** The panel that a damage names, also where somebody typed the name in his own language. */
export function findParkPanelId(panelName: string, texts: TextTable): string | undefined {
  const name = trimmedText(panelName)
  return (
    PANEL_IDS.find((id) => getPanelDisplayLabel(id) === name) ??
    PANEL_IDS.find((id) => translateParkPanel(id, texts) === name)
  )
}

/** As buttons, records and printed pages name it: an Australian "Hood" is a "Bonnet" in print. */
function listNames(panelId: string, texts: TextTable, labels: LabelTable) {
  const stored = getPanelDisplayLabel(panelId)
  const printed = getFullLabel(labels, stored)
  const synonyms = Object.keys(labels).filter((name) => labels[name] === printed)
  return [translateParkPanel(panelId, texts), stored, printed, ...synonyms]
}

/** A name typed in full comes first: "Dach" means the roof, not its rails. */
export function searchParkPanels(search: string, texts: TextTable, labels: LabelTable): string[] {
  const wanted = search.trim().toLowerCase()
  const isHit = (id: string) =>
    // The ids are the names that the trade knows everywhere.
    id.toLowerCase().startsWith(wanted) ||
    listNames(id, texts, labels).some((name) => matchesWords([name], search))
  const isExact = (id: string) =>
    [id, ...listNames(id, texts, labels)].some((name) => name.toLowerCase() === wanted)
  const hits = PANEL_IDS.filter(isHit)
  return [...hits.filter(isExact), ...hits.filter((id) => !isExact(id))]
}
