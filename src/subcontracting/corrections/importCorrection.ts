/*
 * Takes over a principal's correction in two phases. First the impact on the bill is worked out,
 * shown and remembered for the file object; on import it is worked out again and must have the
 * same consequence. Then the report is changed, the import is logged, and an eligible bill is
 * replaced. The check has to come before the import, because afterwards the report is already
 * another one.
 */
import { STORED_JOBS } from '../../jobs/changeStoredJob'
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
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { CorrectionInvoiceImpact } from '../files/partnerHandlers'
import { recognisePrincipal } from '../receiving/recognisePrincipal'
import { assessCorrectionInvoice } from './assessCorrectionInvoice'
import { consequenceOf, followWithBill } from './replaceBill'

type Impact = CorrectionInvoiceImpact | undefined

/** What the user has been told of his bill before he takes a file over. */
const told = new WeakMap<PartnerFile, Impact>()

/**
 * Has to run with the same file object that is imported later. For a file never told,
 * importCorrection goes through just where the payout does not change.
 */
export async function tellCorrectionImpact(file: PartnerFile, target: EstimateRecord) {
  const impact = await assessCorrectionInvoice(file, target)
  told.set(file, impact)
  return impact
}

/** Report and bill may have become other ones while he was reading: then nothing happens. */
async function confirmImpact(file: PartnerFile): Promise<Impact> {
  // The target is looked up again rather than kept from the first reading, so changes to any job
  // on the bill are noticed.
  const jobs = await estimateRepo.list()
  const { target } = findCorrectionTarget(file.manifest, jobs, readStoredAuftraggeber())
  const impact = target && (await assessCorrectionInvoice(file, target))
  if (consequenceOf(impact) === consequenceOf(told.get(file))) return impact
  throw new Error(currentTexts().subCorrectionStaleRead)
}

/**
 * The amounts logged are those confirmed before the import; without a bill they are left out.
 */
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

/**
 * Takes over what a principal has changed in a report that this business wrote for him, and bills him anew
 * where that changes the amount. False when the user's own entries could not be saved.
 */
export async function importCorrection(file: PartnerFile) {
  // Comes first, since confirmImpact searches for the target with the stored principals.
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
  // The condition does not ask for `changed`: a file imported again may alter nothing in the
  // report while its old bill still waits to be replaced.
  if (invoiceId && impact?.payoutChanged && impact.autoEligible) {
    await followWithBill(estimateId, invoiceId, impact, { reason: t.subCorrectionStornoReason })
  }
  // True even where the new bill failed, as followWithBill turns its errors into alerts and the
  // report has been taken over by then.
  return true
}
