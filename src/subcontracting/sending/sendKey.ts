import { proposeMail } from '../../delivery/proposeMail'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { currentTexts } from '../../storage/stores/currentTexts'

/** On a road of its own. Its text is kept nowhere, and he still has to confirm the key by using it. */
export async function sendKey({ id, companyName = '', email, encryptionKey }: SubcontractorRecord) {
  const t = currentTexts()
  if (!email?.trim()) throw new Error(t.subTermsUpdateNoEmail)
  if (!encryptionKey) return
  await proposeMail({
    to: email,
    availableEmails: [],
    subject: t.subKeyEmailSubject,
    body: t.subKeyEmailBody.replace('{key}', () => encryptionKey),
    attachments: [],
    allowNoAttachments: true,
    documents: {
      kind: 'partnerFiles',
      ids: [`key:${id}`],
      partnerFile: { subId: id, subName: companyName, isKeyEmbedded: true },
    },
    isSecret: true,
  })
}
