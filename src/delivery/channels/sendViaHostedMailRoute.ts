import { callMailService } from '../../host/mail/callMailService'
import { explainMailFailure } from '../../host/mail/describeEmailSendError'
import type { AppSettings } from '../../records/types/settings'
import { currentTexts } from '../../storage/stores/currentTexts'
import { type Mail, type MailDelivery, readDelivery } from './mail'
import { buildMailContent, isTooLarge, oneLine } from './mailContent'

/** The service sends under its own name; answers go to the business. */
const replyAddress = ({ smtpReplyTo, smtpFrom, email, smtpUser }: AppSettings) =>
  oneLine(smtpReplyTo || smtpFrom || email || smtpUser || '')

/** Nothing was sent: this installation has no such service, or cannot reach it. */
const isMissing = (status: number) => status === 404 || status === 503

/** Null without such a service. Throws what to tell the user. */
export async function sendViaHostedMailRoute(
  mail: Mail,
  settings: AppSettings,
): Promise<MailDelivery | null> {
  const texts = currentTexts()
  const replyTo = replyAddress(settings)
  const content = await buildMailContent(mail, settings)
  const request = { ...content, ...(replyTo && { replyTo }) }
  const answer = await callMailService('/api/send-email-resend', request).catch(() => null)
  if (!answer || isMissing(answer.status)) return null
  if (answer.isDone) return readDelivery(answer.reply)
  const tooLarge = isTooLarge(content, answer) && texts.smtpPayloadTooLarge
  const failure = tooLarge ? { error: tooLarge } : answer.reply
  if (!failure) return null
  throw new Error(explainMailFailure(texts.smtpSendFailed, failure, texts))
}
