/*
 * Shows and changes how this device presents itself: its role, its name and its id, and below them
 * the other devices on the work folder. DeviceName hands a stored name up to DeviceCard, which
 * passes it on to the panel of the peers, so the panel follows without reading it again.
 */
import { Check, Copy } from 'lucide-react'
import { useState } from 'react'
import { showAlert } from '../../../dialogs/notice'
import { hasHostFileSystem } from '../../../host/detect'
import { useI18n } from '../../../locales/LocaleProvider'
import { getDeviceId, getDeviceName, setDeviceName } from '../../../storage/deviceIdentity'
import { readStoredSettings } from '../../../storage/stores/settings'
import { Button } from '../../../ui/Button'
import { TextField } from '../../../ui/TextField'
import { copyTextToClipboard } from '../../../utils/clipboard'
import { canHavePeers, publishPresenceBeacon } from '../../../vault/presence/ownBeacon'
import { PeerDevicesPanel } from '../../../vault/presence/PeerDevicesPanel'
import { useWorkFolder } from '../../../vault/useWorkFolder'
import { PrimaryDeviceSection } from './PrimaryDeviceSection'

/** Who manages the settings of the business, how this device is called, and who else is there. */
export function DeviceCard() {
  const { t } = useI18n()
  const path = useWorkFolder((folder) => folder.path)
  // Holds the name as stored, while DeviceName keeps the text that is being typed. The panel below
  // has the path as its key, so another folder starts it afresh and nothing of the former one
  // stays.
  const [name, setName] = useState(getDeviceName)
  return (
    <div className="space-y-4">
      {hasHostFileSystem() && (
        <>
          <p className="text-ink-soft text-sm">{t.deviceSectionDescription}</p>
          <PrimaryDeviceSection />
        </>
      )}
      <div className="grid gap-4 sm:grid-cols-2">
        <DeviceName onRename={setName} />
        <DeviceId />
      </div>
      {path && canHavePeers() && <PeerDevicesPanel key={path} ownName={name} />}
    </div>
  )
}

function DeviceName({ onRename }: { onRename: (name: string) => void }) {
  const { t } = useI18n()
  const [name, setName] = useState(getDeviceName)
  // Runs when the field is left, not at each key. ' Büro ' is stored as 'Büro'; an empty or
  // unchanged name is not stored, and neither reaches the other devices.
  function store() {
    const isNew = name.trim() !== '' && name.trim() !== getDeviceName()
    if (isNew) {
      setDeviceName(name.trim())
      onRename(name.trim())
      // Not awaited: the field need not wait until the others can see the new name. It has to come
      // after the name is stored.
      void publishPresenceBeacon('renamed', readStoredSettings().lastVaultScanAt)
    }
    // Puts the stored name back into the field, so an emptied field shows the former name again
    // and stray blanks vanish.
    setName(getDeviceName())
  }
  return (
    <TextField
      label={t.deviceNameLabel}
      placeholder={t.deviceNameUsual}
      value={name}
      onChange={setName}
      onBlur={store}
    />
  )
}

const COPIED_MS = 1_500

function DeviceId() {
  const { t } = useI18n()
  const [isCopied, setCopied] = useState(false)
  async function copy() {
    // A refused clipboard comes back as false, not as an error. The tick must not appear then, so
    // the function ends with the alert.
    if (!(await copyTextToClipboard(getDeviceId()))) return showAlert(t.copyFailed)
    setCopied(true)
    setTimeout(() => setCopied(false), COPIED_MS)
  }
  return (
    <div className="grid min-w-0 content-start gap-1">
      <span className="text-ink-soft text-xs">{t.deviceIdLabel}</span>
      <Button
        icon={isCopied ? Check : Copy}
        title={t.deviceIdCopyHint}
        className="min-w-0 justify-start font-mono text-xs"
        onClick={copy}
      >
        {getDeviceId()}
      </Button>
    </div>
  )
}
