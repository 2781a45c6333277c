import { describeServer, findWorkingAccount } from '../../delivery/setup/findWorkingAccount'
import { showAlert } from '../../dialogs/notice'
import type { TextTable } from '../../locales/types'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { patchFields } from '../../utils/patchFields'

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
    storeSettings((now) => patchFields(now, { smtpPort, smtpSecure }))
    showToast({ text: found })
  }
  return true
}
