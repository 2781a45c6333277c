import { hasManualHours } from '../../engine/hail/austrianEngine'
import { BVAT_SIZE_CLASSES } from '../../engine/hail/bvatMatrix'
import { BVAT_COUNT_KEYS } from '../../engine/hail/bvatPanel'
import { getUpexBands } from '../../engine/hail/upexPanel'
import { getDispatchModel } from '../../engine/profiles'
import type { TextTable } from '../../locales/types'
import type { JobPanel } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { getBvatPanelState } from '../shared/bvatPanelState'
import { UPEX_BAND_KEYS } from '../shared/upexBandKeys'

/** In what the grids of the German and the Belgian list differ. */
type Tariff = {
  /** One column for each size of dents. */
  listSizes: (t: TextTable) => readonly string[]
  /** What follows the size where no other sizes stand beside it. */
  sizeUnit: string
  readCount: (panel: JobPanel, column: number) => number | null | undefined
  /** The counts are stored together. */
  setCount: (panel: JobPanel, column: number, count: number) => Partial<JobPanel>
  listHeads: (t: TextTable) => { demontage: string; work: string; unit: string }
}

const bvatCounts = (panel: JobPanel) => getBvatPanelState(panel).counts

const BVAT: Tariff = {
  listSizes: () => BVAT_SIZE_CLASSES.map(String),
  sizeUnit: ' mm',
  readCount: (panel, column) => bvatCounts(panel)[BVAT_COUNT_KEYS[column] ?? 's10'],
  setCount: (panel, column, count) => ({
    bvatDentCounts: { ...bvatCounts(panel), [BVAT_COUNT_KEYS[column] ?? 's10']: count },
  }),
  listHeads: (t) => ({ demontage: t.deMontageAWColumn, work: t.ausbeulenAW, unit: t.aw }),
}

const UPEX: Tariff = {
  listSizes: (t) => [
    t.upexBand10Label,
    t.upexBand20Label,
    t.upexBand30Label,
    t.upexBandOver30Label,
  ],
  sizeUnit: '',
  readCount: (panel, column) => getUpexBands(panel)[UPEX_BAND_KEYS[column] ?? 'c10'],
  setCount(panel, column, count) {
    const { c10, c20, c30, cOver30 } = getUpexBands(panel)
    return { upexBands: { c10, c20, c30, cOver30, [UPEX_BAND_KEYS[column] ?? 'c10']: count } }
  },
  listHeads: (t) => ({
    demontage: t.upexDemontageColumn,
    work: t.upexPdrColumn,
    unit: t.upexUnitLabel,
  }),
}

export const useIsBvat = () =>
  useOpenJob((job) => getDispatchModel(job.currentEstimate.profileId) === 'bvat')

export const useTariff = () => (useIsBvat() ? BVAT : UPEX)

/** Whether there is anything to repair, by the dents or by work units set by hand. */
export function hasWork(panel: JobPanel, isBvat: boolean): boolean {
  const counts = isBvat
    ? Object.values(bvatCounts(panel))
    : UPEX_BAND_KEYS.map((key) => getUpexBands(panel)[key])
  return hasManualHours(panel) || counts.some((count) => (count ?? 0) > 0)
}
