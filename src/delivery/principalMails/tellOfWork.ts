import { formatDateTime } from '../../engine/format'
import { trimmedText } from '../../engine/values'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { guardForwardedRapport } from '../../jobs/subWork/guardForwardedRapport'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { mailCustomer } from './mailCustomer'
import { mailPrincipal, type PrincipalMail } from './mailPrincipal'
import { readReceivedJob } from './readReceivedJob'

export type Telling = PrincipalMail & { auftraggeberOnly?: boolean; customerOnly?: boolean }

/** Who is to learn of the work now. What was sent before is sent again only when it is asked for. */
function chooseRecipients(job: EstimateRecord, isOwnReport: boolean, telling: Telling) {
  const { customerNotifiedAt, completionReportSentAt } = job
  const mayTellCustomer = !job.subJobOrigin?.permissions?.noCustomerContact
  if (telling.customerOnly) return mayTellCustomer ? 'customer' : 'principal'
  if (isOwnReport || telling.auftraggeberOnly) return 'principal'
  if (customerNotifiedAt) return completionReportSentAt ? 'nobody' : 'principal'
  return mayTellCustomer ? 'both' : 'principal'
}

function tellThatAllKnow({ completionReportSentAt, completionReportSentTo = '' }: EstimateRecord) {
  const time = formatDateTime(completionReportSentAt)
  const text = `${currentTexts().subAuftraggeberNotifiedBadge}: ${time} ${completionReportSentTo}`
  showToast({ text: text.trim() })
}

/**
 * Tells the customer of a received job and then its principal, each by a mail that the user can change,
 * cancel or, the first one, skip. Throws what to tell the user.
 */
export async function tellOfWork(jobId: string, telling: Telling = {}) {
  const t = currentTexts()
  if (!(await saveEntriesOf(jobId))) throw new Error(t.subExportSaveFailed)
  const { job, isOwnReport } = await readReceivedJob(jobId)
  const { changeNote, billing } = telling
  const recipients = chooseRecipients(job, isOwnReport, telling)
  if (recipients === 'customer') return mailCustomer(jobId, { changeNote, step: '1/1' })
  if (!(await guardForwardedRapport(job))) return undefined
  if (recipients === 'principal') return mailPrincipal(jobId, telling, { step: '1/1' })
  if (recipients === 'nobody') {
    return billing ? billing.billWithoutMail(jobId) : tellThatAllKnow(job)
  }
  if (!trimmedText(job.customerSnapshot?.email)) {
    return mailPrincipal(jobId, telling, { step: '1/1', warning: t.subNoCustomerEmail })
  }
  const open = () => mailPrincipal(jobId, telling, { step: '2/2' })
  const next = { skipLabel: t.subSkipCustomer, open }
  return mailCustomer(jobId, { changeNote, step: '1/2', next })
}
