/*
 * Shows rental agreements as a sortable table, or as cards through `renderCard`. `RentalTable`
 * builds its columns from the texts and the width of the screen, and `useJobNumbers` brings the
 * job numbers up to date before the rows reach the table. Table and cards share the same cells and
 * tools, and both open the preview through `openRow`. Sorting is left to the caller, who passes
 * the current sort and a handler.
 */
import { memo, useMemo } from 'react'
import { offerPaper } from '../../../delivery/counterPapers/offerPaper'
import { RENTAL } from '../../../delivery/counterPapers/rental'
import { useJobList } from '../../../lists/loadEstimatesList'
import { pressAction } from '../../../lists/rowActions'
import { useHighlightedRow } from '../../../lists/useHighlightedRow'
import { useI18n } from '../../../locales/LocaleProvider'
import { rentalPaymentMethodLabel } from '../../../records/rentalLabels'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { RowNames } from '../../../ui/RowNames'
import { type Column, Table } from '../../../ui/Table'
import { useMediaQuery } from '../../../ui/useMediaQuery'
import type { PaperTableProps } from '../../tab/PapersScreen'
import { CustomerName, IssueDay, SettledJob } from '../../tab/ReceiptCells'
import {
  LentCar,
  RentalAmount,
  RentalBills,
  RentalNumber,
  RentalPeriod,
  RentalState,
} from './RentalCells'
import { RentalTools } from './RentalTools'

type Rental = RentalAgreementRecord

/**
 * Taken once for the module, so `openRow` stays the same function between renders.
 */
const { preview } = offerPaper(RENTAL)

const openRow = (rental: Rental) => pressAction(rental, preview)

/** An estimate that was accepted since the car was lent has another number by now. */
function useJobNumbers(rentals: readonly Rental[]) {
  const jobs = useJobList((list) => list.jobs)
  return useMemo(() => {
    // Collects the jobs in question, so that the map below holds only those and not the whole job
    // list.
    const ids = new Set(rentals.map(({ rapportId }) => rapportId))
    // Until the jobs are loaded, `flatMap` yields undefined and the map is simply empty, so each
    // row keeps the number it was stored with.
    const numbers = new Map(
      jobs?.flatMap(({ id, reportNumber }) => (ids.has(id) ? [[id, reportNumber]] : [])),
    )
    // A row is copied only if its job has a number, and the record itself is never written to. The
    // memo keeps the copies the same until rows or jobs change.
    return rentals.map((rental) => {
      const rapportNumber = numbers.get(rental.rapportId ?? '')
      return rapportNumber ? { ...rental, rapportNumber } : rental
    })
  }, [rentals, jobs])
}

/**
 * `memo` skips a render while `rows`, `sort` and `onSort` are the same, so a caller gains from it
 * only by passing stable values. The hooks inside still cause renders of their own.
 */
export const RentalTable = memo(function RentalTable({
  rows,
  sort,
  onSort,
}: PaperTableProps<Rental>) {
  const { t } = useI18n()
  const highlighted = useHighlightedRow()
  // Below 80rem the date column goes and the tools column shrinks from 9.5rem to 7.5rem.
  const hasRoom = useMediaQuery('(min-width: 80rem)')
  // A column that doesn't fit is `false` and is filtered out before the table sees the list.
  const columns: (Column<Rental> | false)[] = [
    {
      id: 'nr',
      header: t.quittungTableNr,
      width: '5.5rem',
      sortable: true,
      cell: (rental) => <RentalNumber {...rental} />,
    },
    hasRoom && {
      id: 'date',
      header: t.datum,
      width: '5.5rem',
      sortable: true,
      cell: (rental) => <IssueDay {...rental} />,
    },
    {
      id: 'state',
      header: t.status,
      width: '7.5rem',
      sortable: true,
      cell: (rental) => <RentalState {...rental} />,
    },
    {
      id: 'customer',
      header: `${t.kunde} · ${t.rentalVehicleLabel}`,
      // The renter is the main name, with the car beneath it. This column has no `sortable`, as it
      // holds two things at once.
      cell: (rental) => (
        <RowNames name={<CustomerName {...rental} />}>
          <LentCar {...rental} />
        </RowNames>
      ),
    },
    {
      id: 'period',
      header: t.rentalPeriodHeading,
      width: '11rem',
      cell: (rental) => <RentalPeriod {...rental} />,
    },
    {
      id: 'job',
      header: t.quittungTableRapport,
      width: '6rem',
      // The row has been through `useJobNumbers`, so `rapportNumber` is the job's present number
      // where one was found.
      cell: (rental) => <SettledJob {...rental} />,
    },
    {
      id: 'bill',
      header: t.rentalInvoicedBadge,
      width: '6.5rem',
      // One agreement can show several bills here, which wrap within the narrow column.
      cell: (rental) => <RentalBills {...rental} />,
    },
    {
      id: 'gross',
      header: t.invoiceTableGross,
      width: '6rem',
      align: 'right',
      // The payment method has no column of its own and appears only as the tooltip of the amount.
      cell: (rental) => (
        <span title={rentalPaymentMethodLabel(rental.paymentMethod, rental.paymentMethodOther, t)}>
          <RentalAmount {...rental} />
        </span>
      ),
    },
    {
      id: 'tools',
      header: <span className="sr-only">{t.invoiceTableActions}</span>,
      width: hasRoom ? '9.5rem' : '7.5rem',
      align: 'right',
      // `RentalTools` takes the agreement as one prop, unlike the cells, which have it spread into
      // them.
      cell: (rental) => <RentalTools rental={rental} />,
    },
  ]
  // The id serves as row key and also finds the highlighted row. Cancelled agreements stay in the
  // list but are muted.
  return (
    <Table
      isWide
      label={t.tabMietvertraege}
      columns={columns.filter((column) => column !== false)}
      rows={useJobNumbers(rows)}
      rowKey={({ id }) => id}
      onRowClick={openRow}
      rowClassName={({ status }) => (status === 'cancelled' ? 'doc-row-muted' : undefined)}
      isSelected={({ id }) => id === highlighted}
      sort={sort}
      onSort={onSort}
      renderCard={(rental) => <RentalCard rental={rental} />}
    />
  )
})

/** The phone: who has which car until when, and what to do about it. */
function RentalCard({ rental }: { rental: Rental }) {
  // The name is a button of its own that opens the same preview as a click on a table row. The
  // rows are those of the table, so the job number is up to date here too.
  return (
    <>
      <div className="flex justify-between gap-3 font-semibold">
        <button type="button" onClick={() => openRow(rental)} className="flex min-w-0 text-left">
          <CustomerName {...rental} />
        </button>
        <RentalAmount {...rental} />
      </div>
      <div className="text-ink-soft flex flex-wrap gap-x-3">
        <LentCar {...rental} />
        <RentalPeriod {...rental} />
        <SettledJob {...rental} />
        <RentalBills {...rental} />
      </div>
      <div className="flex items-center justify-between gap-3">
        <span className="flex min-w-0 items-center gap-2">
          <RentalState {...rental} />
          <RentalNumber {...rental} />
        </span>
        <span className="-mr-2 shrink-0">
          <RentalTools rental={rental} />
        </span>
      </div>
    </>
  )
}
