import { CloudHail, SquareParking } from 'lucide-react'
import { startNewJob } from '../../editor/startNewJob'
import { getEditorKind, isEntered } from '../../jobs/editorKind'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { useRegion } from '../../ui/region'
import { useIsPhone } from '../../ui/useMediaQuery'

/** What a day begins with, in sight on every screen. */
export function NewJobButtons() {
  const { t } = useI18n()
  const region = useRegion()
  // There the search stands beside them.
  const isPhone = useIsPhone()
  const canEnter = (jobType: string) => isEntered(getEditorKind({ jobType }, region))
  return (
    <>
      {canEnter('HAGEL') && (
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
      )}
      {canEnter('PARKSCHADEN') && (
        <Button
          className="max-sm:min-w-0 max-sm:shrink"
          icon={SquareParking}
          title={t.newParkschadenAuftragTitle}
          aria-label={t.newParkschadenAuftrag}
          onClick={() => startNewJob('PARKSCHADEN')}
        >
          {isPhone ? t.parkBadge : t.newParkschadenAuftrag}
        </Button>
      )}
    </>
  )
}
