import type { BvatPanelResult } from '../../engine/hail/bvatPanel'
import type { UpexPanelResult } from '../../engine/hail/upexPanel'
import { type EditorTotals, useJobTotals } from '../jobTotals'

/** What both lists say of a panel. */
export type PanelResult = {
  aw: number
  totalDents: number
  isManual: boolean
  isOutOfTariff: boolean
  /** Of the average dent in mm, by which the German list prices the panel. */
  size?: number | undefined
}

const fromBvat = (result: BvatPanelResult): PanelResult => ({
  aw: result.finalAW,
  totalDents: result.totalDents,
  isManual: result.isManual === true,
  isOutOfTariff: result.outOfRange && !result.isManual,
  size: result.roundedSize,
})

const fromUpex = (result: UpexPanelResult): PanelResult => ({
  aw: result.finalAE,
  totalDents: result.totalDents,
  isManual: result.isManual === true,
  isOutOfTariff: result.outOfRange && !result.isManual,
})

export const listPanelResults = ({ bvat, upex }: EditorTotals): PanelResult[] =>
  bvat?.panelResults.map(fromBvat) ?? upex?.panelResults.map(fromUpex) ?? []

/** By id, since the calculation skips broken entries. */
export function usePanelResult(panelId: string): PanelResult | undefined {
  const { bvat, upex } = useJobTotals()
  const isMeant = (result: { panelId: string | undefined }) => result.panelId === panelId
  const german = bvat?.panelResults.find(isMeant)
  if (german) return fromBvat(german)
  const belgian = upex?.panelResults.find(isMeant)
  return belgian && fromUpex(belgian)
}
