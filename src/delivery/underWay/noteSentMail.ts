import { addAlert } from '../../dialogs/notice'
import { joinParagraphs } from '../../host/mail/describeEmailSendError'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { recordSentDocuments } from '../mailedDocuments'
import type { MailUnderWay } from './mailsUnderWay'

/** What fails here never makes the mail unsent. */
export async function noteSentMail({ documents, mail }: MailUnderWay) {
  try {
    await recordSentDocuments(documents, mail)
  } catch (failure) {
    console.error('[mail] what was sent was not noted', failure)
    // It looks unsent, and somebody might send or delete it once more.
    addAlert(joinParagraphs(currentTexts().mailNotNoted, errorText(failure)))
  }
}
