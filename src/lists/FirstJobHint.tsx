import { CloudHail, FileText } from 'lucide-react'
import { useNavigation } from '../app/state/navigation'
import { JsonImport } from '../delivery/jsonFiles/JsonImport'
import { startNewJob } from '../jobs/startNewJob'
import { useI18n } from '../locales/LocaleProvider'
import { FirstSteps } from '../settings/FirstSteps'
import { Button } from '../ui/Button'
import { EmptyState } from '../ui/EmptyState'
import { useEmptyText } from './tabTexts'

/** Where nothing was ever saved: how to begin. */
export function FirstJobHint() {
  const { t } = useI18n()
  const isReportTab = useNavigation((place) => place.activeDocumentTab === 'arbeitsrapport')
  const title = useEmptyText()
  const begin = (
    <>
      <Button variant="primary" icon={CloudHail} onClick={() => startNewJob('HAGEL')}>
        {t.newHagelAuftragTitle}
      </Button>
      <JsonImport />
    </>
  )
  return (
    <>
      <EmptyState icon={FileText} title={title} action={!isReportTab && begin}>
        {isReportTab ? t.listFirstReportHint : t.listFirstEstimateHint}
      </EmptyState>
      {!isReportTab && <FirstSteps />}
    </>
  )
}
