/*
 * Shows whose settings hold, in one of several views: loading, folder out of reach, role still
 * free, held by another device, or held by this one. The outer component only settles whether a
 * folder is chosen. The inner one takes the role from usePrimaryDevice and tests its values in a
 * fixed order.
 */
import { formatDateTime } from '../../../engine/format'
import { useI18n } from '../../../locales/LocaleProvider'
import { getDeviceId } from '../../../storage/deviceIdentity'
import { Button } from '../../../ui/Button'
import { Notice } from '../../../ui/Notice'
import { Spinner } from '../../../ui/Spinner'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { useWorkFolder } from '../../../vault/useWorkFolder'
import { OtherPrimaryNotice } from './OtherPrimaryNotice'
import { usePrimaryDevice } from './usePrimaryDevice'

/** Whose settings hold on all devices. Read anew for another folder. */
export function PrimaryDeviceSection() {
  const { t } = useI18n()
  const { path, isReached, change } = useWorkFolder()
  if (!path) return <Notice>{t.primaryDeviceStatusNoFolder}</Notice>
  // When path, reach or change differs, the key does too, so React mounts a new Role whose state
  // starts empty and reads again.
  return <Role key={`${path} ${isReached} ${change}`} />
}

function Role() {
  const { t } = useI18n()
  const role = usePrimaryDevice()
  const { primary, isClaiming, claim } = role
  // Undefined means not read yet. It is tested before !primary, which would catch it too and offer
  // the claim too early.
  if (primary === undefined) {
    return (
      <p role="status" className="text-ink-soft flex items-center gap-2">
        <Spinner />
        {t.deviceSectionLoading}
      </p>
    )
  }
  if (primary === 'away') return <Notice tone="warning">{t.peerPresenceUnreachable}</Notice>
  if (!primary) {
    return (
      <Notice
        tone="warning"
        action={
          <Button busy={isClaiming} onClick={claim}>
            {t.primaryDeviceSetButton}
          </Button>
        }
      >
        {t.primaryDeviceStatusNone}
      </Notice>
    )
  }
  if (primary.deviceId !== getDeviceId()) {
    return <OtherPrimaryNotice primary={primary} role={role} />
  }
  // A falsy date leaves the sentence about the claim out.
  const date = formatDateTime(primary.claimedAt)
  return (
    <Notice tone="success" title={t.primaryDeviceStatusMine}>
      {t.primaryDeviceStatusMineHint}
      {date && ` ${fillPlaceholders(t.primaryDeviceClaimedOn, { date })}`}
    </Notice>
  )
}
