/*
 * Shows the billed revenue by month and, below it, what is still owed: open amounts by age beside
 * the customers who are most overdue. Both rankings show lateness with the same badge, so their
 * colours follow the same age limits. The chart leads to all invoices, the rankings to the overdue
 * ones.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { AGING_BUCKETS } from '../../records/statistics/statsSources'
import { EmptyStateLabel } from '../../ui/EmptyStateLabel'
import { RevenueChart } from '../charts/RevenueChart'
import { showAllInvoices, showOverdue } from '../drillDown'
import type { AgingRow } from '../figures/receivables'
import { Lateness } from './Lateness'
import { Pair, Part } from './Part'
import { Ranking } from './Ranking'
import type { SectionProps } from './sectionProps'
import { useTaxNotes } from './useTaxNotes'

/**
 * An aging row carries only its label, so the limit is looked up by it. The upper limit stands for
 * the whole bucket, which lets the badge pick the colour of that bucket. A label that is not found
 * counts as 0 days.
 */
const daysOf = ({ bucketLabel }: AgingRow) =>
  AGING_BUCKETS.find(({ label }) => label === bucketLabel)?.maxDays ?? 0

export function RevenueSection({ figures }: SectionProps) {
  const { t } = useI18n()
  const tax = useTaxNotes()
  // The aging rows can include buckets with a count of 0. So it is openByCurrency that decides
  // whether the table or its empty text is shown, and a click on a row without invoices does
  // nothing.
  const { monthly, aging, topOverdue } = figures
  return (
    <>
      <Part title={t.analyticsMonthlyRevenue} note={tax.billed}>
        {monthly.length > 0 ? (
          <div className="px-4 pb-3">
            <RevenueChart months={monthly} onOpen={showAllInvoices} />
          </div>
        ) : (
          <EmptyStateLabel label={t.analyticsNoData} />
        )}
      </Part>
      <Pair>
        <Ranking
          title={t.analyticsArAging}
          rows={aging.openByCurrency.size > 0 ? aging.rows : []}
          rowKey={(row) => row.bucketLabel}
          name={{
            header: t.analyticsBucket,
            of: (row) => <Lateness days={daysOf(row)} text={row.bucketLabel} />,
          }}
          detail={{ header: t.analyticsCount, of: (row) => row.count }}
          amount={{ header: t.analyticsAmount, of: (row) => row.amountsByCurrency }}
          onOpen={(row) => row.count > 0 && showOverdue()}
          empty={t.analyticsArAgingEmpty}
        />
        <Ranking
          title={t.analyticsTopOverdueCustomersTitle}
          rows={topOverdue}
          rowKey={(row) => row.customerName}
          name={{ header: t.analyticsCustomer, of: (row) => row.customerName }}
          detail={{
            header: t.analyticsOldestDays,
            // Here the real number of days is known, so it sets both the colour and the text.
            of: ({ oldestDaysOverdue: days }) => <Lateness days={days} text={`${days}`} />,
          }}
          amount={{ header: t.analyticsOpenAmount, of: (row) => row.openByCurrency }}
          onOpen={(row) => showOverdue(row.customerName)}
          empty={t.analyticsNoOverdueCustomers}
        />
      </Pair>
    </>
  )
}
