import { escapeHtml } from '../../engine/format'
import { formatLocalDay } from '../../utils/days'
import { guardFormula } from '../../utils/guardFormula'
import type { PaidPart, TechnicianPart } from './technicianPart'
import {
  computeTechnicianPayout,
  type PayoutSettings,
  type TechnicianKind,
} from './technicianPayout'

/** One job in the report of what a technician is paid. */
export type TechnicianReportRow = TechnicianPart &
  PaidPart & {
    /** Parking damage or hail. */
    damage: 'P' | 'H'
    date: Date
    customerCompany: string
    make: string
    model: string
    plateOrVin: string
  }

export type TechnicianReportLabels = {
  damage: string
  date: string
  company: string
  make: string
  model: string
  plate: string
  value: string
  aw: string
  payout?: string
  paid?: string
  /** Of a job that was paid before his part changed. */
  rest?: string
}

/** What the cells of a report have in common. */
export type ReportForm = {
  /** "pdr" reports amounts, "rr" the work units of removal and refitting. */
  kind: TechnicianKind
  labels: TechnicianReportLabels
  /** Without them there is no such column. */
  payout?: PayoutSettings | undefined
  withPaid?: boolean
  /** As the spreadsheets of the region expect it: else they take an amount for a text. */
  decimalSep: string
}

/** Written into the cells, so that the table keeps its look in mails and in print. */
export const REPORT_TABLE_STYLE = 'border-collapse:collapse;font-size:13px;color:#1f2937;'
export const REPORT_CELL_STYLE_LEFT = 'border:1px solid #cbd5e1;padding:3px 8px;text-align:left;'
export const REPORT_CELL_STYLE_RIGHT = 'border:1px solid #cbd5e1;padding:3px 8px;text-align:right;'

type Decimals = Pick<ReportForm, 'decimalSep'>

export const formatReportAmount = (amount: number, { decimalSep }: Decimals) =>
  amount.toFixed(2).replace('.', decimalSep)

/** At most two decimals, without trailing zeros. */
export const formatAw = (value: number, { decimalSep }: Decimals) =>
  String(Number(value.toFixed(2))).replace('.', decimalSep)

/** A name from elsewhere must neither move the columns nor run as a formula. */
export const toCell = (text: string) =>
  guardFormula(text.replace(/[\t\v\f\r\n\u2028\u2029]+/g, ' '))

export function technicianReportHeaderRow({
  kind,
  labels,
  payout,
  withPaid,
}: ReportForm): string[] {
  const { damage, date, company, make, model, plate } = labels
  const header = [damage, date, company, make, model, plate]
  header.push(kind === 'pdr' ? labels.value : labels.aw)
  if (payout) header.push(labels.payout ?? '')
  if (withPaid) header.push(labels.paid ?? '')
  return header
}

function writePaid({ paid, paidBefore, ...part }: TechnicianReportRow, form: ReportForm) {
  if (paid) return '✓'
  if (!paidBefore) return ''
  const { kind, payout, labels } = form
  const amountOf = (one: TechnicianPart) => {
    if (payout) return computeTechnicianPayout(one, kind, payout) ?? 0
    return kind === 'pdr' ? one.value : one.demontageAW
  }
  const rest = formatReportAmount(amountOf(part) - amountOf(paidBefore), form)
  return `${labels.rest ?? ''} ${rest}`.trim()
}

export function technicianReportRow(row: TechnicianReportRow, form: ReportForm): string[] {
  const { kind, payout, withPaid } = form
  const names = [row.customerCompany, row.make, row.model, row.plateOrVin]
  const cells = [row.damage, formatLocalDay(row.date), ...names.map(toCell)]
  cells.push(kind === 'pdr' ? formatReportAmount(row.value, form) : formatAw(row.demontageAW, form))
  if (payout) {
    const amount = computeTechnicianPayout(row, kind, payout)
    cells.push(amount === null ? '' : formatReportAmount(amount, form))
  }
  if (withPaid) cells.push(writePaid(row, form))
  return cells
}

export type CellAlignment = 'left' | 'right'

export function technicianReportCellAlignment({
  payout,
  withPaid,
}: Pick<ReportForm, 'payout' | 'withPaid'>): CellAlignment[] {
  const alignment: CellAlignment[] = ['left', 'left', 'left', 'left', 'left', 'left', 'right']
  if (payout) alignment.push('right')
  if (withPaid) alignment.push('left')
  return alignment
}

export function technicianReportHtmlRow(
  cells: readonly string[],
  alignment: readonly CellAlignment[],
  bold = false,
): string {
  const cellHtml = cells.map((text, column) => {
    const style = alignment[column] === 'right' ? REPORT_CELL_STYLE_RIGHT : REPORT_CELL_STYLE_LEFT
    return `<td style="${style}${bold ? 'font-weight:bold;' : ''}">${escapeHtml(text)}</td>`
  })
  return `<tr>${cellHtml.join('')}</tr>`
}
