import type { Key } from 'react'
import { cx } from './cx'
import { isOnRow } from './isOnRow'
import type { Column, TableProps } from './Table'

/** The rows of a table as cards below each other, for the phone. */
export function TableCards<Row>({ label, rows, rowKey, footer, ...props }: TableProps<Row>) {
  return (
    <>
      <ul aria-label={label}>
        {rows.map((row) => (
          <TableCard key={rowKey(row)} id={rowKey(row)} row={row} {...props} />
        ))}
      </ul>
      {footer && (
        <table className="w-full font-semibold">
          <tbody>{footer}</tbody>
        </table>
      )}
    </>
  )
}

type CardProps<Row> = Omit<TableProps<Row>, 'label' | 'rows' | 'rowKey' | 'footer'> & {
  id: Key
  row: Row
}

function TableCard<Row>(props: CardProps<Row>) {
  const { id, row, onRowClick, rowClassName, isSelected, renderCard } = props
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the title is a button for the keyboard
    <li
      data-key={id}
      onClick={onRowClick && ((event) => isOnRow(event) && onRowClick(row))}
      className={cx(
        'isolate grid grid-cols-1 gap-1 border-rule border-b px-4 py-3 last:border-b-0',
        rowClassName?.(row),
        isSelected?.(row) && 'bg-accent-soft',
      )}
    >
      {renderCard ? renderCard(row) : <CardContent {...props} />}
    </li>
  )
}

function CardContent<Row>({ row, columns, onRowClick }: CardProps<Row>) {
  const at = (place: Column<Row>['card']) =>
    columns.filter((column, index) => (column.card ?? (index === 0 ? 'title' : 'line')) === place)
  const title = at('title').map((column) => <span key={column.id}>{column.cell(row)}</span>)
  return (
    <>
      <div className="flex items-start justify-between gap-3 font-semibold">
        {onRowClick ? (
          <button type="button" onClick={() => onRowClick(row)} className="min-w-0 text-left">
            {title}
          </button>
        ) : (
          <div className="min-w-0">{title}</div>
        )}
        <div className="shrink-0 text-right tabular-nums">
          {at('figure').map((column) => column.cell(row))}
        </div>
      </div>
      <CardLines row={row} columns={at('line')} />
      {at('actions').map((column) => (
        <div key={column.id} className="-ml-2 flex flex-wrap gap-1">
          {column.cell(row)}
        </div>
      ))}
    </>
  )
}

function CardLines<Row>({ row, columns }: { row: Row; columns: readonly Column<Row>[] }) {
  if (columns.length === 0) return null
  return (
    <dl className="grid grid-cols-[auto_1fr] gap-x-4 gap-y-0.5">
      {columns.map((column) => (
        <div key={column.id} className="col-span-full grid grid-cols-subgrid">
          <dt className="text-ink-soft">{column.header}</dt>
          <dd className="min-w-0 text-right tabular-nums">{column.cell(row)}</dd>
        </div>
      ))}
    </dl>
  )
}
