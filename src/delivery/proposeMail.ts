import { usesMailApp } from '../host/mail/mailMode'
import { useSettings } from '../storage/stores/settings'
import { openMail } from './compose/openMails'
import type { MailDraft } from './mailDraft'
import { sendDraft } from './sendDraft'

/**
 * With nothing to choose or to know, the phone's mail app opens at once: the mail is changed there.
 * False when the user called it off before anything was shown.
 */
export async function proposeMail(draft: MailDraft) {
  const isChoice =
    draft.attachments.length > 1 ||
    draft.availableEmails.length > 1 ||
    draft.next !== undefined ||
    draft.letters !== undefined
  if (isChoice || draft.warning || !usesMailApp(useSettings.getState())) openMail(draft)
  else return sendDraft(draft)
  return true
}
