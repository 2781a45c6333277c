/*
 * Runs splits against an in-memory IndexedDB, from the order through issuing, credit notes and
 * cancelling to a case that begins anew. Most tests add a job with the id "job", let splitAsShown
 * or orderSplit choose the split, and then read bills, case and job back from the tables. An order
 * can be held while something else changes, which is how the tests for outdated orders and for two
 * windows work. Expected sums are written out, so that they don't depend on the code that computes
 * them.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import * as confirm from '../../dialogs/confirm'
import { sum } from '../../engine/sum'
import { numberOrZero } from '../../engine/values'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { useSettings } from '../../storage/stores/settings'
import * as toasts from '../../ui/toasts'
import { createInvoiceFromJobs } from '../fromJobs/createInvoice'
import { recalculateLinkedInvoice } from '../fromJobs/recalculateLinkedInvoice'
import { issueInvoice } from '../issuing/issueInvoice'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { createCreditNote } from '../takingBack/createCreditNote'
import { freshBillingForEachTest } from '../testBilling'
import { createSplitInvoices } from './createSplitInvoices'
import { discardSplitDrafts } from './discardSplitDrafts'
import { readSplitFacts } from './readSplitFacts'
import { resetInsuranceCase } from './resetInsuranceCase'
import { orderSplit, SPLIT_CAR, splitAsShown, splitJob } from './testSplit'

/**
 * With 8.1% a total of 1081 is 1000 net and 81 VAT, which keeps the company examples easy to
 * follow.
 */
const CH: AppSettings = { region: 'CH', vatRate: 8.1, mietfahrzeug: { enabled: true } }
freshBillingForEachTest(CH)

/** To the next questions. */
const answerWith = (answer: boolean) => vi.spyOn(confirm, 'showConfirm').mockResolvedValue(answer)

/**
 * Left undefined when there is no total, so that a missing one fails a comparison instead of
 * passing as 0.
 */
const grossOf = ({ totals }: InvoiceRecord) => totals?.gross
const sumOfLines = ({ lines = [] }: InvoiceRecord) =>
  sum(lines.map(({ amount }) => numberOrZero(amount)))

const COMPANY = { vatMode: 'company_full_deduction' } as const
/**
 * The amount is missing here: each test that spreads this adds its own workshopAbsorptionValue.
 */
const ABSORB = { deductibleMode: 'partial_absorb', workshopAbsorptionType: 'fixed' } as const

// In the fourth row the insurer pays 1000 - 200 for the repair and 300 net for the car, so 1100.
// The customer pays 200 - 50 of the deductible, 81 VAT of the repair and 24.30 of the car: 255.30.
// Together with the 50 given away that makes 1081 + 324.30. In the last row the deductible is
// given away whole, and the customer's bill is the car alone.
test.each<[string, number, Parameters<typeof orderSplit>, (number | string)[]]>([
  ['private', 1500, [{ selbstbehalt: 500 }], ['RE-001A', 1000, 'RE-001B', 500]],
  ['nothing to pay for the customer', 1500, [{}], ['RE-001', 1500]],
  ['company', 1081, [{ ...COMPANY, selbstbehalt: 200 }], ['RE-001A', 800, 'RE-001B', 281]],
  [
    'company, 50 given away, a car that the insurer pays',
    1081,
    [{ ...COMPANY, ...ABSORB, workshopAbsorptionValue: 50, selbstbehalt: 200 }, 'insurance'],
    ['RE-001A', 1100, 'RE-001B', 255.3],
  ],
  [
    'all given away, a car that the customer pays',
    1500,
    [{ selbstbehalt: 500, deductibleMode: 'full_absorb' }, 'customer'],
    ['RE-001A', 1000, 'RE-001B', 324.3],
  ],
])('%s', async (_, total, chosen, bills) => {
  await db.estimates.add(splitJob(total))
  await db.rentalAgreements.add(SPLIT_CAR)
  const halves = await splitAsShown(...chosen)
  // A pair shares its number and differs by the letter; a single bill has none. Comparing the flat
  // list also checks how many bills there are and their order.
  expect(halves.flatMap((half) => [half.invoiceNumber, grossOf(half)])).toEqual(bills)
  // The total is stored beside the lines, so both could drift apart. The tolerance is for float
  // sums, not for a missing coin.
  for (const half of halves) expect(sumOfLines(half)).toBeCloseTo(grossOf(half) ?? 0, 6)
  expect(await db.estimates.get('job')).toMatchObject({
    invoiceId: halves[0]?.id,
    status: 'Erledigt',
  })
  const facts = await readSplitFacts('job')
  expect(facts.billing.state).toBe('billed')
  expect(facts.insuranceCase).toMatchObject({
    insuranceInvoiceId: halves[0]?.id,
    splitSnapshot: { insuranceAmount: bills[1] },
  })
  // The car is stored in each row of the table, but billed just where a second argument names who
  // pays it. Otherwise its agreement has to stay free.
  const { invoiceId } = (await db.rentalAgreements.get('car')) ?? {}
  expect(Boolean(invoiceId)).toBe(chosen.length > 1)
})

