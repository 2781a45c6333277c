/*
 * Brings the prefixes and counters of invoices, credit notes and report slots into line with the
 * numbers found in the records. The numbers are collected first, then each series goes through
 * `findNumberingChange`, and what it finds is gathered as a settings patch and a list of changes.
 * Report slots share nested maps in the settings, so their patches build on one another and have
 * to be applied in turn.
 */
import { positiveRate } from '../../engine/values'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { reportPrefixFor } from '../../records/numbering/formatReportNumber'
import {
  getReportCounter,
  setReportCounter,
  setReportPrefix,
} from '../../records/numbering/reportNumbering'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { pickFields } from '../../utils/pickFields'
import { estimateRepo } from '../repository/estimateRepo'
import { softRead } from '../repository/softRead'
import { stemWithoutYear } from './inferNumberSeries'
import { creditNotePrefixOf, invoicePrefixOf } from './invoiceNumbers'
import { findNumberingChange, type NumberingChange, paddedCounter } from './numberingChange'

/**
 * Credit notes lie among the invoices but have a series of their own, so they are left out here.
 * `invoiceCounter` counts only where `invoiceNextNumber` is missing, and 1 where neither gives a
 * usable value.
 */
const findInvoiceChange = (settings: AppSettings, invoices: readonly InvoiceRecord[]) =>
  findNumberingChange({
    family: 'invoice',
    prefix: invoicePrefixOf(settings),
    usualPrefix: invoicePrefixOf({}),
    counter: positiveRate(settings.invoiceNextNumber ?? settings.invoiceCounter) ?? 1,
    numbers: invoices
      .filter((invoice) => !isCreditNote(invoice))
      .map((invoice) => invoice.invoiceNumber),
    prefixEnd: '-',
  })

/**
 * The usual prefix is worked out from the region alone, so that a prefix set by hand doesn't pass
 * for the usual one.
 */
const findCreditNoteChange = (settings: AppSettings, invoices: readonly InvoiceRecord[]) =>
  findNumberingChange({
    family: 'creditNote',
    prefix: creditNotePrefixOf(settings),
    usualPrefix: creditNotePrefixOf(pickFields(settings, ['region'])),
    counter: positiveRate(settings.creditNoteNextNumber) ?? 1,
    numbers: invoices.filter(isCreditNote).map((invoice) => invoice.invoiceNumber),
    prefixEnd: '-',
  })

/**
 * Both counter fields get the same value, so they can't disagree later. For "RE-2025-011" that is
 * 11 twice, and "011" as text.
 */
const invoicePatch = (change: NumberingChange): AppSettings => ({
  invoicePrefix: change.newPrefix,
  invoiceNextNumber: change.newCounter,
  invoiceCounter: change.newCounter,
  invoiceNextNumberStr: paddedCounter(change),
})

const creditNotePatch = (change: NumberingChange): AppSettings => ({
  creditNotePrefix: change.newPrefix,
  creditNoteNextNumber: change.newCounter,
  creditNoteNextNumberStr: paddedCounter(change),
})

type ReportSlot = [documentType: string, jobType?: string]

const RECONCILED_SLOTS: readonly ReportSlot[] = [
  ['kostenvoranschlag', 'HAGEL'],
  ['kostenvoranschlag', 'PARKSCHADEN'],
  ['arbeitsrapport', 'HAGEL'],
  ['arbeitsrapport', 'PARKSCHADEN'],
  ['quittung'],
  ['mietvertrag'],
]

/**
 * The two added slots are not reconciled themselves. Their prefixes are needed to recognise
 * numbers that belong to them.
 */
const ALL_SLOTS: readonly ReportSlot[] = [...RECONCILED_SLOTS, ['sub_arbeitsrapport'], ['rechnung']]

const slotPrefix = (settings: AppSettings, slot: ReportSlot) =>
  reportPrefixFor(settings, ...slot) ?? ''

/** "JOB-H" and "JOB-P" begin alike; neither may take over the numbers of the other. */
function isNumberOfOtherSlot(number: string, ownPrefix: string, prefixes: readonly string[]) {
  // Only the last group of digits is cut off, then the year: "JOB-P-24-009" becomes "JOB-P-24" and
  // then "JOB-P". For the slot "JOB-H" that is the stem of another slot, so the number is kept
  // out.
  const stem = stemWithoutYear(number.replace(/-\d+$/, ''))
  const isOwn = stem === stemWithoutYear(ownPrefix)
  // The own stem is checked first, so two slots with the same prefix both keep their numbers.
  return !isOwn && prefixes.some((prefix) => stemWithoutYear(prefix) === stem)
}

