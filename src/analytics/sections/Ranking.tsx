/*
 * Lays out a ranking of any kind of row as a table with a name, a detail and an amount, inside a
 * titled part. The caller describes the three columns by a header and a function that reads the
 * row; the same functions also fill the card form, so both show the same values. Rows are shown in
 * the order given.
 */
import type { Key, ReactNode } from 'react'
import type { Sums } from '../../records/statistics/sums'
import { EmptyStateLabel } from '../../ui/EmptyStateLabel'
import { Table } from '../../ui/Table'
import { Amounts } from '../Amounts'
import { Part } from './Part'

type Props<Row> = {
  title: string
  note?: string
  rows: readonly Row[]
  /**
   * Has to be unique among the rows, since it tells them apart when the list changes.
   */
  rowKey: (row: Row) => Key
  /**
   * A plain string also becomes the tooltip of the clipped cell; any other node is shown without
   * one.
   */
  name: { header: string; of: (row: Row) => ReactNode }
  /** A number or a day beside the amount. */
  detail: { header: string; of: (row: Row) => ReactNode }
  /**
   * Returns sums by currency and not a finished text, because Amounts does the writing in both the
   * table and the card.
   */
  amount: { header: string; of: (row: Row) => Sums }
  /** Leads to what is behind the row. */
  onOpen: (row: Row) => void
  empty: string
}

/** Who or what brought how much, one line each. */
export function Ranking<Row>({
  title,
  note,
  name,
  detail,
  amount,
  onOpen,
  empty,
  ...table
}: Props<Row>) {
  // The rest in table holds rows and rowKey, which go to Table untouched. An absent or empty note
  // is left out altogether instead of being passed as undefined.
  return (
    <Part title={title} {...(note && { note })}>
      <Table
        {...table}
        label={title}
        columns={[
          { id: 'name', header: name.header, cell: (row) => <Name>{name.of(row)}</Name> },
          {
            id: 'detail',
            header: detail.header,
            cell: detail.of,
            align: 'right',
            width: '6rem',
          },
          {
            id: 'amount',
            header: amount.header,
            // The width is fixed, as for the detail, so the columns line up between rankings that
            // stand one above the other.
            cell: (row) => <Amounts sums={amount.of(row)} />,
            align: 'right',
            width: '10rem',
          },
        ]}
        onRowClick={onOpen}
        renderCard={(row) => (
          <div className="flex items-start gap-3">
            <div className="min-w-0 flex-1">
              <button
                type="button"
                onClick={() => onOpen(row)}
                className="block max-w-full truncate text-left font-semibold"
              >
                {name.of(row)}
              </button>
              <span className="text-ink-soft tabular-nums">
                {detail.header} {detail.of(row)}
              </span>
            </div>
            <span className="shrink-0 text-right tabular-nums">
              <Amounts sums={amount.of(row)} />
            </span>
          </div>
        )}
        empty={<EmptyStateLabel label={empty} />}
      />
    </Part>
  )
}

/** One line however long it is. */
const Name = ({ children }: { children: ReactNode }) => (
  <span
    title={typeof children === 'string' ? children : undefined}
    // Clipped and not hidden, it keeps the line of the other cells.
    className="block max-w-56 overflow-clip text-ellipsis whitespace-nowrap xl:max-w-72"
  >
    {children}
  </span>
)
