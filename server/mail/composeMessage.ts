import MailComposer from 'nodemailer/lib/mail-composer'
import { readRecipients, readSender } from '../../src/host/mail/mailboxes'

export interface Attachment {
  filename: string
  /** Base64 */
  content: string
  contentType?: string
  inline?: boolean
  cid?: string
}

export interface Letter {
  from: string
  replyTo?: string
  to: string
  cc?: string
  subject: string
  body: string
  bodyHtml?: string
  attachments?: Attachment[]
}

const oneLine = (text: unknown) => String(text ?? '').replace(/[\r\n]+/g, ' ')

/** Only known fields: the mail library would read local files and web addresses for others. */
const toPart = ({ filename, content, contentType, inline, cid }: Attachment) => ({
  filename: oneLine(filename),
  content: Buffer.from(String(content), 'base64'),
  contentType: oneLine(contentType || 'application/octet-stream'),
  contentDisposition: inline ? 'inline' : 'attachment',
  ...(cid && { cid: oneLine(cid) }),
})

/** Built once, so that the copy in the Sent folder is the very mail that left. */
export async function composeMessage(letter: Letter) {
  const message = new MailComposer({
    from: readSender(letter.from),
    to: readRecipients(letter.to),
    ...(letter.replyTo && { replyTo: readSender(letter.replyTo) }),
    cc: readRecipients(letter.cc),
    subject: oneLine(letter.subject),
    text: String(letter.body ?? ''),
    ...(letter.bodyHtml && { html: String(letter.bodyHtml) }),
    attachments: (letter.attachments ?? []).map(toPart),
    disableFileAccess: true,
    disableUrlAccess: true,
  }).compile()
  const messageId = message.messageId()
  return { messageId, envelope: message.getEnvelope(), raw: await message.build() }
}