const headOf = (text: string) => text.split('-', 1)[0]

function findReportChange(settings: AppSettings, slot: ReportSlot, numbers: readonly string[]) {
  const prefix = slotPrefix(settings, slot)
  const prefixes = ALL_SLOTS.map((other) => slotPrefix(settings, other))
  // A number with the same head that fits no slot stays in: beside "JOB-H", "JOB-X-003" is still a
  // candidate.
  const candidates = numbers.filter(
    (number) => headOf(number) === headOf(prefix) && !isNumberOfOtherSlot(number, prefix, prefixes),
  )
  // Report prefixes are stored without a closing hyphen ("JOB-H"), those of invoices with one
  // ("RE-2025-"), hence the empty `prefixEnd`.
  return findNumberingChange({
    family: slot.join('/'),
    prefix,
    usualPrefix: slotPrefix(pickFields(settings, ['region']), slot),
    counter: getReportCounter(settings.reportCounters, ...slot) ?? 1,
    numbers: candidates,
    prefixEnd: '',
  })
}

function reportPatch(
  settings: AppSettings,
  slot: ReportSlot,
  change: NumberingChange,
): AppSettings {
  const [documentType, jobType] = slot
  const { reportPrefixes, reportCounters } = settings
  return {
    reportPrefixes: setReportPrefix(reportPrefixes, documentType, jobType, change.newPrefix),
    reportCounters: setReportCounter(reportCounters, documentType, jobType, change.newCounter),
  }
}

/**
 * Archive flag and status are checked before the fields are picked, so they needn't be kept. A
 * name that `InvoiceRecord` doesn't have fails to compile.
 */
const NUMBERING_FIELDS = [
  'id',
  'invoiceNumber',
  'invoiceType',
  'creditNoteForInvoiceId',
] as const satisfies readonly (keyof InvoiceRecord)[]

/** Page by page: reading all records at once would hold up whoever types. */
async function collect<Row, Result>(
  pages: AsyncIterable<readonly Row[]>,
  pick: (row: Row) => Result | undefined,
) {
  const picked: Result[] = []
  // A row for which `pick` gives undefined adds nothing, as `flatMap` drops the empty array.
  for await (const page of pages) picked.push(...page.flatMap((row) => pick(row) ?? []))
  return picked
}

async function listReportNumbers() {
  // `||` rather than `??`, so that an empty report number also falls back to the one in the
  // payload.
  const jobs = await collect(estimateRepo.iterateChunked(), (job) =>
    job.isArchived ? undefined : job.reportNumber || job.estimatePayload?.reportNumber,
  )
  const receipts = await softRead(estimateRepo.listReceipts, [])
  const rentals = await softRead(estimateRepo.listRentals, [])
  const numbers = [
    ...jobs,
    ...receipts.map((receipt) => receipt.receiptNumber),
    ...rentals.map((rental) => rental.rentalNumber),
  ]
  // Numbers without a hyphen can't be split into head and counter by the slot checks, so they drop
  // out together with missing ones.
  return numbers.filter(
    (number): number is string => typeof number === 'string' && number.includes('-'),
  )
}

/**
 * Compares the numbering in the settings with the numbers that a restore or a scan of the work
 * folder brought in. It writes nothing: the caller merges the patch into the settings.
 */
export async function reconcileDocumentCounters(settings: AppSettings) {
  const numbers = await listReportNumbers()
  const invoices = await collect(
    estimateRepo.iterateInvoicesChunked(),
    (invoice): InvoiceRecord | undefined =>
      invoice.isArchived || isInvoiceCancelled(invoice)
        ? undefined
        : pickFields(invoice, NUMBERING_FIELDS),
  )
  const patch: AppSettings = {}
  const changes: NumberingChange[] = []
  // `Object.assign` is shallow: a later `reportPrefixes` replaces the earlier one as a whole, so
  // each report patch must already contain those before it.
  const apply = (
    change: NumberingChange | undefined,
    toPatch: (change: NumberingChange) => AppSettings,
  ) => {
    if (!change) return
    changes.push(change)
    Object.assign(patch, toPatch(change))
  }

  apply(findInvoiceChange(settings, invoices), invoicePatch)
  apply(findCreditNoteChange(settings, invoices), creditNotePatch)
  for (const slot of RECONCILED_SLOTS) {
    // The patch so far is laid over the settings for that reason. With the plain settings, the
    // change for "JOB-P" would undo the one just made for "JOB-H".
    apply(findReportChange(settings, slot, numbers), (change) =>
      reportPatch({ ...settings, ...patch }, slot, change),
    )
  }
  return { patch, changes }
}
