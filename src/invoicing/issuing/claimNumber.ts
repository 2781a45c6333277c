import { getDeviceId } from '../../data/deviceIdentity'
import { isCreditNote } from '../../data/invoices/invoiceFacts'
import { markJobInvoiced } from '../../data/invoices/jobInvoiceLinks'
import type { FreedNumber } from '../../data/numbering/freedInvoiceNumbers'
import {
  generateCreditNoteNumber,
  generateInvoiceNumber,
  type NextInvoiceNumber,
} from '../../data/numbering/invoiceNumbers'
import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { taxAsInvoiced } from '../../jobs/pricing/taxAsInvoiced'
import { storeBilling } from '../../jobs/storeBilling'
import { addDaysIso } from '../../utils/days'
import { refuseCancelledJob } from '../fromJobs/billedJobs'
import { type Halves, numberOfHalf } from '../invoiceHalves'
import type { Replaced } from './takeOverPayments'

/** What is issued, and the invoices that name it. */
export type Issue = {
  halves: Halves
  /** Credited by it. */
  credited: InvoiceRecord | undefined
  /** Cancelled and replaced by it. */
  replaced: readonly Replaced[]
  /** What the first of the halves has from them. */
  takenOver: Partial<InvoiceRecord>
  /** They are billed by it from now on. */
  jobs: readonly EstimateRecord[]
  /** Nothing of it had a number yet. */
  isFirst: boolean
  /** It stays without one that nobody else has, rather than to change it. */
  keepsNumber: boolean
  now: string
}

export type IssueNumber = NextInvoiceNumber & {
  /** It was free again, so the counter is beyond it already. */
  reused?: FreedNumber
}

/**
 * - `verified`: it stands in the work folder, and nobody else has it
 * - `offline`: it is stored on this device alone
 * - `taken`: another device has it
 */
export type ClaimOutcome = 'verified' | 'offline' | 'taken'

/** So many numbers in a row are given up, then something else is wrong. */
const MAX_COLLISIONS = 3

export async function claimNumber(issue: Issue, first: IssueNumber) {
  const [main] = issue.halves
  let next = first
  for (let collisions = 0; ; collisions += 1) {
    const outcome = await tryNumber(issue, next)
    const isLast = issue.keepsNumber || collisions === MAX_COLLISIONS
    if (outcome !== 'taken' || isLast) return { next, outcome }
    console.warn(`[issueInvoice] ${next.number} belongs to another device — taking the next one`)
    const generate = isCreditNote(main) ? generateCreditNoteNumber : generateInvoiceNumber
    next = await generate(next.safeCounter)
  }
}

async function tryNumber(issue: Issue, { number }: NextInvoiceNumber): Promise<ClaimOutcome> {
  const numbered = issue.halves.map((half, index) => ({
    ...withFirstIssue(half, issue.now),
    invoiceNumber: numberOfHalf(number, index, issue.halves),
  }))
  const owners = await readOwners(numbered)
  if (owners.includes('other')) return 'taken'

  const { invoices } = await storeNumbers(issue, number)
  const halves = invoices.slice(0, issue.halves.length)
  const { mirrorInvoice, removeInvoiceFromVault } = await workFolderMirror()
  const written = await Promise.all(halves.map(mirrorInvoice))
  if (written.includes(false)) return 'offline'

  const found = await readOwners(halves)
  if (found.every((owner) => owner === 'own')) return 'verified'
  if (!found.includes('other')) return 'offline'
  const own = halves.filter((_, index) => found[index] === 'own')
  await Promise.all(own.map(removeInvoiceFromVault))
  return 'taken'
}

/** Whose record stands under the number of each invoice in the work folder. */
async function readOwners(invoices: readonly InvoiceRecord[]) {
  const { readInvoiceRecordFromVault } = await workFolderMirror()
  return Promise.all(
    invoices.map(async (invoice) => {
      const found = await readInvoiceRecordFromVault(invoice)
      if (!found) return undefined
      return found.id === invoice.id ? 'own' : 'other'
    }),
  )
}

/** An invoice for jobs is dated when it is issued; a manual one keeps the day that was chosen. */
function withFirstIssue(invoice: InvoiceRecord, now: string): InvoiceRecord {
  if (invoice.invoiceNumber) return invoice
  const createdAt = (invoice.invoiceType === 'manual' && invoice.createdAt) || now
  const { paymentTermsDays: days } = invoice
  const dueDate = days === undefined ? null : addDaysIso(createdAt, days)
  return {
    ...invoice,
    issuedAt: now,
    issuedByDeviceId: getDeviceId(),
    createdAt,
    ...(dueDate && { dueDate }),
  }
}

/** The halves name each other, and the customer is told what the insurer was billed with. */
function withPartner(
  half: InvoiceRecord,
  index: number,
  numbers: readonly string[],
): InvoiceRecord {
  if (numbers.length === 1) return half
  const { customerSnapshot: snapshot } = half
  const isTold = index === 1 && snapshot?.vatMode === 'full_vat'
  return {
    ...half,
    splitPairInvoiceNumber: numbers[1 - index],
    ...(isTold && {
      customerSnapshot: { ...snapshot, directInsuranceInvoiceNumber: numbers[0] },
    }),
  }
}

/** All that names the number gets it at once: a crash leaves either a draft or an issued invoice. */
function storeNumbers(issue: Issue, number: string) {
  const { halves, credited, replaced, takenOver, jobs, now } = issue
  const [main] = halves
  const context = getBillingContext()
  const numbers = halves.map((_, index) => numberOfHalf(number, index, halves))
  const issued = halves.map(({ id }, index) => ({
    id,
    change: (half: InvoiceRecord) => ({
      ...withPartner(withFirstIssue(half, now), index, numbers),
      ...(index === 0 && takenOver),
      invoiceNumber: numbers[index],
      issueIncomplete: true,
    }),
  }))
  const credit = { creditedByInvoiceId: main.id, creditedByInvoiceNumber: number }
  const replacement = { replacedByInvoiceId: main.id, replacedByInvoiceNumber: numbers[0] }
  const links = [
    ...(credited ? [changeWith(credited, credit)] : []),
    ...replaced.map(({ invoice }) => changeWith(invoice, replacement)),
  ]
  return storeBilling({
    invoices: [...issued, ...links],
    jobs: jobs.map(({ id }) => ({
      id,
      check: refuseCancelledJob,
      change: (job) => markJobInvoiced(taxAsInvoiced(job, main, context), main),
    })),
  })
}

const changeWith = ({ id }: InvoiceRecord, fields: Partial<InvoiceRecord>) => ({
  id,
  change: (invoice: InvoiceRecord) => ({ ...invoice, ...fields }),
})
