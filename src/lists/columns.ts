import type { CSSProperties } from 'react'
import type { EstimateRecord } from '../records/types/estimate'
import { joinNameParts } from '../utils/joinTexts'
import type { MarksOfRow } from './RowMarks'
import { getAmountText, getCustomerName } from './rowTexts'

/**
 * One fixed grid for the heading and each row: a row that the browser leaves out while it is out of
 * sight can't take part in the layout of a table. In the office from the left: box, status, number,
 * customer, vehicle, plate, on a wide screen the insurer, marks, amount, date. On the phone a card.
 */
export const ROW_GRID =
  'grid grid-cols-[2rem_auto_minmax(0,1fr)_auto_auto] items-center px-4 lg:grid-cols-[1.25rem_1.25rem_var(--number-width)_minmax(var(--customer-width),var(--customer-share))_minmax(0,var(--vehicle-share))_var(--plate-width)_min(10.25rem,var(--marks-width))_var(--amount-width)_5.25rem] lg:gap-x-3 xl:grid-cols-[1.25rem_1.25rem_var(--number-width)_minmax(var(--customer-width),var(--customer-share))_minmax(0,var(--vehicle-share))_var(--plate-width)_minmax(0,var(--insurer-share))_min(14rem,var(--marks-width))_var(--amount-width)_8.75rem]'

/** Where each cell stands, whatever its place in the markup. A plate may reach into the gap beside it. */
export const COLUMNS = {
  customer:
    'col-start-2 -col-end-1 row-start-1 pr-[calc(var(--amount-width)+0.5rem)] lg:col-start-4 lg:col-end-5 lg:pr-0',
  status: 'col-start-1 row-start-1 lg:col-start-2',
  plate:
    'max-lg:max-w-32 truncate col-start-2 row-start-2 mr-2 lg:col-start-6 lg:row-start-1 lg:-mr-3',
  vehicle: 'col-start-3 row-start-2 lg:col-start-5 lg:row-start-1',
  insurer: 'max-xl:hidden xl:col-start-7 xl:row-start-1',
  marks: 'col-start-2 -col-end-1 row-start-3 lg:-col-start-4 lg:-col-end-3 lg:row-start-1',
  amount:
    'text-right col-start-2 -col-end-1 row-start-1 justify-self-end lg:-col-start-3 lg:-col-end-2',
  number:
    'max-lg:max-w-36 truncate col-start-4 row-start-2 ml-2 lg:col-start-3 lg:row-start-1 lg:ml-0',
  date: '-col-end-1 row-start-2 ml-2 text-right lg:row-start-1 lg:ml-0',
}

const longest = (texts: readonly string[]) => Math.max(0, ...texts.map(({ length }) => length))

const clamp = (least: number, length: number, most: number) =>
  Math.min(Math.max(least, length), most)

/** In pixels, from what `RowMarks` shows of them. A thumb needs larger signs. */
const measureMarks = ({ signs, words: [word, ...others] }: MarksOfRow, isTouched: boolean) =>
  signs.length * (isTouched ? 42 : 22) +
  signs.filter(({ count }) => count !== undefined).length * 10 +
  (others.length > 0 ? (isTouched ? 42 : 30) : 0) +
  (word ? word.text.length * 7 + (word.icon ? 28 : 12) : 0)

export type ListedRow = {
  job: EstimateRecord
  marks: MarksOfRow
  subCompany: string | undefined
}

export const hasInsurers = (rows: readonly ListedRow[]) =>
  rows.some(({ job }) => job.insurance?.trim())

/**
 * As wide as the longest text of the page; capitals are wider than the figures that "ch" counts in.
 * A single number of another system must not take the room of all names. These share what is left by
 * their length, and the customer's comes first.
 */
export function measureColumns(
  rows: readonly ListedRow[],
  region: string,
  isTouched: boolean,
): CSSProperties {
  const jobs = rows.map(({ job }) => job)
  const customer = longest(
    rows.map(({ job, subCompany = '' }) => getCustomerName(job) + subCompany),
  )
  const vehicle = longest(
    jobs.map(({ estimatePayload }) =>
      joinNameParts(estimatePayload?.vehicle?.make, estimatePayload?.vehicle?.model),
    ),
  )
  const insurer = longest(jobs.map((job) => job.insurance?.trim() ?? ''))
  const number = longest(jobs.map((job) => job.reportNumber ?? ''))
  const plate = longest(jobs.map((job) => job.rego?.trim() ?? ''))
  const amount = longest(jobs.map((job) => getAmountText(job, job.totalCHF, region)))
  return {
    '--customer-width': `min(${customer}ch, 11rem)`,
    '--customer-share': `${clamp(16, customer, 40)}fr`,
    '--vehicle-share': `${clamp(12, vehicle, 30)}fr`,
    // As wide as its heading, or nothing at all.
    '--insurer-share': `${insurer && clamp(12, insurer, 26)}fr`,
    '--marks-width': `${Math.max(...rows.map(({ marks }) => measureMarks(marks, isTouched)))}px`,
    '--number-width': `clamp(2rem, ${number * 1.1}ch, 11rem)`,
    '--plate-width': `clamp(5rem, ${plate}ch, 8rem)`,
    '--amount-width': `max(4.75rem, ${amount}ch)`,
  } as CSSProperties
}
