import { getRateCustomer } from '../../engine/rates'
import { getEffectiveSettings, restoreSubTechnikerName } from '../../jobs/effectiveSettings'
import { getStoredTerms } from '../../jobs/jobCustomer'
import { keepTermsOfJob } from '../../jobs/jobSettings'
import { getDocumentDate } from '../../records/jobs/jobDates'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { resolveEstimateDocumentLanguage, withLanguage } from '../../storage/documentLanguage'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import { renderJobReport } from '../report/renderJobReport'

type Options = {
  /** The customer's report; the insurer's knows no discount. */
  withDiscount: boolean
  isCopy?: boolean
  /** With their bytes. */
  photos: readonly PhotoRecord[]
}

/** The report of a job as it is printed: from whom, to whom and in which language. */
export async function buildJobPage(job: EstimateRecord, options: Options) {
  const ownSettings = keepTermsOfJob(useSettings.getState(), job)
  const { customers, auftraggeber } = useMasterLists.getState()
  const entries = { ...job.estimatePayload }
  const language = resolveEstimateDocumentLanguage(ownSettings, job)
  const texts = await loadDocumentTexts(language)
  const issuer = getEffectiveSettings(job, ownSettings, auftraggeber)
  const unlisted = getStoredTerms(job, ownSettings.region)
  const listed = entries.customerId && customers.find(({ id }) => id === entries.customerId)
  // Old imports name them beside the entries, or not at all.
  const reportNumber = getOutsideNumber(job)
  const printed = { ...entries, reportNumber, documentDate: getDocumentDate(job) }
  return renderJobReport(
    { ...job, estimatePayload: printed },
    {
      ...options,
      // Without a discount there is only the one report.
      withDiscount: options.withDiscount || !hasDiscount(job),
      // Customers who are gone from the address book, or never were in it, live on in their jobs.
      customer: listed || (job.customerSnapshot ?? undefined),
      rateCustomer: getRateCustomer(job, entries, customers, unlisted),
      settings: withLanguage(restoreSubTechnikerName(issuer, job, ownSettings), texts.locale),
      ownSettings,
      texts,
    },
  )
}
