/*
 * Links credit notes and invoices in both directions, within the given rows only: a credit note
 * whose invoice is not among them credits nothing.
 */
import { groupBy } from '../../engine/groupBy'
import type { BillRow } from './exportRow'

/** Which invoice a credit note credits. Older ones name it by its number alone. */
export function linkCreditNotes<Row extends BillRow>(rows: readonly Row[]) {
  const invoices = new Map<string, Row>()
  for (const row of rows) {
    // The # keeps numbers apart from ids in the one map.
    if (row.kind === 'invoice') invoices.set(row.id, row).set(`#${row.number}`, row)
  }
  const getCredited = ({ kind, creditNoteForInvoiceId, creditNoteForNumber }: BillRow) =>
    kind === 'credit_note'
      ? invoices.get(creditNoteForInvoiceId || `#${creditNoteForNumber}`)
      : undefined
  const creditNotes = groupBy(rows, getCredited)
  return {
    getCredited,
    listCreditNotes: (invoice: Row): readonly Row[] => creditNotes.get(invoice) ?? [],
  }
}
