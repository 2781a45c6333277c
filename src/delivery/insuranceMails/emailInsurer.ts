/*
 * Proposes the mail that takes a claim to the insurer. It loads the report, brings the insurer's
 * bill up to date, and then gathers address, cover letter and stored papers. The ticks only decide
 * what is preselected, as papers without one stay in the list. No mail is proposed if the page of
 * the report or of an existing bill cannot be loaded.
 */
import { loadCoverLetterPage } from '../../documents/claims/coverLetterPdf'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { makePdf } from '../../documents/makePdf'
import { updateInsurerBill } from '../../jobs/insurance/billedInsurer'
import { readCaseInsurer } from '../../jobs/insurance/caseInsurer'
import { readCaseBilling } from '../../jobs/insurance/readCaseBilling'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { attachInvoice } from '../invoiceMails/invoiceAttachments'
import { attachReport } from '../jobMails/attachReport'
import { assignmentOfferId } from '../jobMails/offerClaims'
import { offerPhotos } from '../jobMails/offerPhotos'
import { offerStored } from '../jobMails/offerStored'
import type { MailAttachment } from '../mailAttachment'
import type { MailedDocuments } from '../mailedDocuments'
import { printNewest } from '../printNewest'
import { proposeMail } from '../proposeMail'
import { writeClaimMail } from './writeClaimMail'

/** What goes to the insurer, as it was ticked. Whatever else there is can be added to the mail. */
export type ClaimPapers = {
  letter: boolean
  report: boolean
  assignment: boolean
  invoice: boolean
}

async function attachLetter(job: EstimateRecord, isTicked: boolean): Promise<MailAttachment> {
  const { deckblatt: label } = currentTexts()
  const page = await loadCoverLetterPage(job)
  return {
    ...{ id: `letter_${job.id}`, filename: page.filename, label, isTicked },
    getFile: printNewest(page, {
      // Reads the job anew, so that a change made since the mail was proposed can still get into
      // the letter. If the job is gone, the one in hand is used.
      reload: async () => loadCoverLetterPage((await estimateRepo.get(job.id)) ?? job),
      print: makePdf,
    }),
    isBeingMade: true,
    sizeBytes: 0,
    historyLabel: label,
    ownerId: job.id,
  }
}

/** Not locked: the claim may go without the bill. */
async function attachBill(jobId: string, isTicked: boolean): Promise<MailAttachment[] | null> {
  // Has to come first: it changes the stored bill, and both the billing and the page below are
  // read from storage afterwards.
  await updateInsurerBill(jobId)
  const { billing } = await readCaseBilling(jobId)
  const { insuranceInvoice } = billing
  // An empty list means there is no bill and the claim goes on without it. A missing page gives
  // null instead, which makes emailInsurer stop.
  if (!insuranceInvoice?.invoiceNumber) return []
  const page = await loadInvoicePage(insuranceInvoice.id)
  return page && [{ ...attachInvoice(page), isTicked, isLocked: false }]
}

/** Proposes the mail with which the insurer gets the claim. Throws what to tell the user. */
export async function emailInsurer(jobId: string, ticked: ClaimPapers) {
  const page = await loadJobPage(jobId, false)
  if (!page) return
  const { job } = page
  // Awaited before the other papers are gathered, so a bill that cannot be loaded ends the call
  // before they are read.
  const bill = await attachBill(jobId, ticked.invoice)
  if (!bill) return
  const documents: MailedDocuments = { kind: 'claims', ids: [jobId] }
  const [insurer, letter, stored] = await Promise.all([
    readCaseInsurer(job),
    attachLetter(job, ticked.letter),
    offerStored([job], documents),
  ])
  // The assignment arrives among the stored papers and is known by its id. It is taken out of them
  // to get the caller's tick and its place before the bill; the last filter keeps it from being
  // listed twice.
  const isAssignment = ({ id }: MailAttachment) => id === assignmentOfferId(jobId)
  const assignment = stored.attachments.filter(isAssignment)
  // The text mentions an assignment only if one is ticked and also exists. A photo needs its own
  // tick and that of the report: with the report unticked, a photo that came ticked is offered
  // without one.
  await proposeMail({
    to: insurer.email,
    availableEmails: insurer.availableEmails,
    ...writeClaimMail(job, { hasAssignment: ticked.assignment && assignment.length > 0 }),
    warning: stored.warning,
    attachments: [
      letter,
      { ...attachReport(page, { withDiscount: false }), isTicked: ticked.report },
      ...assignment.map((paper) => ({ ...paper, isTicked: ticked.assignment })),
      ...bill,
      ...offerPhotos(page).map((photos) => ({
        ...photos,
        isTicked: photos.isTicked && ticked.report,
      })),
      ...stored.attachments.filter((paper) => !isAssignment(paper)),
    ],
    documents,
  })
}
