/*
 * Plays two programs that share one work folder and checks that neither loses, doubles or mixes up
 * what the other did. openHosts builds a world, the folder and two devices; a test then lets each
 * of them act, cuts one off with isOffline where the case needs it, and calls meet so that both
 * catch up. Time stands still outside of world.run and world.pass, so whatever a program does has
 * to be wrapped in one of them. At the end the tables of both databases are compared, and in the
 * last test the files as well.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { findDoubleBilledRentals } from '../../records/rentals/doubleBilledRentals'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { SubAssignment } from '../../records/types/subAssignment'
import { addDevice, type Device, lookAround, type Week } from './devices'
import { filedTables, findDifferences, readRecordFiles } from './exports'
import { createLedger } from './ledger'
import { createDisk, createWorld, openProgram } from './world'

/**
 * Only the lists from which numbers are counted. A table that is absent counts as an empty one.
 */
type Papers = {
  estimates?: readonly EstimateRecord[]
  receipts?: readonly ReceiptRecord[]
  rentalAgreements?: readonly RentalAgreementRecord[]
  sub_assignments?: readonly SubAssignment[]
}

/**
 * Turns of the last test, 2 unless the environment says otherwise; the time limit grows with them,
 * so 2 turns get 140 seconds.
 */
const TIMES = Number(process.env.ZELVANO_DEVICE_WEEKS ?? 2)
const MINUTE_MS = 60_000

/** Their time is not that of the machine, which may be busy. */
const timeout = 120_000 + TIMES * 10_000

/** Both are about the same customer and car, so that even their folders have one name. */
const newJob = (id: string, reportNumber: string): EstimateRecord => ({
  id,
  reportNumber,
  region: 'CH',
  customerSnapshot: { company: 'Meier AG' },
  estimatePayload: { documentType: 'arbeitsrapport', documentDate: '2026-06-01' },
})

/** All that one of them does at the moment when the other does the same. */
async function work({ name, opened }: Device, turn: number) {
  // One call leaves two estimates and one each of sub assignment, customer, photo, invoice,
  // receipt and rental agreement. The expected counts of the last test rest on this, so a step
  // added here changes them too.
  const { estimateRepo, nextNumber, takeSubPaperNumber } = opened.program
  const { saveCustomer, billJob, settleJob, lendCar } = opened.program
  // The name of the device keeps the ids apart: in turn 0 they are office-0 and hall-0.
  const id = `${name}-${turn}`
  await estimateRepo.save(newJob(id, await nextNumber()))
  const workOrderNumber = await takeSubPaperNumber('workOrder')
  await estimateRepo.saveSubAssignment({ id: `row-${id}`, estimateId: id, workOrderNumber })
  // It is not awaited, so work can end before the customer is stored.
  saveCustomer({ company: id })
  // The photos of both hosts hang on the same job, which therefore has to be known to both before
  // the first turn.
  await estimateRepo.savePhoto({
    id: `photo-${id}`,
    estimateId: 'shared',
    compressedDataUrl: 'data:image/jpeg;base64,/9j/4AAQSkZJRg==',
  })
  await billJob(id)
  // Typed by hand, or given out while they were apart.
  const paid = newJob(`paid-${id}`, `HAND-${turn}`)
  await estimateRepo.save(paid)
  await settleJob(paid.id)
  await lendCar(paid)
}

/**
 * Counts different numbers, not estimates: two jobs with HAND-0 count once.
 */
const countNumbers = ({ estimates = [] }: Papers) =>
  new Set(estimates.map(({ reportNumber }) => reportNumber)).size

/**
 * Two papers without a number would both give undefined and fall together in a set, so its size
 * would come out too small.
 */
const listNumbers = ({ receipts = [], rentalAgreements = [], sub_assignments = [] }: Papers) => [
  ...receipts.map(({ receiptNumber }) => receiptNumber),
  ...rentalAgreements.map(({ rentalNumber }) => rentalNumber),
  ...sub_assignments.map(({ workOrderNumber }) => workOrderNumber),
]

/** Two programs on one folder, each with a clock of its own. */
async function openHosts() {
  const world = createWorld(1)
  // This third program has no folder. It is opened for its createMemoryVaultFs, and end has to
  // close it along with the two devices.
  const server = await openProgram(world, { disk: createDisk(), clockMs: 0 })
  const createFolder = server.program.createMemoryVaultFs
  const folder = createFolder()
  const nothing = () => undefined
  const week: Week = {
    ...{ world, createFolder, log: nothing, watch: nothing },
    ...{ ledger: createLedger(), devices: [], writes: [] },
  }
  for (const name of ['office', 'hall']) {
    // Both get the very same folder object, which is their common ground.
    await addDevice(week, name, folder, async () => 0)
  }
  const [office, hall] = week.devices
  if (!office || !hall) throw new Error('no devices')
  for (const { connection } of week.devices) connection.state.chance = 0
  const end = () => {
    for (const { opened } of [...week.devices, { opened: server }]) opened.end()
  }
  return { world, folder, week, office, hall, end }
}

