import type { RouteReply } from '../../src/host/hostReply'
import { composeMessage, type Letter } from '../mail/composeMessage'
import { mailFailure } from '../mail/mailFailure'
import type { MailServer } from '../mail/mailServer'
import { copyToSentFolder } from '../mail/sentFolder'
import { deliver } from '../mail/smtp'

interface EmailRequest extends Letter {
  smtp?: MailServer
  imap?: MailServer & { enabled?: boolean }
}

export interface SentCopy {
  success: boolean
  sentFolder?: string
  error?: string
  errorCode?: string
}

let onSentCopy: ((copy: SentCopy) => void) | undefined

/** With a listener the answer to a mail does not wait for its copy; the listener gets the outcome. */
export function setSentCopyListener(listener: typeof onSentCopy) {
  onSentCopy = listener
}

let copying: Promise<unknown> = Promise.resolve()

/** The host must not end while a copy is on its way. */
export const sentCopiesDone = () => copying

/** The mailbox usually has the user and the password of the outgoing server. */
async function keepCopy(raw: Buffer, imap: MailServer, smtp: MailServer): Promise<SentCopy> {
  const mailbox = { ...imap, user: imap.user || smtp.user, pass: imap.pass || smtp.pass }
  try {
    return { success: true, sentFolder: await copyToSentFolder(raw, mailbox) }
  } catch (error) {
    const { body } = mailFailure('imap', mailbox, error)
    return { success: false, ...(body as { error: string; errorCode?: string }) }
  }
}

/** From here on the mail has left: whatever becomes of its copy, the answer is a success. */
async function copyOrDefer(raw: Buffer, { imap, smtp = {} }: EmailRequest) {
  if (!imap?.enabled) return {}
  const copy = keepCopy(raw, imap, smtp)
  if (!onSentCopy) return { imapAppend: { deferred: false, ...(await copy) } }
  copying = Promise.all([copying, copy.then(onSentCopy)])
  return { imapAppend: { success: false, deferred: true } }
}

export async function sendEmail(request: EmailRequest): Promise<RouteReply> {
  const { smtp = {} } = request
  try {
    const message = await composeMessage(request)
    const refused = await deliver(message, smtp)
    const copied = await copyOrDefer(message.raw, request)
    const { messageId } = message
    return { status: 200, body: { success: true, messageId, refused, ...copied } }
  } catch (error) {
    return mailFailure('smtp', smtp, error)
  }
}
