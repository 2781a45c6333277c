import { CloudHail, FileText } from 'lucide-react'
import { JsonImport } from '../delivery/jsonFiles/JsonImport'
import { DOCUMENT_TYPES } from '../engine/documentTypes'
import { startNewJob } from '../jobs/startNewJob'
import { useI18n } from '../locales/LocaleProvider'
import { FirstSteps } from '../settings/FirstSteps'
import { Button } from '../ui/Button'
import { EmptyState } from '../ui/EmptyState'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { chooseOwnBackup } from '../vault/choosing/leaveDemo'
import { useJobList } from './loadEstimatesList'
import { getTabName } from './tabTexts'

/** Where no job is yet: how to begin. */
export function FirstJobHint({ title }: { title: string }) {
  const { t } = useI18n()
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
  return (
    <>
      <EmptyState icon={FileText} title={title} action={begin}>
        {!hasJobs &&
          fillPlaceholders(t.listFirstEstimateHint, {
            tab: getTabName(DOCUMENT_TYPES.ESTIMATE, t),
          })}
      </EmptyState>
      {!hasJobs && <FirstSteps />}
    </>
  )
}
