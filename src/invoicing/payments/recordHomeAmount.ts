/*
 * Stores on an invoice the amount booked for it in the home currency, or clears it, and leaves an
 * audit line for either case. The stored change and the history line both hang on one test,
 * whether the amount is undefined, so 0 counts as an amount and not as clearing.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import type { HistoryLine } from '../../jobs/writeChange'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { patchFields } from '../../utils/patchFields'
import { refuseCancelled } from '../refuseCancelled'

/** What the bank has booked for an invoice in another currency; without an amount it is taken out. */
export async function recordHomeAmount(
  id: string,
  amount: number | undefined,
  note: string | undefined,
) {
  // Taken before the callback, so the stored time is that of the call, however late `change` runs.
  const now = new Date().toISOString()
  await changeStoredInvoice(id, {
    right: 'always',
    check: refuseCancelled,
    // Note and time live and die with the amount: a note given without an amount is dropped.
    change: (invoice) =>
      patchFields(invoice, {
        manualChfAmount: amount,
        manualChfNote: amount === undefined ? undefined : note,
        manualChfSetAt: amount === undefined ? undefined : now,
      }),
    event: (before, after) => describeHomeAmount(before, after),
  })
}

function describeHomeAmount(before: InvoiceRecord, after: InvoiceRecord): HistoryLine {
  const t = currentTexts()
  const home = getDefaultCurrencyCode(useSettings.getState().region)
  // An invoice without a currency of its own counts as one in the home currency.
  const { id, invoiceNumber, totals, currency = home, manualChfAmount, manualChfNote } = after
  const isCleared = manualChfAmount === undefined
  const gross = totals?.gross ?? 0
  // With home CHF, 95.5 booked and a gross of 100 EUR, the parts end in "CHF 95.50 (EUR 100.00)";
  // a missing note is filtered out below.
  const summary = isCleared
    ? [t.auditManualLocalAmountRemoved]
    : [
        `${t.auditManualLocalAmount} ${home} ${manualChfAmount.toFixed(2)}`,
        `(${currency} ${gross.toFixed(2)})`,
        manualChfNote && `— ${manualChfNote}`,
      ]
  return {
    eventCategory: 'document',
    eventName: isCleared
      ? 'invoice.manual_local_amount_cleared'
      : 'invoice.manual_local_amount_set',
    severity: 'audit',
    summary: `${before.invoiceNumber}: ${summary.filter(Boolean).join(' ')}`.replaceAll(
      '{currency}',
      home,
    ),
    metadata: {
      invoiceId: id,
      invoiceNumber,
      manualChfAmount,
      manualChfNote,
      grossAmount: gross,
      invoiceCurrencyCode: currency,
      homeCurrencyCode: home,
    },
  }
}
