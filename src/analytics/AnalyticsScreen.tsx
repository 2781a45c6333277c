import { ChartNoAxesColumn, CloudHail } from 'lucide-react'
import { lazy, Suspense, useState } from 'react'
import { startNewJob } from '../jobs/startNewJob'
import { useInvoiceList } from '../lists/invoiceList'
import { LoadingFailed } from '../lists/LoadingFailed'
import { useJobList } from '../lists/loadEstimatesList'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Card } from '../ui/Card'
import { cx } from '../ui/cx'
import { EmptyState } from '../ui/EmptyState'
import { Notice } from '../ui/Notice'
import { Spinner } from '../ui/Spinner'
import { loadPatiently } from '../utils/loadPatiently'
import { FilterBar } from './FilterBar'
import { KeyFigures } from './KeyFigures'
import { SectionList } from './sections/SectionList'
import type { TechnicianTarget } from './sections/sectionProps'
import { useBusiness } from './useBusiness'
import { type ShownFigures, useFigures } from './useFigures'

/** What the season brought, who still owes, and what everybody did for it. */
export function AnalyticsScreen() {
  const { t } = useI18n()
  const business = useBusiness()
  const figures = useFigures(business)
  const { currencies, regions } = figures.shown?.business ?? {}
  return (
    <main className="mx-auto grid max-w-7xl grid-cols-1 gap-4 py-4 sm:px-4">
      <h1 className="sr-only">{t.analytics}</h1>
      <FilterBar currencies={currencies} regions={regions} />
      <Content {...figures} />
    </main>
  )
}

function Content({ shown, isOutdated, hasFailed, retry }: ReturnType<typeof useFigures>) {
  const { t } = useI18n()
  const isUnread = useJobList(({ jobs, hasFailed: failed }) => !jobs && failed)
  const lacksInvoices = useInvoiceList(({ invoices, hasFailed: failed }) => !invoices && failed)
  if (isUnread || lacksInvoices) return <LoadingFailed />
  if (hasFailed) {
    return (
      <Notice tone="error" action={<Button onClick={retry}>{t.retry}</Button>}>
        {t.analyticsFailed}
      </Notice>
    )
  }
  if (!shown) return <Waiting />
  const { jobs, invoices } = shown.business
  if (jobs.length === 0 && invoices.length === 0) return <FirstSteps />
  return (
    <>
      {isOutdated && <Computing {...shown} />}
      <Figures shown={shown} isOutdated={isOutdated} />
    </>
  )
}

const TechnicianJobsDialog = lazy(() =>
  loadPatiently(async () => ({
    default: (await import('./team/TechnicianJobsDialog')).TechnicianJobsDialog,
  })),
)

function Figures({ shown, isOutdated }: { shown: ShownFigures; isOutdated: boolean }) {
  const [technician, setTechnician] = useState<TechnicianTarget>()
  const { figures } = shown
  return (
    <div
      aria-busy={isOutdated}
      className={cx(
        'grid grid-cols-1 gap-4 transition-opacity delay-150',
        isOutdated && 'opacity-40',
      )}
    >
      <KeyFigures kpis={figures.kpis} />
      <SectionList figures={figures} onOpenTechnician={setTechnician} />
      <Suspense>
        {technician && (
          <TechnicianJobsDialog {...technician} onClose={() => setTechnician(undefined)} />
        )}
      </Suspense>
    </div>
  )
}

/** Quick work needs no words: they appear only after a moment. */
const LATE = 'transition-opacity delay-150 starting:opacity-0'

function Waiting() {
  const { t } = useI18n()
  const isRead = useBusiness() !== undefined
  return (
    <Card className={LATE}>
      <p role="status" className="text-ink-soft flex items-center justify-center gap-2 py-16">
        <Spinner />
        {isRead ? t.analyticsComputing : t.analyticsLoadingData}
      </p>
    </Card>
  )
}

/** Lies above the old figures, which stay: else whoever has scrolled would be at the top again. */
function Computing({ business: { jobs, invoices } }: ShownFigures) {
  const { t } = useI18n()
  return (
    <div className={cx('sticky top-4 z-20 -mb-4 h-0', LATE)}>
      <p
        role="status"
        className="bg-ink shadow-float mx-auto flex w-max max-w-full items-center gap-2 rounded-md px-3 py-2 text-white"
      >
        <Spinner />
        {t.analyticsComputing}
        <span className="text-white/70 max-sm:hidden">
          {jobs.length} {t.analyticsComputingReports} · {invoices.length}{' '}
          {t.analyticsComputingInvoices}
        </span>
      </p>
    </div>
  )
}

function FirstSteps() {
  const { t } = useI18n()
  return (
    <Card>
      <EmptyState
        icon={ChartNoAxesColumn}
        title={t.analyticsNoData}
        action={
          <Button variant="primary" icon={CloudHail} onClick={() => startNewJob('HAGEL')}>
            {t.newHagelAuftragTitle}
          </Button>
        }
      />
    </Card>
  )
}
