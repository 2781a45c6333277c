import type { AppSettings } from '../../data/records/settings'
import { currentTexts } from '../../data/state/currentTexts'
import { openNativeMailComposer } from '../../host/android/openNativeMailComposer'
import { isAndroid } from '../../host/detect'
import { joinParagraphs } from '../../host/mail/describeEmailSendError'
import { isSmtpConfigured, usesMailApp } from '../../host/mail/mailMode'
import { errorText } from '../../utils/errorText'
import { type Mail, type MailDelivery, sentBy } from './mail'
import { sendViaHostedMailRoute } from './sendViaHostedMailRoute'
import { sendViaSmtpRoute } from './sendViaSmtpRoute'

async function handToMailApp(mail: Mail) {
  try {
    await openNativeMailComposer(mail)
  } catch (failure) {
    throw new Error(joinParagraphs(currentTexts().smtpSendFailed, errorText(failure)))
  }
  return sentBy('native', null)
}

/** Null when there is no way to send before a mail account is set up. */
export async function deliverEmail(
  mail: Mail,
  settings: AppSettings,
): Promise<MailDelivery | null> {
  if (usesMailApp(settings)) return handToMailApp(mail)
  if (isSmtpConfigured(settings)) return sendViaSmtpRoute(mail, settings)
  return isAndroid() ? null : sendViaHostedMailRoute(mail, settings)
}
