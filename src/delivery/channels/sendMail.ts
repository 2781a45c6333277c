import { addAlert } from '../../dialogs/notice'
import { describeEmailSendError, joinParagraphs } from '../../host/mail/describeEmailSendError'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { offerMailSetup } from '../setup/mailSetup'
import { deliverEmail } from './deliverEmail'
import type { Mail, MailChannel, MailDelivery } from './mail'
import { withReadRecipients } from './mailContent'

/** Somebody lacks the mail, or the workshop its copy: that has to be read. */
function tellWhatIsMissing({ refused, imapAppend }: MailDelivery) {
  const texts = currentTexts()
  const recipients = refused.join(', ')
  const isCopyMissing = imapAppend && !imapAppend.deferred && !imapAppend.success
  const message = joinParagraphs(
    recipients && fillPlaceholders(texts.emailRefusedRecipients, { recipients }),
    isCopyMissing ? texts.imapAppendFailed : '',
    isCopyMissing ? describeEmailSendError(imapAppend, texts, { isSentCopy: true }) : '',
  )
  if (message) addAlert(message)
}

/** Null when an account has to be set up first: nothing was sent. Throws what to tell the user. */
export async function sendMail(mail: Mail, channel: MailChannel): Promise<MailDelivery | null> {
  const texts = currentTexts()
  if (mail.files.length === 0 && !mail.allowNoAttachments) {
    throw new Error(texts.emailNoAttachmentsSelected)
  }
  const sent = await deliverEmail(withReadRecipients(mail), channel, useSettings.getState())
  if (sent) tellWhatIsMissing(sent)
  if (sent && channel === 'resend') offerMailSetup()
  return sent
}
