/*
 * Turns a stored invoice into the input from which its page, its QR bill and its electronic data
 * are made. Language, issuer and customer are settled first, then the taxes, then the lines, and
 * the totals last, because each step needs the ones before. Lines are carried in two versions,
 * stored and current, until the totals tell which side is printed. Whether an invoice may still
 * follow its jobs is decided once and passed down to both lines and totals.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, languageToLocale } from '../../engine/format'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { positiveRate } from '../../engine/values'
import { getEffectiveSettingsForInvoice } from '../../jobs/effectiveSettings'
import type { TranslationSet } from '../../locales/types'
import { resolveInvoiceCurrency } from '../../records/invoices/invoiceCurrency'
import {
  isCreditNote,
  isInvoiceLiveRecalcEligible,
  isOfSplit,
  isSplitHalf,
} from '../../records/invoices/invoiceFacts'
import { resolvePaymentTerms } from '../../records/invoices/invoiceTerms'
import {
  getPrintedCoverTotals,
  type ResolvedInvoiceTotals,
  resolveInvoiceTotals,
} from '../../records/invoices/invoiceTotals'
import { getBilledJobId, readDeclaredTax } from '../../records/invoices/splitVat'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import type { CustomerRecord } from '../../records/types/customer'
import type { CustomerSnapshot } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { settingsLanguageIs, withLanguage } from '../../storage/documentLanguage'
import { resolveInvoiceDocumentLanguage } from '../../storage/invoices/invoiceDocumentLanguage'
import { resolveInvoiceIntroText } from '../../storage/invoices/invoiceIntroText'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { parseIsoDayLocal } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { InvoicePdfInput, PrintedLine } from '../invoice/invoicePdfInput'
import { loadDocumentTexts } from '../loadDocumentTexts'
import { makeQrBill } from './invoiceQrBill'
import { getInvoiceTaxes } from './invoiceTaxes'
import { findOutstanding } from './outstanding'
import { fitLinesToNet, loadPrintedLines } from './printedLines'
import { describeRecipient } from './recipient'

/**
 * The input already holds the printed sums. The totals come along because their useStoredTotals
 * tells which side was chosen, and describeEinvoice needs that to make the data match the page.
 */
export type AssembledInvoice = {
  input: InvoicePdfInput
  /** Of the document's language. */
  texts: TranslationSet
  /**
   * Undefined when neither the address book nor the invoice knows him.
   */
  customer: CustomerSnapshot | undefined
  /** Of the jobs as they are now, or as they were billed. */
  totals: ResolvedInvoiceTotals
}

type Options = {
  /**
   * Handed on with the input; a copy gets neither a QR bill nor embedded data.
   */
  isCopy?: boolean | undefined
  /** Never brought up to date with its jobs. */
  isAsStored?: boolean
}

/** Gathers what stands on an invoice: from whom, to whom, for what and how much. */
export async function assembleInvoice(
  invoice: InvoiceRecord,
  { isCopy, isAsStored = false }: Options = {},
): Promise<AssembledInvoice> {
  // Both stores are read once, before the first await, so the steps that are handed these values
  // agree even if the user changes something meanwhile.
  const userSettings = useSettings.getState()
  const { customers, auftraggeber } = useMasterLists.getState()
  const language = await resolveInvoiceDocumentLanguage(invoice, userSettings)
  const texts = await loadDocumentTexts(language)
  const { t, locale } = texts
  const issuer = await getEffectiveSettingsForInvoice(invoice, userSettings, auftraggeber)
  const customer = findInvoiceCustomer(invoice, customers)

  // What goes out in the name of a principal is priced by him.
  const isOwn = issuer === userSettings
  // isOwn compares identity, not content: getEffectiveSettingsForInvoice has to return the very
  // object it was given when no principal is involved. A copy with equal fields would stop the
  // invoice from following its jobs.
  const followsJobs = !isAsStored && isOwn && isInvoiceLiveRecalcEligible(invoice)
  const { taxTreatment, splitVat } = await readTaxes(invoice, issuer)
  const { chargesVat, vatExemptionType } = getInvoiceTaxes(invoice, issuer, customer)
  // The halves of a split are stored without VAT, which is no reason for having none.
  const exemption = taxTreatment === 'standard' ? undefined : vatExemptionType
  // What is charged and why it is not charged come from two readings. A treatment of 'standard'
  // removes the reason, even where chargesVat is false.
  const taxes = { chargesVat, vatExemptionType: exemption }
  // The rate on the invoice comes first, so one billed at 19 % is recalculated at 19 % while the
  // settings say 8.1 %. The region's default is the last resort.
  const vatRate =
    positiveRate(invoice.totals?.vatRate) ??
    positiveRate(userSettings.vatRate) ??
    getDefaultVatRate(invoice.region || userSettings.region)
  const currency = resolveInvoiceCurrency(customer, userSettings.region, invoice.currency)

  const context = { customers, userSettings, t }
  // Without a context nothing is worked out from the jobs. It is left out for invoices that no
  // longer follow them, so later changes to a job cannot get in here.
  const lines = await loadPrintedLines(invoice, followsJobs ? { context, vatRate } : undefined)
  const current = lines.map((line) => line.current)
  const totals = resolveTotals(invoice, current, { ...taxes, vatRate, currency, followsJobs })
  // The lines must come from the same side as the totals. Taking the current lines (200 and 10)
  // beside the stored net (110) would print an invoice that does not add up.
  const printed = totals.useStoredTotals ? lines.map(({ stored }) => stored) : current

  // Terms are those of the issuer, who may be a principal, and not those of the user.
  const terms = resolvePaymentTerms(invoice, issuer)
  const coverTotals = getPrintedCoverTotals(totals, {
    vatRate,
    currency,
    isMwstPflichtig: taxes.chargesVat,
  })
  // Lines of an invoice without a subtype are fitted to the net: 10.01 and 10.01 against 20 become
  // 10.01 and 9.99. What is still open is reckoned from the printed cover totals, with the taxes
  // and currency found here laid over the invoice's own fields. So 119 with 100 paid leaves 19.
  const input: InvoicePdfInput = {
    invoice,
    invoiceDate: writeLongDate(invoice.createdAt, locale),
    dueDate: formatDate(terms.dueDateIso),
    ...describeRecipient(customer, t, issuer.region),
    lines: invoice.invoiceSubType ? printed : fitLinesToNet(printed, totals.netTotal),
    netTotal: totals.netTotal,
    vatRate,
    coverTotals,
    splitVat,
    outstanding: await findOutstanding({ ...invoice, ...taxes, currency }, coverTotals),
    ...taxes,
    currency: getCurrencyFormat(currency),
    // The business may have registered for VAT since, or given it up.
    userSettings: withLanguage({ ...issuer, mwstPflichtig: taxTreatment !== 'exempt' }, locale),
    paymentTermsDays: terms.termsDays,
    ...writeTexts(invoice, userSettings, texts),
    isCopy,
  }
  // Made last, since it reads the finished input, and added to a new object.
  const qrBill = await makeQrBill(input, customer, locale)
  return { input: { ...input, qrBill }, texts, customer, totals }
}

