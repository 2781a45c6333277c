import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { importCompletionReport } from '../../jobs/partnerFiles/importCompletionReport'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { refreshAgreedAmount } from '../../jobs/subWork/refreshAgreedAmount'
import { logHistory } from '../../jobs/writeChange'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** The report is taken over by then: the amount is worked out anew wherever it is shown. */
async function refreshAmount(jobId: string) {
  try {
    const job = await estimateRepo.get(jobId)
    if (job) await refreshAgreedAmount(job, { isNews: false })
  } catch (failure) {
    console.warn('[subcontracting] the amount of a reported job was not updated', failure)
  }
}

/** The subcontractor has done the work. What he changed changes what he is owed. */
export async function importCompletion(file: PartnerFile) {
  const done = await importCompletionReport(file)
  if (!done) return false
  const { estimateId, rapportModified, changeNote } = done
  if (rapportModified) await refreshAmount(estimateId)
  const t = currentTexts()
  const result = rapportModified ? t.auditRapportModified : t.auditRapportUnchanged
  logHistory(STORED_JOBS, estimateId, () => ({
    eventName: 'sub_assignment.completion_received',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${t.auditDeviationReceived} — ${result}`,
    metadata: { rapportModified, changeNote },
  }))
  const text = rapportModified ? t.subCompletionImportedModified : t.subCompletionImported
  showToast({ text, tone: 'success' })
  return true
}