test('a workshop without VAT asks nobody for any', async () => {
  // The second argument replaces the whole settings state instead of merging into it. With no VAT
  // the customer owes the bare deductible of 200, although the company mode is chosen.
  useSettings.setState({ ...CH, mwstPflichtig: false }, true)
  await db.estimates.add(splitJob(1000))
  const halves = await splitAsShown({ ...COMPANY, selbstbehalt: 200 })
  expect(halves.map(grossOf)).toEqual([800, 200])
})

/** What insurer and customer owe by now. */
async function readOwed(bills: readonly InvoiceRecord[]) {
  // The whole list is read again on each call, because credit notes are invoices of their own and
  // computeInvoiceBalance needs them to lower what is open. A bill that is gone or cancelled
  // counts as 0.
  const invoices = await estimateRepo.listInvoices()
  return bills.map(({ id }) => {
    const now = invoices.find((invoice) => invoice.id === id)
    return now && !isInvoiceCancelled(now) ? computeInvoiceBalance(now, invoices).outstanding : 0
  })
}

test('a split through its life, until the job is free again', async () => {
  await db.estimates.add(splitJob(1081))
  const choices = { ...COMPANY, ...ABSORB, workshopAbsorptionValue: 50, selbstbehalt: 200 }
  const bills = await splitAsShown(choices)
  const [insurance = { id: '' }, customer = { id: '' }] = bills
  // The customer owes 200 - 50 + 81 = 231; the 50 are asked of nobody.
  expect(await readOwed(bills)).toEqual([800, 231])
  // Issued halves must not follow a new price of the job. The refusal comes back as a text, it is
  // not thrown.
  await db.estimates.update('job', { totalCHF: 1200 })
  expect(await recalculateLinkedInvoice(insurance.id)).toContain('RE-001A wurde NICHT')
  expect(await readOwed(bills)).toEqual([800, 231])
  await createCreditNote(customer.id, { reason: 'Kulanz' })
  expect(await readOwed(bills)).toEqual([800, 0])
  // A partial credit leaves the rest open: 800 - 100.
  await createCreditNote(insurance.id, { reason: 'Kürzung', partialGross: 100 })
  expect(await readOwed(bills)).toEqual([700, 0])

  // Cancelling one half takes the other with it, so the insurer's remaining 700 fall to 0 too.
  // Then the job has lost its link and its case is open again.
  await cancelInvoice(customer.id, 'Falsch', 'nothing')
  expect(await readOwed(bills)).toEqual([0, 0])
  expect((await readSplitFacts('job')).billing).toEqual({ state: 'open' })
  expect(await db.estimates.get('job')).not.toHaveProperty('invoiceId')
  // Company mode and the deductible of 200 are not chosen again, they come from the case that
  // stayed. The price is now 1200, that is 1110.10 net and 89.90 VAT: 1110.10 - 200 = 910.10 for
  // the insurer and 200 + 89.90 = 289.90 for the customer.
  const again = await splitAsShown({ deductibleMode: 'full' })
  expect(await readOwed(again)).toEqual([910.1, 289.9])
  // The second split has to update the row of the case, not add another.
  expect(await db.insurance_workflows.count()).toBe(1)
})

