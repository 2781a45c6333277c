/*
 * Builds the complete letter of an invoice or a credit note. `renderInvoice` settles title,
 * recipient, watermarks and payment slip and hands them to `renderLetter`, with `Letter` as the
 * content. `Letter` picks the table body, one for split halves and another for the rest, and sets
 * heading, banners, texts, signature and seal around it. The parts read the same input and change
 * nothing in it, so number, cancellation and outstanding sum are judged alike throughout.
 */
import { formatDate } from '../../engine/format'
import { getRegionCapabilities } from '../../engine/regions/regions'
import { positiveRate, readNumber, trimmedText } from '../../engine/values'
import type { TextTable, TranslationSet } from '../../locales/types'
import { isCreditNote, isInvoiceCancelled, isSplitHalf } from '../../records/invoices/invoiceFacts'
import type { AppSettings } from '../../records/types/settings'
import { formatBsb } from '../../utils/australianNumbers'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'
import type { Fact } from '../page/FactList'
import { renderLetter } from '../page/renderLetter'
import type { TotalsRow } from '../page/Totals'
import { Watermark } from '../page/Watermark'
import { writeIban } from '../qrBill/account'
import { QrSlip } from '../qrBill/QrSlip'
import { InvoiceTable } from './InvoiceTable'
import type { InvoicePdfInput } from './invoicePdfInput'
import {
  asksForNothing,
  damageKindLabel,
  nameInvoice,
  vatNotice,
  writeLetterTexts,
} from './invoiceWords'
import { getLineBody } from './lineBody'
import { getSplitBody } from './splitBody'

type PartProps = { input: InvoicePdfInput; t: TextTable }

function Heading({ input, t }: PartProps) {
  const { invoice, userSettings, invoiceDate } = input
  const { heading, number } = nameInvoice(input, t)
  // Claim and policy numbers are printed only on an invoice with a sub type. The empty object lets
  // the destructuring work where sub type or snapshot is missing.
  const { claimNumber, policyNumber } = (invoice.invoiceSubType && invoice.customerSnapshot) || {}
  const hasCostCenter = getRegionCapabilities(userSettings.region).hasCostCenter
  return (
    <header className="letter-heading">
      <p>{[userSettings.city, invoiceDate].filter(Boolean).join(', ')}</p>
      <h1>
        {heading} {number}
      </h1>
      {hasCostCenter && invoice.kostenStellNr && (
        <p>
          {t.kstLabel} {invoice.kostenStellNr}
        </p>
      )}
      <p>{damageKindLabel(input, t)}</p>
      <p>
        {joinSearchDetails([
          claimNumber && `${t.schadenNr} ${claimNumber}`,
          policyNumber && `${t.policenNr} ${policyNumber}`,
        ])}
      </p>
    </header>
  )
}

/**
 * How the document stands to others, and that it counts no more. Australia wants to be told why something
 * is credited; elsewhere people write that down for themselves.
 */
function Banners({ input: { invoice, userSettings }, t }: PartProps) {
  const { cancelledAt, cancellationReason: reason } = invoice
  const { creditNoteForInvoiceNumber, replacedByInvoiceNumber, replacesInvoiceNumber } = invoice
  // Without a number the paragraph is left out, as the missing value itself is returned and React
  // renders nothing for it.
  const fill = (text: string, nummer: string | undefined) =>
    nummer && <p className="reference">{fillPlaceholders(text, { nummer })}</p>
  // A cancelled invoice names the one that replaced it. The line about the invoice it replaced
  // itself is printed only while it still counts.
  const isCancelled = isInvoiceCancelled(invoice)
  return (
    <>
      {isCreditNote(invoice) && fill(t.gutschriftBezug, creditNoteForInvoiceNumber)}
      {userSettings.region === 'AU' && invoice.creditNoteReason && (
        <p className="reference">{invoice.creditNoteReason}</p>
      )}
      {isCancelled && (
        <div className="cancelled">
          <h2>{[t.pdfStorniertTitle, formatDate(cancelledAt)].filter(Boolean).join(' — ')}</h2>
          {reason && (
            <p>
              {t.stornogrund}: {reason}
            </p>
          )}
          {fill(t.ersetztDurch, replacedByInvoiceNumber)}
        </div>
      )}
      {!isCancelled && fill(t.ersatzFuer, replacesInvoiceNumber)}
    </>
  )
}

/** What somebody needs who pays without reading the letter. */
function paymentFacts(input: InvoicePdfInput, t: TextTable): Fact[] {
  const { region, iban, bsbNumber, accountNumber, accountName, company } = input.userSettings
  // Has to come before the countries are told apart, so that neither due date nor account appears
  // where nothing is to be paid.
  if (isCreditNote(input.invoice) || asksForNothing(input)) return []
  const dueDate = { label: t.invoiceTableDueBy, value: input.dueDate }
  if (region !== 'AU') return [dueDate, { label: t.iban, value: writeIban(iban) }]
  // One of the two numbers is enough to print the whole bank block. With neither, only the due
  // date is left.
  if (!bsbNumber && !accountNumber) return [dueDate]
  return [
    dueDate,
    { label: t.pdfDirectDepositTitle, value: accountName || company },
    { label: 'BSB', value: formatBsb(bsbNumber) },
    { label: t.pdfAccountLabel, value: accountNumber },
    { label: t.pdfPaymentReference, value: nameInvoice(input, t).number },
  ]
}

