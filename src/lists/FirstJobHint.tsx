import { CloudHail, FileText } from 'lucide-react'
import { JsonImport } from '../delivery/jsonFiles/JsonImport'
import { startNewJob } from '../jobs/startNewJob'
import { useI18n } from '../locales/LocaleProvider'
import { FirstSteps } from '../settings/FirstSteps'
import { useNavigation } from '../state/navigation'
import { Button } from '../ui/Button'
import { EmptyState } from '../ui/EmptyState'
import { chooseOwnBackup } from '../vault/choosing/leaveDemo'
import { useJobList } from './loadEstimatesList'
import { useEmptyText } from './tabTexts'

/** For a tab without any job: how to begin. */
export function FirstJobHint() {
  const { t } = useI18n()
  const isReportTab = useNavigation((place) => place.activeDocumentTab === 'arbeitsrapport')
  const title = useEmptyText()
  // The other tab has some: nobody needs the first steps any more.
  const hasJobs = useJobList(({ jobs = [] }) => jobs.length > 0)
  const begin = (
    <>
      <Button variant="primary" icon={CloudHail} onClick={() => startNewJob('HAGEL')}>
        {t.newHagelAuftragTitle}
      </Button>
      {!hasJobs && (
        <>
          <JsonImport />
          <Button onClick={() => void chooseOwnBackup()}>{t.backupRestoreButton}</Button>
        </>
      )}
    </>
  )
  if (isReportTab) {
    return (
      <EmptyState icon={FileText} title={title}>
        {t.listFirstReportHint}
      </EmptyState>
    )
  }
  return (
    <>
      <EmptyState icon={FileText} title={title} action={begin}>
        {!hasJobs && t.listFirstEstimateHint}
      </EmptyState>
      {!hasJobs && <FirstSteps />}
    </>
  )
}
