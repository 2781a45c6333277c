import type { JobPanel } from '../types/estimate'
import { byContent, byFlag, byNumber, byText, byValue, type Differs } from './fieldChecks'

type PanelField<Value> = {
  /** How a change of what the panel costs is noticed. */
  price?: Differs<JobPanel>
  /** The tariff prices a panel by it. */
  isOfTariff?: true
  /** What a new panel starts with. */
  start?: Value
}

/** All that is to be said of a panel's fields; the compiler asks for the line of a new one. */
export const PANEL_FIELDS: {
  readonly [Name in keyof Required<JobPanel>]: PanelField<JobPanel[Name]>
} = {
  id: {},
  nameKey: {},
  customLabel: { price: byText },
  dentSizes: {
    price: (a, b) =>
      a.dentSizes?.small !== b.dentSizes?.small ||
      a.dentSizes?.medium !== b.dentSizes?.medium ||
      a.dentSizes?.large !== b.dentSizes?.large,
    isOfTariff: true,
    start: { small: 0, medium: 0, large: 0 },
  },
  aluminium: { price: byValue, isOfTariff: true, start: false },
  hfSteel: { price: byValue, isOfTariff: true, start: false },
  glueTech: { price: byValue, isOfTariff: true, start: false },
  vordrucken: { price: byValue, isOfTariff: true, start: false },
  neuTeil: { price: byFlag, isOfTariff: true },
  manualAW: { price: byNumber },
  demontageAW: { price: byNumber },
  manualPrice: { price: byContent },
  manualHours: { price: byContent },
  bvatDentCounts: { price: byContent },
  upexBands: { price: byContent },
  upexPtp: { price: byContent },
  upexTotalDents: { price: byContent },
  upexLargeDents: { price: byContent },
  /** Who repairs the panel changes no price. */
  techniker: {},
}

const NAMES = Object.keys(PANEL_FIELDS) as (keyof JobPanel)[]

export const TARIFF_FIELDS = NAMES.filter((name) => PANEL_FIELDS[name].isOfTariff)

const STARTING_FIELDS = NAMES.filter((name) => PANEL_FIELDS[name].start !== undefined)

/** A panel on which nothing was entered yet. */
export const createPanel = (id: string, nameKey: string): JobPanel => ({
  id,
  nameKey,
  ...Object.fromEntries(STARTING_FIELDS.map((name) => [name, PANEL_FIELDS[name].start])),
})

/** Panels are compared by their place in the list. */
export function panelsDiffer(a: readonly JobPanel[] = [], b: readonly JobPanel[] = []) {
  if (a.length !== b.length) return true
  return a.some((panel, index) => {
    const other = b[index]
    return !other || NAMES.some((name) => PANEL_FIELDS[name].price?.(panel, other, name))
  })
}

/** A list that grew or shrank is a change of price already. */
export function panelTechniciansDiffer(a: readonly JobPanel[] = [], b: readonly JobPanel[] = []) {
  const differs = (panel: JobPanel, index: number) =>
    (panel.techniker ?? '') !== (b[index]?.techniker ?? '')
  return a.length === b.length && a.some(differs)
}
