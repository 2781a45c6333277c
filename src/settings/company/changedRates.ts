import { formatMoney } from '../../engine/format'
import { getRegionCurrency, isEuEngineRegion } from '../../engine/regions/regions'
import type { Maybe } from '../../engine/types'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'

/** What an hour of removal costs where the business has no rate of its own for it. */
export function getUsualRemovalRate({ region = 'CH', bvatAwRate, hourlyRate }: AppSettings) {
  const usual = region === 'AT' ? 160 : 145
  return (isEuEngineRegion(region) && region !== 'AT' && bvatAwRate) || hourlyRate || usual
}

/** Named by what counts with it: in Austria and Belgium their own tariff, elsewhere the Swiss lists. */
export function getHourlyRateLabel(region: Maybe<string>) {
  if (region === 'AU') return 'ansatzAuLabel'
  if (region === 'AT' || region === 'BE') return 'ansatzAusbeulLabel'
  return isEuEngineRegion(region) ? 'ansatzLabelEu' : 'ansatzLabel'
}

/** In the order in which the settings show them. */
const RATES = [
  ['hourlyRate', 'ansatzAusbeulLabel'],
  ['bvatAwRate', 'ansatzBvatLabel'],
  ['parkschadenAnsatz', 'ansatzParkschadenLabel'],
  ['demontageAnsatz', 'ansatzDemontageLabel'],
] as const

/** One line for each rate of the business that it won't have any longer. */
export function listChangedRates(before: AppSettings, after: AppSettings, t: TextTable) {
  const write = (rate: number | null | undefined, { region }: AppSettings) =>
    rate ? formatMoney(rate, getRegionCurrency(region)) : '–'
  const labour = RATES.flatMap(([field, label]) => {
    const rate = before[field] || undefined
    const next = field === 'demontageAnsatz' ? getUsualRemovalRate(after) : after[field]
    const isKept = !rate || rate === next
    return isKept ? [] : [`${t[label]}: ${write(rate, before)} → ${write(next, after)}`]
  })
  const isTaxKept = !before.vatRate || before.vatRate === after.vatRate
  return isTaxKept ? labour : [...labour, `${t.vatRate}: ${before.vatRate}% → ${after.vatRate}%`]
}
