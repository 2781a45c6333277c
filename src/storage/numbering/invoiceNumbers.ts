import { isEuEngineRegion } from '../../engine/regions/regions'
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../repository/estimateRepo'
import { storeSettings, useSettings } from '../stores/settings'
import { isCounter, reportNumberPattern } from './highestNumbers'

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

export type NextInvoiceNumber = {
  number: string
  safeCounter: number
  padWidth: number
}

type Series = {
  prefix: string
  /** The counters of the settings, old names included. */
  counters: readonly (number | undefined)[]
  /** The next number as typed. */
  text: string | undefined
  /** What other devices have reached. */
  shared: number | undefined
}

/** Above every number that is known, so that none is given twice. It only reads. */
async function findNextNumber({ prefix, counters, text, shared }: Series, taken: number) {
  const typed = /\d+$/.exec(text ?? '')?.[0]
  const settingsCounter = Math.max(1, ...[Number(typed), ...counters].filter(isCounter))
  const stored = await estimateRepo.getMaxReportNumberWithPadding(numberStem(prefix))
  const known = [settingsCounter, stored.max + 1, taken + 1, shared].filter(isCounter)
  const safeCounter = Math.max(...known)
  const padWidth = Math.max(typed?.length ?? 3, stored.maxPadWidth)
  return { number: formatInvoiceNumber(prefix, safeCounter, padWidth), safeCounter, padWidth }
}

const readSharedCounters = async () => (await workFolderMirror()).readVaultCounters()

/** `taken`: the last counter that turned out to be another device's. */
export async function generateInvoiceNumber(taken = 0): Promise<NextInvoiceNumber> {
  const settings = useSettings.getState()
  const series = {
    prefix: invoicePrefixOf(settings),
    counters: [settings.invoiceNextNumber, settings.invoiceCounter],
    text: settings.invoiceNextNumberStr,
    shared: (await readSharedCounters())?.invoiceNextNumber,
  }
  return findNextNumber(series, taken)
}

export async function generateCreditNoteNumber(taken = 0): Promise<NextInvoiceNumber> {
  const settings = useSettings.getState()
  const series = {
    prefix: creditNotePrefixOf(settings),
    counters: [settings.creditNoteNextNumber],
    text: settings.creditNoteNextNumberStr,
    shared: (await readSharedCounters())?.creditNoteNextNumber,
  }
  return findNextNumber(series, taken)
}

const paddedTo = (width: number, counter: number) => String(counter).padStart(width, '0')

export const invoiceCounterFields = (next: number, width: number) =>
  ({
    invoiceNextNumber: next,
    invoiceCounter: next,
    invoiceNextNumberStr: paddedTo(width, next),
  }) satisfies AppSettings

/** Only once the number is known to be nobody else's. */
export function advanceInvoiceCounter(issued: number, width: number) {
  storeSettings((now) => {
    const next = Math.max(issued + 1, now.invoiceNextNumber ?? 0, now.invoiceCounter ?? 0)
    return { ...now, ...invoiceCounterFields(next, width) }
  })
}

export function advanceCreditNoteCounter(issued: number, width: number) {
  storeSettings((now) => {
    const next = Math.max(issued + 1, now.creditNoteNextNumber ?? 0)
    return {
      ...now,
      creditNoteNextNumber: next,
      creditNoteNextNumberStr: paddedTo(width, next),
    }
  })
}
