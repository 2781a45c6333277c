/*
 * Shows how the subcontractors' jobs and money stand as a table, with the number of jobs or
 * payouts per payment status as badges below it. Both lists come ready from
 * `figures.subAnalytics`, and nothing is summed up here. `SubcontractorSection` describes the
 * columns through `figure` and `Company`, and `Table` calls those cells row by row; no state is
 * kept.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { subPaymentStatusLabel } from '../../records/subWork/subStatusLabels'
import { Badge } from '../../ui/Badge'
import { type Column, Table } from '../../ui/Table'
import { Amounts } from '../Amounts'
import type { SubcontractorFigures } from '../figures/subcontractorFigures'
import type { SectionProps } from './sectionProps'

export function SubcontractorSection({ figures }: SectionProps) {
  const { t } = useI18n()
  const { perSub, paymentStatusBreakdown } = figures.subAnalytics
  // Sums go to `Amounts` as they are, split by currency, and only the margin is marked where it is
  // negative. A delay that is `undefined` gives a dash, whereas 0 gives `0 d` and 12.4 gives `12
  // d`.
  const columns: Column<SubcontractorFigures>[] = [
    { id: 'company', header: t.analyticsSub, cell: (row) => <Company {...row} /> },
    figure('assigned', t.analyticsSubAssigned, (row) => row.jobsAssigned),
    figure('completed', t.analyticsSubCompleted, (row) => row.jobsCompleted),
    figure('open', t.analyticsSubOpen, (row) => row.jobsOpen),
    figure('earned', t.analyticsSubEarned, (row) => <Amounts sums={row.earnedByCurrency} />),
    figure('margin', t.analyticsSubMargin, (row) => (
      <Amounts sums={row.marginByCurrency} marksNegative />
    )),
    figure('paid', t.analyticsSubPaid, (row) => <Amounts sums={row.paidByCurrency} />),
    figure('owed', t.analyticsSubOutstanding, (row) => <Amounts sums={row.openByCurrency} />),
    figure('delay', t.analyticsSubDelay, ({ avgPaymentDelayDays: days }) =>
      days === undefined ? '—' : `${Math.round(days)} d`,
    ),
  ]
  return (
    <>
      <Table
        label={t.analyticsSubTitle}
        columns={columns}
        rows={perSub}
        rowKey={({ key }) => key}
      />
      <ul aria-label={t.subPaymentStatusLabel} className="flex flex-wrap gap-2 px-4 py-3">
        {paymentStatusBreakdown.map(({ status, count }) => (
          <li key={status}>
            <Badge>
              {subPaymentStatusLabel(t, status)}: <b className="text-ink">{count}</b>
            </Badge>
          </li>
        ))}
      </ul>
    </>
  )
}

/**
 * Being a `const`, it can be called while a section renders, but not by module code further up.
 */
const figure = (
  id: string,
  header: string,
  cell: Column<SubcontractorFigures>['cell'],
): Column<SubcontractorFigures> => ({ id, header, cell, align: 'right' })

/**
 * A component rather than a plain cell function, as it calls a hook of its own for the hint.
 */
function Company({ companyName, hasCorrectedPayout }: SubcontractorFigures) {
  const { t } = useI18n()
  return (
    <span className="flex flex-wrap items-baseline gap-x-1">
      {companyName}
      {hasCorrectedPayout && (
        <span title={t.vonSubOverrideAnalyticsHint} className="text-xs text-amber-800">
          {t.vonSubOverrideAnalyticsBadge}
        </span>
      )}
    </span>
  )
}
