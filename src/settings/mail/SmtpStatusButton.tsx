/*
 * Shows in one icon whether mails can be sent, and lets a click act on it. The cases are tried in
 * order: mail app, missing password, no account, and last a working setup whose click tests the
 * account. The test moves the status from idle through testing to success or error and back, and
 * FACES gives the look of each.
 */
import { type LucideIcon, Mail, MailCheck, MailWarning } from 'lucide-react'
import { useState } from 'react'
import { mailSetupQuestion } from '../../delivery/setup/mailSetup'
import { showAlert } from '../../dialogs/notice'
import { isSmtpConfigured, lacksOnlyPassword, usesMailApp } from '../../host/mail/mailMode'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { IconButton } from '../../ui/IconButton'
import { openSettings } from '../openSettings'

type Status = 'idle' | 'testing' | 'success' | 'error'

/**
 * How long the result of a test stays on the button, in milliseconds, before it turns idle again.
 */
const RESULT_MS = 3_000

/** The phone's bar has no room for it; the settings say the same. */
const BESIDE_OTHERS = 'max-sm:hidden'

/** How mails leave the house, in the bar above every view. A click tries whether they can. */
export function SmtpStatusButton() {
  const { t } = useI18n()
  const [status, setStatus] = useState<Status>('idle')
  const isApp = useSettings(usesMailApp)
  const isConfigured = useSettings(isSmtpConfigured)
  // The hooks stand above the early returns, as React needs them called in the same order on each
  // render.
  const needsPassword = useSettings(lacksOnlyPassword)

  async function test() {
    setStatus('testing')
    // Loaded at the first click, so the code that tries accounts does not weigh on the bar that is
    // always there.
    const { tryAccount } = await import('./tryAccount')
    // tryAccount tells the user itself what is wrong and may store a corrected port, so a plain
    // yes or no is enough here.
    setStatus((await tryAccount(t)) ? 'success' : 'error')
    setTimeout(() => setStatus('idle'), RESULT_MS)
  }
  if (isApp) {
    return (
      <IconButton
        className={BESIDE_OTHERS}
        icon={Mail}
        label={t.androidEmailIconTooltipNative}
        onClick={() => showAlert(t.androidEmailIconToastNative)}
      />
    )
  }
  // Comes before the check for a configured account: where just the password is missing, the click
  // asks for it instead of opening the settings.
  if (needsPassword) {
    return (
      <IconButton
        className={BESIDE_OTHERS}
        icon={MailWarning}
        tone="danger"
        label={t.smtpPasswordTitle}
        onClick={() => void mailSetupQuestion.ask({ isMailWaiting: false })}
      />
    )
  }
  if (!isConfigured) {
    return (
      <IconButton
        className={BESIDE_OTHERS}
        icon={MailWarning}
        tone="danger"
        label={t.smtpStatusInactive}
        onClick={() => openSettings('email', 'smtp')}
      />
    )
  }
  // From here on the account is configured. The button is disabled while testing, so a second test
  // cannot start beside the first.
  const { icon, label, tone } = FACES[status]
  return (
    <IconButton
      {...{ icon, tone }}
      className={BESIDE_OTHERS}
      label={label(t)}
      busy={status === 'testing'}
      disabled={status === 'testing'}
      onClick={test}
    />
  )
}

type Face = {
  icon: LucideIcon
  /**
   * A function rather than a text, as the table is built once when the module loads while the
   * language can change.
   */
  label: (t: TextTable) => string
  tone?: 'danger'
}

/**
 * The Record type demands a face for each Status, so a new status does not compile without one.
 */
const FACES: Record<Status, Face> = {
  idle: { icon: Mail, label: (t) => `${t.smtpStatusActive} — ${t.smtpTestConnection}` },
  testing: { icon: Mail, label: (t) => t.smtpTesting },
  success: { icon: MailCheck, label: (t) => t.smtpTestSuccess },
  error: { icon: MailWarning, label: (t) => t.smtpTestFailed, tone: 'danger' },
}
