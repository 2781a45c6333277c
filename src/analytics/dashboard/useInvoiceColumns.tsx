/*
 * Builds the columns for a table of open invoices, and the texts that stand in them. A row is an
 * invoice together with its jobs, so a cell about one car has to deal with none, one or several of
 * them. The texts for customer, vehicle and plate can be had without the columns. The widths come
 * from the same source as those of the job tables, which keeps both in line.
 */
import { formatDate } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { isForInsurer } from '../../records/invoices/invoiceFacts'
import {
  dashboardCustomerLabel,
  dashboardVehicleLabel,
  formatDashboardDate,
  NOTHING,
} from '../../records/jobs/dashboardLabels'
import { isParkingJob } from '../../records/jobs/jobKind'
import type { EstimateRecord } from '../../records/types/estimate'
import { Badge } from '../../ui/Badge'
import type { Column } from '../../ui/Table'
import { CustomerCell, NameCell } from './NameCell'
import type { OpenInvoice } from './openInvoices'
import { useColumnWidths } from './useColumnWidths'
import { writePlate } from './useJobColumns'

/** An invoice of several jobs has neither one car nor one plate. */
export function useInvoiceTexts() {
  const { t } = useI18n()
  return {
    // The name on an insurer's invoice wins only if it is not empty; else the label is made as for
    // other invoices.
    customerOf: ({ invoice }: OpenInvoice) =>
      (isForInsurer(invoice) && invoice.customerName) || dashboardCustomerLabel(invoice, t),
    // Two jobs or more give the mixed text without comparing their cars; an invoice without a job
    // gives NOTHING.
    vehicleOf({ jobs: [job, ...others] }: OpenInvoice) {
      if (others.length > 0) return t.dashGemischt
      return job ? dashboardVehicleLabel(job) : NOTHING
    },
  }
}

export const plateOf = ({ jobs: [job, ...others] }: OpenInvoice) =>
  job && others.length === 0 ? writePlate(job) : NOTHING

/**
 * The day of the invoice comes first. If it gives no text, the first job lends its date, even
 * where there are several.
 */
const dateOf = ({ invoice, jobs: [job] }: OpenInvoice) =>
  formatDate(invoice.createdAt) || (job ? formatDashboardDate(job) : NOTHING)

export function useInvoiceColumns(): Column<OpenInvoice>[] {
  const { t } = useI18n()
  const { customerOf, vehicleOf } = useInvoiceTexts()
  // One date stands here where jobs that wait to begin have two, so it takes both widths: 7 + 7 =
  // 14rem with room, 13rem without.
  const { join } = useColumnWidths()
  return [
    {
      id: 'datum',
      header: t.datum,
      cell: (row) => (
        <>
          {dateOf(row)}
          <span className="sr-only"> {customerOf(row)}</span>
        </>
      ),
      width: join('day', 'day'),
    },
    {
      id: 'kunde',
      header: t.kunde,
      cell: (row) => <CustomerCell name={customerOf(row)} />,
    },
    {
      id: 'fahrzeug',
      header: t.fahrzeug,
      cell: (row) => (
        <NameCell
          text={vehicleOf(row)}
          className={row.jobs.length > 1 ? 'text-ink-soft' : undefined}
        />
      ),
      width: join('vehicle'),
    },
    {
      id: 'kennzeichen',
      header: t.kennzeichen,
      cell: (row) => <NameCell text={plateOf(row)} />,
      width: join('plate'),
    },
    {
      id: 'rechnungsNr',
      header: t.rechnungsNr,
      cell: (row) => (
        <div className="flex flex-wrap items-center gap-x-2">
          <InvoiceNumber {...row} />
        </div>
      ),
      width: join('type', 'number'),
    },
    {
      id: 'auftraege',
      header: t.dashAuftraege,
      cell: ({ jobs }) => <JobKinds jobs={jobs} />,
      width: join('end'),
    },
  ]
}

/**
 * Returns a fragment, so whoever uses it decides how number and badge are laid out. The badge says
 * in words what the red alone would not tell everybody.
 */
export function InvoiceNumber({ invoice, isOverdue }: OpenInvoice) {
  const { t } = useI18n()
  return (
    <>
      <span className={isOverdue ? 'text-red-700' : undefined}>
        {invoice.invoiceNumber || NOTHING}
      </span>
      {isOverdue && (
        <Badge tone="red" className="animate-glow">
          {t.overdue}
        </Badge>
      )}
    </>
  )
}

function JobKinds({ jobs }: { jobs: readonly EstimateRecord[] }) {
  const { t } = useI18n()
  const parking = jobs.filter(isParkingJob).length
  // What is not parking counts as hail: 5 jobs with 2 of parking give 3 and 2. A kind without jobs
  // gets no badge.
  const counts = [
    { count: jobs.length - parking, kind: t.dashHagel },
    { count: parking, kind: t.dashPark },
  ].filter(({ count }) => count > 0)
  if (counts.length === 0) return NOTHING
  return (
    <span className="flex flex-wrap gap-1">
      {counts.map(({ count, kind }) => (
        <Badge key={kind}>
          {count} {kind}
        </Badge>
      ))}
    </span>
  )
}
