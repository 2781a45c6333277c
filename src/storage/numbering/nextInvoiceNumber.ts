import { estimateRepo } from '../repository/estimateRepo'
import { useSettings } from '../stores/settings'
import { readInvoiceNumberTombstones } from './freedInvoiceNumbers'
import { isCounter } from './highestNumbers'
import {
  creditNotePrefixOf,
  formatInvoiceNumber,
  invoicePrefixOf,
  numberStem,
} from './invoiceNumbers'
import { readSharedNumber } from './sharedNumbers'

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
}

/** Above every number that is known, so that none is given twice. It only reads. */
async function findNextNumber({ prefix, counters, text }: Series, taken: number) {
  const typed = /\d+$/.exec(text ?? '')?.[0]
  const settingsCounter = Math.max(1, ...[Number(typed), ...counters].filter(isCounter))
  const stored = await estimateRepo.getMaxReportNumberWithPadding(numberStem(prefix))
  const shared = await readSharedNumber(prefix, useSettings.getState())
  const { consumed } = await readInvoiceNumberTombstones(numberStem(prefix))
  const known = [settingsCounter, stored.max + 1, taken + 1, shared].filter(isCounter)
  let safeCounter = Math.max(...known)
  // The counter goes back when the newest invoices are deleted.
  while (consumed.has(safeCounter)) safeCounter += 1
  const padWidth = Math.max(typed?.length ?? 3, stored.maxPadWidth)
  return { number: formatInvoiceNumber(prefix, safeCounter, padWidth), safeCounter, padWidth }
}

/** `taken`: the last counter that turned out to be another device's. */
export async function generateInvoiceNumber(taken = 0): Promise<NextInvoiceNumber> {
  const settings = useSettings.getState()
  const series = {
    prefix: invoicePrefixOf(settings),
    counters: [settings.invoiceNextNumber, settings.invoiceCounter],
    text: settings.invoiceNextNumberStr,
  }
  return findNextNumber(series, taken)
}

export async function generateCreditNoteNumber(taken = 0): Promise<NextInvoiceNumber> {
  const settings = useSettings.getState()
  const series = {
    prefix: creditNotePrefixOf(settings),
    counters: [settings.creditNoteNextNumber],
    text: settings.creditNoteNextNumberStr,
  }
  return findNextNumber(series, taken)
}
