import { CloudHail, SquareParking } from 'lucide-react'
import { startNewJob } from '../../jobs/startNewJob'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { useIsPhone } from '../../ui/useMediaQuery'

/** Both names in full, also where the phone is narrow. */
const PHONE_ROOM =
  'max-lg:min-w-0 max-lg:shrink max-sm:gap-1.5 max-sm:px-2 max-[375px]:[&_svg]:hidden'

/** What a day begins with, in sight on every screen. */
export function NewJobButtons() {
  const { t } = useI18n()
  // There the search stands beside them.
  const isPhone = useIsPhone()
  return (
    <>
      <Button
        className={PHONE_ROOM}
        variant="primary"
        icon={CloudHail}
        title={t.newHagelAuftragTitle}
        aria-label={t.newHagelAuftrag}
        onClick={() => startNewJob('HAGEL')}
      >
        {isPhone ? t.dashHagel : t.newHagelAuftrag}
      </Button>
      <Button
        className={PHONE_ROOM}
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