// Each row changes the job or its car after the split was shown and before it is created, and
// names a part of the message that has to come.
test.each<[string, (() => Promise<unknown>) | undefined, string]>([
  ['was billed in another window', () => createInvoiceFromJobs(['job']), 'bereits verrechnet'],
  [
    'was paid on the spot',
    () => db.receipts.add({ id: 'q', receiptNumber: 'QUT-1', rapportId: 'job' }),
    'QUT-1: ',
  ],
  ['has another price by now', () => db.estimates.update('job', { totalCHF: 1600 }), 'geändert'],
  [
    'names no insurer any more',
    () => db.estimates.update('job', { 'estimatePayload.vehicle.insurance': ' ' }),
    'keine Versicherung',
  ],
  [
    'was handed over',
    () => db.estimates.update('job', { transferredTo: { transferId: 't' } }),
    'übergebene',
  ],
  [
    'has a car that is billed by now',
    () => db.rentalAgreements.update('car', { receiptId: 'other' }),
    'nicht mehr verrechenbar',
  ],
])('nothing is stored when the job %s', async (_, meanwhile, message) => {
  await db.estimates.add(splitJob(1500))
  await db.rentalAgreements.add(SPLIT_CAR)
  const shown = await orderSplit({ selbstbehalt: 500 }, 'insurance')
  await meanwhile?.()
  // Counted after the change, since billing the job in another window adds an invoice itself. No
  // case may be left either.
  const before = await db.invoices.count()
  await expect(createSplitInvoices(shown)).rejects.toThrow(message)
  expect([await db.invoices.count(), await db.insurance_workflows.count()]).toEqual([before, 0])
})

test('a deductible that leaves nothing for the insurer is refused with its limit', async () => {
  await db.estimates.add(splitJob(1081))
  // 1050 is below the gross price of 1081 but above the 1000 net that the insurer would pay, and
  // that net is the limit in the message.
  const shown = await orderSplit({ ...COMPANY, selbstbehalt: 1050 })
  await expect(createSplitInvoices(shown)).rejects.toThrow("1'000.00")
  expect(await db.invoices.count()).toBe(0)
})

test('a draft over everything goes with the split, one for other jobs too stays', async () => {
  await db.estimates.add(splitJob(1500))
  // The empty number marks both as drafts. They differ just in their jobs: dropping the second
  // would take away what it bills for the other job.
  const draft = { invoiceNumber: '', invoiceStatus: 'Rechnung erstellt' } as const
  await db.invoices.bulkAdd([
    { ...draft, id: 'whole', jobIds: ['job'] },
    { ...draft, id: 'several', jobIds: ['job', 'other'] },
  ])
  const halves = await splitAsShown({ selbstbehalt: 500 })
  const left = (await db.invoices.toArray()).map(({ id }) => id)
  expect(left.sort()).toEqual([...halves.map(({ id }) => id), 'several'].sort())
})

