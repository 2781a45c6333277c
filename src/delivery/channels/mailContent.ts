import type { MailReply } from '../../host/mail/callMailService'
import { encodeAttachment } from '../../host/mail/encodeAttachment'
import { formatRecipients } from '../../host/mail/mailboxes'
import { resolveSignatureLogo } from '../../host/mail/signatureLogo'
import type { AppSettings } from '../../records/types/settings'
import { buildEmailHtmlBody } from './buildEmailHtmlBody'
import type { Mail } from './mail'

/** Many servers refuse mails with more. */
const MAX_ATTACHMENTS = 10

/** More than this in base64 is too much for some web servers. */
const LARGE_MAIL = 4 * 1024 * 1024

/** A line break would begin a header of its own. */
export const oneLine = (text: string) => text.replace(/[\r\n]+/g, ' ')

async function chooseLogo({ files, suppressSignatureLogo }: Mail, settings: AppSettings) {
  const logo = suppressSignatureLogo ? null : await resolveSignatureLogo(settings)
  return logo?.attachment && files.length >= MAX_ATTACHMENTS ? null : logo
}

/** What both mail routes take. */
export async function buildMailContent(mail: Mail, settings: AppSettings) {
  const logo = await chooseLogo(mail, settings)
  const attachments = await Promise.all(mail.files.map(encodeAttachment))
  return {
    to: mail.to,
    ...(mail.cc && { cc: mail.cc }),
    subject: oneLine(mail.subject),
    body: mail.body,
    bodyHtml: buildEmailHtmlBody(mail.body, {
      logoSource: logo?.source,
      company: settings.company,
    }),
    attachments: logo?.attachment ? [...attachments, logo.attachment] : attachments,
  }
}

type Content = Awaited<ReturnType<typeof buildMailContent>>

export const encodedSize = ({ attachments }: Content) =>
  attachments.reduce((sum, { content }) => sum + content.length, 0)

/** Codes of mail servers for a mail, and in their words, which some say without them. */
const TOO_LARGE = /\b5\.(3\.4|2\.3)\b|\bmessage\b.*\b(size|length|large|big)\b/i

/** Also told by 552, and sometimes as a size: there is no more room for any mail. */
const MAILBOX_FULL = /\b5\.2\.2\b|mailbox|quota|storage/i

const isRefusedForSize = (reason: string) => TOO_LARGE.test(reason) && !MAILBOX_FULL.test(reason)

/** A web server before ours may refuse a large mail with a page of its own. */
export const isTooLarge = (
  content: Content,
  { status, reply }: { status: number; reply: MailReply | null },
) =>
  status === 413 ||
  (reply ? isRefusedForSize(reply.details ?? reply.error ?? '') : encodedSize(content) > LARGE_MAIL)

/** Fails when an address cannot be read: the others would get the mail alone. */
export const withReadRecipients = (mail: Mail): Mail => ({
  ...mail,
  to: formatRecipients(mail.to),
  cc: formatRecipients(mail.cc),
})
