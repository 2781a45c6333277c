/*
 * Records a claim that went out: first on the papers, then in the insurance case, and last in the
 * insurer's contact. recordSentClaims hands the steps to recordEach in that order, and each step
 * covers all the job ids. They share one DeliveredMail, from which the case takes its date and its
 * list of papers.
 */
import { readCaseInsurer } from '../../jobs/insurance/caseInsurer'
import { splitEmailList } from '../../records/contacts/emailRecipients'
import { findInsurerOfJob, findOffice } from '../../records/contacts/insurerAddress'
import { onSaveInsuranceCompany } from '../../storage/contacts/saveRecords'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { recordSentInvoices } from '../invoiceMails/recordSentInvoice'
import { recordSentJobs } from '../jobMails/recordSentJobs'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

/** What the insurer got, with his bill or without. */
async function recordPapers(jobId: string, mail: DeliveredMail) {
  const owners = mail.attachments.flatMap(({ ownerId }) => ownerId ?? [])
  // Papers of the job itself drop out, and an invoice with several attachments counts once: owners
  // "job", "r1", "r1" leave "r1".
  const invoiceIds = [...new Set(owners)].filter((id) => id !== jobId)
  // Each invoice tells its job of the mail.
  if (invoiceIds.length > 0) await recordSentInvoices(invoiceIds, mail)
  else await recordSentJobs([jobId], mail)
}

async function noteInCase(jobId: string, { attachments, sentAt }: DeliveredMail) {
  // The list of attachments is replaced, so after a second mail it names only the papers of that
  // one. Other steps of the case are kept.
  await estimateRepo.changeInsuranceCase(jobId, (stored) => ({
    ...stored,
    steps: { ...stored.steps, insuranceCaseConfirmed: true, sentToInsurance: true },
    sentToInsuranceAt: sentAt,
    insuranceSentAttachments: attachments.map(
      ({ historyLabel, file }) => historyLabel ?? file.name,
    ),
  }))
}

/** An address that was typed for him stands nowhere else. */
async function keepAddress(jobId: string, { to }: DeliveredMail) {
  const job = await estimateRepo.get(jobId)
  const [email, ...others] = splitEmailList(to)
  // Only a single address is kept, and only while none is known for the insurer. Several in the
  // field, or one already on record, leave the contact as it is.
  if (!job || !email || others.length > 0 || (await readCaseInsurer(job)).email) return
  const { insuranceCompanies } = useMasterLists.getState()
  const insurer = findInsurerOfJob(insuranceCompanies, job.estimatePayload?.vehicle?.insurance)
  if (!insurer) return
  const { officeId } = (await estimateRepo.getInsuranceWorkflowForEstimate(jobId)) ?? {}
  const chosen = findOffice(insurer, officeId)
  // Offices are compared by identity, so findOffice has to return an element of this very list; a
  // copy would match none and the address would be lost.
  const offices = insurer.offices?.map((office) =>
    office === chosen ? { ...office, email } : office,
  )
  onSaveInsuranceCompany(chosen ? { ...insurer, offices } : { ...insurer, email })
}

/** By the ids of the jobs whose claims went to the insurer. */
export const recordSentClaims = (ids: readonly string[], mail: DeliveredMail) =>
  recordEach([recordPapers, noteInCase, keepAddress], (record) =>
    recordEach(ids, (jobId) => record(jobId, mail)),
  )