/** As the exports declare it. */
async function readTaxes(invoice: InvoiceRecord, settings: AppSettings) {
  // Used when the invoice has to speak for itself: it belongs to no split, or the half behind it
  // cannot be found.
  const untold = { split: undefined, job: undefined, settings }
  if (!isOfSplit(invoice)) return readDeclaredTax(invoice, untold)
  // A credit note for a half takes its tax from the invoice that it credits, so that one is
  // loaded. Without the id of a credited invoice, the note itself stands in as the split.
  const credited = isCreditNote(invoice) && invoice.creditNoteForInvoiceId
  const split = credited ? await estimateRepo.getInvoice(credited) : invoice
  // The credited invoice may be gone from the database or turn out to be no half; then only the
  // invoice's own data are read.
  if (!split || !isSplitHalf(split)) return readDeclaredTax(invoice, untold)
  const job = await estimateRepo.get(getBilledJobId(split) ?? '')
  return readDeclaredTax(invoice, { split, settings, job })
}

/** As he is in the address book now, else as he was when he was billed. */
export function findInvoiceCustomer(
  { customerId, customerSnapshot }: InvoiceRecord,
  customers: readonly CustomerRecord[],
): CustomerSnapshot | undefined {
  // The customerId on the invoice goes before the id inside the snapshot.
  const wanted = customerId || customerSnapshot?.id
  // An entry of the address book replaces the snapshot as a whole; nothing is merged. It can
  // therefore hold a VAT id that the customer did not have when billed, so the tax must not be
  // judged by this result alone. A null snapshot becomes undefined.
  return (wanted && customers.find(({ id }) => id === wanted)) || (customerSnapshot ?? undefined)
}

/**
 * Without as const the values would widen to string, which the options of toLocaleDateString do
 * not accept.
 */
const LONG_DATE = { day: 'numeric', month: 'long', year: 'numeric' } as const

/**
 * An invoice without a readable date gets today's. In Dutch, 2026-06-01 becomes "1 juni 2026".
 */
const writeLongDate = (createdAt: string | undefined, language: string) =>
  (parseIsoDayLocal(createdAt) ?? new Date()).toLocaleDateString(
    languageToLocale(language),
    LONG_DATE,
  )

type Terms = { vatRate: number; chargesVat: boolean; currency: string; followsJobs: boolean }

/**
 * Adds up the lines afresh and sets the result beside the stored sums; resolveInvoiceTotals picks
 * the side. For lines of 200 and 10 at 19 % the fresh sums are 210, 39.9 and 249.9.
 */
function resolveTotals(invoice: InvoiceRecord, lines: readonly PrintedLine[], terms: Terms) {
  // No region is passed, as the rate and whether VAT is charged have been settled by the caller.
  const { netTotal, vatAmount, gross } = sumUpLines(lines, { ...terms, region: undefined })
  const { totals: stored } = invoice
  return resolveInvoiceTotals({
    eligible: terms.followsJobs,
    isSplit: isSplitHalf(invoice),
    isSubInvoice: invoice.invoiceSubType === 'sub_invoice',
    storedNet: stored?.netTotal,
    storedVat: stored?.vatAmount,
    storedGross: stored?.gross,
    recalcNet: netTotal,
    recalcVat: vatAmount,
    recalcGross: gross,
    lineCount: lines.length,
  })
}

/** What the business wrote itself counts in its own language only. */
function writeTexts(invoice: InvoiceRecord, own: AppSettings, { t, locale }: TranslationSet) {
  // A credit note returns early with standard wording, so a closing text written by hand on it is
  // not used.
  if (isCreditNote(invoice)) {
    // The variable's name is the placeholder's name in the translated text and cannot be renamed
    // alone.
    const nummer = invoice.creditNoteForInvoiceNumber ?? ''
    return {
      introText: fillPlaceholders(t.pdfCreditNoteIntroText, { nummer }),
      customClosingText: t.pdfCreditNoteClosingText,
    }
  }
  // Undefined in the business's own language, so that the standard wording does not displace what
  // it wrote itself. A closing text on the invoice goes before either, even an empty one.
  const usualClosing = settingsLanguageIs(own, locale) ? undefined : t.pdfDefaultClosingText
  return {
    introText: resolveInvoiceIntroText(invoice, locale),
    customClosingText: invoice.manualClosingText ?? usualClosing,
  }
}
