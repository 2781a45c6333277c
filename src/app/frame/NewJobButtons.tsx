import { CloudHail, SquareParking } from 'lucide-react'
import { startNewJob } from '../../jobs/startNewJob'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { useIsPhone } from '../../ui/useMediaQuery'

/** What a day begins with, in sight on every screen. */
export function NewJobButtons() {
  const { t } = useI18n()
  // There the search stands beside them.
  const isPhone = useIsPhone()
  return (
    <>
      <Button
        className="max-sm:min-w-0 max-sm:shrink"
        variant="primary"
        icon={CloudHail}
        title={t.newHagelAuftragTitle}
        aria-label={t.newHagelAuftrag}
        onClick={() => startNewJob('HAGEL')}
      >
        {isPhone ? t.dashHagel : t.newHagelAuftrag}
      </Button>
      <Button
        className="max-sm:min-w-0 max-sm:shrink"
        icon={SquareParking}
        title={t.newParkschadenAuftragTitle}
        aria-label={t.newParkschadenAuftrag}
        onClick={() => startNewJob('PARKSCHADEN')}
      >
        {isPhone ? t.dashPark : t.newParkschadenAuftrag}
      </Button>
    </>
  )
}
