import { isEuEngineRegion } from '../../engine/regions/regions'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { storeSettings } from '../stores/settings'
import { reportNumberPattern } from './highestNumbers'

export const invoicePrefixOf = ({ invoicePrefix }: AppSettings) => invoicePrefix || 'RE-'

export function creditNotePrefixOf({ creditNotePrefix, region }: AppSettings) {
  if (creditNotePrefix) return creditNotePrefix
  if (isEuEngineRegion(region)) return 'SR-'
  return region === 'AU' ? 'CN-' : 'GS-'
}

/** Credit notes count on their own. */
export const seriesPrefixOf = (invoice: InvoiceRecord, settings: AppSettings) =>
  isCreditNote(invoice) ? creditNotePrefixOf(settings) : invoicePrefixOf(settings)

/** Numbers are looked for without the hyphen: "RE12" is one of "RE-" too. */
export const numberStem = (prefix: string) => prefix.replace(/-$/, '')

export const formatInvoiceNumber = (prefix: string, counter: number, width: number) =>
  prefix + String(counter).padStart(width, '0')

/** Nothing for the number of another series. */
export function parseInvoiceNumber(number: string | undefined, prefix: string) {
  const digits = reportNumberPattern(numberStem(prefix)).exec(number ?? '')?.[1]
  return digits ? { numeric: Number(digits), padWidth: digits.length } : undefined
}

const paddedTo = (width: number, counter: number) => String(counter).padStart(width, '0')

export const invoiceCounterFields = (next: number, width: number) =>
  ({
    invoiceNextNumber: next,
    invoiceCounter: next,
    invoiceNextNumberStr: paddedTo(width, next),
  }) satisfies AppSettings

export const creditNoteCounterFields = (next: number, width: number) =>
  ({
    creditNoteNextNumber: next,
    creditNoteNextNumberStr: paddedTo(width, next),
  }) satisfies AppSettings

type Issued = { number: string; safeCounter: number; padWidth: number }

/**
 * Only once the number is known to be nobody else's. That can take a while, and another device may have
 * brought a new prefix meanwhile, which has counted nothing yet.
 */
export function advanceInvoiceCounter({ number, safeCounter, padWidth }: Issued) {
  storeSettings((now) => {
    if (!parseInvoiceNumber(number, invoicePrefixOf(now))) return now
    const next = Math.max(safeCounter + 1, now.invoiceNextNumber ?? 0, now.invoiceCounter ?? 0)
    return { ...now, ...invoiceCounterFields(next, padWidth) }
  })
}

export function advanceCreditNoteCounter({ number, safeCounter, padWidth }: Issued) {
  storeSettings((now) => {
    if (!parseInvoiceNumber(number, creditNotePrefixOf(now))) return now
    const next = Math.max(safeCounter + 1, now.creditNoteNextNumber ?? 0)
    return { ...now, ...creditNoteCounterFields(next, padWidth) }
  })
}
