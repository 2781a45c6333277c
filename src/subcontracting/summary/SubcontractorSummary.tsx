/*
 * Puts together the overview of subcontracted work. Received delegations are shown in any case,
 * while open delegations and the summary need the setting for subcontractors. Summary feeds
 * assignments, statements, contacts and jobs into summarizeSubWork and draws one SubcontractorRow
 * for each result, with totals over all of them in the head.
 */
import { useMemo } from 'react'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { useJobList } from '../../lists/loadEstimatesList'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { Card } from '../../ui/Card'
import { joinSearchDetails } from '../../utils/joinTexts'
import { ReceivedDelegations } from '../ownReports/ReceivedDelegations'
import { OpenDelegations } from './OpenDelegations'
import { SubcontractorRow, writeSums } from './SubcontractorRow'
import { addUp, summarizeSubWork } from './summarizeSubWork'

/** Who has how many cars, and what he is still owed. */
export function SubcontractorSummary() {
  // The strict comparison keeps the part hidden while the setting is undefined.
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
  // The values are taken inside the memo because an iterator can be walked only once. Until the
  // job list is there, an empty one stands in, and the rows are worked out again when it arrives.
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
  const active = rows.reduce((count, { inWork }) => count + inWork, 0)
  // The total is added up from the work of all rows, not from their written sums, so each currency
  // is summed once. If nothing is owed the text is empty and drops out of the head.
  const owed = writeSums(
    addUp(
      rows.flatMap(({ work }) => work),
      'owed',
    ),
  )
  return (
    <Card
      flush
      title={t.subcontractorSummary}
      action={
        <span className="text-ink-soft tabular-nums">
          {joinSearchDetails([
            writeCount(t, 'subActiveJobs', active),
            owed && `${owed} ${t.subOpenAmount}`,
          ])}
        </span>
      }
    >
      {rows.map((row) => (
        <SubcontractorRow key={row.key} row={row} />
      ))}
    </Card>
  )
}
