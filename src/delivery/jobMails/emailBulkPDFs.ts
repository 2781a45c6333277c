/*
 * Gathers the reports of several selected jobs into one proposed mail. Once saveEntriesOf has
 * agreed, the jobs are read from the store, checked as a group and confirmed if they are many;
 * then those not meant for this recipient are sorted out. What remains gets one report each, or
 * two with a discount, and recipients, texts and stored documents join them in a single
 * proposeMail call. A step that declines ends the run without a mail, while a fault of the
 * selection is thrown.
 */
import { showAlert } from '../../dialogs/notice'
import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import type { TextTable } from '../../locales/types'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { getMainVariant } from '../jobVariant'
import type { MailAttachment } from '../mailAttachment'
import type { MailedDocuments } from '../mailedDocuments'
import { proposeMail } from '../proposeMail'
import { attachReport } from './attachReport'
import { findBulkMailFault } from './bulkMailFault'
import { confirmManyDocuments } from './confirmManyDocuments'
import { askForCustomer, findJobRecipients, resolveJobCustomer } from './jobRecipients'
import { offerReport } from './offerReport'
import { offerStored } from './offerStored'
import { warnOfIssuer } from './warnOfIssuer'
import { writeBulkMail } from './writeJobMail'

type Jobs = readonly EstimateRecord[]

const isContactForbidden = ({ subJobOrigin }: EstimateRecord) =>
  subJobOrigin?.permissions?.noCustomerContact === true

const isForPrincipal = (job: EstimateRecord) =>
  Boolean(job.subJobOrigin) && isAuftraggeberBilledJob(job)

/** The others are not for this recipient, and the user is told why. */
function chooseMailable(jobs: Jobs, t: TextTable) {
  const forbidden = jobs.filter(isContactForbidden)
  // Leaves out what is already in the first list, so a job is counted under one reason and the
  // numbers told to the user don't overlap.
  const ofPrincipals = jobs.filter((job) => !isContactForbidden(job) && isForPrincipal(job))
  const skipped = [
    [forbidden, t.subBulkSkippedNoCustomerContact],
    [ofPrincipals, t.subBulkSkippedUseSubSend],
  ] as const
  const reasons = skipped
    .filter(([list]) => list.length > 0)
    .map(([list, text]) => fillPlaceholders(text, { n: list.length }))
  if (reasons.length > 0) showAlert(reasons.join('\n'))
  return jobs.filter((job) => !forbidden.includes(job) && !ofPrincipals.includes(job))
}

/** With a discount, customer and insurer have a report each. Null when the user has called one of them off. */
async function attachReports(jobs: Jobs, customer: CustomerSnapshot | null) {
  const reports: MailAttachment[] = []
  for (const job of jobs) {
    // Decides which report is attached outright; the other is offered with the opposite flag.
    // 'mit' attaches the one with the discount and offers the one without.
    const withDiscount = getMainVariant(job) === 'mit'
    const page = await loadJobPage(job.id, withDiscount)
    if (!page) return null
    reports.push(attachReport(page, { withDiscount }))
    if (hasDiscount(job)) reports.push(offerReport(job, customer, !withDiscount))
  }
  return reports
}

/** Proposes one mail with the reports of several jobs, all for the same recipient. */
export async function emailBulkPDFs(ids: readonly string[]) {
  if (!(await saveEntriesOf(...ids))) return
  const t = currentTexts()
  const stored = await Promise.all(ids.map((id) => estimateRepo.get(id)))
  // Ids that find no job drop out here without a message.
  const selected = stored.filter((job) => job !== undefined)
  // Judged on the whole selection, before chooseMailable: 11 jobs are refused even if 3 of them
  // would be left behind.
  const fault = findBulkMailFault(selected, t)
  if (fault) throw new Error(fault)
  if (!(await confirmManyDocuments(selected.length))) return
  const jobs = chooseMailable(selected, t)
  // The first job can stand for the rest, since findBulkMailFault has let through just one
  // recipient identity.
  const [first] = jobs
  if (!first) return
  const customer = resolveJobCustomer(first)
  const recipients = findJobRecipients(first, customer)
  if (!recipients) return askForCustomer(first)
  const reports = await attachReports(jobs, customer.cust)
  if (!reports) return
  // Names the jobs that are really in the mail, not the ids asked for.
  const documents: MailedDocuments = { kind: 'jobs', ids: jobs.map(({ id }) => id) }
  const offer = await offerStored(jobs, documents)
  await proposeMail({
    ...recipients,
    ...writeBulkMail(jobs, customer),
    warning: warnOfIssuer(offer.warning),
    attachments: [...reports, ...offer.attachments],
    documents,
  })
}
