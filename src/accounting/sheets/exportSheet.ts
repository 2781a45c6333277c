import type { CurrencyFormat } from '../../engine/types'
import type { TextTable } from '../../locales/types'
import type { BillRow, InvoiceExportRow } from '../rows/exportRow'

export type ExportValue = number | string | null | undefined

/** Values by the keys of the columns. */
export type ExportSheetRow = { readonly [column: string]: ExportValue }

export type ExportColumn = {
  key: string
  header: string
  type: 'string' | 'currency' | 'number'
  /** In characters; a longer text makes it wider. */
  width: number
}

/** A table, whatever file it is written into. Amounts are numbers, days are texts. */
export type ExportSheet = {
  name: string
  headerText: string
  columns: readonly ExportColumn[]
  rows: readonly ExportSheetRow[]
  /** Rows that stand out from the others. */
  boldRows?: ReadonlySet<ExportSheetRow>
  summaryRows?: readonly ExportSheetRow[]
}

/** All bills that have a number. */
export type ExportBills = {
  invoices: readonly InvoiceExportRow[]
  receipts: readonly BillRow[]
}

export type ExportContext = { region: string; currency: CurrencyFormat; t: TextTable }

export type GeneratedExport = {
  sheets: readonly ExportSheet[]
  /** How many documents went into it. */
  count: number
}

export const stringColumn = (key: string, header: string, width: number): ExportColumn => ({
  key,
  header,
  type: 'string',
  width,
})

export const currencyColumn = (key: string, header: string, width: number): ExportColumn => ({
  key,
  header,
  type: 'currency',
  width,
})

export const numberColumn = (key: string, header: string, width: number): ExportColumn => ({
  key,
  header,
  type: 'number',
  width,
})
