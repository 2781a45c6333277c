import { CalendarClock, Wrench } from 'lucide-react'
import { isActiveWorkReport } from '../../data/jobs/jobState'
import { FirstJobHint } from '../../lists/FirstJobHint'
import { LoadingFailed } from '../../lists/LoadingFailed'
import { useJobList } from '../../lists/loadEstimatesList'
import { useI18n } from '../../locales/LocaleProvider'
import { Card } from '../../ui/Card'
import { DashboardCounts } from './DashboardCounts'
import { DashboardGreeting } from './DashboardGreeting'
import { DashboardSection } from './DashboardSection'
import { useHour } from './useHour'

/** The day begins here: what is due, and the way to it. */
export function Dashboard() {
  const now = useHour()
  return (
    <main className="mx-auto grid max-w-7xl gap-4 py-4 sm:px-4">
      <DashboardGreeting now={now} />
      <Due />
    </main>
  )
}

function Due() {
  const { t } = useI18n()
  const { jobs: read, isIncomplete, hasFailed } = useJobList()
  if (!read && hasFailed) return <LoadingFailed />
  // Half of the jobs would tell wrong numbers.
  const jobs = isIncomplete ? undefined : read
  if (jobs?.length === 0) {
    return (
      <Card>
        <FirstJobHint />
      </Card>
    )
  }
  const reports = jobs?.filter(isActiveWorkReport)
  const newJobs = reports?.filter(({ status }) => status === 'Neu')
  const jobsInWork = reports?.filter(({ status }) => status === 'In Arbeit')
  return (
    <>
      <DashboardCounts {...{ jobs, reports, newJobs, jobsInWork }} />
      <DashboardSection
        icon={CalendarClock}
        title={t.dashNeueAuftraege}
        emptyMessage={t.dashNoNeueAuftraege}
        jobs={newJobs}
        step="begin"
        className="delay-400"
      />
      <DashboardSection
        icon={Wrench}
        title={t.dashInArbeit}
        emptyMessage={t.dashNoInArbeit}
        jobs={jobsInWork}
        step="finish"
        className="delay-500"
      />
    </>
  )
}
