import type { Key, ReactNode } from 'react'
import { ColumnHeading } from './ColumnHeading'
import { cx } from './cx'
import { isOnRow } from './isOnRow'
import { TableCards } from './TableCards'
import { useIsPhone, useMediaQuery } from './useMediaQuery'

export type Column<Row> = {
  id: string
  header: ReactNode
  cell: (row: Row) => ReactNode
  /** Figures stand at the right. */
  align?: 'left' | 'right' | 'center'
  /** A CSS width; the other columns share what is left. */
  width?: string
  sortable?: boolean
  /** Each row has a box or the like in it, so that the next column opens the row. */
  isControl?: boolean
  /**
   * The place on the phone's card. The first column is the title and the others are lines with
   * their header, unless said otherwise. `actions` fill the card's last line.
   */
  card?: 'title' | 'figure' | 'line' | 'actions' | 'none'
}

export type TableSort = { by: string; descending: boolean }

export type TableProps<Row> = {
  /** Names the table for screen readers. */
  label: string
  columns: readonly Column<Row>[]
  rows: readonly Row[]
  rowKey: (row: Row) => Key
  /** Opens the row; its first cell becomes the button for the keyboard. */
  onRowClick?: (row: Row) => void
  /** Colour or weight that carries meaning, such as a status tint. */
  rowClassName?: (row: Row) => string | undefined
  isSelected?: (row: Row) => boolean
  sort?: TableSort
  onSort?: (sort: TableSort) => void
  /** Has too many columns for an upright tablet, which then shows cards as the phone does. */
  isWide?: boolean
  /** A card of its own on the phone, in place of the one that is made from the columns. */
  renderCard?: (row: Row) => ReactNode
  /** Totals below the rows. */
  footer?: ReactNode
  /** Takes the place of the rows when there are none. */
  empty?: ReactNode
}

export function Table<Row>(props: TableProps<Row>) {
  const isPhone = useIsPhone()
  const hasRoom = useMediaQuery('(width >= 64rem)')
  if (props.rows.length === 0 && props.empty !== undefined) return props.empty
  const hasCards = isPhone || (props.isWide && !hasRoom)
  return hasCards ? <TableCards {...props} /> : <WideTable {...props} />
}

function WideTable<Row>(props: TableProps<Row>) {
  const { label, columns, rows, rowKey, footer } = props
  return (
    <table aria-label={label} className="w-full border-separate border-spacing-0">
      <thead>
        <tr>
          {columns.map((column) => (
            <Head key={column.id} column={column} {...props} />
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map((row) => (
          <BodyRow key={rowKey(row)} row={row} {...props} />
        ))}
      </tbody>
      {footer && <tfoot className="font-semibold">{footer}</tfoot>}
    </table>
  )
}

function Head<Row>({ column, sort, onSort }: TableProps<Row> & { column: Column<Row> }) {
  const isSorted = sort?.by === column.id
  return (
    <ColumnHeading
      field={column.id}
      activeField={sort?.by}
      direction={sort?.descending ? 'desc' : 'asc'}
      onSort={
        column.sortable && onSort
          ? (by) => onSort({ by, descending: isSorted && !sort.descending })
          : undefined
      }
      style={{ width: column.width }}
      className={cx('sticky top-(--sticky-top,0px) z-10', ALIGN[column.align ?? 'left'])}
    >
      {column.header}
    </ColumnHeading>
  )
}

function BodyRow<Row>(props: TableProps<Row> & { row: Row }) {
  const { row, rowKey, columns, onRowClick, rowClassName, isSelected } = props
  const opener = columns.find((column) => !column.isControl)
  return (
    <tr
      data-key={rowKey(row)}
      onClick={onRowClick && ((event) => isOnRow(event) && onRowClick(row))}
      className={cx(
        ROW,
        onRowClick && 'cursor-pointer hover:bg-quiet',
        rowClassName?.(row),
        isSelected?.(row) && 'bg-accent-soft',
      )}
    >
      {columns.map((column) => (
        <td key={column.id} className={cx(CELL, ALIGN[column.align ?? 'left'])}>
          {column === opener && onRowClick ? (
            <button type="button" onClick={() => onRowClick(row)} className="text-left">
              {column.cell(row)}
            </button>
          ) : (
            column.cell(row)
          )}
        </td>
      ))}
    </tr>
  )
}

/** Painted apart from each other: a key in one row then paints no more than that row anew. */
const ROW = 'group/row isolate has-[input:focus-visible]:bg-accent-soft'

const CELL = 'h-control border-rule border-b px-2 first:pl-4 last:pr-4'

const ALIGN = { left: 'text-left', right: 'text-right tabular-nums', center: 'text-center' }
