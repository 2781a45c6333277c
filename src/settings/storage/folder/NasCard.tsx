/*
 * Gathers the settings of a shared work folder. A phone gets the part about its server and the
 * switch to it, other devices a hint in its place. What follows appears only where the folder
 * counts as shared, and its switches write straight into the settings, from which they also read
 * their state.
 */
import { useEffect } from 'react'
import { isAndroid } from '../../../host/detect'
import { useI18n } from '../../../locales/LocaleProvider'
import { useSettings } from '../../../storage/stores/settings'
import { Switch } from '../../../ui/Switch'
import { readWorkFolderState, useWorkFolder } from '../../../vault/useWorkFolder'
import { useWebDavServer } from '../../../vault/webDav/useWebDavServer'
import { setSettings } from '../../fields/SettingFields'
import { CloudSyncToggleSection } from './CloudSyncToggleSection'
import { CustomersBackfillSection } from './CustomersBackfillSection'
import { WaitingNotice } from './WaitingNotice'
import { WebDavStatusSection } from './WebDavStatusSection'

/** How the devices of a business share their folder; on a phone also where it lies. */
export function NasCard() {
  const { t } = useI18n()
  const path = useWorkFolder((folder) => folder.path)
  const isServerInUse = useWebDavServer((server) => server.isInUse)
  // Reads the state of the folder once when the card opens. The void matters: React takes what an
  // effect returns for its cleanup, and a promise is none.
  useEffect(() => void readWorkFolderState(), [])
  // On a phone a path is not enough, because the folder may lie in its own storage, where no other
  // device sees it; the server must be in use as well. Elsewhere the path alone decides.
  const isShared = Boolean(path) && (!isAndroid() || isServerInUse)
  return (
    <div className="space-y-3">
      {isAndroid() ? (
        <>
          <WaitingNotice />
          <WebDavStatusSection />
          <CloudSyncToggleSection />
        </>
      ) : (
        <p className="text-ink-soft text-sm">{t.vaultCloudSyncHint}</p>
      )}
      {isShared && (
        <>
          <AutoRefresh />
          <ScanCache />
          <CustomersBackfillSection />
        </>
      )}
    </div>
  )
}

function AutoRefresh() {
  const { t } = useI18n()
  // A missing value counts as on; just a stored false turns it off.
  const isOn = useSettings((settings) => settings.autoRefreshSharedFolder !== false)
  return (
    <Switch
      label={t.autoRefreshSharedFolderLabel}
      hint={t.autoRefreshSharedFolderHint}
      checked={isOn}
      onChange={(autoRefreshSharedFolder) => setSettings({ autoRefreshSharedFolder })}
    />
  )
}

/** On a phone each file that is read costs a request, so there it is on unless somebody minds. */
function ScanCache() {
  const { t } = useI18n()
  // The ?? lets a stored false stand, so a phone on which it was switched off stays that way. With
  // || it would come on again.
  const isOn = useSettings((settings) => settings.experimentalScanCache ?? isAndroid())
  return (
    <Switch
      label={t.settingsScanCacheLabel}
      hint={t.settingsScanCacheDescription}
      checked={isOn}
      onChange={(experimentalScanCache) => setSettings({ experimentalScanCache })}
    />
  )
}
