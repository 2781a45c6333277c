import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { openSettings } from '../openSettings'

/** Some look for it here, and the offer at the start names this place. */
export function VaultRebuildCard() {
  const { t } = useI18n()
  return (
    <Button
      variant="ghost"
      className="-ml-3"
      onClick={() => openSettings('speicher', 'work-folder')}
    >
      {`${t['settings.nav.speicher']} → ${t.autoSaveTitle}`}
    </Button>
  )
}
