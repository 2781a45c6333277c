/*
 * Produces receipts, invoices and split invoices inside a page without pause, and checks
 * afterwards whether the stored documents still agree with jobs and rentals. `settleForever`
 * creates a job with a rental for each round and hands it to one of three ways of billing, while
 * `issued` counts the finished calls. `findContradictions` reads everything back from the
 * repository and compares the links from both sides. Both work on the page's database, so several
 * windows can write to it and one can judge the result.
 */
import { createInvoiceFromJobs } from '../src/invoicing/fromJobs/createInvoice'
import { splitAsShown } from '../src/invoicing/split/testSplit'
import { cancelInvoice } from '../src/invoicing/takingBack/cancelInvoice'
import { cancelReceipt } from '../src/receipts/cancelReceipt'
import { issueReceipt, readJobToSettle } from '../src/receipts/issueReceipt'
import { listCaseInvoiceIds } from '../src/records/insurance/caseBilling'
import { isSplitHalf } from '../src/records/invoices/invoiceFacts'
import { estimateRepo } from '../src/storage/repository/estimateRepo'
import { useSettings } from '../src/storage/stores/settings'

/**
 * Lives in this page alone, so each window counts its own documents and starts at 0 after a
 * reload.
 */
let issued = 0

/**
 * The parts have to add up: 222 net + 18 tax = 240 gross.
 */
const PRICE = { currency: 'CHF', vatRate: 8.1, netTotal: 222, vatAmount: 18, grossTotal: 240 }

/** Finished work on one car while another one was lent. */
async function addJob(id: string) {
  const estimatePayload = { vehicle: { insurance: 'Alpina' } }
  await estimateRepo.save({ id, status: 'Erledigt', totalCHF: 100, estimatePayload })
  const days = { startDate: '2026-03-10', endDate: '2026-03-12', days: 3 }
  // The job's id serves as `rapportId` and `rentalNumber` too, so distinct job ids also give
  // distinct rentals.
  const rental = { ...PRICE, ...days, id: `car-${id}`, rapportId: id, rentalNumber: id }
  await estimateRepo.saveRental({ ...rental, status: 'active', paymentMethod: 'invoice_renter' })
}

async function settle(id: string, isTakenBack: boolean) {
  const receipt = await issueReceipt(await readJobToSettle(id), { paymentMethod: 'cash' })
  // Counted once the document is issued and before it may be taken back, so a cancelled one counts
  // as well; a call that throws doesn't.
  issued += 1
  if (receipt && isTakenBack) await cancelReceipt(receipt.id, 'Falscher Betrag')
}

async function bill(id: string, isTakenBack: boolean) {
  const invoice = await createInvoiceFromJobs([id])
  issued += 1
  if (invoice && isTakenBack) await cancelInvoice(invoice.id, 'Falscher Betrag', 'nothing')
}

/** The insurer pays car and repair, the customer his deductible. */
async function split(id: string, isTakenBack: boolean) {
  const [half] = await splitAsShown({ selbstbehalt: 20 }, 'insurance', id)
  issued += 1
  // Cancels by the id of one half. If the other half stayed live, `findLostHalves` would report
  // it, since it looks for partners among live halves.
  if (half && isTakenBack) await cancelInvoice(half.id, 'Falscher Betrag', 'nothing')
}

/** Settles or bills its jobs and takes it back, without an end. */
async function settleForever(window: string) {
  // Set before the first job, because billing depends on region, tax rate and rentals being
  // switched on.
  useSettings.setState({ region: 'CH', vatRate: 8.1, mietfahrzeug: { enabled: true } })
  for (let round = 0; ; round += 1) {
    // The window's name keeps ids apart when several windows run at once: `a-0` and `b-0` are two
    // jobs.
    const id = `${window}-${round}`
    await addJob(id)
    // Remainders by 3 and by 2 meet in all six combinations within six rounds: 0 settles, 1 bills
    // and takes back, 2 splits, 3 settles and takes back, 4 bills, 5 splits and takes back. The
    // fallback is there for the type, as the index stays within 0 to 2.
    const pay = [settle, bill, split][round % 3] ?? settle
    await pay(id, round % 2 === 1)
  }
}

type Pairs = readonly (readonly [string | undefined, string | undefined])[]

/**
 * Empty references drop out: `linksOf('a', ['r1', undefined])` gives just `['a', 'r1']`.
 */
