import { CURRENCY_FORMAT_CHF, CURRENCY_FORMAT_EUR } from '../../engine/currencies'
import { getDispatchModel } from '../../engine/profiles'
import { usesChfForSwissHail } from '../../engine/rates'
import type { CurrencyFormat, SettingsInput } from '../../engine/types'
import type { JobPayload } from '../../records/types/estimate'

/** Only where the job's currency is not that of its region; a principal's job is in his. */
export function getCurrencyOverride(
  { jobType, parkCurrencyCode, profileId }: JobPayload,
  settings: SettingsInput,
  isForPrincipal: boolean,
): CurrencyFormat | undefined {
  if (isForPrincipal) return undefined
  if (jobType === 'PARKSCHADEN') {
    return parkCurrencyCode === 'EUR' ? CURRENCY_FORMAT_EUR : undefined
  }
  if (getDispatchModel(profileId) === 'bvat') return CURRENCY_FORMAT_EUR
  return usesChfForSwissHail(profileId, settings) ? CURRENCY_FORMAT_CHF : undefined
}
