/*
 * Plays 60 random billing steps per seed on three jobs and the invoices that arise from them, and
 * checks the links in the database after each step. The dice pick an action, an invoice id and a
 * job id; once the action has settled, both tables are read afresh and searched for broken links.
 * Dialogs are answered beforehand, so that no step waits for a user. Whether a single action
 * succeeds is not looked at: what must hold is that numbers are unique and that a job and its bill
 * name each other.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../dialogs/confirm'
import { cancelEstimate } from '../jobs/lifecycle/cancelJob'
import { updateEstimateStatus } from '../jobs/lifecycle/changeStatus'
import { archiveJob, deleteForGood } from '../jobs/lifecycle/removeJob'
import { onRestoreArchived } from '../jobs/lifecycle/restoreJob'
import { isCreditNote, isInvoiceCancelled } from '../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import { db } from '../storage/database'
import { updateInvoiceStatus } from './changeInvoiceStatus'
import { createInvoiceFromJobs } from './fromJobs/createInvoice'
import { payInFull } from './payments/payInFull'
import { draftQuestion, gapOffer } from './questions'
import { resetInsuranceCase } from './split/resetInsuranceCase'
import { splitAsShown } from './split/testSplit'
import { cancelInvoice } from './takingBack/cancelInvoice'
import { createCreditNote } from './takingBack/createCreditNote'
import { deleteInvoices } from './takingBack/deleteInvoices'
import { freshBillingForEachTest } from './testBilling'

// Vitest hoists this above the imports, so the modules that ask the user get the mock as well.
vi.mock('../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => true) }))

freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })
// The answers are fixed before each test: a question left open would stall the whole sequence.
beforeEach(() => {
  vi.mocked(showConfirm).mockResolvedValue(true)
  vi.spyOn(draftQuestion, 'ask').mockResolvedValue('issue')
  vi.spyOn(gapOffer, 'ask').mockResolvedValue('reuse')
  // `console.error` is not in the list and still shows.
  for (const method of ['warn', 'log', 'debug'] as const) {
    vi.spyOn(console, method).mockImplementation(() => undefined)
  }
})

const JOBS = ['a', 'b', 'c']

const job = (id: string): EstimateRecord => ({
  id,
  reportNumber: `ARB-${id}`,
  status: 'In Arbeit',
  totalCHF: 100,
  customerSnapshot: { company: 'Garage Keller' },
  estimatePayload: { documentType: 'arbeitsrapport', profileId: 'tariff-2040', mwstRateUsed: 0 },
})

/** Each gets the id of a job and of an invoice. */
const ACTIONS: ((job: string, invoice: string) => Promise<unknown>)[] = [
  (id) => createInvoiceFromJobs([id]),
  (id) => createInvoiceFromJobs([...new Set([id, 'a'])]),
  (id) => splitAsShown({ selbstbehalt: 20 }, 'none', id),
  (id) => resetInsuranceCase(id),
  (id) => updateEstimateStatus(id, 'Erledigt'),
  (id) => cancelEstimate(id, 'Grund'),
  (id) => archiveJob(id),
  (id) => onRestoreArchived([id]),
  (id) => deleteForGood(id),
  (_, id) => updateInvoiceStatus(id, 'Rechnung zugestellt'),
  (_, id) => payInFull([id]),
  (_, id) => createCreditNote(id, { reason: 'Grund' }),
  (_, id) => createCreditNote(id, { reason: 'Grund', partialGross: 20 }),
  (_, id) => cancelInvoice(id, 'Grund', 'nothing'),
  (_, id) => cancelInvoice(id, 'Grund', 'replace'),
  (_, id) => deleteInvoices([id]),
]

/** The same for the same seed, so that a failure comes again. */
function createDice(seed: number) {
  let state = seed
  return <Item>(items: readonly Item[]) => {
    // A Lehmer generator. The product stays below 2^53, so it is exact. The seed must not be 0,
    // else the state stays 0 and the first item comes each time. Test 1 starts with 7919: the
    // state becomes 382258049, which modulo the 16 actions is 1, so the second action is played
    // first.
    state = (state * 48_271) % 2_147_483_647
    return items[state % items.length] as Item
  }
}

const isBill = (invoice: InvoiceRecord) => !isInvoiceCancelled(invoice) && !isCreditNote(invoice)

async function findBrokenLinks() {
  const jobs = await db.estimates.toArray()
  const invoices = await db.invoices.toArray()
  const bills = invoices.filter(isBill)
  // Cancelled invoices and credit notes count here too: their numbers must not be given out again.
  const numbers = invoices.map((invoice) => invoice.invoiceNumber).filter(Boolean)
  // Both directions must agree: the job names the bill, and the bill lists the job.
  const isBilledBy = ({ id, invoiceId }: EstimateRecord) =>
    bills.some((bill) => bill.id === invoiceId && bill.jobIds?.includes(id))
  return {
    doubleNumbers: numbers.filter((number, index) => numbers.indexOf(number) !== index),
    lostBills: jobs.filter((one) => one.invoiceId && !isBilledBy(one)),
    lostHalves: bills.filter(
      (bill) => bill.splitPairInvoiceId && !bills.some(({ id }) => id === bill.splitPairInvoiceId),
    ),
    lostJobs: bills.filter((bill) =>
      jobs.some((one) => bill.jobIds?.includes(one.id) && !one.invoiceId),
    ),
  }
}

test.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'jobs and invoices know each other, whatever is done in whatever order (%d)',
  async (seed) => {
    const pick = createDice(seed * 7919)
    await db.estimates.bulkAdd(JOBS.map(job))
    const done: string[] = []
    for (let step = 0; step < 60; step += 1) {
      const action = pick(ACTIONS)
      // With `none` the list is not empty before the first invoice, and actions also meet an id
      // that does not exist.
      const invoice = pick([...(await db.invoices.toCollection().primaryKeys()), 'none'])
      // Much of it is refused, as it should be.
      await action(pick(JOBS), invoice).catch(() => undefined)
      // Refused steps are noted as well, so that a failure prints the whole sequence up to the
      // step that broke a link.
      done.push(String(action))
      const broken = await findBrokenLinks()
      expect(broken, done.join('\n')).toEqual({
        doubleNumbers: [],
        lostBills: [],
        lostHalves: [],
        lostJobs: [],
      })
    }
  },
)
