import { openNativeMailComposer } from '../../host/android/openNativeMailComposer'
import { isAndroid } from '../../host/detect'
import { joinParagraphs } from '../../host/mail/describeEmailSendError'
import { isSmtpConfigured, lacksOnlyPassword, usesMailApp } from '../../host/mail/mailMode'
import type { AppSettings } from '../../records/types/settings'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { type Mail, type MailChannel, type MailDelivery, readDelivery } from './mail'
import { sendViaHostedMailRoute } from './sendViaHostedMailRoute'
import { sendViaSmtpRoute } from './sendViaSmtpRoute'

async function handToMailApp(mail: Mail) {
  try {
    await openNativeMailComposer(mail)
  } catch (failure) {
    throw new Error(joinParagraphs(currentTexts().smtpSendFailed, errorText(failure)))
  }
  return readDelivery(null)
}

type Delivery = (mail: Mail, settings: AppSettings) => Promise<MailDelivery | null>

const CHANNELS: Record<MailChannel, Delivery> = {
  native: handToMailApp,
  smtp: sendViaSmtpRoute,
  resend: sendViaHostedMailRoute,
}

/**
 * The way this business sends its mails. A phone has none before an account is set up, and whoever has
 * an account gives its password first: his mails must not come from a stranger's address.
 */
export function chooseChannel(settings: AppSettings): MailChannel | null {
  if (usesMailApp(settings)) return 'native'
  if (isSmtpConfigured(settings)) return 'smtp'
  return isAndroid() || lacksOnlyPassword(settings) ? null : 'resend'
}

/** Null without a service that could send it. */
export const deliverEmail = (mail: Mail, channel: MailChannel, settings: AppSettings) =>
  CHANNELS[channel](mail, settings)
