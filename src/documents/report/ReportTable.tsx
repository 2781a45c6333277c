/*
 * Draws the columns and rows of a report model as a table. A row may have fewer cells than there
 * are columns: its first cell then spans the difference, which keeps the last cells under their
 * headings. The children close the table in a final row that spans its full width.
 */
import type { ReactNode } from 'react'
import type { CurrencyFormat } from '../../engine/types'
import { Money } from '../page/Money'
import type { JobReportModel, ReportCell } from './jobReportModel'

type CellProps = { cell: ReportCell; currency: CurrencyFormat }

/**
 * Only an object with an amount becomes money; text, numbers and React elements pass through
 * unchanged. Null needs its own test, because its typeof is also 'object' and the 'in' operator
 * would throw on it.
 */
function Cell({ cell, currency }: CellProps) {
  if (typeof cell !== 'object' || cell === null || !('amount' in cell)) return cell
  return <Money amount={cell.amount} currency={currency} />
}

type RowProps = {
  cells: readonly ReportCell[]
  columns: JobReportModel['columns']
  currency: CurrencyFormat
}

function Row({ cells, columns, currency }: RowProps) {
  const [first, ...others] = cells
  // With eight columns and three cells, 5 are missing: the first cell spans 6 columns, and the
  // other two take their class from columns 6 and 7, counted from 0. A full row gives 0 and a span
  // of 1. A row must not have more cells than columns.
  const missing = columns.length - cells.length
  return (
    <tr className={first ? undefined : 'continued'}>
      <td colSpan={missing + 1}>
        <Cell cell={first} currency={currency} />
      </td>
      {others.map((cell, index) => (
        <td key={index} className={columns[missing + index + 1]?.isFigure ? 'figure' : undefined}>
          <Cell cell={cell} currency={currency} />
        </td>
      ))}
    </tr>
  )
}

/**
 * The table of the German list has seven columns, or eight with removal, so the removal column
 * alone turns it dense.
 */
function getDensity(columnCount: number) {
  if (columnCount > 7) return 'dense'
  return columnCount > 3 ? '' : 'sparse'
}

type ReportTableProps = {
  model: Pick<JobReportModel, 'columns' | 'rows'>
  currency: CurrencyFormat
  /** Stands below the rows and never without some of them. */
  children: ReactNode
}

/** Lets a heading such as "Smontaggio/montaggio" break where its words meet, but not "H/V". */
const allowBreaks = (heading: string) => heading.replace(/\/(?=\w{2})/g, '/\u200b')

export const ReportTable = ({ model, currency, children }: ReportTableProps) => (
  <table className={`rows ${getDensity(model.columns.length)}`}>
    <thead>
      <tr>
        {model.columns.map(({ label, width, isFigure }, index) => (
          <th key={index} className={isFigure ? 'figure' : undefined} style={{ width }}>
            {allowBreaks(label)}
          </th>
        ))}
      </tr>
    </thead>
    <tbody>
      {model.rows.map((cells, index) => (
        <Row key={index} cells={cells} columns={model.columns} currency={currency} />
      ))}
      <tr>
        <td className="closing" colSpan={model.columns.length}>
          {children}
        </td>
      </tr>
    </tbody>
  </table>
)
