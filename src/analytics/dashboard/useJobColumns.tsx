/*
 * Builds the columns for a table of jobs, depending on the step that they wait for. The columns in
 * the middle are shared; the step picks the dates before them and what follows after them. Labels
 * and widths are worked out anew on each call, so they follow the language and the width of the
 * window.
 */
import { getPlate } from '../../lists/rowTexts'
import { useI18n } from '../../locales/LocaleProvider'
import {
  dashboardCustomerLabel,
  dashboardVehicleLabel,
  formatDashboardDate,
  formatRepairDate,
  jobTypeBadge,
  NOTHING,
} from '../../records/jobs/dashboardLabels'
import type { EstimateRecord } from '../../records/types/estimate'
import { Badge } from '../../ui/Badge'
import type { Column } from '../../ui/Table'
import { FinishButton } from './FinishButton'
import { CustomerCell, NameCell, NumberCell } from './NameCell'
import { useColumnWidths } from './useColumnWidths'

/** What the jobs of a list wait for. */
export type NextStep = 'begin' | 'finish'

type JobColumn = Column<EstimateRecord>

/**
 * An empty plate becomes NOTHING here, for the cells, the hidden text of the first cell and the
 * invoice table alike.
 */
export const writePlate = (job: EstimateRecord) => getPlate(job) || NOTHING

export function useJobColumns(step: NextStep): JobColumn[] {
  const { t } = useI18n()
  const { hasRoom, join } = useColumnWidths()
  const customerOf = (job: EstimateRecord) => dashboardCustomerLabel(job, t)
  /** The first cell is the button of its row; a date alone would not tell what it opens. */
  const first = (format: (job: EstimateRecord) => string) => (job: EstimateRecord) => (
    <>
      {format(job)}
      <span className="sr-only">
        {' '}
        {customerOf(job)}, {writePlate(job)}
      </span>
    </>
  )
  // Both variants take the same room, so the columns after them stay in line: two dates of 7rem
  // each, or one of 14rem. Only the first column of each goes through `first`, as the hidden text
  // is needed once a row.
  const start: { [step in NextStep]: JobColumn[] } = {
    begin: [
      {
        id: 'repairDate',
        header: t.dashRepDatum,
        cell: first(formatRepairDate),
        sortable: true,
        width: join('day'),
      },
      {
        id: 'datum',
        header: t.datum,
        cell: formatDashboardDate,
        sortable: true,
        width: join('day'),
      },
    ],
    finish: [
      {
        id: 'datum',
        header: t.datum,
        cell: first(formatDashboardDate),
        sortable: true,
        width: join('day', 'day'),
      },
    ],
  }
  // Where no button follows, the number column takes its width as well: 8 + 13 = 21rem with room,
  // as much as number and button take together.
  const end: { [step in NextStep]: JobColumn[] } = {
    begin: [],
    finish: [
      {
        id: 'finish',
        header: `${t.statusErledigt}?`,
        // Without room this column shrinks from 13rem to 7rem, and the button is told to be short.
        cell: (job) => <FinishButton job={job} isShort={!hasRoom} />,
        width: join('end'),
      },
    ],
  }
  return [
    ...start[step],
    {
      id: 'kunde',
      header: t.kunde,
      cell: (job) => <CustomerCell name={customerOf(job)} />,
    },
    {
      id: 'fahrzeug',
      header: t.fahrzeug,
      cell: (job) => <NameCell text={dashboardVehicleLabel(job)} />,
      width: join('vehicle'),
    },
    {
      id: 'kennzeichen',
      header: t.kennzeichen,
      cell: (job) => <NameCell text={writePlate(job)} />,
      width: join('plate'),
    },
    {
      id: 'typ',
      header: t.typ,
      cell: (job) => <Badge>{jobTypeBadge(job, t)}</Badge>,
      width: join('type'),
    },
    {
      id: 'rapportNr',
      header: t.rapportNr,
      // An empty number gets the dash too, not only a missing one.
      cell: (job) => <NumberCell text={job.reportNumber || '–'} />,
      sortable: true,
      width: step === 'finish' ? join('number') : join('number', 'end'),
    },
    ...end[step],
  ]
}
