/*
 * Shows the mail set-up while `mailSetupQuestion` has an open question and gives the answer back
 * to whoever asked, such as `sendDraft`. `Setup` picks the short password dialog or the whole
 * form, and can change from the first to the second. In the whole form one button does two things
 * in turn: it runs `prove` until the account works as typed, then `store`.
 */
import { useState } from 'react'
import { lacksOnlyPassword } from '../../host/mail/mailMode'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { AccountFields } from './AccountFields'
import { describeServer, findWorkingAccount } from './findWorkingAccount'
import { isComplete, logsInAs, type MailAccount, startAccount } from './mailAccount'
import { mailSetupQuestion, stopOfferingMailSetup } from './mailSetup'
import { PasswordDialog } from './PasswordDialog'
import { storeMailAccount } from './storeMailAccount'

export function SmtpSetupModal() {
  const request = mailSetupQuestion.use()
  // `onDone` is the answer itself, so every way out of the dialogs has to call it, or the mail
  // goes on waiting.
  return request && <Setup {...request.question} onDone={request.answer} />
}

type Props = { isMailWaiting: boolean; onDone: (isSetUp: boolean) => void }

/** Of an account that is set up, only the password is asked for, unless the user wants to change more. */
function Setup(props: Props) {
  // Both states are read once on mounting, so settings that change meanwhile don't overwrite what
  // is being typed.
  const [start, setStart] = useState(() => startAccount(useSettings.getState()))
  const [asksPassword, setAsksPassword] = useState(() => lacksOnlyPassword(useSettings.getState()))
  if (!asksPassword) return <WholeSetup {...props} start={start} />
  const changeMore = (account: MailAccount) => {
    // `WholeSetup` takes `start` over just once, when it mounts, so the account with the typed
    // password has to be there when the dialogs change places.
    setStart(account)
    setAsksPassword(false)
  }
  return <PasswordDialog {...props} start={start} onChangeMore={changeMore} />
}

/** Its main button first proves the account and then stores it: nothing is kept that doesn't work. */
function WholeSetup({ isMailWaiting, onDone, start }: Props & { start: MailAccount }) {
  const { t } = useI18n()
  const [account, setAccount] = useState(start)
  const [proven, setProven] = useState<MailAccount>()
  // Worked out on each render: after a new port or password the button tests again, while a new
  // sender address leaves the proof standing.
  const isProven = proven !== undefined && logsInAs(account, proven)
  const [found, setFound] = useState('')
  // Where the check is off already, the box has to show from the start so that it can be turned on
  // again.
  const [offersInsecure, setOffersInsecure] = useState(account.smtpTlsRejectUnauthorized === false)
  const [isEnough, setEnough] = useState(false)

  const prove = async () => {
    // A failed search may bring back an account too, for example with the server that refused the
    // password; the form then shows that server.
    const search = await findWorkingAccount(account, t)
    // What was typed meanwhile stays.
    setAccount((now) => (now === account ? search.account : now))
    // Before the throw, since a refused certificate is a problem as well and the box is the user's
    // way on.
    if (search.isCertificate) setOffersInsecure(true)
    if (search.problem) throw new Error(search.problem)
    // Compares with what was typed when the button was pressed; it is empty when the search
    // corrected nothing.
    setFound(describeServer(account, search.account, t))
    setProven(search.account)
  }
  const store = async () => {
    // Not `proven`, because the sender address may have been edited since the test. If storing
    // fails, `onDone` isn't called and the user can try again.
    await storeMailAccount(account)
    onDone(true)
  }
  const postpone = () => {
    // Runs on closing the dialog too, so the tick counts whichever way the user leaves.
    if (isEnough) stopOfferingMailSetup()
    onDone(false)
  }
  const saveText = isMailWaiting ? t.smtpSetupSaveAndSend : t.smtpSetupSave
  return (
    <Dialog
      title={isMailWaiting ? t.smtpSetupTitleRequired : t.smtpSetupTitle}
      onClose={postpone}
      onSubmit={isProven ? store : prove}
      footer={
        <>
          {!isMailWaiting && (
            <Checkbox
              className="mr-auto"
              label={t.smtpSetupDontShowAgain}
              checked={isEnough}
              onChange={setEnough}
            />
          )}
          <Button title={t.smtpSetupLaterTooltip} onClick={postpone}>
            {t.smtpSetupLater}
          </Button>
          <Button variant="primary" type="submit" disabled={!isComplete(account)}>
            {isProven ? saveText : t.smtpTestConnection}
          </Button>
        </>
      }
    >
      <p className="mb-4">
        {isMailWaiting ? t.smtpSetupDescriptionRequired : t.smtpSetupDescription}
      </p>
      <AccountFields {...{ account, offersInsecure }} onChange={setAccount} />
      {isProven && (
        <Notice tone="success" title={t.smtpTestSuccess} className="mt-4">
          {found}
        </Notice>
      )}
    </Dialog>
  )
}
