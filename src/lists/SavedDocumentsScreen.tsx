import { BookUser, FileText, Handshake } from 'lucide-react'
import { DOCUMENT_TYPES } from '../engine/documentTypes'
import { useI18n } from '../locales/LocaleProvider'
import { addressBookTarget } from '../state/addressBookTarget'
import { type DocumentTab, useNavigation } from '../state/navigation'
import { Button } from '../ui/Button'
import { Card } from '../ui/Card'
import { EmptyState } from '../ui/EmptyState'
import { FirstJobHint } from './FirstJobHint'
import { JobList } from './JobList'
import { useTabRule } from './jobsOfTab'
import { ListKeys } from './ListKeys'
import { ListAwaited } from './ListSpinner'
import { LoadingFailed } from './LoadingFailed'
import { useJobList } from './loadEstimatesList'
import { RowMenu } from './RowMenu'
import { type RowParts, RowPartsProvider, useRowParts } from './rowParts'
import { SelectionBar } from './SelectionBar'
import { useEmptyText, useTabName } from './tabTexts'
import { useKeptFocus } from './useKeptFocus'

/** The saved documents of the active tab. */
export function SavedDocumentsScreen({ handlers }: { handlers: RowParts }) {
  const tab = useNavigation((place) => place.activeDocumentTab)
  const { Above } = handlers
  return (
    <RowPartsProvider value={handlers}>
      <main {...useKeptFocus()} className="mx-auto max-w-7xl sm:p-4">
        <h1 className="sr-only">{useTabName()}</h1>
        {Above && <Above />}
        <Card flush>
          <Documents key={tab} />
        </Card>
        <ListKeys />
      </main>
      <SelectionBar />
      <RowMenu />
    </RowPartsProvider>
  )
}

function Documents() {
  const tab = useNavigation((place) => place.activeDocumentTab)
  const { jobs, isIncomplete, hasFailed } = useJobList()
  const tabOf = useTabRule()
  if (!jobs && hasFailed) return <LoadingFailed />
  if (jobs?.some((job) => tabOf(job) === tab)) {
    return <JobList jobs={jobs} isIncomplete={isIncomplete} />
  }
  if (!jobs || isIncomplete) return <ListAwaited />
  return tab === DOCUMENT_TYPES.SUB_WORK ? <NoSubWork /> : <NoJobs tab={tab} />
}

function NoJobs({ tab }: { tab: DocumentTab }) {
  const { t } = useI18n()
  const title = useEmptyText()
  if (tab !== DOCUMENT_TYPES.WORK_REPORT) return <FirstJobHint title={title} />
  return (
    <EmptyState icon={FileText} title={title}>
      {t.listFirstReportHint}
    </EmptyState>
  )
}

/** Nothing is begun here but what the tab itself offers. */
function NoSubWork() {
  const { t } = useI18n()
  const { ListStart } = useRowParts()
  return (
    <EmptyState
      icon={Handshake}
      title={useEmptyText()}
      action={
        <>
          {ListStart && <ListStart />}
          <Button
            size="sm"
            icon={BookUser}
            onClick={() => addressBookTarget.open({ kind: 'subcontractor' })}
          >
            {t.addressBook}
          </Button>
        </>
      }
    >
      {t.subWorkEmptyHint}
    </EmptyState>
  )
}
