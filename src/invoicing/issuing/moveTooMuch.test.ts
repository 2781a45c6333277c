/*
 * Checks that money paid on a bill is neither lost nor doubled when the bill is cancelled and its
 * cars are billed anew. The tests run the real billing steps on an in-memory database, with
 * dialogs and toasts replaced, and read the balances back from what is stored. One test plays
 * random steps and compares the money received with its own count; the others trace fixed cases
 * with cars at 700. The order of steps matters, since a new bill takes over what the bills before
 * it have too much.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import { balanceInvoices } from '../../records/invoices/invoiceBalance'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { listCounting, listTogether } from '../../records/invoices/payments'
import { createRandom } from '../../records/merging/weeks/createRandom'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { showToast } from '../../ui/toasts'

import { updateInvoiceStatus } from '../changeInvoiceStatus'
import { createInvoiceFromJobs } from '../fromJobs/createInvoice'
import { getLatestPaymentDay, recordPayment, removePayment } from '../payments/recordPayment'
import { splitJob } from '../split/testSplit'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { createCreditNote } from '../takingBack/createCreditNote'
import { freshBillingForEachTest } from '../testBilling'

// Questions are answered with yes, so that billing and cancelling run through without a user.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: async () => true }))
vi.mock('../../dialogs/notice', () => ({ showAlert: () => undefined }))
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })

const CARS = ['red', 'blue', 'green', 'white']

/**
 * Puts the four cars by fixed ids, so a test can name them and a second call overwrites them.
 */
const addCars = (price = (_: string) => 700) =>
  db.estimates.bulkPut(CARS.map((id) => ({ ...splitJob(price(id)), id, reportNumber: id })))

/**
 * Balances are worked out over all invoices together, credit notes included, and the notes are
 * dropped only afterwards: they change what a bill has left but are no bills themselves.
 */
async function readBills() {
  const invoices = await estimateRepo.listInvoices()
  const balances = balanceInvoices(invoices, 'CH')
  return invoices
    .filter((invoice) => !isCreditNote(invoice))
    .flatMap((invoice) => {
      const balance = balances.get(invoice.id)
      return balance ? { id: invoice.id, invoice, balance } : []
    })
}

/**
 * Reads the bill anew, because recordPayment takes a balance and an older one could be out of
 * date. An unknown id pays nothing.
 */
async function pay(id: string, amount: number, day = '2026-03-01') {
  const owed = (await readBills()).find((bill) => bill.id === id)
  if (owed) await recordPayment(owed, { amount, day })
}

const bill = async (...cars: string[]) => (await createInvoiceFromJobs(cars))?.id ?? ''
const cancel = (id: string) => cancelInvoice(id, 'Eine Rechnung je Wagen', 'nothing')
/**
 * Above zero is still owed, below zero is too much: a bill of 700 with 2100 paid gives -1400.
 */
const readRest = async (id: string) =>
  (await readBills()).find((one) => one.id === id)?.balance.outstanding

const ROUNDS = Number(process.env.ZELVANO_GARAGES ?? 4)

