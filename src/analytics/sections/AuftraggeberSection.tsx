/*
 * Shows a table with one row for each principal, from the jobs received to the amounts still open,
 * and below it the rate of modifications. The figures arrive computed; this section only picks
 * columns, formats values and opens the jobs of a clicked row.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { type Column, Table } from '../../ui/Table'
import { Amounts } from '../Amounts'
import { formatAnalyticsDate } from '../chartFormat'
import { showJobsOfPrincipal } from '../drillDown'
import type { PrincipalFigures } from '../figures/principalFigures'
import type { SectionProps } from './sectionProps'

export function AuftraggeberSection({ figures }: SectionProps) {
  const { t } = useI18n()
  // The rate is a fraction and is turned into a whole percentage below: 0.256 is shown as 26 %.
  const { perAuftraggeber, modificationRate } = figures.aufAnalytics
  const columns: Column<PrincipalFigures>[] = [
    { id: 'company', header: t.analyticsAuftraggeber, cell: (row) => row.companyName },
    figure('received', t.analyticsAufReceived, (row) => row.jobsReceived),
    figure('completed', t.analyticsAufCompleted, (row) => row.jobsCompleted),
    figure('invoiced', t.analyticsAufInvoiced, (row) => row.jobsInvoiced),
    figure('paid', t.analyticsAufPaid, (row) => row.jobsPaid),
    figure('revenue', t.analyticsRevenue, (row) => <Amounts sums={row.revenueByCurrency} />),
    figure('open', t.analyticsAufOpen, (row) => <Amounts sums={row.openByCurrency} />),
    figure('last', t.analyticsLastJob, (row) => formatAnalyticsDate(row.lastJobDate)),
  ]
  return (
    <>
      <Table
        label={t.analyticsAufTitle}
        columns={columns}
        rows={perAuftraggeber}
        rowKey={({ key }) => key}
        onRowClick={({ senderCompany }) => showJobsOfPrincipal(senderCompany)}
      />
      <p className="text-ink-soft px-4 py-3">
        {t.analyticsAufModRate}: {Math.round(modificationRate * 100)} %
      </p>
    </>
  )
}

/**
 * Right-aligns the columns of numbers, amounts and dates. As a const it can stand below the
 * component, because it is first called on rendering, when the module has been evaluated.
 */
const figure = (
  id: string,
  header: string,
  cell: Column<PrincipalFigures>['cell'],
): Column<PrincipalFigures> => ({ id, header, cell, align: 'right' })
