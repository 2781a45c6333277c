import type { EstimateRecord } from '../../types/estimate'
import type { InvoiceRecord } from '../../types/invoice'

/** Those of a device, or the files of the work folder. */
export type Tables = {
  estimates: Map<string, EstimateRecord>
  invoices: Map<string, InvoiceRecord>
}

export type TableName = keyof Tables
export type Row = EstimateRecord | InvoiceRecord

export const TABLES: readonly TableName[] = ['estimates', 'invoices']

export const emptyTables = (): Tables => ({ estimates: new Map(), invoices: new Map() })

export const copyOf = ({ estimates, invoices }: Tables): Tables => ({
  estimates: new Map(estimates),
  invoices: new Map(invoices),
})

/** For what is done to both tables alike. */
export const rowsIn = (tables: Tables, name: TableName) => tables[name] as Map<string, Row>

export const allRows = (tables: Tables) =>
  TABLES.flatMap((name) => [...rowsIn(tables, name).values()])
