import { isCreditNote, isInvoiceCancelled } from '../../data/invoices/invoiceFacts'
import type { AppSettings } from '../../data/records/settings'
import { formatDate } from '../../engine/format'
import { getRegionCapabilities } from '../../engine/regions/regions'
import { positiveRate, readNumber, trimmedText } from '../../engine/values'
import type { TextTable, TranslationSet } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'
import { CompanyFooter } from '../page/CompanyFooter'
import type { Fact } from '../page/FactList'
import { Logo } from '../page/Logo'
import { Page } from '../page/Page'
import { renderDocument } from '../page/renderDocument'
import type { TotalsRow } from '../page/Totals'
import { Watermark } from '../page/Watermark'
import { QrSlip } from '../qrBill/QrSlip'
import { AddressWindow } from './AddressWindow'
import { InvoiceTable } from './InvoiceTable'
import INVOICE_CSS from './invoice.css?inline'
import { type InvoicePdfInput, isSplitHalf } from './invoicePdfInput'
import { damageKindLabel, nameInvoice, vatNotice, writeLetterTexts } from './invoiceWords'
import { getLineBody } from './lineBody'
import { SEAL_FIT_SCRIPT } from './sealFit'
import { getSplitBody } from './splitBody'

type PartProps = { input: InvoicePdfInput; t: TextTable }

function Heading({ input, t }: PartProps) {
  const { invoice, userSettings, invoiceDate } = input
  const { heading, number } = nameInvoice(input, t)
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

/** How the document stands to others, and that it counts no more. */
function Banners({ input: { invoice }, t }: PartProps) {
  const { cancelledAt, cancellationReason: reason } = invoice
  const { creditNoteForInvoiceNumber, replacedByInvoiceNumber, replacesInvoiceNumber } = invoice
  const fill = (text: string, nummer: string | undefined) =>
    nummer && <p className="reference">{fillPlaceholders(text, { nummer })}</p>
  const isCancelled = isInvoiceCancelled(invoice)
  return (
    <>
      {isCreditNote(invoice) && fill(t.gutschriftBezug, creditNoteForInvoiceNumber)}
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
  if (isCreditNote(input.invoice) || isInvoiceCancelled(input.invoice)) return []
  const dueDate = { label: t.invoiceTableDueBy, value: input.dueDate }
  if (region !== 'AU') return [dueDate, { label: t.iban, value: iban }]
  if (!bsbNumber && !accountNumber) return [dueDate]
  return [
    dueDate,
    { label: t.pdfDirectDepositTitle, value: accountName || company },
    { label: 'BSB', value: bsbNumber },
    { label: t.pdfAccountLabel, value: accountNumber },
    { label: t.pdfPaymentReference, value: nameInvoice(input, t).number },
  ]
}

function Seal({ settings }: { settings: AppSettings }) {
  const source = sanitizeImageUrl(settings.invoiceCertImage)
  const maxHeight = positiveRate(readNumber(settings.invoiceCertImageMaxHeight)) ?? 100
  return (
    source && (
      <>
        <img className="seal" src={source} alt="" style={{ maxHeight }} />
        <script>{SEAL_FIT_SCRIPT}</script>
      </>
    )
  )
}

function Signature({ settings }: { settings: AppSettings }) {
  const name = joinNameParts(settings.firstName, settings.surname)
  const company = trimmedText(settings.company)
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
  const issued = isSplitHalf(invoice) ? getSplitBody(input, t) : getLineBody(input, t)
  const body = { ...issued, totals: [...issued.totals, ...outstandingRow(input, t)] }
  const notice = vatNotice(input, t)
  const [greeting, ...thanks] = intro.split('\n')
  return (
    <>
      <Heading input={input} t={t} />
      <Banners input={input} t={t} />
      <div className="letter-text">
        <p className="greeting">{greeting}</p>
        <p>{thanks.join('\n')}</p>
      </div>
      <InvoiceTable body={body} currency={currency} payment={paymentFacts(input, t)}>
        {notice && <p className="notice">{notice}</p>}
        <div className="letter-end">
          <div>
            <p className="letter-text">{closing}</p>
            <Signature settings={userSettings} />
          </div>
          <Seal settings={userSettings} />
        </div>
      </InvoiceTable>
    </>
  )
}

/** The complete page of an invoice or a credit note. */
export function renderInvoice(input: InvoicePdfInput, texts: TranslationSet) {
  const { invoice, userSettings, customerCountry, isCopy, qrBill } = input
  const { t } = texts
  const { title, number } = nameInvoice(input, t)
  const footer = { settings: userSettings, texts, customerCountry }
  return renderDocument({
    title: `${title} ${number}`,
    language: texts.locale,
    kind: 'letter',
    footer: <CompanyFooter {...footer} />,
    pages: (
      <>
        <style>{INVOICE_CSS}</style>
        {!invoice.invoiceNumber && <Watermark text={t.draftPdfLabel} isDraft />}
        {isCopy && <Watermark text={t.pdfKopieWatermark} />}
        <Page
          opening={
            <>
              <Logo settings={userSettings} />
              <AddressWindow input={input} texts={texts} />
            </>
          }
        >
          <Letter input={input} t={t} />
        </Page>
        {qrBill && <QrSlip {...qrBill} />}
      </>
    ),
  })
}
