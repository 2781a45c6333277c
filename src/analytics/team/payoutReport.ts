import { escapeHtml } from '../../engine/format'
import { sum } from '../../engine/sum'
import { addAmount, type Sums } from '../../records/statistics/sums'
import { computeTechnicianPayout } from '../../records/statistics/technicianPayout'
import {
  formatAw,
  formatReportAmount,
  REPORT_CELL_STYLE_LEFT,
  REPORT_TABLE_STYLE,
  type ReportForm,
  type TechnicianReportLabels,
  technicianReportCellAlignment,
  technicianReportHeaderRow,
  technicianReportHtmlRow,
  technicianReportRow,
  toCell,
} from '../../records/statistics/technicianReportCells'
import { sumValues, type TechnicianPayoutRow } from './payoutRows'

type Rows = readonly TechnicianPayoutRow[]

/** Rows under a heading of their own, such as a week. */
export type ReportGroup = { label: string; rows: Rows }

export type TechnicianReport = ReportForm & {
  labels: TechnicianReportLabels & { count: string }
  title?: string
  rows: Rows
  groups?: readonly ReportGroup[]
}

/** What he gets for these jobs. Removal is paid by the hour, in one currency whatever the jobs'. */
export function sumPayouts(
  rows: Rows,
  { kind, payout }: Pick<ReportForm, 'kind' | 'payout'>,
  hourlyCurrency: string,
): Sums {
  const sums = new Map<string, number>()
  for (const row of payout ? rows : []) {
    const amount = payout && computeTechnicianPayout(row, kind, payout)
    if (typeof amount !== 'number') continue
    addAmount(sums, kind === 'pdr' ? row.currencyCode : hourlyCurrency, amount)
  }
  return sums
}

/** With its currency a total is a text, so that nobody adds it up with its own rows. */
const writeSums = (sums: Sums, form: ReportForm) =>
  [...sums].map(([code, amount]) => `${code} ${formatReportAmount(amount, form)}`).join(' / ')

export function technicianReportTotalsRow(rows: Rows, report: TechnicianReport): string[] {
  const { kind, labels, payout, withPaid } = report
  const cells = [`${labels.count}: ${rows.length}`, '', '', '', '', '']
  if (kind === 'pdr') cells.push(writeSums(sumValues(rows), report))
  else cells.push(formatAw(sum(rows.map(({ demontageAW }) => demontageAW)), report))
  if (payout) {
    const payouts = sumPayouts(rows, report, '')
    const isHourly = kind === 'rr' && payout.rate !== undefined
    if (isHourly) cells.push(formatReportAmount(payouts.get('') ?? 0, report))
    else cells.push(writeSums(payouts, report))
  }
  if (withPaid) cells.push('')
  return cells
}

type Line = { heading: string } | { cells: string[]; isBold?: boolean }

/** The same lines as a table and as text. */
function listLines(report: TechnicianReport): Line[] {
  const { title, rows, groups = [] } = report
  const write = (some: Rows): Line[] =>
    some.map((row) => ({ cells: technicianReportRow(row, report) }))
  const total = (some: Rows): Line => ({
    cells: technicianReportTotalsRow(some, report),
    isBold: true,
  })
  const body =
    groups.length > 0
      ? groups.flatMap((group) => [
          { heading: toCell(group.label) },
          ...write(group.rows),
          total(group.rows),
        ])
      : write(rows)
  return [
    ...(title ? [{ heading: toCell(title) }] : []),
    { cells: technicianReportHeaderRow(report), isBold: true },
    ...body,
    total(rows),
  ]
}

/** To be pasted where no table is understood, and into spreadsheets. */
export const technicianReportText = (report: TechnicianReport) =>
  listLines(report)
    .map((line) => ('heading' in line ? line.heading : line.cells.join('\t')))
    .join('\n')

/** To be pasted into a mail, where it keeps its look. */
export function technicianReportHtml(report: TechnicianReport): string {
  const alignment = technicianReportCellAlignment(report)
  const style = `${REPORT_CELL_STYLE_LEFT}font-weight:bold;`
  const rows = listLines(report).map((line) =>
    'heading' in line
      ? `<tr><td colspan="${alignment.length}" style="${style}">${escapeHtml(line.heading)}</td></tr>`
      : technicianReportHtmlRow(line.cells, alignment, line.isBold),
  )
  return `<table style="${REPORT_TABLE_STYLE}">${rows.join('')}</table>`
}
