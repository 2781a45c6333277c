import { type MultiDeviceWarning, workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { storeBilling } from '../../jobs/storeBilling'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { MovedPayment } from '../../records/invoices/moveTooMuch'
import type { InvoiceRecord } from '../../records/types/invoice'
import {
  type FreedNumber,
  isFreedNumberStillFree,
} from '../../storage/numbering/freedInvoiceNumbers'
import {
  advanceCreditNoteCounter,
  advanceInvoiceCounter,
  formatInvoiceNumber,
  parseInvoiceNumber,
  seriesPrefixOf,
} from '../../storage/numbering/invoiceNumbers'
import {
  generateCreditNoteNumber,
  generateInvoiceNumber,
} from '../../storage/numbering/nextInvoiceNumber'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import type { ClaimOutcome } from '../claimNumber'
import { findBilledJob, readJobs, refuseLostJob, refuseReceipted } from '../fromJobs/billedJobs'
import { type Halves, readHalves } from '../invoiceHalves'
import { readRentalToIssue } from '../rentals/linkRentalInvoice'
import { claimInvoiceNumber, type Issue, type IssueNumber, keepsNumber } from './claimInvoiceNumber'
import { logIssue } from './logIssue'
import { findMoved, findReplaced, type Replaced } from './takeOverPayments'

export type IssueOptions = {
  /** A freed number that the user chose. */
  reuseGap?: FreedNumber | undefined
  /** The user knows that a job stands on another invoice too. */
  alreadyInvoicedConfirmed?: boolean
  /** Nobody is there to be told of a new number. */
  keepsNumber?: boolean
}

export type IssueResult = {
  /** As stored by now, the asked one first. */
  invoice: InvoiceRecord
  halves: Halves
  outcome: ClaimOutcome
  warning?: MultiDeviceWarning
  /** By the first one, as they stood before. */
  replaced?: readonly Replaced[]
  /** To it from bills that had too much. */
  moved?: readonly MovedPayment[]
}

export const isIssued = ({ invoiceNumber, issueIncomplete }: InvoiceRecord) =>
  Boolean(invoiceNumber) && !issueIncomplete

async function readInvoice(id: string) {
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) throw new Error(currentTexts().invoiceNotFound)
  return invoice
}

/**
 * Gives an invoice or a credit note its number and verifies that no other device has it. Runs in the
 * queue. Whatever a crash leaves is finished by running it again.
 */
export async function issueInvoiceCore(
  id: string,
  options: IssueOptions = {},
): Promise<IssueResult> {
  const invoice = await readInvoice(id)
  const drafts = await readHalves(invoice)
  if (drafts.every(isIssued)) return { invoice, halves: drafts, outcome: 'verified' }

  const issue = await readIssue(drafts, options)
  const warning = await (await workFolderMirror()).checkMultiDeviceWarning()
  const first = await findFirstNumber(drafts, options.reuseGap)
  const { next, outcome } = await claimInvoiceNumber(issue, first)
  // An invoice that is out keeps its number, and both are shown to whoever can give one another.
  const isKept = outcome === 'taken' && (await keepsNumber(issue))
  if (outcome === 'verified' || isKept) await finishIssue(issue, next)

  // A job on two invoices stands under the same one on all devices.
  if (options.alreadyInvoicedConfirmed) {
    const jobIds = issue.jobs.map((job) => job.id)
    await relinkRecords(jobIds, () => false)
  }
  const stored = await readInvoice(id)
  const halves = await readHalves(stored)
  // What the program tries by itself until the folder answers is no event.
  const isVainTry = outcome === 'offline' && options.keepsNumber
  if (outcome !== 'taken' && !isVainTry) {
    logIssue(issue, halves, { warning, reused: next.reused, isOffline: outcome === 'offline' })
  }
  const { replaced, moved } = issue
  return { invoice: stored, halves, outcome, warning, replaced, moved }
}

const findLinked = async (id: string | undefined) => (id ? estimateRepo.getInvoice(id) : undefined)

/** Throws what to tell the user when it can't be issued. */
async function readIssue(halves: Halves, options: IssueOptions): Promise<Issue> {
  const [main] = halves
  const t = currentTexts()
  const isFirst = !halves.some(({ invoiceNumber }) => invoiceNumber)
  // Its number is still to be verified, but nothing belongs to it any more.
  const isCancelled = isInvoiceCancelled(main)
  if (isFirst && isCancelled) throw new Error(t.invoiceChangedSince)
  const credited = isCancelled ? undefined : await findLinked(main.creditNoteForInvoiceId)
  if (credited && !credited.invoiceNumber) throw new Error(t.cannotCreditDraft)
  const jobs = isCancelled || isCreditNote(main) ? [] : await readJobs(main.jobIds ?? [])
  if (isFirst) jobs.forEach(refuseLostJob)
  if (isFirst) await refuseReceipted(jobs)
  if (isFirst && !options.alreadyInvoicedConfirmed) {
    const ownIds = halves.map((half) => half.id)
    if (await findBilledJob(jobs, ownIds)) throw new Error(t.invoiceAlreadyInvoicedJobs)
  }
  const replaced = isCreditNote(main) ? [] : await findReplaced(halves)
  const billsCar = !isCancelled && !isCreditNote(main)
  const now = new Date().toISOString()
  return {
    halves,
    credited,
    replaced,
    moved: isFirst && billsCar ? await findMoved(halves, replaced, now) : [],
    // A number that was given before has its jobs; they may have gone to another invoice since.
    jobs: jobs.filter(({ invoiceId }) => isFirst || !invoiceId),
    rental: billsCar ? await readRentalToIssue(halves, isFirst) : undefined,
    isFirst,
    isUnattended: options.keepsNumber === true,
    now,
  }
}

/** An issue that was broken off goes on with its number. */
async function findFirstNumber(
  halves: Halves,
  reuseGap: FreedNumber | undefined,
): Promise<IssueNumber> {
  const [main] = halves
  const settings = useSettings.getState()
  const prefix = seriesPrefixOf(main, settings)
  const given = halves.find(({ invoiceNumber }) => invoiceNumber)?.invoiceNumber
  if (given) {
    const { numeric = 0, padWidth = 0 } = parseInvoiceNumber(given, prefix) ?? {}
    const number = halves.length > 1 ? given.replace(/[AB]$/, '') : given
    return { number, safeCounter: numeric, padWidth }
  }
  if (isCreditNote(main)) return generateCreditNoteNumber()
  const next = await generateInvoiceNumber()
  if (!reuseGap) return next
  const { numericPart: safeCounter } = reuseGap
  const number = formatInvoiceNumber(prefix, safeCounter, next.padWidth)
  if (await isFreedNumberStillFree(reuseGap, number, next.safeCounter, main.id)) {
    return { number, safeCounter, padWidth: next.padWidth, reused: reuseGap }
  }
  const text = currentTexts().gapFillFallbackToast
  showToast({ text: text.replace('{freed}', number).replace('{number}', next.number) })
  return next
}

async function finishIssue({ halves }: Issue, issued: IssueNumber) {
  await storeBilling({
    invoices: halves.map(({ id }) => ({
      id,
      change: ({ issueIncomplete, ...invoice }) => invoice,
    })),
  })
  if (issued.safeCounter === 0 || issued.reused) return
  const advance = isCreditNote(halves[0]) ? advanceCreditNoteCounter : advanceInvoiceCounter
  advance(issued)
}
