import { useContext } from 'react'
import { DialogBusyContext } from '../../ui/dialogBusy'
import { mailSetupQuestion } from '../setup/mailSetup'

/** Inside the dialog of a mail. One that waits for the set-up of the account is not on its way yet. */
export function useIsSending() {
  const isBusy = useContext(DialogBusyContext)
  const setup = mailSetupQuestion.use()
  return isBusy && !setup
}
