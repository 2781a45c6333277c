/*
 * Takes in a completion file, then passes on what it brought: the sender's taxes to his record, an
 * entry to the job's history and a toast to the user. The import has to come first, since its
 * result names the job and the subcontractor.
 */
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { importCompletionReport } from '../../jobs/partnerFiles/importCompletionReport'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { logHistory } from '../../jobs/writeChange'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { findSubcontractor } from '../assigning/subNumbers'
import { noteSubTaxes } from './noteSubTaxes'

/** The subcontractor has done the work. What he changed changes what he is owed. */
export async function importCompletion(file: PartnerFile) {
  const done = await importCompletionReport(file)
  // Without a result nothing is noted, logged or shown, and the caller gets false.
  if (!done) return false
  const { estimateId, subcontractorId, rapportModified, changeNote } = done
  // A subcontractor who isn't found, or taxes that are already known, change nothing here.
  noteSubTaxes(findSubcontractor(subcontractorId), file.manifest)
  const t = currentTexts()
  logHistory(STORED_JOBS, estimateId, (texts) => ({
    eventName: 'sub_assignment.completion_received',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: rapportModified
      ? `${texts.auditDeviationReceived} — ${texts.auditRapportModified}`
      : `${texts.subCompletionImported} — ${texts.auditRapportUnchanged}`,
    metadata: { rapportModified, changeNote },
  }))
  const text = rapportModified ? t.subCompletionImportedModified : t.subCompletionImported
  showToast({ text, tone: 'success' })
  return true
}
