/*
 * Shows one subcontractor as a section: counts and sums in its head, his jobs in a table, and a
 * button that leads to the work list filtered by his company. All figures come ready in the
 * SubSummary; only whether the table is cut short is kept as state. writeSums also serves the
 * summary above the rows, so amounts read the same in both places.
 */
import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { formatMoney } from '../../engine/format'
import { getPlate } from '../../lists/rowTexts'
import { showJob, switchDocumentTab } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import {
  dashboardCustomerLabel,
  dashboardVehicleLabel,
  NOTHING,
} from '../../records/jobs/dashboardLabels'
import { subPaymentStatusLabel, subWorkStatusLabel } from '../../records/subWork/subStatusLabels'
import type { EstimateRecord } from '../../records/types/estimate'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Section } from '../../ui/Section'
import { type Column, Table } from '../../ui/Table'
import { joinSearchDetails } from '../../utils/joinTexts'
import type { SubSummary, SubWork, Sums } from './summarizeSubWork'

/**
 * The table starts with this many rows, and the button to show all appears only beyond it: five
 * jobs get no button, six do.
 */
const SHOWN_JOBS = 5

/**
 * Sums in different currencies are not converted but written side by side, such as 100 in one + 50
 * in another. Without entries the result is an empty string, which callers rely on to show a dash
 * or leave the sum out.
 */
export const writeSums = (sums: Sums) =>
  [...sums].map(([code, sum]) => formatMoney(sum, getCurrencyFormat(code))).join(' + ')

/** A subcontractor with what he is owed, and his jobs when it is opened. */
export function SubcontractorRow({ row }: { row: SubSummary }) {
  const { t } = useI18n()
  const [showsAll, setShowsAll] = useState(false)
  const { companyName, work, inWork, done, externallyBilled, owed, paid } = row
  // The note on externally billed jobs is an empty text at zero, so that joinSearchDetails has
  // nothing to show for it.
  const counts = joinSearchDetails([
    `${t.subJobsInProgress}: ${inWork}`,
    `${t.subJobsCompleted}: ${done}`,
    externallyBilled > 0 ? t.subExternallyBilledNote.replace('{count}', `${externallyBilled}`) : '',
  ])
  return (
    <Section title={companyName} detail={counts} summary={writeSums(owed)}>
      <p className="text-ink-soft tabular-nums">
        {joinSearchDetails([
          counts,
          `${t.subAmountOwed}: ${writeSums(owed) || '–'}`,
          `${t.subAmountPaid}: ${writeSums(paid) || '–'}`,
        ])}
      </p>
      <div className="-mx-4 my-2">
        <Jobs label={companyName} work={showsAll ? work : work.slice(0, SHOWN_JOBS)} />
      </div>
      <div className="flex flex-wrap gap-2">
        {work.length > SHOWN_JOBS && (
          <Button size="sm" onClick={() => setShowsAll(!showsAll)}>
            {showsAll ? t.showLess : `${t.showAll} (${work.length})`}
          </Button>
        )}
        <Button
          size="sm"
          onClick={() =>
            switchDocumentTab(DOCUMENT_TYPES.SUB_WORK, { filterSubCompany: companyName })
          }
        >
          {t.subArbeit}
        </Button>
      </div>
    </Section>
  )
}

/** Without make and model, people know a car by its plate. */
function nameCar(job: EstimateRecord) {
  const name = dashboardVehicleLabel(job)
  // The plate is asked for only when the label is the NOTHING placeholder; an empty plate leads
  // back to that placeholder.
  return name === NOTHING ? getPlate(job) || NOTHING : name
}

function Jobs({ label, work }: { label: string; work: readonly SubWork[] }) {
  const { t } = useI18n()
  const columns: Column<SubWork>[] = [
    {
      id: 'customer',
      header: t.kunde,
      // A row can lack its job. The columns that read from it then show a placeholder, while
      // status and amount come from the SubWork itself, and a click on the row does nothing.
      cell: ({ job }) => (job ? dashboardCustomerLabel(job, t) : '–'),
    },
    { id: 'car', header: t.fahrzeug, cell: ({ job }) => (job ? nameCar(job) : NOTHING) },
    { id: 'number', header: t.rapportNr, cell: ({ job }) => job?.reportNumber || '–' },
    {
      id: 'work',
      header: t.arbeit,
      // Work without a status counts as assigned; the default applies to undefined only.
      cell: ({ workStatus = 'Zugewiesen' }) => subWorkStatusLabel(t, workStatus),
    },
    {
      id: 'payment',
      header: t.subPaymentStatusLabel,
      // An externally billed job shows a badge in place of its payment status, whatever that
      // status is. A missing status counts as open.
      cell: ({ paymentStatus = 'Offen', isExternallyBilled }) =>
        isExternallyBilled ? (
          <Badge>{t.timelineEventExternBilled}</Badge>
        ) : (
          subPaymentStatusLabel(t, paymentStatus)
        ),
    },
    {
      id: 'amount',
      header: t.betrag,
      align: 'right',
      card: 'figure',
      // Each row is written in its own currency, as one subcontractor may have jobs in several.
      cell: ({ amount, currency }) => formatMoney(amount, getCurrencyFormat(currency)),
    },
  ]
  return (
    <Table
      label={label}
      columns={columns}
      rows={work}
      rowKey={({ jobId }) => jobId}
      onRowClick={({ job }) => job && showJob(job)}
    />
  )
}
