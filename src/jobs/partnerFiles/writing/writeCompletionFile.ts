import { findAuftraggeberOfOrigin } from '../../../records/contacts/emailRecipients'
import { findPartnerByIdentity } from '../../../records/contacts/partnerIdentity'
import type { SubJobOrigin } from '../../../records/types/partnerWork'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { ensureSubSenderId } from '../../../storage/stores/ensureSubSenderId'
import { useMasterLists } from '../../../storage/stores/masterLists'
import { computeSubManifestJobExtras, getSubPricing } from '../../pricing/subAmountOfJob'
import { saveEntriesOf } from '../../saveEntriesOf'
import { exportCompletionReport } from './exportCompletionReport'

/**
 * Two workshops that give each other jobs have one key. It may stand at the subcontractor alone: there only one
 * that he has confirmed counts, since he may never have got another.
 */
function findPrincipalKey(origin: SubJobOrigin) {
  const { auftraggeber, subcontractors } = useMasterLists.getState()
  const principal = findAuftraggeberOfOrigin(origin, auftraggeber)
  if (principal?.encryptionKey) return principal.encryptionKey
  const { companyName = origin.senderCompany, email = origin.senderEmail } = principal ?? {}
  const sub = findPartnerByIdentity(subcontractors, { ...principal, company: companyName, email })
  return sub?.keyConfirmedAt ? sub.encryptionKey : undefined
}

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
  const written = await exportCompletionReport({
    ...options,
    jobId,
    kind: origin.subOriginKind ?? 'completion',
    encryptionKey: findPrincipalKey(origin),
    jobExtras: computeSubManifestJobExtras(job, getSubPricing()),
  })
  return written?.file
}
