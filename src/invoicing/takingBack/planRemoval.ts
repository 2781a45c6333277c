import { isEuEngineRegion } from '../../engine/regions/regions'
import { hasGoneOut, isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { parseInvoiceNumber, seriesPrefixOf } from '../../storage/numbering/invoiceNumbers'
import type { Halves } from '../invoiceHalves'

export type Removal = {
  halves: Halves
  /** Another live invoice has the same number, and keeps it. */
  isCopy: boolean
  /** Another bill asks for the same work. */
  staysBilled?: boolean
  /** Newer numbers are in use. */
  leavesGap: boolean
  /** The number may be given out again. */
  isReusable: boolean
}

/**
 * It has gone out, its number would be missing in the series, or a credit note would be left that takes back what was
 * never billed.
 */
export type Refusal = { halves: Halves; refusal: 'sent' | 'gap' | 'credited' }

export const isRefused = (plan: Removal | Refusal): plan is Refusal => 'refusal' in plan

const isRemovable = (invoice: InvoiceRecord) =>
  !hasGoneOut(invoice) &&
  (isInvoiceCancelled(invoice) || invoice.invoiceStatus === 'Rechnung erstellt')

const isBilledElsewhere = (halves: Halves, invoices: readonly InvoiceRecord[]) =>
  invoices.some(
    (other) =>
      !isInvoiceCancelled(other) &&
      !isCreditNote(other) &&
      halves.every(({ id }) => id !== other.id) &&
      halves[0].jobIds?.some((id) => other.jobIds?.includes(id)),
  )

/** Whether a bill may be deleted. `used` are the counters of its series that are in use. */
export function planRemoval(
  halves: Halves,
  invoices: readonly InvoiceRecord[],
  used: ReadonlySet<number>,
  settings: AppSettings,
): Removal | Refusal {
  const [main] = halves
  const number = main.invoiceNumber?.trim()
  const staysBilled = isBilledElsewhere(halves, invoices)
  if (!number) return { halves, staysBilled, isCopy: false, leavesGap: false, isReusable: false }
  if (!halves.every(isRemovable)) return { halves, refusal: 'sent' }
  const isCredited = invoices.some(
    (other) =>
      !isInvoiceCancelled(other) && halves.some(({ id }) => id === other.creditNoteForInvoiceId),
  )
  if (isCredited) return { halves, refusal: 'credited' }
  const sharing = invoices.filter(
    (other) => other.invoiceNumber?.trim() === number && halves.every(({ id }) => id !== other.id),
  )
  const isCopy = !sharing.every(isInvoiceCancelled)
  const counter = parseInvoiceNumber(number, seriesPrefixOf(main, settings))?.numeric
  const leavesGap = !isCopy && counter !== undefined && [...used].some((other) => other > counter)
  if (leavesGap && isEuEngineRegion(settings.region)) return { halves, refusal: 'gap' }
  const isReusable = sharing.length === 0 && !isCreditNote(main)
  return { halves, staysBilled, isCopy, leavesGap, isReusable }
}
