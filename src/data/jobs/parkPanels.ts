import { PARK_PANELS } from '../../engine/parking/parkCatalogue'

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
  left: ['fenderFL', 'doorFL', 'doorRL', 'quarterPanelL', 'roofRailL'],
  front: ['hood'],
  centre: ['roof', 'trunkUpper', 'trunkLower'],
  right: ['fenderFR', 'doorFR', 'doorRR', 'quarterPanelR', 'roofRailR'],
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
