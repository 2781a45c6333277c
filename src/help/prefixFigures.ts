/*
 * Supplies the standard number prefixes as strings for help texts to quote, read from the same
 * numbering functions the records and storage code exports, so no prefix is written out here by
 * hand. The nested defaults are fetched once, when the module loads, and the entries for
 * estimates, reports and receipts read from that result. Invoice, credit note and assignment
 * prefixes are worked out at the moment an entry is called. The Australian entry mixes both ways
 * and joins its parts into one string.
 */
import { defaultNestedPrefixes } from '../records/numbering/reportNumberDefaults'
import { creditNotePrefixOf, invoicePrefixOf } from '../storage/numbering/invoiceNumbers'
import { assignmentPrefixOf } from '../storage/numbering/numberSeries'

/**
 * Runs at import time with no region given, so these are the defaults that apply without one. The
 * first two are objects keyed by damage type, while the receipt prefix is a plain string with no
 * such split.
 */
const { kostenvoranschlag, arbeitsrapport, quittung } = defaultNestedPrefixes()
/**
 * Kept whole instead of destructured, because its parts would otherwise clash with the three names
 * taken from the call without a region.
 */
const australian = defaultNestedPrefixes('AU')

/** With what the numbers begin as long as nobody chooses otherwise. */
export const PREFIX_FIGURES = {
  // The key HAGEL has to match the one used in the nested defaults. The function takes no argument
  // although the type at the end offers a decimal sign; TypeScript accepts a function with fewer
  // parameters, and a prefix contains no amount to format.
  hailEstimatePrefix: () => kostenvoranschlag.HAGEL,
  parkingEstimatePrefix: () => kostenvoranschlag.PARKSCHADEN,
  hailReportPrefix: () => arbeitsrapport.HAGEL,
  parkingReportPrefix: () => arbeitsrapport.PARKSCHADEN,
  receiptPrefix: () => quittung,
  // The empty object stands for settings in which nothing has been chosen, so the result is the
  // fallback prefix and not the one a particular user has set.
  invoicePrefix: () => invoicePrefixOf({}),
  // Credit notes get one entry per region because the region is passed in as the only setting; the
  // invoice entry above passes none.
  creditNotePrefixCH: () => creditNotePrefixOf({ region: 'CH' }),
  // Germany stands in for the EU here: the call passes DE, and the result is offered under the EU
  // name.
  creditNotePrefixEU: () => creditNotePrefixOf({ region: 'DE' }),
  assignmentPrefix: () => assignmentPrefixOf({}),
  // Lists the estimate prefixes, then the report prefixes, the receipt prefix and the credit note
  // prefix, separated by a comma and a space. Object.values follows the order of the keys in the
  // defaults, so reordering them there changes the sentence the reader sees. A damage type added
  // to those defaults appears here by itself. The receipt prefix is not spread, since spreading a
  // string would break it into single characters. Equal prefixes are not merged, so a value used
  // twice is listed twice.
  australianPrefixes: () =>
    [
      ...Object.values(australian.kostenvoranschlag),
      ...Object.values(australian.arbeitsrapport),
      australian.quittung,
      creditNotePrefixOf({ region: 'AU' }),
    ].join(', '),
} satisfies { [name: string]: (decimalSign: string) => string }
