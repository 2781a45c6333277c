import { getMoneyRules } from '../../engine/moneyRules'
import { readParkMode } from '../../engine/parking/parkModes'
import { awToMoney } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import type { RoundFn } from '../../engine/types'
import { numberOrZero, sanitizeObjectArray } from '../../engine/values'
import { getCurrentPricing } from '../../jobs/pricing/currentPricing'
import { getParkAnsatz } from '../../jobs/pricing/parkingJobs'
import { surchargeType } from '../../records/jobs/surchargeNames'
import type { JobPayload } from '../../records/types/estimate'
import type { ParkSurcharge } from '../../records/types/parkingPayload'
import type { OpenJob } from '../../state/openJob'
import { shortRandomId } from '../../utils/shortRandomId'
import { listItems } from './parkItemChanges'

/** What a surcharge in percent or work units is reckoned on. */
export type ParkLabour = { awMoney: number; ansatz: number; round: RoundFn }

/** Only there do surcharges follow the work; elsewhere they are plain amounts. */
const isByWork = (job: JobPayload) => readParkMode(job.parkPricingMode) === 'AW_BASED'

export const listSurcharges = (job: JobPayload) =>
  sanitizeObjectArray<ParkSurcharge>(job.parkSurcharges, [])

export function getParkLabour(job: OpenJob): ParkLabour {
  const { currentEstimate: estimatePayload } = job
  const pricing = getCurrentPricing(job)
  const ansatz = getParkAnsatz(estimatePayload, pricing)
  const aw = sum(listItems(estimatePayload).map((item) => numberOrZero(item.awValue)))
  const { round } = getMoneyRules({ region: pricing.settings.region, estimatePayload }, 'job')
  return { awMoney: awToMoney(aw, ansatz), ansatz, round }
}

export function priceSurcharge(surcharge: ParkSurcharge, labour: ParkLabour): ParkSurcharge {
  const { inputMode, percent, awValue } = surcharge
  if (inputMode === 'PERCENT') {
    const priceCHF = labour.round((labour.awMoney * numberOrZero(percent)) / 100)
    return { ...surcharge, priceCHF }
  }
  if (inputMode === 'AW') {
    const priceCHF = labour.round(awToMoney(numberOrZero(awValue), labour.ansatz))
    return { ...surcharge, priceCHF }
  }
  return surcharge
}

/**
 * The changed entries, with surcharges that follow the work at their new price. A change that moves
 * neither work nor rate leaves every stored price as it is.
 */
export function followWork(before: OpenJob, after: JobPayload): JobPayload {
  if (after.jobType !== 'PARKSCHADEN' || !isByWork(after)) return after
  const was = getParkLabour(before)
  const now = getParkLabour({ ...before, currentEstimate: after })
  const isSame = was.awMoney === now.awMoney && was.ansatz === now.ansatz
  if (isSame && isByWork(before.currentEstimate)) return after
  const parkSurcharges = listSurcharges(after).map((surcharge) => priceSurcharge(surcharge, now))
  return { ...after, parkSurcharges }
}

/** Off takes out every entry of the type, on adds one without a price. */
export function toggleSurcharge(surcharges: readonly ParkSurcharge[], type: string) {
  const others = surcharges.filter((surcharge) => surchargeType(surcharge) !== type)
  return others.length < surcharges.length
    ? others
    : [...others, { id: shortRandomId(), type, priceCHF: 0 }]
}