const linksOf = (id: string, bills: readonly (string | undefined)[]): Pairs =>
  bills.flatMap((bill) => (bill ? [[id, bill] as const] : []))

/** What only one side knows of. */
function findUnpaired(some: Pairs, others: Pairs) {
  // Arrays compare by identity, so each pair becomes one string. With `a r1`, `b r2` on one side
  // and `a r1`, `c r3` on the other, the result is `b r2`, `c r3`. A document without a job turns
  // into ` r4`, which no job matches, and is reported too.
  const [one, other] = [some, others].map((pairs) => pairs.map((pair) => pair.join(' ')))
  const lacks = (links: string[] = [], all: string[] = []) =>
    links.filter((link) => !all.includes(link))
  return [...lacks(one, other), ...lacks(other, one)]
}

/** Bills to insurer and customer that stand without the other one, or that no insurance case knows. */
async function findLostHalves() {
  const invoices = await estimateRepo.listInvoices()
  const halves = invoices.filter(
    (invoice) => isSplitHalf(invoice) && invoice.invoiceStatus !== 'Storniert',
  )
  const known = (await estimateRepo.listInsuranceWorkflows()).flatMap(listCaseInvoiceIds)
  // A half is complete if an insurance case lists it, its partner is live, and both have a number
  // or both have none. A numbered half beside an unnumbered one therefore counts as lost.
  const isComplete = ({ id, invoiceNumber, splitPairInvoiceId }: (typeof halves)[number]) => {
    const other = halves.find((half) => half.id === splitPairInvoiceId)
    return known.includes(id) && other && Boolean(other.invoiceNumber) === Boolean(invoiceNumber)
  }
  return halves.filter((half) => !isComplete(half)).map(({ id }) => id)
}

/**
 * What would cost somebody money: documents that don't agree with their jobs and replacement cars, and
 * numbers given twice.
 */
async function findContradictions() {
  // The lists are read one after the other, so call this when no window is writing; a document
  // issued between two reads would look like a contradiction.
  const jobs = await estimateRepo.list()
  const rentals = await estimateRepo.listRentals()
  const receipts = await estimateRepo.listReceipts()
  const invoices = await estimateRepo.listInvoices()
  const live = receipts.filter(({ status }) => status === 'active')
  // Invoices without a number or with a cancellation bind no job and no car.
  const bills = invoices.filter(
    ({ invoiceNumber, invoiceStatus }) => invoiceNumber && invoiceStatus !== 'Storniert',
  )
  // Cancelled documents stay in, because a number that was once given must not be given again.
  const numbers = [
    ...receipts.map(({ receiptNumber }) => receiptNumber),
    ...invoices.flatMap(({ invoiceNumber }) => invoiceNumber || []),
  ]
  // Agreement means three empty lists and 0 doubles; the numbers `QUT-001`, `QUT-001`, `RE-001`
  // would give 3 − 2 = 1. Under `cars`, a split half counts only if its snapshot holds a billed
  // rental amount, since a rental names one invoice. A live document without a rental is reported
  // there, which fits jobs from `addJob`, as each has a car.
  return {
    jobs: findUnpaired(
      jobs.flatMap((job) => linksOf(job.id, [job.quittungId, job.invoiceId])),
      [
        ...live,
        // A job names the bill of its insurer.
        ...bills
          .filter(({ invoiceSubType }) => invoiceSubType !== 'customer_deductible')
          .map(({ id, jobIds = [] }) => ({ id, rapportId: jobIds[0] })),
      ].map(({ id, rapportId }) => [rapportId, id]),
    ),
    cars: findUnpaired(
      rentals.flatMap(({ id, invoiceId, receiptId }) => linksOf(id, [invoiceId, receiptId])),
      [
        ...live,
        ...bills.filter((bill) => !isSplitHalf(bill) || bill.customerSnapshot?.rentalBilledAmount),
      ].map(({ id, rentalAgreementId }) => [rentalAgreementId, id]),
    ),
    halves: await findLostHalves(),
    doubles: numbers.length - new Set(numbers).size,
  }
}

/** What the tests call inside a page, faster than any hand could. */
export const receipts = { countIssued: () => issued, findContradictions, settleForever }

declare global {
  interface Window {
    receipts: typeof receipts
  }
}

// Code that a test evaluates in the page can't see this module's names, so it reaches them through
// `window`.
window.receipts = receipts
