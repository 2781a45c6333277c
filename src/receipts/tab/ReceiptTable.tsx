/*
 * Lays out receipts as a wide table, and as cards on the phone. Both are built from ReceiptCells
 * and ReceiptTools, and both open the preview through the same function. Rows arrive filtered and
 * sorted; a click on a header only goes back through onSort. The component itself keeps no state,
 * but reads the language and the highlighted row from hooks.
 */
import { memo } from 'react'
import { offerPaper } from '../../delivery/counterPapers/offerPaper'
import { RECEIPT } from '../../delivery/counterPapers/receipt'
import { pressAction } from '../../lists/rowActions'
import { useHighlightedRow } from '../../lists/useHighlightedRow'
import { useI18n } from '../../locales/LocaleProvider'
import { getPaymentMethodLabel } from '../../records/receipts/getPaymentMethodLabel'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { ReceiptRecord } from '../../records/types/receipt'
import { RowNames } from '../../ui/RowNames'
import { type Column, Table, type TableSort } from '../../ui/Table'
import {
  CustomerName,
  GrossAmount,
  IssueDay,
  ReceiptDetail,
  ReceiptMarks,
  ReceiptNumber,
  SettledJob,
} from './ReceiptCells'
import { ReceiptTools } from './ReceiptTools'

type Receipt = ReceiptRecord

/**
 * The same shape as PaperTableProps, which lets PapersScreen take this table as its Table.
 */
type Props = {
  rows: readonly Receipt[]
  sort: TableSort
  onSort: (sort: TableSort) => void
}

/**
 * Taken once for the module, as the action does not depend on a receipt; pressAction brings the
 * two together.
 */
const { preview } = offerPaper(RECEIPT)

const openReceipt = (receipt: Receipt) => pressAction(receipt, preview)

/**
 * memo skips the render while rows, sort and onSort stay the same. A new language or another
 * highlighted row still gets through, since those come from hooks.
 */
export const ReceiptTable = memo(function ReceiptTable({ rows, sort, onSort }: Props) {
  const { t } = useI18n()
  const highlighted = useHighlightedRow()
  // Built within the component because headers and payment labels need the current texts. Only
  // number and date can be sorted.
  const columns: Column<Receipt>[] = [
    {
      id: 'nr',
      header: t.quittungTableNr,
      width: '7rem',
      sortable: true,
      cell: (receipt) => <ReceiptNumber {...receipt} />,
    },
    {
      id: 'date',
      header: t.datum,
      width: '6rem',
      sortable: true,
      cell: (receipt) => <IssueDay {...receipt} />,
    },
    {
      id: 'customer',
      header: t.kunde,
      // The one column without a width of its own; it holds the texts of open length, which cut
      // themselves off with truncate.
      cell: (receipt) => (
        <RowNames name={<CustomerName {...receipt} />}>
          <ReceiptMarks {...receipt} />
          <ReceiptDetail {...receipt} />
        </RowNames>
      ),
    },
    {
      id: 'job',
      header: t.quittungTableRapport,
      width: '7rem',
      // Stays empty for a receipt without a job number.
      cell: (receipt) => <SettledJob {...receipt} />,
    },
    {
      id: 'method',
      header: t.quittungTableMethod,
      width: '8rem',
      // Needs t handed over, as it is a plain function and not a component with its own hook.
      cell: (receipt) => getPaymentMethodLabel(receipt, t),
    },
    {
      id: 'gross',
      header: t.invoiceTableGross,
      width: '7rem',
      align: 'right',
      cell: (receipt) => <GrossAmount {...receipt} />,
    },
    {
      id: 'tools',
      header: <span className="sr-only">{t.invoiceTableActions}</span>,
      width: '8.5rem',
      align: 'right',
      // The header of this column is there for screen readers only.
      cell: (receipt) => <ReceiptTools receipt={receipt} />,
    },
  ]
  // Cancelled receipts stay in the list and are only muted. The highlighted row is found by id, so
  // it is still marked after sorting.
  return (
    <Table
      isWide
      label={t.tabQuittungen}
      columns={columns}
      rows={rows}
      rowKey={({ id }) => id}
      onRowClick={openReceipt}
      rowClassName={(receipt) => (isReceiptCancelled(receipt) ? 'doc-row-muted' : undefined)}
      isSelected={({ id }) => id === highlighted}
      sort={sort}
      onSort={onSort}
      renderCard={(receipt) => <ReceiptCard receipt={receipt} />}
    />
  )
})

/** The phone: who paid how much and how, and the paper for it. */
function ReceiptCard({ receipt }: { receipt: Receipt }) {
  // The name is a button of its own that does what a click on the table row does. Marks, detail
  // and tools are the same pieces as in the table, so a change there shows in both.
  const { t } = useI18n()
  return (
    <>
      <div className="flex justify-between gap-3 font-semibold">
        <button
          type="button"
          onClick={() => openReceipt(receipt)}
          className="flex min-w-0 text-left"
        >
          <CustomerName {...receipt} />
        </button>
        <GrossAmount {...receipt} />
      </div>
      <div className="text-ink-soft flex flex-wrap gap-x-3">
        <ReceiptNumber {...receipt} />
        <IssueDay {...receipt} />
        <span>{getPaymentMethodLabel(receipt, t)}</span>
        <SettledJob {...receipt} />
      </div>
      <div className="flex items-center justify-between gap-3">
        <span className="flex min-w-0 items-center gap-2">
          <ReceiptMarks {...receipt} />
          <ReceiptDetail {...receipt} />
        </span>
        <span className="-mr-2 shrink-0">
          <ReceiptTools receipt={receipt} />
        </span>
      </div>
    </>
  )
}
