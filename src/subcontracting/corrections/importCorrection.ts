import { addAlert } from '../../dialogs/notice'
import { runDualSend } from '../../invoicing/principals/runDualSend'
import { cancelInvoice } from '../../invoicing/takingBack/cancelInvoice'
import { changeStoredJob, STORED_JOBS } from '../../jobs/changeStoredJob'
import { findCorrectionTarget } from '../../jobs/partnerFiles/findTargets'
import {
  type CorrectionImport,
  importAuftraggeberCorrection,
} from '../../jobs/partnerFiles/importAuftraggeberCorrection'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { logHistory } from '../../jobs/writeChange'
import type { EstimateRecord } from '../../records/types/estimate'
import { readStoredAuftraggeber } from '../../storage/contacts/partnerRecords'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import type { CorrectionInvoiceImpact } from '../files/partnerHandlers'
import { recognisePrincipal } from '../receiving/recognisePrincipal'
import { assessCorrectionInvoice } from './assessCorrectionInvoice'

type Impact = CorrectionInvoiceImpact | undefined

/** What the user has been told of his bill before he takes a file over. */
const told = new WeakMap<PartnerFile, Impact>()

export async function tellCorrectionImpact(file: PartnerFile, target: EstimateRecord) {
  const impact = await assessCorrectionInvoice(file, target)
  told.set(file, impact)
  return impact
}

const consequenceOf = (impact: Impact) =>
  impact?.payoutChanged ? [impact.autoEligible, impact.oldGross, impact.newGross].join() : ''

/** Report and bill may have become other ones while he was reading: then nothing happens. */
async function confirmImpact(file: PartnerFile): Promise<Impact> {
  const jobs = await estimateRepo.list()
  const { target } = findCorrectionTarget(file.manifest, jobs, readStoredAuftraggeber())
  const impact = target && (await assessCorrectionInvoice(file, target))
  if (consequenceOf(impact) === consequenceOf(told.get(file))) return impact
  throw new Error(currentTexts().subCorrectionStaleRead)
}

function logImport(imported: CorrectionImport, impact: Impact) {
  const { estimateId, reportNumber, auftraggeberCompany: auftraggeber } = imported
  const { changed, invoiceId } = imported
  logHistory(STORED_JOBS, estimateId, () => ({
    eventName: 'document.auftraggeber_correction_imported',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${currentTexts().auditCorrectionImported}: ${auftraggeber} — ${reportNumber}`,
    metadata: {
      ...{ auftraggeber, reportNumber, changed, invoiceId },
      ...(impact && {
        payoutChanged: impact.payoutChanged,
        oldGross: impact.oldGross,
        newGross: impact.newGross,
        invoiceNumber: impact.invoiceNumber,
        jobCount: impact.reportNumbers.length,
      }),
    },
  }))
}

/** False where the old bill is cancelled and none has taken its place. */
async function replaceBill(
  invoiceId: string,
  { oldGross, newGross, currency }: CorrectionInvoiceImpact,
) {
  const reason = fillPlaceholders(currentTexts().subCorrectionStornoReason, {
    old: oldGross.toFixed(2),
    new: newGross.toFixed(2),
    currency,
  })
  await cancelInvoice(invoiceId, reason, 'replace')
  const { replacedByInvoiceId = '' } = (await estimateRepo.getInvoice(invoiceId)) ?? {}
  return Boolean((await estimateRepo.getInvoice(replacedByInvoiceId))?.invoiceNumber)
}

/** The new bill names the report as it is by now, so its principal gets both. */
async function sendNewBill(jobId: string) {
  await changeStoredJob(jobId, {
    right: 'always',
    change: (job) => patchFields(job, { changedAfterInvoice: undefined }),
    event: () => undefined,
  })
  await runDualSend(jobId, { auftraggeberOnly: true, withInvoice: true })
}

/** The report is corrected by then. What fails here is told, and the bill or its cars are found in the lists. */
async function followWithBill(jobId: string, invoiceId: string, impact: CorrectionInvoiceImpact) {
  try {
    if (await replaceBill(invoiceId, impact)) await sendNewBill(jobId)
    else addAlert(currentTexts().subCorrectionReplacementFailed)
  } catch (failure) {
    addAlert(errorText(failure))
  }
}

/**
 * Takes over what a principal has changed in a report that this business wrote for him, and bills him anew
 * where that changes the amount. False when the user's own entries could not be saved.
 */
export async function importCorrection(file: PartnerFile) {
  await recognisePrincipal(file.manifest)
  const impact = await confirmImpact(file)
  const imported = await importAuftraggeberCorrection(file)
  if (!imported) return false
  const { estimateId, reportNumber: number, changed, invoiceId } = imported
  logImport(imported, impact)
  const t = currentTexts()
  const text = changed
    ? fillPlaceholders(t.subCorrectionImportedToast, { number })
    : t.subCorrectionUnchangedToast
  showToast({ text, tone: 'success' })
  if (invoiceId && impact?.payoutChanged && impact.autoEligible) {
    await followWithBill(estimateId, invoiceId, impact)
  }
  return true
}
