import { errorText } from '../../utils/errorText'
import type { MailDraft } from '../mailDraft'
import { sendDraft } from '../sendDraft'
import { closeMail, isMailOpen, openMail } from './openMails'

/**
 * Closes the dialog once the mail is out. Who left the dialog meanwhile gets the mail back if it
 * could not be sent: what was typed is never lost.
 */
export async function sendOpenMail(id: string, mail: MailDraft) {
  try {
    if (await sendDraft(mail)) closeMail(id)
    else if (!isMailOpen(id)) openMail(mail)
  } catch (failure) {
    if (isMailOpen(id)) throw failure
    openMail(mail, errorText(failure))
  }
}
