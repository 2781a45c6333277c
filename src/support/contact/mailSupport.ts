/*
 * Builds text files and proposes a mail to support that carries them, with the business id added
 * below the body.
 */
import type { MailAttachment } from '../../delivery/mailAttachment'
import { proposeMail } from '../../delivery/proposeMail'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { PUBLISHER } from '../../utils/publisher'
import { getBusinessId } from '../getBusinessId'

/**
 * The file name doubles as the id, so the files of one mail need different names.
 */
const attach = (file: File): MailAttachment => ({
  id: file.name,
  filename: file.name,
  sizeBytes: file.size,
  label: currentTexts().supportEmailAttachmentLabel,
  isTicked: true,
  // The file is already in memory; the promise is only there to fit the attachment type.
  getFile: async () => file,
})

export const textFile = (name: string, text: string) =>
  new File([text], name, { type: 'text/plain' })

/** The user changes and sends it. It names the business, or nobody could aim a script at it. */
export function mailSupport(subject: string, body: string, files: readonly File[]) {
  // Added here rather than in the callers' texts, so each support mail carries it.
  const id = fillPlaceholders(currentTexts().supportEmailBusinessId, { id: getBusinessId() })
  return proposeMail({
    to: PUBLISHER.supportMail ?? '',
    availableEmails: [],
    subject,
    body: `${body}\n\n${id}`,
    attachments: files.map(attach),
  })
}
