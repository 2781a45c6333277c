/*
 * Renders a page of invoices as a table, and supplies a card for each row where Table asks for
 * one. The columns depend on the width of the window, and their cells pass the row on to small
 * components for names, amounts, status and tools. A click on a row, or on the customer of a card,
 * runs the main action from `parts`. Sort order, selection and highlight come from shared hooks,
 * and the job signs are obtained here once for the marks of both forms.
 */
import { memo, useEffect } from 'react'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { useMarks } from '../../jobs/jobMarks'
import { pressAction } from '../../lists/rowActions'
import { AllRowsBox, RowBox } from '../../lists/SelectBox'
import { showPage } from '../../lists/selection'
import { useHighlightedRow } from '../../lists/useHighlightedRow'
import { useI18n } from '../../locales/LocaleProvider'
import { RowNames } from '../../ui/RowNames'
import { type Column, Table } from '../../ui/Table'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { DueDay, InvoiceDay } from './InvoiceDays'
import { InvoiceMarks, type ListSigns } from './InvoiceMarks'
import { CarLink, CustomerName, InvoicedCar, InvoiceNumber } from './InvoiceNames'
import { InvoiceStatus } from './InvoiceStatus'
import { InvoiceTools } from './InvoiceTools'
import { InvoiceType } from './InvoiceType'
import { InvoicedAmount, OpenAmount, WaitingAmount } from './invoiceAmounts'
import type { InvoiceParts } from './invoiceParts'
import { isPutAway } from './invoiceRows'
import { sortInvoicesBy, useInvoiceSort } from './invoiceSort'

/** As its content needs, which never breaks: all that is left belongs to the names. */
const NARROW = '1px'

type Props = { rows: readonly InvoiceRow[]; parts: InvoiceParts }

/**
 * Memoized: if the parent renders again with the same `rows` and `parts`, the table is not
 * rendered for that. Both must keep their identity, as a new array with equal content counts as a
 * change.
 */
export const InvoiceTable = memo(function InvoiceTable({ rows, parts }: Props) {
  const { t } = useI18n()
  const { col, dir } = useInvoiceSort()
  const signs = useMarks(parts.signs)
  const highlighted = useHighlightedRow()
  // 80rem are 1280px at the usual root size of 16px. Below that the columns for type and due day
  // are dropped: the due day moves under the status, while the type is not shown.
  const hasRoom = useMediaQuery('(min-width: 80rem)')
  // Tells the selection which ids are on this page, again whenever `rows` changes. It runs as an
  // effect because a render must stay free of side effects.
  useEffect(() => showPage(rows.map(({ id }) => id)), [rows])
  // A column that lacks room is `false` here and is filtered out before Table gets the list.
  const columns: (Column<InvoiceRow> | false)[] = [
    {
      id: 'box',
      header: <AllRowsBox className="align-middle" />,
      width: '2.5rem',
      isControl: true,
      // A draft has no number, so its box is named with the draft label.
      cell: ({ id, invoice }) => (
        <RowBox className="align-middle" id={id} name={invoice.invoiceNumber || t.draftBadge} />
      ),
    },
    {
      id: 'nr',
      header: t.invoiceTableNr,
      width: NARROW,
      sortable: true,
      cell: (row) => <InvoiceNumber {...row} />,
    },
    {
      id: 'date',
      header: t.datum,
      width: NARROW,
      sortable: true,
      cell: (row) => <InvoiceDay {...row} />,
    },
    {
      id: 'customer',
      header: t.kunde,
      cell(row) {
        // Built beforehand, because the places depend on the job: with one, the marks go to the
        // second line beside the car; without one, they share the first line with the name. Their
        // wrapper hides itself when InvoiceMarks leaves its span empty.
        const name = <CustomerName {...row} />
        const marks = (
          <span className="ml-auto has-[>:empty]:hidden">
            <InvoiceMarks {...row} signs={signs} />
          </span>
        )
        // Without a car of its own, a second line would be empty but for them.
        const first = (
          <span className="flex items-center gap-x-3">
            {name}
            {marks}
          </span>
        )
        // With a job, a waiting amount gets a block of its own below the car, which disappears
        // when it is empty. Without a job, CarLink renders nothing, and the amount takes the
        // second line instead.
        return (
          <>
            <RowNames name={row.job ? name : first}>
              <CarLink {...row} />
              {row.job ? marks : <WaitingAmount {...row} />}
            </RowNames>
            {row.job && (
              <span className="block pb-1.5 empty:hidden">
                <WaitingAmount {...row} />
              </span>
            )}
          </>
        )
      },
    },
    hasRoom && {
      id: 'type',
      header: t.invoiceTableType,
      width: NARROW,
      cell: (row) => <InvoiceType {...row} />,
    },
    {
      id: 'status',
      header: t.status,
      width: NARROW,
      // In a narrow window both stand below each other, as customer and car do.
      cell: (row) => (
        <>
          <InvoiceStatus {...row} />
          {!hasRoom && (
            <span className="text-ink-soft block text-xs">
              <DueDay {...row} label={t.invoiceTableDueBy} />
            </span>
          )}
        </>
      ),
    },
    hasRoom && {
      id: 'due',
      header: t.invoiceTableDueBy,
      width: NARROW,
      // Without a label the day also stays for paid and cancelled invoices. The labelled one under
      // the status leaves these out.
      cell: (row) => <DueDay {...row} />,
    },
    {
      id: 'gross',
      header: t.invoiceTableGross,
      width: NARROW,
      align: 'right',
      cell: (row) => <InvoicedAmount {...row} />,
    },
    {
      id: 'open',
      header: t.invoiceTableOutstanding,
      width: NARROW,
      align: 'right',
      cell: (row) => <OpenAmount {...row} />,
    },
    {
      id: 'tools',
      header: <span className="sr-only">{t.invoiceTableActions}</span>,
      width: NARROW,
      align: 'right',
      cell: (row) => <InvoiceTools row={row} parts={parts} />,
    },
  ]
  // `isSelected` marks the highlighted row, not the ones ticked in the boxes. `onSort` uses just
  // the column and leaves the direction to sortInvoicesBy. Whatever is not 'nr' becomes 'date',
  // which fits as long as these two are the sortable columns; a third would need its own case
  // here.
  return (
    <Table
      isWide
      label={t.rechnungen}
      columns={columns.filter((column) => column !== false)}
      rows={rows}
      rowKey={({ id }) => id}
      onRowClick={(row) => pressAction(row, parts.main)}
      rowClassName={(row) => (isPutAway(row) ? 'doc-row-muted' : undefined)}
      isSelected={({ id }) => id === highlighted}
      sort={{ by: col, descending: dir === 'desc' }}
      onSort={({ by }) => sortInvoicesBy(by === 'nr' ? 'nr' : 'date')}
      renderCard={(row) => <InvoiceCard row={row} parts={parts} signs={signs} />}
    />
  )
})

