/*
 * Shows a bar with the number of selected invoices, their sums per currency and the batch actions.
 * The ids come from the shared selection and the rows from `shown`; an invoice must be in both to
 * count. The actions receive these rows, not the raw ids.
 */
import { useMemo } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { BatchButton } from '../../lists/BatchButton'
import { SelectionFrame } from '../../lists/SelectionFrame'
import { useSelection } from '../../lists/selection'
import { useI18n } from '../../locales/LocaleProvider'
import { computeCurrencyTotals } from '../../records/invoices/currencyTotals'
import type { InvoiceParts } from './invoiceParts'

type Props = {
  /** All that the filters leave: nobody acts on invoices that he does not see. */
  shown: readonly InvoiceRow[]
  batch: InvoiceParts['batch']
}

/** How much the selected invoices come to, and what can be done with them together. */
export function InvoiceSelection({ shown, batch }: Props) {
  const { t } = useI18n()
  const ids = useSelection(({ selected }) => selected)
  // An id whose invoice is filtered out is skipped here: with 3 ids selected and 2 of them shown,
  // the bar counts 2 and the actions get 2.
  const rows = useMemo(() => shown.filter(({ id }) => ids.has(id)), [shown, ids])
  if (rows.length === 0) return null
  const totals = Object.entries(computeCurrencyTotals(rows, ids))
  // One amount per currency, joined with a plus, since CHF 100 and EUR 50 have no common sum. Zero
  // sums are left out, so the text can be empty.
  const write = (sum: 'invoiced' | 'outstanding') =>
    totals
      .filter(([, sums]) => sums[sum] !== 0)
      .map(([code, sums]) => formatMoney(sums[sum], getCurrencyFormat(code)))
      .join(' + ')
  // Compared as finished texts below: what is outstanding is left out if it is empty or reads the
  // same as what was invoiced.
  const [invoiced, open] = [write('invoiced'), write('outstanding')]
  return (
    <SelectionFrame
      summary={
        <p role="status" className="tabular-nums">
          {rows.length} {t.ausgewaehlt}{' '}
          <span className="text-white/70">
            {invoiced}
            {open && open !== invoiced && ` · ${t.invoiceTableOutstanding} ${open}`}
          </span>
        </p>
      }
    >
      {batch.map((action, index) => (
        <BatchButton key={index} action={action} selected={rows} />
      ))}
    </SelectionFrame>
  )
}
