import { CloudHail, SquareParking } from 'lucide-react'
import { startNewJob } from '../../editor/startNewJob'
import { getEditorKind, isEntered } from '../../jobs/editorKind'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { useRegion } from '../../ui/region'

/** What a day begins with, in sight on every screen. */
export function NewJobButtons() {
  const { t } = useI18n()
  const region = useRegion()
  const canEnter = (jobType: string) => isEntered(getEditorKind({ jobType }, region))
  return (
    <>
      {canEnter('HAGEL') && (
        <Button
          className="max-sm:shrink"
          variant="primary"
          icon={CloudHail}
          title={t.newHagelAuftragTitle}
          onClick={() => startNewJob('HAGEL')}
        >
          {t.newHagelAuftrag}
        </Button>
      )}
      {canEnter('PARKSCHADEN') && (
        <Button
          className="max-sm:shrink"
          icon={SquareParking}
          title={t.newParkschadenAuftragTitle}
          onClick={() => startNewJob('PARKSCHADEN')}
        >
          {t.newParkschadenAuftrag}
        </Button>
      )}
    </>
  )
}