type CardProps = { row: InvoiceRow; parts: InvoiceParts; signs: ListSigns }

/** The phone: who owes how much, since when, and what to do about it. */
function InvoiceCard({ row, parts, signs }: CardProps) {
  const { t } = useI18n()
  // What is open is printed further down just where it tells more than the amount at the top: with
  // 500 invoiced, 200 outstanding appears, but 500 or 0 does not. A negative amount appears
  // without the word for outstanding, and a cancelled invoice shows none.
  const { outstanding, invoiced } = row.balance
  // The customer's name is the button for the main action. Box, status and tools stand outside it,
  // since HTML allows no controls inside a button.
  return (
    <>
      <div className="flex items-center gap-3">
        <RowBox
          className="-my-3 max-sm:hidden"
          id={row.id}
          name={row.invoice.invoiceNumber || t.draftBadge}
        />
        {/* Up to the edge of the card: else a finger there would reach the list of states above. */}
        <button
          type="button"
          onClick={() => pressAction(row, parts.main)}
          className="-mt-3 flex min-w-0 grow pt-3 text-left"
        >
          <CustomerName {...row} />
        </button>
        <span className="ml-auto font-semibold">
          <InvoicedAmount {...row} />
        </span>
      </div>
      <div className="text-ink-soft flex flex-wrap justify-between gap-x-3">
        <span className="flex max-w-full gap-3">
          <InvoiceNumber {...row} />
          <InvoiceMarks {...row} signs={signs} isText />
        </span>
        <span className="flex gap-3">
          {outstanding !== 0 &&
            outstanding !== invoiced &&
            row.invoice.invoiceStatus !== 'Storniert' && (
              <span>
                {outstanding > 0 && t.invoiceTableOutstanding} <OpenAmount {...row} />
              </span>
            )}
          <DueDay {...row} label={t.invoiceTableDueBy} />
        </span>
      </div>
      <InvoicedCar {...row} />
      <WaitingAmount {...row} />
      {/* The browser leads a finger to a list from 10px away: the plate above must stay out of that. */}
      <div className="coarse:[&_select]:-top-0.5 coarse:[&_select]:-bottom-5.25 flex items-center justify-between gap-3">
        <InvoiceStatus {...row} />
        <span className="-mr-2 ml-auto">
          <InvoiceTools row={row} parts={parts} />
        </span>
      </div>
    </>
  )
}
