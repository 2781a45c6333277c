import { addAlert } from '../../dialogs/notice'
import { runDualSend } from '../../invoicing/principals/runDualSend'
import { cancelInvoice } from '../../invoicing/takingBack/cancelInvoice'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { resolveAuftraggeberEmail } from '../../records/contacts/emailRecipients'
import { readStoredAuftraggeber } from '../../storage/contacts/partnerRecords'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { CorrectionInvoiceImpact } from '../files/partnerHandlers'
import { assessBill } from './assessCorrectionInvoice'

type Options = {
  /** Of the cancellation, with room for both amounts. */
  reason: string
  changeNote?: string
  /** Without an address of the principal the user hands the new bill over in another way. */
  isMailed?: boolean
}

export const consequenceOf = (impact: CorrectionInvoiceImpact | undefined) =>
  impact?.payoutChanged ? [impact.autoEligible, impact.oldGross, impact.newGross].join() : ''

/** False where the old bill is cancelled and none has taken its place. */
async function replaceBill(
  invoiceId: string,
  { oldGross, newGross, currency }: CorrectionInvoiceImpact,
  reason: string,
) {
  const amounts = { old: oldGross.toFixed(2), new: newGross.toFixed(2), currency }
  await cancelInvoice(invoiceId, fillPlaceholders(reason, amounts), 'replace')
  const { replacedByInvoiceId = '' } = (await estimateRepo.getInvoice(invoiceId)) ?? {}
  return Boolean((await estimateRepo.getInvoice(replacedByInvoiceId))?.invoiceNumber)
}

/** The report is another one by then. What fails here is told, and the bill or its cars are found in the lists. */
export async function followWithBill(
  jobId: string,
  invoiceId: string,
  impact: CorrectionInvoiceImpact,
  { reason, changeNote, isMailed = true }: Options,
) {
  try {
    if (!(await replaceBill(invoiceId, impact, reason))) {
      addAlert(currentTexts().subCorrectionReplacementFailed)
    } else if (isMailed) {
      // The new bill names the report as it is by now, so its principal gets both.
      await runDualSend(jobId, { auftraggeberOnly: true, withInvoice: true, changeNote })
    }
  } catch (failure) {
    addAlert(errorText(failure))
  }
}

/**
 * Takes back the bill of a report that was changed after it, and sends its principal a new one with the
 * report, where he has an address. Throws what to tell the user, also where it would be another one than he was shown.
 */
export async function replaceOutdatedBill(
  jobId: string,
  shown: CorrectionInvoiceImpact,
  changeNote: string,
) {
  const t = currentTexts()
  if (!(await saveEntriesOf(jobId))) throw new Error(t.subExportSaveFailed)
  const { invoiceId = '', subJobOrigin } = (await estimateRepo.get(jobId)) ?? {}
  const impact = await assessBill(invoiceId)
  if (!impact || consequenceOf(impact) !== consequenceOf(shown)) {
    throw new Error(t.subBillChangedMeanwhile)
  }
  await followWithBill(jobId, invoiceId, impact, {
    reason: t.subReportStornoReason,
    changeNote,
    isMailed: resolveAuftraggeberEmail(subJobOrigin, readStoredAuftraggeber()) !== '',
  })
}
