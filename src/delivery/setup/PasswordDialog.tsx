/*
 * Asks for the password of an account that is otherwise complete, logs in with it and stores the
 * account. An error thrown on the way is left to the dialog, and `onDone(true)` isn't reached.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { SecretField } from '../../ui/SecretField'
import { AccountChangedNotice } from './AccountChangedNotice'
import { findWorkingAccount } from './findWorkingAccount'
import type { MailAccount } from './mailAccount'
import { storeMailAccount } from './storeMailAccount'

type Props = {
  isMailWaiting: boolean
  /** Complete but for the password. */
  start: MailAccount
  /**
   * Gets the password typed so far as well, so the larger form can go on from there. Offered just
   * while a mail waits.
   */
  onChangeMore: (account: MailAccount) => void
  /**
   * True after storing, false when the user gives up.
   */
  onDone: (isSetUp: boolean) => void
}

/** It is tried before it is kept. */
export function PasswordDialog({ isMailWaiting, start, onChangeMore, onDone }: Props) {
  const { t } = useI18n()
  const [smtpPass, setPassword] = useState('')
  // The typed password replaces any in `start`, even while it is still empty.
  const account = { ...start, smtpPass }

  const tryAndStore = async () => {
    const search = await findWorkingAccount(account, t)
    // Must come before storing, or a password that doesn't work would be kept.
    if (search.problem) throw new Error(search.problem)
    // The account from the search, not the typed one: its port and security may have been
    // corrected.
    await storeMailAccount(search.account)
    onDone(true)
  }

  return (
    <Dialog
      size="sm"
      title={t.smtpPasswordTitle}
      onClose={() => onDone(false)}
      onSubmit={tryAndStore}
      footer={
        <>
          {isMailWaiting && (
            <Button variant="ghost" className="sm:mr-auto" onClick={() => onChangeMore(account)}>
              {t.smtpChangeAccount}
            </Button>
          )}
          <Button onClick={() => onDone(false)}>{t.cancel}</Button>
          <Button variant="primary" type="submit" disabled={!smtpPass}>
            {isMailWaiting ? t.emailPreviewSend : t.smtpSetupSave}
          </Button>
        </>
      }
    >
      <div className="mb-4">
        <AccountChangedNotice otherwise={t.smtpPasswordWhy} />
      </div>
      <SecretField
        required
        label={t.smtpPasswordOf.replace('{account}', () => start.smtpUser ?? '')}
        value={smtpPass}
        onChange={setPassword}
      />
    </Dialog>
  )
}
