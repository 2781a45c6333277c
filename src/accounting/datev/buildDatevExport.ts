import { guardFormula } from '../../utils/guardFormula'
import type { BillRow } from '../rows/exportRow'
import type { DatevNumbers } from './datevNumbers'

const TITLES = [
  'Umsatz (ohne Soll/Haben-Kz)',
  'Soll/Haben-Kennzeichen',
  'WKZ Umsatz',
  'Kurs',
  'Basis-Umsatz',
  'WKZ Basis-Umsatz',
  'Konto',
  'Gegenkonto (ohne BU-Schlüssel)',
  'BU-Schlüssel',
  'Belegdatum',
  'Belegfeld 1',
  'Belegfeld 2',
  'Skonto',
  'Buchungstext',
]

const LONGEST_NUMBER = 36
const LONGEST_TEXT = 60

const quote = (text: string) => `"${text.replaceAll('"', '""')}"`

/** Of the computer's clock, to the thousandth of a second. */
function writeTime(now: Date) {
  const local = new Date(now.getTime() - now.getTimezoneOffset() * 60_000)
  return local.toISOString().replace(/\D/g, '')
}

function writeHeader({ adviser, client, revenue }: DatevNumbers, year: string, now: Date) {
  const batch = [quote('EXTF'), 700, 21, quote('Buchungsstapel'), 12, writeTime(now), '']
  const sender = [quote('RE'), quote(''), quote(''), adviser, client]
  const period = [`${year}0101`, revenue.length, `${year}0101`, `${year}1231`]
  // The second 0 leaves the batch open, so that the adviser can still correct it.
  const kind = [quote(`Rechnungen ${year}`), quote(''), 1, 0, 0, quote('EUR')]
  const rest = ['', quote(''), '', '', quote(''), '', '', quote(''), quote('')]
  return [...batch, ...sender, ...period, ...kind, ...rest]
}

/**
 * Revenue accounts such as 8400 find the contained VAT by themselves; 40 stops that. Both halves of a
 * repair that an insurer pays in part have it, also where all of it is on the customer's.
 */
export function datevTaxKey(row: BillRow & { vatDerivedFromGross?: boolean }) {
  const { taxTreatment, vatRate, vatAmount, vatDerivedFromGross } = row
  const isTaxed = taxTreatment === 'standard' && vatRate > 0
  return isTaxed && (vatAmount > 0 || vatDerivedFromGross) ? '' : '40'
}

function describe({ kind, number, customerName, creditNoteForNumber }: BillRow) {
  if (kind === 'invoice') return customerName
  const title = kind === 'receipt' ? `Quittung ${number}` : 'Gutschrift'
  const credited = creditNoteForNumber ? ` zu ${creditNoteForNumber}` : ''
  return `${title}${credited} — ${customerName}`
}

/** In one line, and as long as DATEV takes it. */
const writeText = (text: string) =>
  quote([...guardFormula(text.replace(/\p{Cc}+/gu, ' ').trim())].slice(0, LONGEST_TEXT).join(''))

const writeBooking = (row: BillRow, { receivables, revenue }: DatevNumbers) => [
  row.gross.toFixed(2).replace('.', ','),
  quote(row.kind === 'credit_note' ? 'H' : 'S'),
  quote('EUR'),
  '',
  '',
  quote(''),
  receivables,
  revenue,
  quote(datevTaxKey(row)),
  row.day.slice(8) + row.day.slice(5, 7),
  quote(row.number.replace(/[^A-Za-z0-9$&%*+\-/]/g, '-').slice(0, LONGEST_NUMBER)),
  quote(''),
  '',
  writeText(describe(row)),
]

/** A booking names day and month, its file the year: so each year has a file of its own. */
export function buildDatevExport(
  rows: readonly BillRow[],
  year: string,
  numbers: DatevNumbers,
  now = new Date(),
) {
  const bookings = rows.filter(({ day }) => day.startsWith(year))
  const lines = [
    writeHeader(numbers, year, now),
    TITLES,
    ...bookings.map((row) => writeBooking(row, numbers)),
  ]
  const month = writeTime(now).replace(/^(\d{4})(\d\d).*/, '$1-$2')
  return {
    count: bookings.length,
    filename: `EXTF_DATEV_${month}_${year}.csv`,
    csv: `\uFEFF${lines.map((fields) => `${fields.join(';')}\r\n`).join('')}`,
  }
}
