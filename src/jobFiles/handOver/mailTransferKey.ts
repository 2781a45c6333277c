/*
 * Proposes a mail that carries the key of a hand-over, addressed to where the last mail about it
 * went, and shows a failure as a toast instead of throwing it.
 */
import { proposeMail } from '../../delivery/proposeMail'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { findTransferAddress } from './findTransferAddress'

/** Never in one mail with the file. */
export async function mailTransferKey(jobId: string, key: string) {
  const t = currentTexts()
  // The key is inserted through a function because replace would give a '$&' in a plain string a
  // meaning of its own.
  const mail = proposeMail({
    to: await findTransferAddress(jobId),
    availableEmails: [],
    subject: t.jobTransferKeyEmailSubject,
    body: t.jobTransferKeyEmailBody.replace('{key}', () => key),
    attachments: [],
    allowNoAttachments: true,
    isSecret: true,
    documents: { kind: 'transfers', ids: [jobId] },
  })
  await mail.catch((failure) => showToast({ text: errorText(failure), tone: 'error' }))
}
