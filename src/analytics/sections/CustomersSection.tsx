/*
 * Shows who brings the revenue: a ranking of customers beside one of insurers, and below them a
 * pie of customer types. The rows come ranked and cut to length from the figures, so nothing is
 * sorted here. A click on a row leads to that customer's invoices or that insurer's reports.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { EmptyStateLabel } from '../../ui/EmptyStateLabel'
import { formatAnalyticsDate } from '../chartFormat'
import { PieChart } from '../charts/PieChart'
import { showInvoicesOf, showReportsOfInsurer } from '../drillDown'
import { Pair, Part } from './Part'
import { Ranking } from './Ranking'
import type { SectionProps } from './sectionProps'
import { useTaxNotes } from './useTaxNotes'

export function CustomersSection({ figures }: SectionProps) {
  const { t } = useI18n()
  // The two rankings carry different notes about tax, as their amounts are not worked out in the
  // same way.
  const tax = useTaxNotes()
  // Types without customers are dropped, so the pie has no empty slices, and if none is left the
  // empty label takes its place. The name is looked up by a key built from the label, so a new
  // label needs a text of its own.
  const slices = figures.typeSplit
    .filter(({ count }) => count > 0)
    .map(({ label, count }) => ({ name: t[`analyticsSplit_${label}`], count }))
  return (
    <>
      <Pair>
        <Ranking
          title={t.analyticsTopCustomers}
          note={tax.billed}
          rows={figures.topCustomers}
          rowKey={(row) => row.customerName}
          name={{ header: t.analyticsCustomer, of: (row) => row.customerName }}
          detail={{
            header: t.analyticsLastJob,
            of: (row) => formatAnalyticsDate(row.lastInvoiceDate),
          }}
          amount={{ header: t.analyticsRevenue, of: (row) => row.revenueByCurrency }}
          onOpen={(row) => showInvoicesOf(row.customerName)}
          empty={t.analyticsNoData}
        />
        <Ranking
          title={t.analyticsTopInsurers}
          note={tax.ofInsurers}
          rows={figures.topInsurers}
          rowKey={(row) => row.insurance}
          name={{ header: t.analyticsInsurer, of: (row) => row.insurance }}
          detail={{ header: t.analyticsCount, of: (row) => row.jobCount }}
          amount={{ header: t.analyticsRevenue, of: (row) => row.revenueByCurrency }}
          onOpen={(row) => showReportsOfInsurer(row.insurance)}
          empty={t.analyticsNoInsurers}
        />
      </Pair>
      <Part title={t.analyticsCustomerSplit}>
        {slices.length > 0 ? (
          <div className="max-w-lg">
            <PieChart slices={slices} />
          </div>
        ) : (
          <EmptyStateLabel label={t.analyticsNoData} />
        )}
      </Part>
    </>
  )
}
