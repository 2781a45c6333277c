import { getDefaultHailPricingMode } from '../../engine/hail/hailPricingModes'
import { getProfilesForRegion } from '../../engine/profiles'
import { getDefaultProfileId } from '../../engine/regions/regionDefaults'
import { getSelectedCustomer } from '../../jobs/jobCustomer'
import { settleOwnReport, withoutPrincipal } from '../../jobs/ownReports/ownReport'
import { RATE_FIELDS } from '../../jobs/saving/pinRates'
import { findPrincipal } from '../../jobs/subWork/principalSeries'
import { useJobList } from '../../lists/loadEstimatesList'
import { formatSubReportNumber } from '../../records/subWork/subReportNumber'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { JobPayload } from '../../records/types/estimate'
import type { OpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { changedFields } from '../../utils/changedFields'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'

/** The discount is that of the customer, the other rates are those of whoever bills the job. */
const OWN_RATES = RATE_FIELDS.filter((name) => name !== 'discountUsed')

const WORK = ['panels', 'customPanels', 'demontageItems'] as const satisfies (keyof JobPayload)[]

/** Work that was entered is counted in the units of its tariff. */
const isWithoutWork = ({ currentEstimate, untouchedEstimate, currentEstimateId }: OpenJob) =>
  currentEstimateId === null &&
  WORK.every((name) => currentEstimate[name] === untouchedEstimate[name])

/** How the workshops of his country count hail. */
function takeTariff({ rateSnapshot = {} }: AuftraggeberRecord): JobPayload {
  const { region, defaultProfileId = '' } = rateSnapshot
  const own = useSettings.getState().region ?? 'CH'
  const isKnown = getProfilesForRegion(region).some(({ id }) => id === defaultProfileId)
  return {
    ...(isKnown &&
      defaultProfileId !== getDefaultProfileId(own) && { profileId: defaultProfileId }),
    ...(region !== own && { hailPricingMode: getDefaultHailPricingMode(region) }),
  }
}

const takeParking = (
  { parkPricingMode }: JobPayload,
  { rateSnapshot }: AuftraggeberRecord,
): JobPayload => ({
  parkCurrencyCode: rateSnapshot?.currency,
  parkPricingMode: parkPricingMode === 'ITEMIZED' ? 'ITEMIZED' : 'FLAT',
})

/** The number that the next save will give, unless somebody else is quicker. */
function foreseeNumber({ actualRapportPrefix, subRapportCounter = 0 }: AuftraggeberRecord) {
  if (!actualRapportPrefix) return ''
  const { jobs = [] } = useJobList.getState()
  const taken = new Set(jobs.map(({ reportNumber }) => reportNumber))
  let counter = subRapportCounter + 1
  while (taken.has(formatSubReportNumber(actualRapportPrefix, counter))) counter += 1
  return formatSubReportNumber(actualRapportPrefix, counter)
}

/** Of which kind the document was before a principal was chosen. */
let before: { session: number; documentType: JobPayload['documentType'] } | undefined

/** The entries as if no principal had been chosen. */
export function dropPrincipal(open: OpenJob): JobPayload {
  const { currentEstimate: job, untouchedEstimate: untouched, session } = open
  if (!job.subJobOrigin) return job
  const known = before?.session === session ? before.documentType : undefined
  const rates = OWN_RATES.map((name) => [name, job[name] ?? untouched[name]])
  const restored = patchFields(
    withoutPrincipal(job, findPrincipal(job.subJobOrigin.auftraggeberId)),
    {
      documentType: known ?? 'arbeitsrapport',
      ...pickFields(untouched, ['reportNumber', 'parkCurrencyCode']),
      ...(isWithoutWork(open) &&
        pickFields(untouched, ['profileId', 'hailPricingMode', 'parkPricingMode'])),
      ...(open.openRecord && Object.fromEntries(rates)),
    },
  )
  const isUntouched = Object.keys(changedFields(untouched, restored)).length === 0
  return isUntouched ? untouched : restored
}

/** The entries as a report for a principal. Nothing is stored and no number given out by it. */
export function takePrincipal(open: OpenJob, principal: AuftraggeberRecord): JobPayload {
  const own = dropPrincipal(open)
  before = { session: open.session, documentType: own.documentType }
  const report = patchFields<JobPayload>(own, {
    documentType: 'sub_arbeitsrapport',
    reportNumber: foreseeNumber(principal),
    ...(own.jobType === 'PARKSCHADEN' && takeParking(own, principal)),
    ...(own.jobType !== 'PARKSCHADEN' && isWithoutWork(open) && takeTariff(principal)),
    ...(open.openRecord && Object.fromEntries(OWN_RATES.map((name) => [name, undefined]))),
  })
  const customer = getSelectedCustomer(
    { ...open, currentEstimate: report },
    useMasterLists.getState().customers,
  )
  return settleOwnReport(report, principal, customer)
}