async function meet({ world, week, office, hall }: Awaited<ReturnType<typeof openHosts>>) {
  // They take turns, with a minute after each look, so that what one writes in answer to the other
  // is seen as well. The office looks three times and the hall twice, in five minutes of world
  // time.
  for (const device of [office, hall, office, hall, office]) {
    await lookAround(week, device)
    await world.pass(MINUTE_MS)
  }
}

test('a replacement car that two hosts bill at once, one of them to the insurer, is shown on both', {
  timeout,
}, async () => {
  const hosts = await openHosts()
  const { world, office, hall, end } = hosts
  const job: EstimateRecord = { ...newJob('job', 'ARB-000'), totalCHF: 1000 }
  job.estimatePayload = {
    ...job.estimatePayload,
    profileId: 'tariff-2040',
    vehicle: { insurance: 'Helvetia' },
  }
  await world.run(office.opened.program.estimateRepo.save(job))
  await world.run(office.opened.program.lendCar(job))
  // The hall needs the job and the loan before it is cut off, or it would have nothing to bill.
  await meet(hosts)
  hall.connection.state.isOffline = true
  await world.run(office.opened.program.billJob('job'))
  await world.run(hall.opened.program.splitBill('job', 'insurance'))
  hall.connection.state.isOffline = false
  await meet(hosts)
  for (const { opened } of [office, hall]) {
    const { invoices = [] }: { invoices?: readonly InvoiceRecord[] } = await world.run(
      opened.program.readAll(),
    )
    expect(invoices).toHaveLength(3)
    // toMatchObject holds arrays to their exact length: there must be one finding, and it must
    // name two bills.
    expect(findDoubleBilledRentals(invoices, [])).toMatchObject([{ bills: [{}, {}] }])
  }
  end()
})

test('an invoice that two hosts give the same new number while they are apart asks nobody when it was issued', {
  timeout,
}, async () => {
  const hosts = await openHosts()
  const { world, office, hall, end } = hosts
  await world.run(office.opened.program.estimateRepo.save(newJob('job', 'ARB-000')))
  const bill = await world.run(office.opened.program.billJob('job'))
  // Both must hold the invoice before they part, since each of them renumbers it by its id.
  await meet(hosts)
  hall.connection.state.isOffline = true
  const numbers: unknown[] = []
  for (const { opened } of [office, hall]) {
    const invoice = opened.program.renumberDuplicateInvoice(bill?.invoice.id ?? '')
    numbers.push((await world.run(invoice)).invoiceNumber)
    await world.pass(MINUTE_MS)
  }
  hall.connection.state.isOffline = false
  await meet(hosts)
  // Makes sure that the clash took place; with two different numbers the check below would prove
  // nothing.
  expect(new Set(numbers).size).toBe(1)
  for (const { opened } of [office, hall]) {
    expect(await world.run(opened.program.listOpenQuestions())).toEqual([])
  }
  end()
})

test('two hosts that do the same at once both keep all of it, also under one number', {
  timeout,
}, async () => {
  const hosts = await openHosts()
  const { world, folder, week, office, hall, end } = hosts
  await world.run(office.opened.program.estimateRepo.save(newJob('shared', 'ARB-000')))
  await world.pass(MINUTE_MS)
  // Brings the shared job to the hall before both add photos to it.
  await lookAround(week, hall)

  for (let turn = 0; turn < TIMES; turn += 1) {
    // One run for both, so that their steps interleave; two runs in a row would let one finish
    // before the other starts.
    await world.run(Promise.all([work(office, turn), work(hall, turn)]))
    await world.pass(world.random() * MINUTE_MS)
    // First after turn 4, so with the usual 2 turns they look around only in meet.
    if (turn % 5 === 4) for (const device of week.devices) await lookAround(week, device)
  }
  await meet(hosts)

  const tables = await world.run(office.opened.program.readAll())
  const counts = Object.entries(tables).map(([name, rows]) => [name, rows.length])
  // With 2 turns that is 2 hosts × 2 turns × 2 jobs and the shared one, 9 estimates, and 4 rows in
  // each other table.
  expect(Object.fromEntries(counts)).toMatchObject({
    estimates: 4 * TIMES + 1,
    sub_assignments: 2 * TIMES,
    customers: 2 * TIMES,
    photos: 2 * TIMES,
    invoices: 2 * TIMES,
    receipts: 2 * TIMES,
    rentalAgreements: 2 * TIMES,
  })
  // Only those typed by hand are shared.
  expect(countNumbers(tables)).toBe(3 * TIMES + 1)
  // None of them stands on the papers of two customers.
  expect(new Set(listNumbers(tables)).size).toBe(6 * TIMES)
  // First the two databases are held against each other, then the rows of the office against the
  // files in the folder.
  const others = { name: 'hall', tables: await world.run(hall.opened.program.readAll()) }
  expect(findDifferences([{ name: 'office', tables }, others])).toEqual([])
  const files = { name: 'files', tables: await readRecordFiles(folder) }
  expect(findDifferences([{ name: 'rows', tables: filedTables(tables) }, files])).toEqual([])
  end()
})
