import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import { getVatLabel } from '../engine/regions/regionTexts'
import { useI18n } from '../locales/LocaleProvider'
import { Figure } from '../ui/Figure'
import { useRegion } from '../ui/region'
import type { ReceiptBill } from './describeBill'

/** What the customer pays and signs for. */
export function BilledJob({ bill }: { bill: ReceiptBill }) {
  const { t } = useI18n()
  const { netTotal, vatAmount, vatRate, grossTotal, currency } = bill
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(currency))
  const vat = getVatLabel(t, useRegion())
  const customer = bill.customerCompany || bill.customerName
  return (
    <div>
      <Figure large label={t.receiptModalAmountLabel}>
        {write(grossTotal)}
      </Figure>
      <p className="text-ink-soft text-xs tabular-nums">
        {write(netTotal)} + {vat} {vatRate > 0 ? `(${vatRate}%) ${write(vatAmount)}` : t.mwstKein}
      </p>
      <p className="mt-2">{[bill.vehicleSummary, customer].filter(Boolean).join(' — ')}</p>
    </div>
  )
}