test('two windows that bill one case make one pair', async () => {
  await db.estimates.add(splitJob(1500))
  const shown = await orderSplit({ selbstbehalt: 500 })
  // Both calls start from the same order before either has stored anything. allSettled waits for
  // the loser too, so that the count is taken when nothing is running any more.
  const runs = await Promise.allSettled([createSplitInvoices(shown), createSplitInvoices(shown)])
  expect(runs.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected'])
  expect(await estimateRepo.listInvoices()).toHaveLength(2)
})

test('of two splits that two devices made, the case goes on with the one that stays', async () => {
  await db.estimates.add(splitJob(1500))
  const first = await splitAsShown({ selbstbehalt: 300, deductibleMode: 'full_absorb' })
  // Setting the first bill aside lets the same database act as the second device, which knows
  // nothing of it. Once it is put back, both splits exist and the case names the second.
  const stored = await db.invoices.toArray()
  await db.invoices.clear()
  const [second] = await splitAsShown({ selbstbehalt: 500, deductibleMode: 'full' })
  await db.invoices.bulkPut(stored)
  expect((await readSplitFacts('job')).billing.insuranceInvoice?.id).toBe(second?.id)

  await cancelInvoice(second?.id ?? '', 'Doppelt', 'nothing')
  const { billing, insuranceCase } = await readSplitFacts('job')
  expect(billing).toMatchObject({ state: 'billed', insuranceInvoice: { id: first[0]?.id } })
  // These figures are read from the first bill itself: 1500 - 1200 leaves 300 given away, and
  // there is no bill for the customer.
  expect(insuranceCase?.splitSnapshot).toMatchObject({
    insuranceAmount: 1200,
    customerAmount: 0,
    workshopAbsorptionAmount: 300,
  })
  expect((await estimateRepo.listCaseStates()).get('job')).toBe('complete')
})

test('the agreement of the car names the half that bills it, also after another device wrote', async () => {
  await db.estimates.add(splitJob(1081))
  await db.rentalAgreements.add(SPLIT_CAR)
  const [insurance] = await splitAsShown({ ...COMPANY, selbstbehalt: 200 }, 'insurance')
  // The first round finds the link intact, the second finds it removed, as if another device had
  // written the agreement without it. Relinking has to end with the same half both times.
  for (const invoiceId of [insurance?.id, undefined]) {
    await db.rentalAgreements.update('car', { invoiceId })
    await relinkRecords(['car'], () => false)
    expect((await db.rentalAgreements.get('car'))?.invoiceId).toBe(insurance?.id)
  }
})

/**
 * Leaves what a split has stored when it breaks off before issuing: two halves without numbers and
 * a job that names no invoice.
 */
async function leaveDrafts() {
  await db.estimates.add(splitJob(1500))
  const bills = await splitAsShown({ selbstbehalt: 500 })
  for (const { id } of bills) await db.invoices.update(id, { invoiceNumber: '' })
  await db.estimates.update('job', { invoiceId: undefined })
  return bills
}

test('a split that broke off is issued later, or thrown away', async () => {
  const [insurance] = await leaveDrafts()
  // A new split is refused while the drafts exist; they would end up beside a second pair.
  const shown = await orderSplit({})
  await expect(createSplitInvoices(shown)).rejects.toThrow('Split-Entwürfe')
  answerWith(true)
  expect(await discardSplitDrafts('job')).toBe(true)
  expect(await db.invoices.count()).toBe(0)
  expect((await readSplitFacts('job')).billing.state).toBe('open')

  // leaveDrafts adds the job under the same id again, which fails while the old one is there.
  await db.estimates.clear()
  const [again] = await leaveDrafts()
  await issueInvoice(again?.id ?? '')
  expect((await readSplitFacts('job')).billing.state).toBe('billed')
  expect(await discardSplitDrafts('job')).toBe(false)
  expect(insurance?.id).not.toBe(again?.id)
})

test('a discount that went for the insurer is named once the customer is to pay', async () => {
  answerWith(true)
  const toast = vi.spyOn(toasts, 'showToast')
  const { estimatePayload, ...job } = splitJob(1500)
  // A flat price of 1500 with 7.5% off makes this a parking job whose discount the first split has
  // to remove.
  const price = { parkPricingMode: 'FLAT', parkFlatPriceCHF: 1500, parkDiscountPercent: 7.5 }
  await db.estimates.add({
    ...job,
    estimatePayload: { ...estimatePayload, ...price, jobType: 'PARKSCHADEN' },
  })
  // The second split finds a job without a discount.
  for (const selbstbehalt of [500, 300]) {
    const [insurance] = await splitAsShown({ selbstbehalt })
    await cancelInvoice(insurance?.id ?? '', 'Falsch', 'nothing')
  }
  // The second split removed nothing, yet the reset still has to know the 7.5% from the first. It
  // fails here if a later split overwrites the remembered discount.
  await resetInsuranceCase('job')
  expect(toast.mock.lastCall?.[0].text).toContain('Der Rabatt von 7,5% bleibt')
})

test('a case begins anew once its bills are cancelled', async () => {
  await db.estimates.add(splitJob(1500))
  const [insurance] = await splitAsShown({ selbstbehalt: 500 })
  // The answer is no to the offer of cancelling, so the bills stand and nothing is reset. The
  // later yes confirms the reset itself.
  answerWith(false)
  expect(await resetInsuranceCase('job')).toBe(false)
  await cancelInvoice(insurance?.id ?? '', 'Falsch', 'nothing')
  answerWith(true)
  expect(await resetInsuranceCase('job')).toBe(true)
  expect(await db.insurance_workflows.count()).toBe(0)
  expect(await db.estimates.get('job')).not.toHaveProperty('selbstbehalt')
})
