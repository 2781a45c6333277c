/*
 * Decides whether an invoice holds what its XML needs, and names each gap by a text key.
 * `validateZugferdInput` settles the VAT category first, because it decides which tax ids are
 * asked for and how `areTotalsSound` judges the sums. The checks then run as one flat list in
 * which no failure hides another.
 */
import { round2 } from '../../engine/money'
import { getRegionCapabilities } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import { isFiniteNumber } from '../../engine/values'
import type { TextKey } from '../../locales/types'
import {
  einvoiceBuyerAddress,
  einvoiceBuyerName,
  einvoiceVatId,
  hasText,
} from '../../records/invoices/einvoiceTexts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { getZugferdVatCategory, type ZugferdVatCategory } from './vatCategory'
import type { ZugferdInput } from './xml'

export type ZugferdValidationResult = { ok: boolean; missing: TextKey[] }

/**
 * Zero passes, a negative amount does not.
 */
const isValidAmount = (amount: unknown): amount is number => isFiniteNumber(amount) && amount >= 0

/** Receivers work the sums out again and refuse an invoice that misses them by a cent. */
function areTotalsSound({ totals, lines = [] }: InvoiceRecord, category: ZugferdVatCategory) {
  // Missing VAT counts as 0, while a missing net or gross total fails at once.
  const { netTotal, vatAmount = 0, gross } = totals ?? {}
  if (!isFiniteNumber(netTotal) || !isFiniteNumber(gross)) return false
  const amounts = lines.map(({ amount }) => amount).filter(isValidAmount)
  // Missing lines and wrong amounts are named by themselves.
  const isComplete = lines.length > 0 && amounts.length === lines.length
  // Amounts are rounded before they are added: three lines of 10.004 make 30.00, not 30.01.
  if (isComplete && round2(sum(amounts.map(round2))) !== round2(netTotal)) return false
  if (round2(round2(netTotal) + round2(vatAmount)) !== round2(gross)) return false
  // Only `S` may carry VAT. There, 100 net at 19 % allows more than 18 and less than 20, and a
  // rate of 0 fails.
  if (category.categoryCode !== 'S') return round2(vatAmount) === 0
  // VAT that was rounded line by line may differ a little.
  return category.rate > 0 && Math.abs((netTotal * category.rate) / 100 - vatAmount) < 1
}

/** Names what is missing for an invoice that every receiver takes. */
export function validateZugferdInput(input: ZugferdInput): ZugferdValidationResult {
  const { invoice, userSettings: settings } = input
  const customer = input.customer ?? invoice.customerSnapshot
  const isVatLiable = settings.mwstPflichtig !== false
  // Must get the same arguments as in `buildZugferdXml`, or the check would judge another category
  // than the one written.
  const category = getZugferdVatCategory(invoice, settings.region || invoice.region, isVatLiable)
  const buyer = einvoiceBuyerAddress(customer)
  const lines = invoice.lines ?? []

  const sellerVatId = einvoiceVatId(settings.vatNumber)
  // A tax number will do only under category `E`. Reverse charge still asks for the VAT id, even
  // when the issuer owes no VAT.
  const isTaxNumberEnough = !isVatLiable && category.categoryCode === 'E'
  const sellerId: [TextKey, boolean] = isTaxNumberEnough
    ? ['zugferdMissingSellerTaxId', hasText(sellerVatId) || hasText(settings.steuernummer)]
    : ['zugferdMissingSellerVatId', hasText(sellerVatId)]

  // The order here is the order of `missing`. `every` holds for an empty list, so an invoice
  // without lines is told of its missing lines, not of a wrong amount.
  const checks: [TextKey, boolean][] = [
    ['zugferdMissingSellerName', hasText(settings.company)],
    sellerId,
    ['zugferdMissingSellerStreet', hasText(settings.street)],
    ['zugferdMissingSellerPostalCode', hasText(settings.postalCode)],
    ['zugferdMissingSellerCity', hasText(settings.city)],
    ['zugferdMissingSellerCountryDE', getRegionCapabilities(settings.region).hasZugferd],
    ['zugferdMissingIban', hasText(settings.iban)],
    ['zugferdMissingBuyerName', hasText(einvoiceBuyerName(customer))],
    ['zugferdMissingBuyerStreet', hasText(buyer.street)],
    ['zugferdMissingBuyerPostalCode', hasText(buyer.postalCode)],
    ['zugferdMissingBuyerCity', hasText(buyer.city)],
    // A country that we don't know stands there as it was typed.
    ['zugferdMissingBuyerCountry', /^[A-Z]{2}$/.test(buyer.country)],
    [
      'zugferdMissingBuyerVatId',
      category.categoryCode !== 'AE' || hasText(einvoiceVatId(customer?.kundeUstIdNr)),
    ],
    ['zugferdMissingInvoiceNumber', hasText(invoice.invoiceNumber)],
    ['zugferdMissingInvoiceDate', hasText(invoice.createdAt)],
    ['zugferdMissingLines', lines.length > 0],
    ['zugferdInvalidLineAmount', lines.every(({ amount }) => isValidAmount(amount))],
    ['zugferdMissingTotals', areTotalsSound(invoice, category)],
  ]
  const missing = checks.filter(([, isMet]) => !isMet).map(([key]) => key)
  return { ok: missing.length === 0, missing }
}
