/*
 * Turns a finished file for a partner into a mail proposal. The caller's write function supplies
 * subject, text and optional blocks, writeSubMail runs it with a text table, and the result goes
 * to proposeMail with the file as locked attachment. The id ties together the attachment, the
 * documents entry and the partnerFile data.
 */
import type { MailDraft } from '../../delivery/mailDraft'
import { proposeMail } from '../../delivery/proposeMail'
import type { SentPartnerFile } from '../../jobs/subWork/notePartnerFile'
import type { TextTable } from '../../locales/types'
import { writeSubMail } from '../papers/writeSubMail'

type Mailing = {
  /** Whose history tells of it. */
  id: string
  file: File
  to: string | undefined
  /** Only as long as it goes along. */
  key: string | undefined
  write: (t: TextTable) => { subject: string; text: string; blocks?: readonly string[] }
  partnerFile: SentPartnerFile
  onCancelled?: () => void
  next?: MailDraft['next']
}

/** Nothing counts as sent before the mail is out. */
export async function mailPartnerFile(mailing: Mailing) {
  const { id, file, to = '', key, write, partnerFile, onCancelled, next } = mailing
  const written = await writeSubMail((t) => {
    const { blocks = [], ...words } = write(t)
    // The key block comes after the caller's own blocks. A replacer function is used because a
    // plain replacement string would have sequences such as $& in the key interpreted.
    const keyBlock = key ? [t.subJobKeyInlineBlock.replace('{key}', () => key)] : []
    return { ...words, blocks: [...blocks, ...keyBlock] }
  })
  return proposeMail({
    to,
    availableEmails: [],
    ...written,
    attachments: [
      {
        id: `partner_${id}`,
        filename: file.name,
        sizeBytes: file.size,
        ownerId: id,
        isTicked: true,
        isLocked: true,
        isRecorded: false,
        getFile: async () => file,
      },
    ],
    documents: { kind: 'partnerFiles', ids: [id], partnerFile },
    ...(key && { isSecret: true }),
    ...(onCancelled && { onCancelled }),
    ...(next && { next }),
  })
}
