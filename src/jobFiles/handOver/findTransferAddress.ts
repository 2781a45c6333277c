import { auditService } from '../../storage/audit/auditService'
import { currentTexts } from '../../storage/stores/currentTexts'

/** Where the last mail of this hand-over went: the file and its key go to one address in two mails. */
export async function findTransferAddress(jobId: string) {
  const { jobTransferEmailSubject, jobTransferKeyEmailSubject } = currentTexts()
  const kinds: unknown[] = [jobTransferEmailSubject, jobTransferKeyEmailSubject]
  const events = await auditService.getLogsForEntity('estimate', jobId)
  const to = events.find(({ metadata }) => kinds.includes(metadata?.docKind))?.metadata?.to
  return typeof to === 'string' ? to : ''
}
