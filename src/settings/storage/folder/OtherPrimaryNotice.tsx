/*
 * Warns that another device manages the settings, and offers to claim that role or to take over
 * its settings. SharedSettingsNotice decides whether the warning is due and passes on the role it
 * has read, so that the notice and its claim button work on the same state.
 */
import type { PrimaryDeviceFile } from '../../../host/sharedFiles/primaryDevice'
import { useI18n } from '../../../locales/LocaleProvider'
import { getDeviceId } from '../../../storage/deviceIdentity'
import { Button } from '../../../ui/Button'
import { Notice } from '../../../ui/Notice'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { useRead } from '../../../utils/useRead'
import { arePrimarySettingsDeclined } from '../../../vault/running/primarySettings'
import { usePrimaryDevice } from './usePrimaryDevice'

type Role = ReturnType<typeof usePrimaryDevice>

/** What is changed here counts on this device alone. */
export function OtherPrimaryNotice({
  primary,
  role: { isClaiming, claim },
}: {
  primary: PrimaryDeviceFile
  role: Role
}) {
  const { t } = useI18n()
  const name = primary.deviceName ?? primary.deviceId
  return (
    <Notice
      tone="warning"
      title={fillPlaceholders(t.primaryDeviceStatusOther, { name })}
      action={
        <>
          <DeclinedSettings />
          <Button busy={isClaiming} onClick={claim}>
            {t.primaryDeviceClaimButton}
          </Button>
        </>
      }
    >
      {t.primaryDeviceStatusOtherHint}
    </Notice>
  )
}

/** Whoever has said no to them at first can change his mind. */
function DeclinedSettings() {
  const { t } = useI18n()
  // The button appears once the reading has said yes. It goes away when the takeover reports
  // success; after a false it stays for another try.
  const [isDeclined, setDeclined] = useRead(arePrimarySettingsDeclined)
  async function take() {
    // Loaded at the click, as few people ever need it.
    const { takeOverPrimarySettings } = await import('../../../vault/running/offerPrimarySettings')
    if (await takeOverPrimarySettings()) setDeclined(false)
  }
  return isDeclined && <Button onClick={take}>{t.primaryTakeSettings}</Button>
}

/** Said before anybody types into settings that another device publishes. */
export function SharedSettingsNotice() {
  const role = usePrimaryDevice()
  const { primary } = role
  // The word 'away' has to be ruled out before the id is compared, as it stands in place of the
  // file and has no deviceId. No primary device, or this one itself, calls for no warning either.
  if (!primary || primary === 'away' || primary.deviceId === getDeviceId()) return null
  return <OtherPrimaryNotice primary={primary} role={role} />
}