/** Gives what went wrong, which is to be nothing. */
async function playGarage(seed: number) {
  // The choices in a round come from this one generator, so the seed in a failure is enough to
  // play the round again.
  const random = createRandom(seed)
  // Gives undefined for an empty list, which the actions use to skip their step.
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)]
  const steps: string[] = []
  let paid = 0
  /** What comes in on that day may be what was given back, and without it nothing had to be. */
  let isGivenBack = false
  await Promise.all([db.invoices.clear(), db.estimates.clear()])
  await addCars(() => 100 + Math.floor(random() * 900))

  // A negative amount on any bill is wrong even if the sum is right. Then the list itself is
  // returned, which equals no number, so the comparison fails and the failure shows the amounts.
  async function readReceived() {
    const received = (await readBills()).map(({ balance }) => balance.received)
    return received.some((amount) => amount < 0) ? received : round2(sum(received))
  }
  // The functions have names because the list of steps prints them.
  const actions = [
    async function billCars(bills: Awaited<ReturnType<typeof readBills>>) {
      const billed = bills.flatMap(({ invoice }) =>
        isInvoiceCancelled(invoice) ? [] : (invoice.jobIds ?? []),
      )
      // Cars on a cancelled bill are free again; the others must not be billed twice.
      const free = CARS.filter((id) => !billed.includes(id))
      const chosen = free.filter(() => random() < 0.4)
      if (chosen.length > 0) await bill(...chosen)
    },
    async function receive(bills: Awaited<ReturnType<typeof readBills>>) {
      const one = pick(bills.filter(({ invoice }) => !isInvoiceCancelled(invoice)))
      if (!one) return
      // 1.2 pays a fifth too much, -0.2 pays some back. For a bill of 500 that is 600 or -100.
      // Once a credit note was paid out, the exact and the negative part are left out.
      const part = pick(isGivenBack ? [0.5, 1.2] : [0.5, 1, 1.2, -0.2]) ?? 1
      const amount = round2(one.balance.invoiced * part)
      await pay(one.id, amount, isGivenBack ? getLatestPaymentDay() : undefined)
      paid += amount
    },
    async function takeOut(bills: Awaited<ReturnType<typeof readBills>>) {
      const one = pick(bills)
      const payment = one && pick(listCounting(one.invoice))
      if (!payment || isGivenBack) return
      await removePayment(one.id, payment.id)
      // An entry that belongs with another was only moved between bills, so taking it out leaves
      // the sum as it was. One that stands alone was money that came in, and the count drops with
      // it.
      if (listTogether(payment.id).length === 1) paid -= payment.amount
    },
    async function cancelBill(bills: Awaited<ReturnType<typeof readBills>>) {
      const one = pick(bills.filter(({ invoice }) => !isInvoiceCancelled(invoice)))
      if (one) await cancel(one.id)
    },
    async function credit(bills: Awaited<ReturnType<typeof readBills>>) {
      const one = pick(bills.filter(({ invoice }) => !isInvoiceCancelled(invoice)))
      if (!one || random() < 0.5) return
      const note = await createCreditNote(one.id, { reason: 'Rabatt', partialGross: 50 })
      if (random() < 0.5) return
      // Set before the status changes, so it also holds if that step is refused halfway.
      isGivenBack = true
      const before = Number(await readReceived())
      await updateInvoiceStatus(note.id, 'Gutschrift bezahlt')
      const returned = round2(before - Number(await readReceived()))
      // Less than the 50 of the note may go back, so the count follows what was measured. The
      // error is caught by the loop below, but as the count then stays unchanged, the comparison
      // there still fails.
      if (returned < 0 || returned > 50) throw new Error(`${returned} went back`)
      paid -= returned
    },
  ]
  const collective = await bill(...CARS.slice(0, pick([2, 3, 4])))
  const [{ balance } = { balance: { invoiced: 0 } }] = await readBills()
  // The collective bill is paid at 70 %, in full or at 120 %, with full payment twice as likely as
  // either of the others.
  paid = round2(balance.invoiced * (pick([0.7, 1, 1, 1.2]) ?? 1))
  await pay(collective, paid)
  await cancel(collective)
  for (let step = 0; step < 14; step += 1) {
    const bills = await readBills()
    // Ten entries in all: billing stands four times, receiving and taking out twice, cancelling
    // and crediting once.
    const act = pick([...actions, ...actions.slice(0, 3), actions[0], actions[0]])
    let refused = ''
    // A refusal is allowed and just noted with the step; the sums have to be right after it too.
    await act?.(bills).catch((error: Error) => {
      refused = error.message
    })
    steps.push(`${act?.name} ${refused}`)
    const received = await readReceived()
    // Linking the cars again must not change the money, so the sum is read before and after.
    await relinkRecords(CARS, () => false)
    const relinked = await readReceived()
    if (received !== round2(paid) || relinked !== received) {
      return { seed, steps, paid: round2(paid), received, relinked }
    }
  }
  return undefined
}

// No retry, because it would draw other seeds and could hide a failure. Four rounds get 60,000 + 4
// × 2000 = 68,000 ms.
test('whatever is billed, paid and cancelled for four cars of a garage, all that counts is what was paid', {
  retry: 0,
  timeout: 60_000 + ROUNDS * 2000,
}, async () => {
  // Each run starts at another seed, and the failing one is part of the returned result.
  const first = Math.floor(Math.random() * 2 ** 31)
  for (let seed = first; seed < first + ROUNDS; seed += 1) {
    expect(await playGarage(seed)).toBeUndefined()
  }
})

test('money for a collective bill pays one bill a car, also where the first one is billed anew', async () => {
  await addCars()
  const collective = await bill('red', 'blue', 'green')
  await pay(collective, 2100)
  await cancel(collective)
  const red = await bill('red')
  // The first new bill takes all of the 2100 and keeps 1400 too much, until the blue one takes 700
  // of it.
  expect(await readRest(red)).toBe(-1400)
  const blue = await bill('blue')
  expect([await readRest(red), await readRest(blue)]).toEqual([-700, 0])
  expect(vi.mocked(showToast).mock.calls.flatMap(([{ text }]) => text)).toContainEqual(
    expect.stringContaining('700.00 gilt nun'),
  )
  // The cancelled red bill still holds 1400, its own 700 and 700 too much. Green takes one part
  // and the new red bill the other.
  await cancel(red)
  const green = await bill('green')
  const again = await bill('red')
  expect([await readRest(green), await readRest(again)]).toEqual([0, 0])
})

