import type { ReactNode } from 'react'
import type { CurrencyFormat } from '../../engine/types'
import { Money } from '../page/Money'
import type { JobReportModel, ReportCell } from './jobReportModel'

type CellProps = { cell: ReportCell; currency: CurrencyFormat }

function Cell({ cell, currency }: CellProps) {
  if (typeof cell !== 'object' || cell === null || !('amount' in cell)) return cell
  return (
    <>
      {cell.text && <b className="alarm">{cell.text}</b>}{' '}
      <Money amount={cell.amount} currency={currency} />
    </>
  )
}

type ReportTableProps = {
  model: Pick<JobReportModel, 'columns' | 'rows'>
  currency: CurrencyFormat
  /** Stands below the rows and never without some of them. */
  children: ReactNode
}

export const ReportTable = ({ model, currency, children }: ReportTableProps) => (
  <table className="rows">
    <thead>
      <tr>
        {model.columns.map(({ label, isFigure }, index) => (
          <th key={index} className={isFigure ? 'figure' : undefined}>
            {label}
          </th>
        ))}
      </tr>
    </thead>
    <tbody>
      {model.rows.map((cells, row) => (
        <tr key={row}>
          {cells.map((cell, index) => (
            <td key={index} className={model.columns[index]?.isFigure ? 'figure' : undefined}>
              <Cell cell={cell} currency={currency} />
            </td>
          ))}
        </tr>
      ))}
      <tr>
        <td className="closing" colSpan={model.columns.length}>
          {children}
        </td>
      </tr>
    </tbody>
  </table>
)
