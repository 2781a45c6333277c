/*
 * Turns a stored receipt into the HTML of a complete letter, from the heading and the sentence of
 * thanks to the table, the payment and the signatures. renderReceiptHtml puts receipt, settings
 * and texts into one bundle, and the parts below take what they need from it. Whether VAT appears
 * follows from the receipt, both through chargesVat and through the flag that is laid over the
 * settings. Nothing is loaded here, so the caller has to bring the texts in the wanted language.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import type { TextTable, TranslationSet } from '../../locales/types'
import { getPaymentMethodLabel } from '../../records/receipts/getPaymentMethodLabel'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { ReceiptRecord, ReceiptRental } from '../../records/types/receipt'
import type { AppSettings } from '../../records/types/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { type InvoiceBody, type InvoiceRow, InvoiceTable } from '../invoice/InvoiceTable'
import { formatRentalRowLabel, formatRentalRowSubline } from '../invoice/rentalRow'
import { renderLetter } from '../page/renderLetter'
import { getWorkshopSigner, Signatures } from '../page/Signatures'
import { listTaxedTotals } from '../page/taxedTotals'

type PartProps = { receipt: ReceiptRecord; settings: AppSettings; t: TextTable }

/** VAT was charged when the receipt was issued. */
const chargesVat = ({ isMwstPflichtig, vatAmount }: ReceiptRecord) =>
  isMwstPflichtig === true && numberOrZero(vatAmount) > 0

/**
 * The notice of a cancellation is added below the heading, which itself stays complete. The words
 * Tax Invoice are fixed English and need both the region AU and VAT that was really charged.
 */
function Heading({ receipt, settings, t }: PartProps) {
  const { receiptNumber, createdAt, cancelledAt, cancellationReason } = receipt
  // A reason made of blanks trims to an empty string and gives way to the standard sentence, which
  // is why this uses || and not ??.
  const reason = cancellationReason?.trim() || t.quittungStorniert
  return (
    <>
      <header className="letter-heading">
        <p>{[settings.city, formatDate(createdAt)].filter(Boolean).join(', ')}</p>
        <h1>
          {t.quittungPdfTitle} {t.quittungNrLabel} {receiptNumber}
        </h1>
        {settings.region === 'AU' && chargesVat(receipt) && <h2>Tax Invoice</h2>}
      </header>
      {isReceiptCancelled(receipt) && (
        <div className="cancelled">
          <h2>{t.pdfStorniertTitle}</h2>
          <p>{[formatDate(cancelledAt), reason].filter(Boolean).join(' — ')}</p>
        </div>
      )}
    </>
  )
}

/**
 * The car is listed with its net amount, like the items, and the subline explains how that amount
 * came about. The fields set after the spread win over equally named ones of the rental.
 */
function rentalRow(rental: ReceiptRental, { receipt, settings, t }: PartProps): InvoiceRow {
  const amount = numberOrZero(rental.netTotal)
  const subline = formatRentalRowSubline(t, {
    ...rental,
    includePlate: true,
    rowAmount: amount,
    chargesVat: chargesVat(receipt),
    taxLabel: getVatLabel(t, settings.region),
    currency: getCurrencyFormat(receipt.currency),
  })
  // The third cell is undefined rather than empty, which leaves it out of the printed row. An
  // empty subline must not become a blank detail, so the list stays empty then.
  return {
    cells: ['', formatRentalRowLabel(t, rental.rentalNumber), undefined],
    amount,
    details: subline ? [subline] : [],
  }
}

/**
 * The rate is forced to zero when no VAT was charged. A receipt with a stored rate of 8.1 and an
 * amount of 0 thus says that there is none.
 */
const totalsOf = ({ receipt, settings, t }: PartProps) =>
  listTaxedTotals(
    { ...receipt, vatRate: chargesVat(receipt) ? numberOrZero(receipt.vatRate) : 0 },
    settings,
    t,
  )

/**
 * An item contributes nothing but its total, so date, car and report number of the receipt are
 * repeated on each row. The three cells fill the first columns and the amount the fourth; a
 * replacement car comes last.
 */
function bodyOf(props: PartProps): InvoiceBody {
  const { receipt, t } = props
  const { items = [], rental, repairDate, vehicleSummary = '', rapportNumber = '' } = receipt
  return {
    columns: [
      { label: t.leistungsdatum, width: '35mm' },
      { label: t.fahrzeug },
      { label: t.rapportNr, width: '35mm' },
      { label: t.quittungItemsTotal, width: '38mm', isFigure: true },
    ],
    rows: [
      ...items.map(({ lineTotal }) => ({
        cells: [formatDate(repairDate), vehicleSummary, rapportNumber],
        amount: numberOrZero(lineTotal),
        details: [],
      })),
      ...(rental ? [rentalRow(rental, props)] : []),
    ],
    totals: totalsOf(props),
  }
}

/**
 * The recipient comes first, and the workshop follows if getWorkshopSigner returns an entry. Both
 * stand under the day on which the receipt was created, not the day of payment.
 */
function signersOf({ receipt, settings, t }: PartProps) {
  const day = formatDate(receipt.createdAt)
  const caption = t.quittungOperatorSignatureCaption
  return [
    { ...receipt, day, caption: t.quittungSignatureCaption },
    ...getWorkshopSigner(receipt, settings, { day, caption }),
  ]
}

/** The complete page of a receipt: what was stored when it was issued, in the words of a language. */
export function renderReceiptHtml(
  receipt: ReceiptRecord,
  ownSettings: AppSettings,
  texts: TranslationSet,
) {
  const { t } = texts
  const { isMwstPflichtig = false, paymentDate, grossTotal } = receipt
  // The stored flag replaces the one in the settings, so a later change of the VAT status does not
  // alter an old receipt. A missing flag counts as not liable.
  const settings = { ...ownSettings, mwstPflichtig: isMwstPflichtig }
  const currency = getCurrencyFormat(receipt.currency)
  const props = { receipt, settings, t }
  return renderLetter({
    title: `${t.quittungPdfTitle} ${receipt.receiptNumber ?? ''}`,
    settings,
    texts,
    recipient: receipt,
    children: (
      <>
        <Heading {...props} />
        <p className="letter-text">
          {fillPlaceholders(t.quittungBodyFull, {
            amount: formatMoney(numberOrZero(grossTotal), currency),
          })}
        </p>
        <InvoiceTable
          body={bodyOf(props)}
          currency={currency}
          payment={[
            { label: t.quittungPaymentMethodLabel, value: getPaymentMethodLabel(receipt, t) },
            { label: t.quittungPaymentDateLabel, value: formatDate(paymentDate) },
          ]}
        />
        <Signatures signers={signersOf(props)} />
      </>
    ),
  })
}
