import { createQuestion } from '../../state/createQuestion'
import { readLocalStorage, setLocalStorageSafe } from '../../storage/safeLocalStorage'

/** Answers whether a working mail account was stored. */
export const mailSetupQuestion = createQuestion<{ isMailWaiting: boolean }, boolean>(false)

const DISMISSED_KEY = 'smtpSetupDismissed'

/** After a mail that the hosted service sent under its own name, until the user has enough of it. */
export function offerMailSetup() {
  if (readLocalStorage(DISMISSED_KEY) !== '1') void mailSetupQuestion.ask({ isMailWaiting: false })
}

export const stopOfferingMailSetup = () => setLocalStorageSafe(DISMISSED_KEY, '1')
