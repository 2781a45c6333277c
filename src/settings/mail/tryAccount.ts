import { describeServer, findWorkingAccount } from '../../delivery/setup/findWorkingAccount'
import { showAlert } from '../../dialogs/notice'
import { enterSettings } from '../../host/mail/mailPasswords'
import type { TextTable } from '../../locales/types'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'

/** A server that answers only in another way than the stored one is stored as it answers. */
export async function tryAccount(t: TextTable) {
  const settings = useSettings.getState()
  const { account, problem } = await findWorkingAccount(settings, t)
  if (problem) {
    showAlert(problem)
    return false
  }
  const found = describeServer(settings, account, t)
  if (found) {
    const { smtpPort, smtpSecure } = account
    storeSettings((now) => enterSettings(now, { smtpPort, smtpSecure }))
    showToast({ text: found })
  }
  return true
}
