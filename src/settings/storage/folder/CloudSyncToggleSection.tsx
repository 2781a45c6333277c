import { useState } from 'react'
import { showAlert } from '../../../dialogs/notice'
import { useI18n } from '../../../locales/LocaleProvider'
import { Spinner } from '../../../ui/Spinner'
import { Switch } from '../../../ui/Switch'
import { errorText } from '../../../utils/errorText'
import { switchToServer } from '../../../vault/webDav/connectServer'
import { useWebDavServer } from '../../../vault/webDav/useWebDavServer'
import { webDavWizard } from '../../../vault/webDav/webDavWizard'

/** Whether the work folder of this phone lies on the server or in its own storage. */
export function CloudSyncToggleSection() {
  const { t } = useI18n()
  const { configured, isInUse } = useWebDavServer()
  const [isSwitching, setSwitching] = useState(false)

  async function change(isWanted: boolean) {
    // Without a server there is nothing to switch to: the assistant finds one.
    if (isWanted && !configured) return webDavWizard.open(true)
    setSwitching(true)
    await switchToServer(isWanted).catch((failure) => showAlert(errorText(failure)))
    setSwitching(false)
  }
  return (
    <Switch
      label={
        <span className="flex items-center gap-2">
          {t.cloudSyncToggle}
          {isSwitching && <Spinner className="size-4" />}
        </span>
      }
      hint={isInUse ? t.cloudSyncStatusOn : t.cloudSyncStatusOff}
      checked={isInUse}
      disabled={isSwitching}
      onChange={change}
    />
  )
}
