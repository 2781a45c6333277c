import type { CSSProperties } from 'react'
import type { EstimateRecord } from '../records/types/estimate'
import { joinNameParts } from '../utils/joinTexts'
import type { MarksOfRow } from './RowMarks'
import { getAmountText, getCustomerName } from './rowTexts'

/**
 * One fixed grid for the heading and each row: a row that the browser leaves out while it is out of
 * sight can't take part in the layout of a table. In the office from the left: box, status, number,
 * customer, vehicle, plate, marks, amount, date. Customer and vehicle grow as wide as their longest
 * text, and the marks have what is left. On the phone a card.
 */
export const ROW_GRID =
  'grid grid-cols-[2rem_auto_minmax(0,1fr)_auto_auto] items-center px-4 lg:grid-cols-[1.25rem_1.25rem_min(7.5rem,var(--number-width))_minmax(min(10rem,var(--customer-width)),var(--customer-width))_minmax(min(4rem,var(--vehicle-width)),var(--vehicle-width))_var(--plate-width)_minmax(min(var(--marks-room),var(--marks-width)),1fr)_var(--amount-width)_5.25rem] lg:gap-x-2.5 xl:gap-x-3 xl:grid-cols-[1.25rem_1.25rem_var(--number-width)_minmax(min(10rem,var(--customer-width)),var(--customer-width))_minmax(min(4rem,var(--vehicle-width)),var(--vehicle-width))_var(--plate-width)_minmax(min(14rem,var(--marks-and-insurer-width)),1fr)_var(--amount-width)_8.75rem]'

/** Where each cell stands, whatever its place in the markup. A plate may reach into the gap beside it. */
export const COLUMNS = {
  customer:
    'col-start-2 -col-end-1 row-start-1 pr-[calc(var(--amount-width)+0.5rem)] lg:col-start-4 lg:col-end-5 lg:pr-0',
  status: 'col-start-1 row-start-1 lg:col-start-2',
  plate:
    'max-lg:max-w-32 truncate col-start-2 row-start-2 mr-2 lg:col-start-6 lg:row-start-1 lg:-mr-3',
  vehicle: 'col-start-3 row-start-2 lg:col-start-5 lg:row-start-1',
  marks: 'col-start-2 -col-end-1 row-start-3 lg:-col-start-4 lg:-col-end-3 lg:row-start-1',
  amount:
    'text-right col-start-2 -col-end-1 row-start-1 justify-self-end lg:-col-start-3 lg:-col-end-2',
  number:
    'max-lg:max-w-36 truncate col-start-4 row-start-2 ml-2 lg:col-start-3 lg:row-start-1 lg:ml-0',
  date: '-col-end-1 row-start-2 ml-2 text-right lg:row-start-1 lg:ml-0',
}

const NARROW = /[fijlrtI .,'·/]/g
const WIDE = /[\p{Lu}mw]/gu

const count = (text: string, letters: RegExp) => text.match(letters)?.length ?? 0

/** In pixels, as the rows write it: rather a little more than less. */
function measureText(text = '') {
  const letters = text.trim()
  if (!letters) return 0
  return 2 + letters.length * 8 - count(letters, NARROW) * 3.5 + count(letters, WIDE) * 2
}

/** Stands in for a missing plate. All are equally long. */
const SHORT_VIN = '…000000'

/** Marks are written smaller. */
const SMALL = 0.85

/** In pixels, from what `RowMarks` shows of them. A thumb needs larger signs. */
const measureMarks = (
  { signs, words: [word, ...others] }: MarksOfRow,
  isTouched: boolean,
  isShort = false,
) =>
  signs.length * (isTouched ? 42 : 22) +
  signs.filter(({ count }) => count !== undefined).length * 10 +
  (others.length > 0 ? (isTouched ? 42 : 30) : 0) +
  (word ? measureText((isShort && word.short) || word.text) * SMALL + (word.icon ? 28 : 12) : 0)

export type ListedRow = {
  job: EstimateRecord
  marks: MarksOfRow
  subCompany: string | undefined
}

export const hasInsurers = (rows: readonly ListedRow[]) =>
  rows.some(({ job }) => job.insurance?.trim())

/** The widest text of a column, but never less than its heading needs; one that is empty has no width. */
function widest(widths: readonly number[], { least = 0, most = Infinity } = {}) {
  const width = Math.max(0, ...widths)
  return `${width && Math.min(Math.max(least, width), most) / 16}rem`
}

/** What no text of the page needs is left to the others. */
export function measureColumns(
  rows: readonly ListedRow[],
  region: string,
  isTouched: boolean,
): CSSProperties {
  const jobs = rows.map(({ job }) => job)
  const customers = rows.map(({ job, subCompany = '' }) =>
    measureText(`${getCustomerName(job)} · ${subCompany}`),
  )
  const vehicles = jobs.map(({ estimatePayload: { vehicle } = {} }) =>
    measureText(joinNameParts(vehicle?.make, vehicle?.model)),
  )
  const marks = rows.map((row) => measureMarks(row.marks, isTouched))
  const marksAndInsurers = rows.map(
    ({ job }, index) => (marks[index] ?? 0) + measureText(job.insurance),
  )
  const numbers = jobs.map((job) => measureText(job.reportNumber))
  const plates = jobs.map((job) =>
    measureText(job.rego || (job.estimatePayload?.vehicle?.chassisNr && SHORT_VIN)),
  )
  const amounts = jobs.map((job) => getAmountText(job, job.totalCHF, region).length)
  return {
    // A job without any says so.
    '--customer-width': widest(customers, { least: 112, most: 384 }),
    '--vehicle-width': widest(vehicles, { least: 72, most: 272 }),
    '--marks-width': widest(rows.map((row) => measureMarks(row.marks, isTouched, true))),
    '--marks-room': isTouched ? '9rem' : '8rem',
    '--marks-and-insurer-width': widest(marksAndInsurers),
    // A single number of another system must not take the room of all names.
    '--number-width': widest(numbers, { least: 32, most: 176 }),
    '--plate-width': widest(plates, { least: 82, most: 128 }),
    '--amount-width': `max(4.75rem, ${Math.max(...amounts)}ch)`,
  } as CSSProperties
}
