import { Fragment, type ReactNode } from 'react'
import type { CurrencyFormat } from '../../engine/types'
import { type Fact, FactRows } from '../page/FactList'
import { Money } from '../page/Money'
import { Totals, type TotalsRow } from '../page/Totals'

type Column = { label: string; width?: string; isFigure?: boolean }

export type InvoiceRow = {
  /** Before the amount. One that is undefined is covered by the cell before it. */
  cells: readonly ReactNode[]
  amount: number
  /** Small lines under the row. */
  details: readonly string[]
}

export type InvoiceBody = {
  /** The last one holds the amounts. */
  columns: readonly Column[]
  rows: readonly InvoiceRow[]
  totals: readonly TotalsRow[]
  /** The currency is told by the last total alone. */
  hasBareAmounts?: boolean
}

function countCovered(cells: InvoiceRow['cells'], index: number) {
  const next = cells.findIndex((cell, other) => other > index && cell !== undefined)
  return (next < 0 ? cells.length : next) - index
}

type TableProps = {
  body: InvoiceBody
  currency: CurrencyFormat
  /** How to pay, beside the totals. */
  payment: readonly Fact[]
  /** Why the totals are as they are. */
  notice?: string | undefined
}

/** What is billed or paid, and what that makes. */
export function InvoiceTable({ body, currency, payment, notice }: TableProps) {
  const { columns, rows, totals, hasBareAmounts } = body
  const classOf = (index: number) => (columns[index]?.isFigure ? 'figure' : undefined)
  return (
    <table className="rows">
      {rows.length > 0 && (
        <thead>
          <tr>
            {columns.map(({ label, width }, index) => (
              <th key={label} className={classOf(index)} style={{ width }}>
                {label}
              </th>
            ))}
          </tr>
        </thead>
      )}
      <tbody>
        {rows.map(({ cells, amount, details }, row) => (
          <Fragment key={row}>
            <tr className={details.length > 0 ? 'has-details' : undefined}>
              {cells.map(
                (cell, index) =>
                  cell !== undefined && (
                    <td key={index} className={classOf(index)} colSpan={countCovered(cells, index)}>
                      {cell}
                    </td>
                  ),
              )}
              <td className="figure">
                <Money amount={amount} currency={currency} isBare={hasBareAmounts} />
              </td>
            </tr>
            {details.length > 0 && (
              <tr className="details">
                <td />
                <td colSpan={columns.length - 1}>{details.join('\n')}</td>
              </tr>
            )}
          </Fragment>
        ))}
        <tr>
          <td className="closing" colSpan={columns.length}>
            <div className="columns">
              <FactRows facts={payment} />
              <Totals rows={totals} currency={currency} />
            </div>
            {notice && <p className="notice">{notice}</p>}
          </td>
        </tr>
      </tbody>
    </table>
  )
}
