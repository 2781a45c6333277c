/*
 * Turns a stored statement for a subcontractor into the HTML of a letter with a table of its jobs.
 * The table is the one of the invoices: bodyOf gives it columns, rows and totals, and rowOf writes
 * one row for each line of the statement. The amounts are taken as they were stored and not added
 * up again here. The settings give the sender, the region and the city, while the currency comes
 * from the statement itself.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate } from '../../engine/format'
import { getOutOfScopeExportNotice, listAddressLines } from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import type { TextTable, TranslationSet } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import type { SubBillingLine, SubBillingStatement } from '../../records/types/subBillingStatement'
import { type InvoiceBody, type InvoiceRow, InvoiceTable } from '../invoice/InvoiceTable'
import { renderLetter } from '../page/renderLetter'
import { listTaxedTotals } from '../page/taxedTotals'

/**
 * Without a number only the title is left, as trim takes the space behind it away.
 */
export const nameStatement = (t: TextTable, { statementNumber }: SubBillingStatement) =>
  `${t.subBillingTitle} ${statementNumber ?? ''}`.trim()

/**
 * The shortest mark that counts as a chassis number. A full one has 17 characters, so slightly
 * shorter ones pass too.
 */
const VIN_LENGTH = 15

/** Behind make and model stands what identifies the car. */
function writeVehicle({ vehicle = '' }: SubBillingLine, t: TextTable) {
  // "VW Golf · ZH 1" gives the car "VW Golf" and the mark "ZH 1", which is short and has a space,
  // so it is labelled as a plate. A mark of 17 characters without a space is labelled as a chassis
  // number. Hard spaces keep the mark on one line. Whatever follows a second separator is dropped.
  const [car = '', mark] = vehicle.split(' · ')
  if (!mark) return car
  const isVin = mark.length >= VIN_LENGTH && !mark.includes(' ')
  return (
    <>
      {car}
      <p>
        <small>
          {isVin ? t.chassisNr : t.invoiceRowDetailPlateLabel} {mark.replaceAll(' ', '\u00a0')}
        </small>
      </p>
    </>
  )
}

/** A line for each kind of work. */
const writeCalculation = ({ paymentModelDetail = '' }: SubBillingLine) =>
  paymentModelDetail.split('\n').map((line, index) => (
    <p key={index} className="calculation">
      {line}
    </p>
  ))

/**
 * The four cells must keep the order of the first four columns in bodyOf. The fifth column, the
 * figure, is filled from amount.
 */
function rowOf(line: SubBillingLine, t: TextTable): InvoiceRow {
  return {
    cells: [
      formatDate(line.date),
      writeVehicle(line, t),
      line.reportNumber ?? '',
      writeCalculation(line),
    ],
    amount: numberOrZero(line.subAmount),
    details: [],
  }
}

/**
 * Statements name the total gross, but listTaxedTotals is given it as grossTotal. A statement
 * without totals still gets its rows, with undefined amounts and a rate of zero.
 */
function bodyOf(statement: SubBillingStatement, settings: AppSettings, t: TextTable): InvoiceBody {
  const { netTotal, vatAmount, gross, vatRate } = statement.totals ?? {}
  const amounts = { netTotal, vatAmount, grossTotal: gross, vatRate: numberOrZero(vatRate) }
  return {
    columns: [
      { label: t.datum, width: '23mm' },
      { label: t.fahrzeug, width: '37mm' },
      { label: t.rapportNr, width: '30mm' },
      { label: t.subBillingCalculation },
      { label: t.subBillingSubAmount, width: '30mm', isFigure: true },
    ],
    rows: (statement.lines ?? []).map((line) => rowOf(line, t)),
    totals: listTaxedTotals(amounts, settings, t),
  }
}

/**
 * Tells why no VAT is charged. The stored totals decide this, not the present settings; only the
 * wording of the export notice depends on the region.
 */
function writeNotice({ totals }: SubBillingStatement, { region }: AppSettings, t: TextTable) {
  switch (totals?.vatExemptionType) {
    case 'out_of_scope_export':
      return getOutOfScopeExportNotice(t, region)
    case 'reverse_charge':
      return t.pdfReverseChargeNotice
    default:
      return undefined
  }
}

/**
 * Puts the subcontractor into the customer fields that the letter takes its recipient from.
 * Without a snapshot, company and name stay undefined.
 */
function recipientOf({ subcontractorSnapshot }: SubBillingStatement, region: string | undefined) {
  const { companyName, contactPerson } = subcontractorSnapshot ?? {}
  return {
    customerCompany: companyName,
    customerName: contactPerson,
    customerAddress: listAddressLines(subcontractorSnapshot, region).join('\n'),
  }
}

/** What a subcontractor is owed for his work. The settings are those of who issues it. */
export function renderStatementHtml(
  statement: SubBillingStatement,
  settings: AppSettings,
  texts: TranslationSet,
) {
  const { t } = texts
  const { createdAt, periodFrom, periodTo, currency } = statement
  // Serves as the title of the document and as its heading, so the two can't differ. In the line
  // with place and date, a missing city is filtered out and leaves no comma behind.
  const title = nameStatement(t, statement)
  return renderLetter({
    title,
    settings,
    texts,
    recipient: recipientOf(statement, settings.region),
    children: (
      <>
        <header className="letter-heading">
          <p>{[settings.city, formatDate(createdAt)].filter(Boolean).join(', ')}</p>
          <h1>{title}</h1>
          <p className="letter-text">
            {t.subBillingPeriod}: {formatDate(periodFrom)} – {formatDate(periodTo)}
          </p>
        </header>
        <InvoiceTable
          body={bodyOf(statement, settings, t)}
          currency={getCurrencyFormat(currency)}
          payment={[]}
          notice={writeNotice(statement, settings, t)}
        />
      </>
    ),
  })
}
