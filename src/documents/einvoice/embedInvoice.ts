/*
 * Brings the data of an invoice in line with its printed form before the XML is made from it.
 * Lines, totals and the reason for charging no VAT are worked out from the options and then
 * compared with the stored invoice. If nothing differs, the stored object itself is returned, so a
 * caller can tell by identity whether anything changed.
 */
import type { InvoiceLine, InvoiceRecord } from '../../records/types/invoice'

/** What the printed invoice states. */
export type ZugferdEmbedOptions = {
  /** The stored totals are printed, not newly calculated ones. */
  useStoredTotals: boolean
  /**
   * Matched with the stored lines by position, so the order must be the same.
   */
  printedLines?: readonly Pick<InvoiceLine, 'date' | 'vehicle' | 'reportNumber' | 'amount'>[]
  netTotal: number
  coverTotals: { vatAmount: number; gesamttotal: number }
  vatRate: number
  chargesVat: boolean
  vatExemptionType?: InvoiceRecord['vatExemptionType']
}

/**
 * A reason given in the options wins. The stored one holds as long as the stored totals are
 * printed, or if it is `small_business` and still no VAT is charged. A stored `reverse_charge` is
 * thus dropped once totals are newly calculated.
 */
export function resolveEmbedVatExemptionType(
  { vatExemptionType: stored }: Pick<InvoiceRecord, 'vatExemptionType'>,
  options: Pick<ZugferdEmbedOptions, 'vatExemptionType' | 'useStoredTotals' | 'chargesVat'>,
) {
  if (options.vatExemptionType) return options.vatExemptionType
  const isStillSmall = !options.chargesVat && stored === 'small_business'
  return options.useStoredTotals || isStillSmall ? stored : undefined
}

/** The invoice has one VAT rate for all; a line with another one makes it invalid. */
export function stripLineVatFields(line: InvoiceLine): InvoiceLine {
  // A line without these fields is returned as the same object. A VAT amount of its own stays on
  // the line.
  if (!('vatRate' in line || 'vatCategoryCode' in line)) return line
  const { vatRate: _rate, vatCategoryCode: _code, ...rest } = line
  return rest
}

/**
 * Amount, rate and category are enough here, since a printed line takes its other fields from the
 * stored one at the same position.
 */
export const sameEmbedLines = (a: readonly InvoiceLine[], b: readonly InvoiceLine[]) =>
  a === b ||
  (a.length === b.length &&
    a.every((line, index) => {
      const other = b[index]
      return (
        line === other ||
        (line.amount === other?.amount &&
          line.vatRate === other?.vatRate &&
          line.vatCategoryCode === other?.vatCategoryCode)
      )
    }))

/** The invoice as it is printed, so that its data say the same; the stored one when that does. */
export function buildZugferdEmbedInvoice(
  invoice: InvoiceRecord,
  options: ZugferdEmbedOptions,
): InvoiceRecord {
  const { printedLines, netTotal, coverTotals, vatRate, chargesVat } = options
  const stored = invoice.lines ?? []
  const printed = printedLines?.map(
    ({ date = '', vehicle = '', reportNumber = '', amount }, index): InvoiceLine => {
      const line = stored[index] ?? { jobId: '', date, vehicle, reportNumber }
      // An undefined amount must not overwrite the stored one.
      return { ...line, ...(amount !== undefined && { amount }) }
    },
  )
  // An empty list of printed lines counts as none, and the stored lines are used.
  const lines = (printed?.length ? printed : stored).map(stripLineVatFields)
  const vatExemptionType = resolveEmbedVatExemptionType(invoice, options)
  const figures = {
    netTotal,
    vatAmount: coverTotals.vatAmount,
    gross: coverTotals.gesamttotal,
    vatRate: chargesVat ? vatRate : 0,
  }
  // Taken out here so that a dropped reason is absent from the result, not there as undefined.
  const { vatExemptionType: before, ...rest } = invoice
  // The figures are compared exactly; an invoice without stored totals is never the same.
  const isSame =
    sameEmbedLines(lines, stored) &&
    before === vatExemptionType &&
    Object.entries(figures).every(
      ([name, figure]) => invoice.totals?.[name as keyof typeof figures] === figure,
    )
  if (isSame) return invoice
  const totals = { ...invoice.totals, ...figures }
  return { ...rest, lines, totals, ...(vatExemptionType && { vatExemptionType }) }
}
