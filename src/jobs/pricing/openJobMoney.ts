import { getMoneyRules, type MoneyRules } from '../../engine/moneyRules'
import type { SettingsInput } from '../../engine/types'
import type { OpenJob } from '../../state/openJob'
import { getSubFlags } from '../subFlags'
import { getCurrencyOverride } from './currencyOverride'

/** Currency and rounding of a job in the editor, as those of the record that the save will write. */
export function getOpenJobMoney(job: OpenJob, settings: SettingsInput): MoneyRules {
  const { currentEstimate: estimatePayload } = job
  const { isSubDevice } = getSubFlags(job)
  const currencyOverride = getCurrencyOverride(estimatePayload, settings, isSubDevice)
  return getMoneyRules({ region: settings.region, currencyOverride, estimatePayload }, 'job')
}
