/*
 * Sends a mail through the SMTP account in the settings, by way of the mail service. Mail and
 * settings become one request; an answer that is done is read as a delivery, and anything else is
 * logged and thrown as a text for the user. A call that breaks off is first shaped into an answer
 * with status 0, so that there is a single path for failures.
 */
import { logError } from '../../host/hostLog'
import { callMailService, NO_MAIL_SERVICE } from '../../host/mail/callMailService'
import { explainMailFailure } from '../../host/mail/describeEmailSendError'
import { imapServerOf, keepsSentMails, smtpServerOf } from '../../host/mail/mailAccounts'
import { maskEmailAddresses } from '../../host/mail/mailErrors'
import { imapHostOf } from '../../host/mail/mailPasswords'
import type { AppSettings } from '../../records/types/settings'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { type Mail, type MailDelivery, readDelivery } from './mail'
import { buildMailContent, encodedSize, isTooLarge, oneLine } from './mailContent'

const LOG_TAG = '[email:smtp]'

function sentCopyRequest(settings: AppSettings) {
  // Where the server files sent mails itself, a further copy would be a duplicate.
  const isWanted = settings.imapCopyToSent && imapHostOf(settings) && !keepsSentMails(settings)
  return isWanted ? { enabled: true, ...imapServerOf(settings) } : { enabled: false }
}

async function buildRequest(mail: Mail, settings: AppSettings) {
  // An entry of nothing but blanks or line breaks ends as '', and the spread below then adds no
  // replyTo at all.
  const replyTo = oneLine(settings.smtpReplyTo ?? '').trim()
  return {
    smtp: smtpServerOf(settings),
    imap: sentCopyRequest(settings),
    from: oneLine(settings.smtpFrom || settings.smtpUser || ''),
    ...(replyTo && { replyTo }),
    ...(await buildMailContent(mail, settings)),
  }
}

type Request = Awaited<ReturnType<typeof buildRequest>>

async function ask(request: Request) {
  const { host, port } = request.smtp
  try {
    return await callMailService('/api/send-email', request)
  } catch (failure) {
    const reason = errorText(failure) || 'Network error'
    logError(LOG_TAG, `bridge/network error ${host}:${port} — ${maskEmailAddresses(reason)}`)
    // Because a reply is given, isTooLarge judges this text and leaves the size of the attachments
    // aside.
    return { status: 0, isDone: false, reply: { error: reason } }
  }
}

/** Through the mail server of the business. Throws what to tell the user. */
export async function sendViaSmtpRoute(mail: Mail, settings: AppSettings): Promise<MailDelivery> {
  const texts = currentTexts()
  const request = await buildRequest(mail, settings)
  const answer = await ask(request)
  if (answer.isDone) return readDelivery(answer.reply)
  // Size has to be ruled out first: a web server's own page leaves no reply, and a large mail
  // would otherwise be told as a missing mail service.
  const tooLarge = isTooLarge(request, answer) && texts.smtpPayloadTooLarge
  const failure = tooLarge ? { error: tooLarge } : (answer.reply ?? { error: NO_MAIL_SERVICE })
  logFailure(request, failure)
  throw new Error(explainMailFailure(texts.smtpSendFailed, failure, texts))
}

function logFailure(
  request: Request,
  failure: { error?: string; errorCode?: string; details?: string },
) {
  const { host, port } = request.smtp
  logError(
    LOG_TAG,
    `send failed ${host}:${port}`,
    `attachments=${request.attachments.length}`,
    `base64Bytes=${encodedSize(request)}`,
    `code=${failure.errorCode ?? ''}`,
    `detail=${maskEmailAddresses(failure.details || failure.error)}`,
  )
}
