import { findAuftraggeberOfOrigin } from '../../../records/contacts/emailRecipients'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { ensureSubSenderId } from '../../../storage/stores/ensureSubSenderId'
import { useMasterLists } from '../../../storage/stores/masterLists'
import { computeSubManifestJobExtras, getSubPricing } from '../../pricing/subAmountOfJob'
import { saveEntriesOf } from '../../saveEntriesOf'
import { exportCompletionReport } from './exportCompletionReport'

type Options = { changeNote?: string | undefined; withInvoice?: boolean }

/**
 * A received job as its principal takes it back, under the key that he knows. Nothing when the user
 * stopped; throws what to tell him.
 */
export async function writeCompletionFile(jobId: string, options: Options = {}) {
  const t = currentTexts()
  if (!(await saveEntriesOf(jobId))) throw new Error(t.subExportSaveFailed)
  const job = await estimateRepo.get(jobId)
  const origin = job?.subJobOrigin
  if (!origin) throw new Error(t.subNotASubRapport)
  ensureSubSenderId()
  const { auftraggeber } = useMasterLists.getState()
  const written = await exportCompletionReport({
    ...options,
    jobId,
    kind: origin.subOriginKind ?? 'completion',
    encryptionKey: findAuftraggeberOfOrigin(origin, auftraggeber)?.encryptionKey,
    jobExtras: computeSubManifestJobExtras(job, getSubPricing()),
  })
  return written?.file
}
