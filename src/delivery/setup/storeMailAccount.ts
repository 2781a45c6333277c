import { enterSettings } from '../../host/mail/mailPasswords'
import { setSmtpPassword } from '../../host/secrets/credentials'
import { currentTexts } from '../../storage/stores/currentTexts'
import { storeSettings } from '../../storage/stores/settings'
import type { MailAccount } from './mailAccount'

/** From now on mails go out through it. Throws what to tell the user. */
export async function storeMailAccount(account: MailAccount) {
  const texts = currentTexts()
  if (!(await setSmtpPassword(account.smtpPass ?? ''))) throw new Error(texts.passwordNotStored)
  const isStored = storeSettings((now) => enterSettings(now, { ...account, smtpEnabled: true }))
  if (!isStored) throw new Error(texts.settingsStorageQuotaExceeded)
}