test('what was moved goes back with both entries, unless it was paid back since', async () => {
  await addCars()
  const collective = await bill('red', 'blue')
  await pay(collective, 1400)
  await cancel(collective)
  const red = await bill('red')
  const blue = await bill('blue')
  const listRests = async () => [await readRest(red), await readRest(blue)]
  const findMoved = async (id: string) =>
    listCounting((await estimateRepo.getInvoice(id)) ?? { id }).at(-1)?.id ?? ''
  // Kept before the repayment below, as findMoved gives the last entry and that will then be the
  // repayment.
  const moved = await findMoved(blue)
  const { invoice: paid } = (await readBills()).find(({ id }) => id === red) ?? {}
  const first = paid?.payments?.find(({ amount }) => amount === 1400)?.id ?? ''
  // Half of the 1400 has gone on to the blue bill, so the payment can't be taken out while the
  // move stands.
  await expect(removePayment(red, first)).rejects.toThrow(`bei ${paid?.invoiceNumber} `)
  await pay(blue, -100)
  // Blue has paid back 100 of the moved 700, so undoing the move from the red side is refused and
  // blue stays at 100 owed.
  await expect(removePayment(red, await findMoved(red))).rejects.toThrow('bei RE-003 ')
  expect(await listRests()).toEqual([0, 100])
  // The repayment goes first, then the move, and both bills are back at 1400 on red and nothing on
  // blue.
  await removePayment(blue, await findMoved(blue))
  await removePayment(blue, moved)
  expect(await listRests()).toEqual([-700, 700])
  await cancel(blue)
  const again = await bill('blue')
  expect([await readRest(red), await readRest(again)]).toEqual([0, 0])
  // Another device has deleted the bill: the money is still there.
  await db.invoices.delete(again)
  // The delete above goes straight to the database, so the links have to be renewed by hand. Red
  // then has its 700 too much again.
  await relinkRecords([again, 'blue'], () => true)
  expect(await readRest(red)).toBe(-700)
})

test('a principal who has paid for two cars together owes nothing for each of them', async () => {
  const subJobOrigin = {
    ...{ auftraggeberId: 4, senderCompany: 'Beulen AG', senderTax: { region: 'CH' } },
    assignmentTerms: { currency: 'CHF', paymentModel: { type: 'fixed', fixedAmount: 425 } },
  } as const
  await db.estimates.bulkPut(
    ['red', 'blue'].map((id) => ({ ...splitJob(700, { subJobOrigin }), id, reportNumber: id })),
  )
  const collective = await bill('red', 'blue')
  const owed = (await readRest(collective)) ?? 0
  // Two fixed fees of 425 make 850. What is owed is read from the bill and paid exactly, so a rest
  // on a single bill would come from the split.
  expect(owed).toBeGreaterThan(850)
  await pay(collective, owed)
  await cancel(collective)
  const bills = [await bill('red'), await bill('blue')]
  expect(await Promise.all(bills.map(readRest))).toEqual([0, 0])
})

test('who gets all of a collective bill back after its cars were billed anew owes each of them', async () => {
  await addCars()
  const collective = await bill('red', 'blue')
  await pay(collective, 1400)
  // Without a partial amount, and made while the collective bill still stands.
  const note = await createCreditNote(collective, { reason: 'Eine Rechnung je Wagen' })
  await cancel(collective)
  const bills = [await bill('red'), await bill('blue')]
  const listRests = () => Promise.all(bills.map(readRest))
  expect(await listRests()).toEqual([0, 0])
  // An unpaid note moves no money. Once it is paid out, the 1400 are gone and both new bills are
  // open with 700.
  await updateInvoiceStatus(note.id, 'Gutschrift bezahlt')
  expect(await listRests()).toEqual([700, 700])
  // Taking the status back has to restore the money, and paying once more has to take it away by
  // the same amount, not twice.
  await updateInvoiceStatus(note.id, 'Gutschrift zugestellt')
  expect(await listRests()).toEqual([0, 0])
  await updateInvoiceStatus(note.id, 'Gutschrift bezahlt')
  expect(await listRests()).toEqual([700, 700])
})
