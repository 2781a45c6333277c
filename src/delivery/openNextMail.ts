import { addAlert } from '../dialogs/notice'
import { errorText } from '../utils/errorText'
import type { MailDraft } from './mailDraft'

/** What goes wrong with the next mail says nothing about the one before. */
export async function openNextMail({ next }: Pick<MailDraft, 'next'>) {
  try {
    await next?.open()
  } catch (failure) {
    console.error('[mail] the next mail could not be prepared', failure)
    addAlert(errorText(failure))
  }
}
