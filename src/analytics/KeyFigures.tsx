import {
  ArrowRightLeft,
  Clock,
  HandCoins,
  Hourglass,
  ReceiptText,
  TrendingUp,
  Wrench,
} from 'lucide-react'
import { useI18n } from '../locales/LocaleProvider'
import { Card } from '../ui/Card'
import { KpiCard } from '../ui/KpiCard'
import { Amounts } from './Amounts'
import type { KeyFigures as Figures } from './figures/keyFigures'
import { useTaxNotes } from './sections/useTaxNotes'

const percentOf = (share: number) => `${Math.round(share * 100)} %`

/** What came in and what is still open, then the rest. */
export function KeyFigures({ kpis }: { kpis: Figures }) {
  const { t } = useI18n()
  const tax = useTaxNotes()
  const { paidJobCount: paid, totalJobCount: all, avgLeadTimeDays: days } = kpis
  return (
    <Card flush>
      <div className="divide-rule grid divide-y sm:grid-cols-2 sm:divide-x sm:divide-y-0">
        <KpiCard
          isMain
          label={t.analyticsKpiReceived}
          value={<Amounts sums={kpis.receivedByCurrency} />}
          sub={tax.ofInvoices}
          icon={HandCoins}
        />
        <KpiCard
          isMain
          label={t.analyticsKpiOutstanding}
          value={<Amounts sums={kpis.outstandingByCurrency} />}
          icon={Hourglass}
        />
      </div>
      <div className="divide-rule border-rule grid border-t max-sm:divide-y sm:grid-cols-3 sm:max-lg:*:nth-[n+4]:border-t lg:grid-cols-5 lg:divide-x">
        <KpiCard
          label={t.analyticsKpiRevenue}
          value={<Amounts sums={kpis.revenueByCurrency} />}
          sub={tax.billed}
          icon={TrendingUp}
        />
        <KpiCard
          label={t.analyticsKpiAvgJob}
          value={<Amounts sums={kpis.avgJobByCurrency} />}
          icon={Wrench}
        />
        <KpiCard
          label={t.analyticsKpiPaidJobs}
          value={`${paid} / ${all}`}
          sub={all > 0 && percentOf(paid / all)}
          icon={ReceiptText}
        />
        <KpiCard
          label={t.analyticsKpiLeadTime}
          value={days === undefined ? '—' : `${Math.round(days)} d`}
          icon={Clock}
        />
        <KpiCard
          label={t.analyticsKpiConversion}
          value={percentOf(kpis.conversionRate)}
          sub={t.analyticsKpiConversionSub}
          icon={ArrowRightLeft}
        />
      </div>
    </Card>
  )
}
