import { useMemo } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { formatMoney } from '../../engine/format'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { useJobList } from '../../lists/loadEstimatesList'
import { switchDocumentTab } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { Card } from '../../ui/Card'
import { type Column, Table } from '../../ui/Table'
import { ReceivedDelegations } from '../ownReports/ReceivedDelegations'
import { OpenDelegations } from './OpenDelegations'
import { type SubSummary, type Sums, summarizeSubWork } from './summarizeSubWork'

/** Who has how many cars, and what he is still owed. */
export function SubcontractorSummary() {
  const isOn = useSettings((settings) => settings.subcontractorEnabled === true)
  return (
    <>
      <ReceivedDelegations />
      {isOn && (
        <>
          <OpenDelegations />
          <Summary />
        </>
      )}
    </>
  )
}

function Summary() {
  const { t } = useI18n()
  const { liveAssignments, statements } = useSubAssignments()
  const subcontractors = useMasterLists((lists) => lists.subcontractors)
  const jobs = useJobList((list) => list.jobs)
  const rows = useMemo(
    () =>
      summarizeSubWork({
        assignments: liveAssignments.values(),
        statements,
        subcontractors,
        jobs: jobs ?? [],
      }),
    [liveAssignments, statements, subcontractors, jobs],
  )
  if (rows.length === 0) return null
  const columns: Column<SubSummary>[] = [
    { id: 'company', header: t.subFirma, cell: ({ companyName }) => companyName },
    figure('inWork', t.subJobsInProgress, ({ inWork }) => inWork),
    figure('done', t.subJobsCompleted, ({ done }) => done),
    { ...figure('owed', t.subAmountOwed, ({ owed }) => <Money sums={owed} />), width: '9rem' },
    { ...figure('paid', t.subAmountPaid, ({ paid }) => <Money sums={paid} />), width: '9rem' },
  ]
  return (
    <Card flush title={t.subcontractorSummary}>
      <Table
        label={t.subcontractorSummary}
        columns={columns}
        rows={rows}
        rowKey={({ key }) => key}
        onRowClick={({ companyName }) =>
          switchDocumentTab(DOCUMENT_TYPES.SUB_WORK, { filterSubCompany: companyName })
        }
      />
    </Card>
  )
}

const figure = (
  id: string,
  header: string,
  cell: Column<SubSummary>['cell'],
): Column<SubSummary> => ({ id, header, cell, align: 'right', width: '6rem' })

function Money({ sums }: { sums: Sums }) {
  const texts = [...sums].map(([code, sum]) => formatMoney(sum, getCurrencyFormat(code)))
  if (texts.length === 0) return '–'
  return texts.map((text) => (
    <span key={text} className="block">
      {text}
    </span>
  ))
}
