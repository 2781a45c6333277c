import type { ExtraRow } from '../../engine/types'

/** Rows with a name and a price; what holds none holds no discount switch either. */
export type RowsChange = { rows: ExtraRow[] | undefined; rabattApplies: true | undefined }

export function rowsChange(rows: readonly ExtraRow[], rabattApplies: boolean): RowsChange {
  const isFilled = rows.length > 0
  return {
    rows: isFilled ? [...rows] : undefined,
    rabattApplies: isFilled && rabattApplies ? true : undefined,
  }
}

export const isPriced = (row: ExtraRow) => Number(row.price) > 0

export const addRow = (rows: readonly ExtraRow[], label: string) => [...rows, { label, price: 0 }]

export const removeRow = <Row>(rows: readonly Row[], index: number) =>
  rows.filter((_row, place) => place !== index)

export const setRowPrice = (rows: readonly ExtraRow[], index: number, price = 0) =>
  rows.map((row, place) => (place === index ? { ...row, price } : row))

/** Emptying the name of a row removes it, unless a price stands there. */
export function renameRow(rows: readonly ExtraRow[], index: number, text: string) {
  const label = text.trim()
  const row = rows[index]
  if (!row || label === row.label) return rows
  if (label) return rows.map((other) => (other === row ? { ...row, label } : other))
  return isPriced(row) ? rows : removeRow(rows, index)
}

/** A chip adds its service, or takes back the last one as long as none is priced. */
export function toggleRow(rows: readonly ExtraRow[], label: string) {
  const same = rows.filter((row) => row.label === label)
  if (same.length === 0) return addRow(rows, label)
  if (same.some(isPriced)) return rows
  return removeRow(rows, rows.lastIndexOf(same[same.length - 1] as ExtraRow))
}
