import { addAlert } from '../../app/dialogs/notice'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { describeEmailSendError, joinParagraphs } from '../../host/mail/describeEmailSendError'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { mailSetupQuestion, offerMailSetup } from '../setup/mailSetup'
import { deliverEmail } from './deliverEmail'
import type { Mail, MailDelivery } from './mail'
import { withReadRecipients } from './mailContent'

async function deliverOrSetUp(mail: Mail): Promise<MailDelivery | null> {
  const sent = await deliverEmail(mail, useSettings.getState())
  if (sent) return sent
  const isSetUp = await mailSetupQuestion.ask({ isMailWaiting: true })
  return isSetUp ? deliverEmail(mail, useSettings.getState()) : null
}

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

/**
 * Sends a mail the way this business sends its mails, and first asks for an account where there is
 * none. Null when the user puts that off: nothing was sent. Throws what to tell the user.
 */
export async function sendMail(mail: Mail): Promise<MailDelivery | null> {
  const texts = currentTexts()
  if (mail.files.length === 0 && !mail.allowNoAttachments) {
    throw new Error(texts.emailNoAttachmentsSelected)
  }
  const sent = await deliverOrSetUp(withReadRecipients(mail))
  if (sent) tellWhatIsMissing(sent)
  if (sent?.channel === 'resend') offerMailSetup()
  return sent
}