function Seal({ settings }: { settings: AppSettings }) {
  const source = sanitizeImageUrl(settings.invoiceCertImage)
  // A height that is missing, unreadable or not positive gives way to 100, which React writes as
  // pixels.
  const maxHeight = positiveRate(readNumber(settings.invoiceCertImageMaxHeight)) ?? 100
  // An address that `sanitizeImageUrl` turns down leaves the place of the seal empty.
  return source && <img className="seal" src={source} alt="" style={{ maxHeight }} />
}

function Signature({ settings }: { settings: AppSettings }) {
  const name = joinNameParts(settings.firstName, settings.surname)
  const company = trimmedText(settings.company)
  // Compares without regard to case and spacing, so that a business run under its owner's name is
  // not signed twice: "Max  Muster" and "max muster" count as the same.
  const normalized = (text: string) => text.replace(/\s+/g, ' ').toLowerCase()
  return (
    <div className="signature">
      {name && <b>{name}</b>}
      {normalized(company) !== normalized(name) && <p>{company}</p>}
    </div>
  )
}

/** Below what was billed, which stays as it was issued. */
const outstandingRow = ({ outstanding }: InvoicePdfInput, t: TextTable): TotalsRow[] =>
  outstanding === undefined
    ? []
    : [{ label: t.invoiceTableOutstanding, amount: outstanding, tone: 'grand' }]

function Letter({ input, t }: PartProps) {
  const { userSettings, invoice, currency } = input
  const { intro, closing } = writeLetterTexts(input, t)
  // A credit note for a split is no half itself and takes the line body, where its total gets its
  // own wording.
  const issued = isSplitHalf(invoice) ? getSplitBody(input, t) : getLineBody(input, t)
  // The outstanding sum is added to a copy of the totals, below the billed ones. Only undefined
  // leaves it out: an invoice paid in full shows a row with 0.
  const body = { ...issued, totals: [...issued.totals, ...outstandingRow(input, t)] }
  // The first line of the intro becomes the greeting, and the rest is joined again with its line
  // breaks. An intro of one line leaves the second paragraph empty.
  const [greeting, ...thanks] = intro.split('\n')
  return (
    <>
      <Heading input={input} t={t} />
      <Banners input={input} t={t} />
      <div className="letter-text">
        <p className="greeting">{greeting}</p>
        <p>{thanks.join('\n')}</p>
      </div>
      <InvoiceTable
        body={body}
        currency={currency}
        payment={paymentFacts(input, t)}
        notice={vatNotice(input, t)}
      />
      <div className="letter-end">
        <div>
          <p className="letter-text">{closing}</p>
          <Signature settings={userSettings} />
        </div>
        <Seal settings={userSettings} />
      </div>
    </>
  )
}

/** In some countries every company stands on its invoices with its number. */
const NAMES_ALL_COMPANIES: readonly unknown[] = ['BE', 'IT']

/** Whom the tax passes to has to be named with his number. */
function writeVatId(
  { vatExemptionType, customerVatId, userSettings }: InvoicePdfInput,
  t: TextTable,
) {
  // An exemption as a small business does not pass the tax on, so by itself it does not call for
  // the number.
  const isNeeded =
    NAMES_ALL_COMPANIES.includes(userSettings.region) ||
    (vatExemptionType && vatExemptionType !== 'small_business')
  // A needed number that is not known gives undefined, and the address gets no further line.
  return isNeeded && customerVatId ? `${t.pdfCustomerVatIdLabel}: ${customerVatId}` : undefined
}

/** The complete page of an invoice or a credit note. */
export function renderInvoice(input: InvoicePdfInput, texts: TranslationSet) {
  const { invoice, userSettings, isCopy, qrBill } = input
  const { t } = texts
  // This number is never missing where the locale has a draft label, because `nameInvoice` falls
  // back to it. The draft watermark below therefore asks the stored `invoiceNumber`.
  const { title, number } = nameInvoice(input, t)
  // The input serves as the recipient too, since its type includes the address fields. A draft
  // that is also a copy gets both watermarks, and without a `qrBill` there is no appendix.
  return renderLetter({
    title: `${title} ${number}`,
    settings: userSettings,
    texts,
    recipient: input,
    lastAddressLine: writeVatId(input, t),
    watermarks: (
      <>
        {!invoice.invoiceNumber && <Watermark text={t.draftPdfLabel} isDraft />}
        {isCopy && <Watermark text={t.pdfKopieWatermark} />}
      </>
    ),
    appendix: qrBill && <QrSlip {...qrBill} />,
    children: <Letter input={input} t={t} />,
  })
}
