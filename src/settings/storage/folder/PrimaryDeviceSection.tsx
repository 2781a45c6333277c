import { useState } from 'react'
import { showConfirm } from '../../../app/dialogs/confirm'
import { showAlert } from '../../../app/dialogs/notice'
import { getDeviceId } from '../../../data/deviceIdentity'
import { formatDateTime } from '../../../engine/format'
import { readPrimaryDevice } from '../../../host/sharedFiles/primaryDevice'
import { useI18n } from '../../../locales/LocaleProvider'
import { Button } from '../../../ui/Button'
import { Notice } from '../../../ui/Notice'
import { Spinner } from '../../../ui/Spinner'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { useRead } from '../../../utils/useRead'
import { takeOverPrimaryRole } from '../../../vault/shared/primaryDevice'
import { useWorkFolder } from '../../../vault/useWorkFolder'

/** Whose settings hold on all devices. Read anew for another folder. */
export function PrimaryDeviceSection() {
  const { t } = useI18n()
  const path = useWorkFolder((folder) => folder.path)
  if (!path) return <Notice>{t.primaryDeviceStatusNoFolder}</Notice>
  return <Role key={path} />
}

function Role() {
  const { t } = useI18n()
  const [primary, setPrimary] = useRead(readPrimaryDevice)
  const [isClaiming, setClaiming] = useState(false)

  async function claim() {
    const isWanted = await showConfirm({
      title: t.primaryDeviceClaimConfirmTitle,
      message: t.primaryDeviceClaimConfirmMessage,
      variant: 'warning',
      confirmLabel: t.uebernehmen,
    })
    if (!isWanted) return
    setClaiming(true)
    const isDone = await takeOverPrimaryRole().catch(() => false)
    if (!isDone) showAlert(t.primaryDeviceClaimFailed)
    setPrimary(await readPrimaryDevice())
    setClaiming(false)
  }

  if (primary === undefined) {
    return (
      <p role="status" className="text-ink-soft flex items-center gap-2">
        <Spinner />
        {t.deviceSectionLoading}
      </p>
    )
  }
  if (primary?.deviceId === getDeviceId()) {
    const date = formatDateTime(primary.claimedAt)
    return (
      <Notice tone="success" title={t.primaryDeviceStatusMine}>
        {t.primaryDeviceStatusMineHint}
        {date && ` ${fillPlaceholders(t.primaryDeviceClaimedOn, { date })}`}
      </Notice>
    )
  }
  const name = primary?.deviceName ?? primary?.deviceId ?? ''
  return (
    <Notice
      tone="warning"
      title={primary && fillPlaceholders(t.primaryDeviceStatusOther, { name })}
      action={
        <Button busy={isClaiming} onClick={claim}>
          {primary ? t.primaryDeviceClaimButton : t.primaryDeviceSetButton}
        </Button>
      }
    >
      {primary ? t.primaryDeviceStatusOtherHint : t.primaryDeviceStatusNone}
    </Notice>
  )
}
