/*
 * Lets two devices work on the same records and checks what each of them holds once both have met
 * in one work folder kept in memory. An edit goes into a device's own storage through `run`,
 * `write` carries it into the folder, and `scan` takes in what lies there. The order of these
 * calls is what a test is about: two edits without a scan between them are made by devices that
 * don't know of each other. Each test starts with one job that both have, and most of them end
 * with `meet`, after which the devices have to agree.
 */
import 'fake-indexeddb/auto'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { markJobInvoiced } from '../../records/invoices/jobInvoiceLinks'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { isWorthAsking } from '../questions/attachedQuestion'
import { createTestDevice, type TestDevice } from '../testing/testDevices'

let a: TestDevice
let b: TestDevice
let fs: VaultFs

// Vitest lifts this above the imports, so code that pauses through this module goes on at once and
// no test sits out a real delay.
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))

// Both devices are made once and outlive the single test. What is new for each test is the folder,
// which `begin` hands to them.
beforeAll(async () => {
  a = await createTestDevice('pdr-office')
  b = await createTestDevice('pdr-hall')
}, 60_000)

/**
 * Customer, number, vehicle and plate are found again in the path of the job's folder, 2026/Meier
 * AG/ARB-7 VW Golf - ZH 1, which tests below spell out. Whoever changes one of these values here
 * has to change those paths too.
 */
const JOB: EstimateRecord = {
  id: 'job',
  reportNumber: 'ARB-7',
  status: 'Neu',
  customerSnapshot: { company: 'Meier AG' },
  estimatePayload: {
    documentDate: '2026-06-01',
    documentType: 'arbeitsrapport',
    vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
  },
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  for (const device of [a, b]) await device.begin(fs)
  await a.run(({ estimateRepo }) => estimateRepo.save(JOB))
  await a.write()
  // The scan of b takes the job in. The second one of a lets it see the folder as b has left it,
  // so that a test begins with both at rest.
  for (const device of [a, b, a]) await device.scan()
})

const jobOf = (device: TestDevice) => device.run(({ estimateRepo }) => estimateRepo.get('job'))

test('a job of one device is there on the other', async () => {
  expect(await jobOf(b)).toMatchObject({ reportNumber: 'ARB-7', status: 'Neu' })
})

/**
 * Edits the job as this device has it stored. No write follows here: the test decides when the
 * other device can learn of it.
 */
const change = (device: TestDevice, edit: (job: EstimateRecord) => EstimateRecord) =>
  device.run(({ estimateRepo }) => estimateRepo.change('job', edit))

/**
 * Merges one level deep: an entry that is given replaces the old one whole. A list of panels takes
 * the place of the list before, and a vehicle given here would lose its make and model.
 */
const withEntries = (entries: object) => (job: EstimateRecord) => ({
  ...job,
  estimatePayload: { ...job.estimatePayload, ...entries },
})

/**
 * Keeps make and model by spreading the vehicle as well. As the plate is part of the folder's
 * name, this edit also moves the job: from "ARB-7 VW Golf - ZH 1" to "ARB-7 VW Golf - ZH 2", for
 * example.
 */
const withPlate = (licensePlate: string) => (job: EstimateRecord) => ({
  ...job,
  estimatePayload: {
    ...job.estimatePayload,
    vehicle: { ...job.estimatePayload?.vehicle, licensePlate },
  },
})

/** Everybody comes home. The last round has nothing left to write. */
async function meet() {
  // Both write before either scans, so b comes upon the file of a while writing its own, and a
  // conflict can already be merged there.
  for (const device of [a, b]) await device.write()
  // Two rounds, since what the first scan of one device settles has to be taken in by the other
  // one, and the answer to that by the first.
  for (const device of [b, a, b, a]) await device.scan()
  // The spy is set only now, so it counts the forced round alone. It lets the writes through. A
  // record file among them would mean that the devices still correct each other and might do so
  // without end.
  const write = vi.spyOn(fs, 'writeVaultFile')
  for (const device of [a, b]) await device.scan({ isForced: true })
  const paths = write.mock.calls.map(([{ relativePath }]) => relativePath)
  expect(paths.filter((path) => path.endsWith('_record.json'))).toEqual([])
  // A test may meet several times, and a spy left in place would bring its old calls into the next
  // count.
  write.mockRestore()
}

const questionsOn = async (device: TestDevice) =>
  (await device.run(({ listOpenQuestions }) => listOpenQuestions())).map(({ part }) => part)

// The two edits touch different fields, one at the top of the record and one deep in its payload.
// Were the record taken whole from one device, either the status or the name would be lost. As
// nothing contradicts, nobody is asked.
test('different fields of one job, changed on two devices, are both in it', async () => {
  await change(a, (job) => ({ ...job, status: 'Erledigt' }))
  await change(b, withEntries({ panels: [{ id: 'hood', techniker: 'Luca' }] }))
  await meet()
  for (const device of [a, b]) {
    const job = await jobOf(device)
    expect([job?.status, job?.estimatePayload?.panels?.[0]?.techniker]).toEqual([
      'Erledigt',
      'Luca',
    ])
    expect(await questionsOn(device)).toEqual([])
  }
})

// Here b merges during its own write, when it finds "Erledigt" in the folder. The scan after it
// has to report this all the same, with the status before and after, or the person at b would see
// the job change without a word.
test('what another device has changed is told also where it was merged while this one wrote', async () => {
  await change(a, (job) => ({ ...job, status: 'Erledigt' }))
  await a.write()
  await change(b, withPlate('ZH 2'))
  await b.write()
  expect(await b.scan()).toMatchObject({
    conflictsMerged: 1,
    replacedSnapshots: [
      { id: 'job', previous: { status: 'Neu' }, taken: { status: 'Erledigt' }, wasConflict: true },
    ],
  })
  // The report is handed out once; a second scan doesn't repeat it.
  expect((await b.scan()).replacedSnapshots).toEqual([])
})

test('of two licence plates one stands on both devices, and somebody is asked', async () => {
  await change(a, withPlate('ZH 12345'))
  await change(b, withPlate('ZH 12354'))
  await meet()
  const plates = [await jobOf(a), await jobOf(b)].map(
    (job) => job?.estimatePayload?.vehicle?.licensePlate,
  )
  // Which plate wins is left open. What counts is that both devices show the same one.
  expect(new Set(plates).size).toBe(1)
  // The question may come up on either device, depending on where the merge took place, so both
  // lists are looked through together.
  const asked = [...(await questionsOn(a)), ...(await questionsOn(b))]
  expect(asked).toContain('vehicle.licensePlate')
})

test('a photo that one device deleted is gone, the one that another added is there', async () => {
  const add = (device: TestDevice, ...ids: string[]) =>
    device.run(({ estimateRepo }) =>
      estimateRepo.bulkSavePhotos(
        ids.map((id) => ({ id, estimateId: 'job', contentHash: `hash ${id}` })),
      ),
    )
  await add(a, '1', '2', '3')
  // Photo 2 has to be known to b before a deletes it. Otherwise b would never have had it, and its
  // absence at the end would prove nothing about the deletion. From 1, 2, 3 without 2 and with 4
  // come 1, 3, 4.
  await meet()
  await a.run(({ estimateRepo }) => estimateRepo.deletePhoto('2'))
  await add(b, '4')
  await meet()
  for (const device of [a, b]) {
    const photos = await device.run((modules) => modules.estimateRepo.getPhotosForEstimate('job'))
    expect(photos.map(({ contentHash }) => contentHash).sort()).toEqual([
      'hash 1',
      'hash 3',
      'hash 4',
    ])
  }
})

test('a photo that one device has turned is the turned one everywhere, whatever another one changed meanwhile', async () => {
  // The stored row is spread over the id and the job, and the turn over that. The first call finds
  // no row and creates one; later calls keep what is stored and replace only the hash and the time
  // of the turn.
  const put = (device: TestDevice, turned: object = {}) =>
    device.run(async ({ estimateRepo }) => {
      const [stored] = await estimateRepo.getPhotosForEstimate('job')
      await estimateRepo.savePhoto({ id: 'roof', estimateId: 'job', ...stored, ...turned })
    })
  const hashOn = async (device: TestDevice) =>
    (await device.run((modules) => modules.estimateRepo.getPhotosForEstimate('job')))[0]
      ?.contentHash
  await put(a, { contentHash: 'lying' })
  await meet()
  // Its row is stored after the job, which the folder may have by then.
  await change(b, withEntries({ notiz: 'Halle' }))
  await b.write()
  await a.scan()
  await put(b, { contentHash: 'upright', turnedAt: '2026-06-01T10:00:00.000Z' })
  await meet()
  expect([await hashOn(a), await hashOn(b)]).toEqual(['upright', 'upright'])

  await put(b, { contentHash: 'head over heels', turnedAt: '2026-06-01T11:00:00.000Z' })
  // The job is changed twice on a while b turns the photo once. More changes to the job must not
  // bring back the photo as a still has it, "upright".
  for (const plate of ['ZH 2', 'ZH 3']) await change(a, withPlate(plate))
  await meet()
  expect([await hashOn(a), await hashOn(b)]).toEqual(['head over heels', 'head over heels'])

  // Of two turns one stands, and a time is no question for anybody.
  await put(a, { contentHash: 'left', turnedAt: '2026-06-01T12:00:00.000Z' })
  await put(b, { contentHash: 'right', turnedAt: '2026-06-01T12:00:01.000Z' })
  await meet()
  expect(await hashOn(a)).toBe(await hashOn(b))
  for (const device of [a, b]) {
    const questions = await device.run(({ listOpenQuestions }) => listOpenQuestions())
    // An open question may be stored without being worth anybody's time, so the list is filtered
    // before it is compared with nothing.
    expect(questions.filter(isWorthAsking)).toEqual([])
  }
})

const deleteJob = (device: TestDevice) =>
  device.run(({ estimateRepo }) => estimateRepo.remove('job'))

test('a computer that was put back to an earlier state finds what it has written since', async () => {
  const readTables = () =>
    a.run(({ db }) =>
      Promise.all(
        db.tables.map(async ({ name }) => ({ name, rows: await db.table(name).toArray() })),
      ),
    )
  await a.scan()
  // The copy holds the job as "Neu" and knows nothing of "new". It is taken from all tables, so
  // that what the device remembers about the folder goes back together with the records.
  const before = await readTables()
  await change(a, (job) => ({ ...job, status: 'Erledigt' }))
  await a.run(({ estimateRepo }) => estimateRepo.save({ ...JOB, id: 'new', reportNumber: 'ARB-8' }))
  await a.write()
  await a.scan()
  for (const { name, rows } of before) {
    // Emptied first, as bulkPut only adds and replaces: the row of "new" would otherwise survive
    // the way back.
    await a.run(({ db }) => db.table(name).clear())
    await a.run(({ db }) => db.table(name).bulkPut(rows))
  }
  // The folder is ahead of the device now. The job has to come back as "Erledigt" instead of being
  // overwritten with the older "Neu", and "new" must not pass for deleted because its row is
  // missing here.
  await a.scan({ isLaunch: true })
  const jobs = await a.run(({ estimateRepo }) => estimateRepo.list())
  expect(jobs.map(({ id, status }) => `${id} ${status}`).sort()).toEqual([
    'job Erledigt',
    'new Neu',
  ])
})

test('a deleted job is gone everywhere, whatever the clocks say', async () => {
  await deleteJob(a)
  await a.write()
  // Only the date is moved, an hour back, so for b the deletion lies in the future. Whoever
  // compared the times of the two devices would get the order wrong; the deletion has to be
  // applied all the same.
  vi.setSystemTime(Date.now() - 3_600_000)
  const { tombstonesApplied } = await b.scan()
  vi.useRealTimers()
  await meet()
  expect([tombstonesApplied, await jobOf(a), await jobOf(b)]).toEqual([1, undefined, undefined])
})

test('a deleted job that somebody went on with stays, with its photos, and people are told once', async () => {
  await a.run(({ estimateRepo }) => estimateRepo.savePhoto({ id: '1', estimateId: 'job' }))
  await meet()
  await deleteJob(a)
  await a.write()
  await a.scan()
  await change(b, withEntries({ panels: [{ id: 'hood' }] }))
  // The edit of b was made without knowledge of the deletion, so the job outlives it. This is told
  // on b, which kept the job, and below also on a, which had deleted it.
  const { outlivedDeletions } = await b.scan()
  expect(outlivedDeletions).toEqual([{ kind: 'estimate', id: 'job', label: 'ARB-7' }])
  await b.write()
  expect((await a.scan()).outlivedDeletions).toEqual(outlivedDeletions)
  await meet()
  // Even a forced scan, which goes through everything again, must not tell it a second time.
  expect((await b.scan({ isForced: true })).outlivedDeletions).toEqual([])
  for (const device of [a, b]) {
    expect((await jobOf(device))?.estimatePayload?.panels).toHaveLength(1)
    const photos = await device.run((modules) => modules.estimateRepo.getPhotosForEstimate('job'))
    expect(photos).toHaveLength(1)
  }
})

const BILL: InvoiceRecord = {
  id: 'bill a',
  invoiceNumber: 'RE-007',
  invoiceStatus: 'Rechnung erstellt',
  jobIds: ['job'],
  customerName: 'Meier AG',
  customerSnapshot: { company: 'Meier AG' },
  lines: [{ description: 'Hagel' }],
  totals: { gross: 100 },
}

/**
 * Invoice and job point at each other, through `jobIds` on one side and `invoiceId` on the other.
 * Both rows are set, since tests below check the side of the job as well.
 */
const bill = (device: TestDevice, invoice: InvoiceRecord) =>
  device.run(async ({ estimateRepo }) => {
    await estimateRepo.saveInvoice(invoice)
    await estimateRepo.change('job', (job) => markJobInvoiced(job, invoice))
  })

const invoicesOn = (device: TestDevice) =>
  device.run(({ estimateRepo }) => estimateRepo.listInvoices())

test('a job that two devices bill under one number has both invoices everywhere', async () => {
  await bill(a, BILL)
  await bill(b, { ...BILL, id: 'bill b' })
  await meet()
  for (const device of [a, b]) {
    const numbers = (await invoicesOn(device)).map(({ id, invoiceNumber }) => [id, invoiceNumber])
    expect(numbers.sort()).toEqual([
      ['bill a', 'RE-007'],
      ['bill b', 'RE-007'],
    ])
  }
  // The job can name only one of the two invoices. Which one is open, but the devices must not
  // differ in it.
  expect((await jobOf(a))?.invoiceId).toBe((await jobOf(b))?.invoiceId)
})

test('an invoice that was deleted while another device recorded its payment stands paid', async () => {
  await bill(a, { ...BILL, emailSentAt: '2026-06-02' })
  await meet()
  // Both ends of the link are taken away, the invoice and the `invoiceId` of the job. When the
  // payment from b brings the invoice back, the job has to name it again, though b never touched
  // the job.
  await a.run(async ({ estimateRepo }) => {
    await estimateRepo.removeInvoice('bill a')
    await estimateRepo.change('job', ({ invoiceId, ...job }) => job)
  })
  await a.write()
  await b.run(({ estimateRepo }) =>
    estimateRepo.changeInvoice('bill a', (invoice) => ({
      ...invoice,
      invoiceStatus: 'Rechnung bezahlt',
    })),
  )
  await meet()
  for (const device of [a, b]) {
    expect(await invoicesOn(device)).toMatchObject([{ invoiceStatus: 'Rechnung bezahlt' }])
    expect((await jobOf(device))?.invoiceId).toBe('bill a')
  }
})

// Each half names the other in `splitPairInvoiceId`. The payment is recorded on "insurer" alone,
// yet "customer" has to come back with it, or the paid half would point at an invoice that is
// gone.
test('of a split that was deleted while another device recorded a payment both halves stay', async () => {
  await bill(a, { ...BILL, id: 'insurer', invoiceNumber: 'RE-8A', splitPairInvoiceId: 'customer' })
  await bill(a, { ...BILL, id: 'customer', invoiceNumber: 'RE-8B', splitPairInvoiceId: 'insurer' })
  await meet()
  await a.run(async ({ estimateRepo }) => {
    for (const id of ['insurer', 'customer']) await estimateRepo.removeInvoice(id)
  })
  await a.write()
  await b.run(({ estimateRepo }) =>
    estimateRepo.changeInvoice('insurer', (invoice) => ({
      ...invoice,
      invoiceStatus: 'Rechnung bezahlt',
    })),
  )
  await meet()
  for (const device of [a, b]) {
    const numbers = (await invoicesOn(device)).map(({ invoiceNumber }) => invoiceNumber)
    expect(numbers.sort()).toEqual(['RE-8A', 'RE-8B'])
  }
})

test('a cancelled split that was deleted stays cancelled beside a payment from elsewhere', async () => {
  const halves = ['insurer', 'customer']
  await bill(a, { ...BILL, id: 'insurer', invoiceNumber: 'RE-8A', splitPairInvoiceId: 'customer' })
  await bill(a, { ...BILL, id: 'customer', invoiceNumber: 'RE-8B', splitPairInvoiceId: 'insurer' })
  await meet()
  await a.run(async ({ estimateRepo }) => {
    for (const id of halves) {
      // The halves are cancelled before they are removed, so b's payment meets a deletion of
      // something that was already cancelled. It brings the invoices back, but as cancelled ones:
      // the payment is kept on "insurer" and the status stays "Storniert" on both.
      await estimateRepo.changeInvoice(id, (invoice) => ({
        ...invoice,
        invoiceStatus: 'Storniert',
        cancelledAt: '2026-06-03',
      }))
      await estimateRepo.removeInvoice(id)
    }
  })
  await a.write()
  const payments = [{ id: 'payment', amount: 38 }]
  await b.run(({ estimateRepo }) =>
    estimateRepo.changeInvoice('insurer', (invoice) => ({ ...invoice, payments })),
  )
  await meet()
  for (const device of [a, b]) {
    const invoices = await invoicesOn(device)
    const standing = invoices.map((row) => [row.id, row.cancelledAt, row.payments])
    expect(standing.sort()).toEqual([
      ['customer', '2026-06-03', undefined],
      ['insurer', '2026-06-03', payments],
    ])
    expect(invoices.map(({ invoiceStatus }) => invoiceStatus)).toEqual(['Storniert', 'Storniert'])
    // Unlike an invoice that comes back as paid, cancelled halves don't lay claim to the job
    // again.
    expect((await jobOf(device))?.invoiceId).toBeUndefined()
  }
})

test('a payment stands before the reminder that a program set meanwhile', async () => {
  await bill(a, { ...BILL, emailSentAt: '2026-06-02', invoiceStatus: 'Rechnung zugestellt' })
  await meet()
  const setStatus = (
    device: TestDevice,
    invoiceStatus: InvoiceRecord['invoiceStatus'],
    isAutomatic: boolean,
  ) =>
    device.run(({ estimateRepo }) =>
      estimateRepo.changeInvoice('bill a', (invoice) => ({ ...invoice, invoiceStatus }), {
        isAutomatic,
      }),
    )
  await setStatus(a, 'Rechnung bezahlt', false)
  // The reminder is set after the payment, so going by the later change would let it win. What
  // decides is that a program set it and a person the other, and therefore nobody is asked either.
  await setStatus(b, 'Zahlungserinnerung', true)
  await meet()
  for (const device of [a, b]) {
    expect(await invoicesOn(device)).toMatchObject([{ invoiceStatus: 'Rechnung bezahlt' }])
    expect(await questionsOn(device)).toEqual([])
  }
})

// Neither device could know this by itself: a sent the report without the dents, and b counted
// them without knowing that it was sent. The mark can only come from putting the two together.
test('a report that was sent while another device counted dents says that it has changed since', async () => {
  await change(a, (job) => ({ ...job, emailSentAt: '2026-06-02' }))
  await change(b, withEntries({ panels: [{ id: 'hood', small: 5 }] }))
  await meet()
  for (const device of [a, b]) {
    expect(await jobOf(device)).toMatchObject({
      emailSentAt: '2026-06-02',
      changedAfterSend: true,
      estimatePayload: { panels: [{ id: 'hood' }] },
    })
  }
})

const withCustomer = (company: string) => (job: EstimateRecord) => ({
  ...job,
  customerSnapshot: { company },
})

/**
 * Looks through the whole folder, whatever the kind of record. The tests that use it have nothing
 * but the one job, so the number of files is the number of folders in which that job lies.
 */
async function listRecordFiles() {
  const { entries = [] } = (await fs.listVaultDir({ recursive: true })).body
  return entries.flatMap(({ relativePath: path }) => (path.endsWith('/_record.json') ? path : []))
}

test('a deleted job that comes back in another folder is there on all devices', async () => {
  await deleteJob(a)
  await a.write()
  // Saved again under the same id but for another customer, so the deletion belongs to one folder
  // and the living record to another. As b has not scanned in between, it meets both at once.
  await a.run(({ estimateRepo }) => estimateRepo.save(withCustomer('Huber AG')(JOB)))
  await a.write()
  await b.scan()
  expect(await jobOf(b)).toMatchObject({ customerSnapshot: { company: 'Huber AG' } })
})

test('a job that was deleted while another folder was in use comes back with its claim', async () => {
  await a.run(({ estimateRepo }) => estimateRepo.addAssignment({ id: 'claim', estimateId: 'job' }))
  await a.write()
  await b.scan()
  // The deletion is written into a folder that a never sees. Back in the first one, b finds the
  // job there with a newer change, and no trace of its own deletion.
  b.chooseFolder(createMemoryVaultFs())
  await b.run(({ estimateRepo }) => estimateRepo.remove('job'))
  await b.write()
  b.chooseFolder(fs)
  await change(a, withPlate('ZH 2'))
  await a.write()
  await b.scan()
  expect(await jobOf(b)).toBeDefined()
  // The claim is a row of its own beside the job, so the job alone coming back would not be
  // enough.
  expect(await b.run(({ db }) => db.assignments.toCollection().primaryKeys())).toEqual(['claim'])
})

test('a job has one folder again after a device has written into the one before', async () => {
  await change(a, withCustomer('Huber AG'))
  await a.write()
  await change(b, withEntries({ notiz: 'Halle' }))
  await b.write()
  // One file is from a under "Huber AG", the other from b, which had not heard of the move and
  // wrote under "Meier AG" once more. After the meeting the folder of the new customer stays, with
  // the note that was written into the old one.
  expect(await listRecordFiles()).toHaveLength(2)
  await meet()
  const [path, ...others] = await listRecordFiles()
  expect([path, others]).toEqual([expect.stringContaining('Huber AG'), []])
  for (const device of [a, b]) {
    expect(await jobOf(device)).toMatchObject({
      estimatePayload: { notiz: 'Halle' },
      lastFolderPath: path?.slice(0, -'/_record.json'.length),
    })
  }
})

test('a record that was written into the folder before, while this device learned where it lies now, follows', async () => {
  await change(b, withCustomer('Huber AG'))
  await b.write()
  const lastFolderPath = '2026/Huber AG/ARB-7 VW Golf - ZH 1'
  // Bound before the spy takes its place; a call through `fs` inside the spy would call the spy
  // again without end.
  const write = fs.writeVaultFile.bind(fs)
  const spy = vi.spyOn(fs, 'writeVaultFile').mockImplementation(async (request) => {
    // Changes the row at the very moment when a is about to write into the old folder. The write
    // is already on its way there, while the stored path names the new one. This leaves the second
    // file that the next write has to clear away.
    if (request.relativePath.startsWith('2026/Meier AG/')) {
      await a.run(({ db }) => db.estimates.update('job', { lastFolderPath }))
    }
    return write(request)
  })
  await change(a, withEntries({ notiz: 'Halle' }))
  await a.write()
  spy.mockRestore()
  expect(await listRecordFiles()).toHaveLength(2)
  await a.write()
  expect(await listRecordFiles()).toHaveLength(1)
})

test('what one device writes into the folder of a job while another one moves it is where the job lies', async () => {
  const [old, folder] = ['ZH 1', 'ZH 2'].map((plate) => `2026/Meier AG/ARB-7 VW Golf - ${plate}`)
  const photo = { id: 'roof', estimateId: 'job', relativePath: `${old}/Fotos/roof.jpg` }
  await a.run(({ estimateRepo }) => estimateRepo.savePhoto(photo))
  await meet()
  await change(b, withPlate('ZH 2'))
  await b.write()
  // Put into the old folder after b has moved the job away, as a device would do that still
  // believes it to lie there. The photo and the letter are expected to follow; the print and the
  // backup are not found in either folder afterwards.
  for (const name of [
    'Fotos/roof.jpg',
    'ARB-7 - VW Golf - ZH 1.pdf',
    'ARB-7 - Backup.json',
    'Brief.txt',
  ]) {
    const relativePath = `${old}/${name}`
    await fs.writeVaultFile({ relativePath, content: name, encoding: 'text' })
  }
  // Each knows only what it has printed itself.
  for (const [device, name] of [
    [a, 'Rapport.pdf'],
    [b, 'Offerte.pdf'],
  ] as const) {
    // Set past the repository, so that each device starts with a list that the other has never
    // seen. At the end both have to know both names.
    const writtenFiles = { change: 1, files: { [name]: 'printed' } }
    await device.run(({ db }) => db.estimates.update('job', { writtenFiles }))
  }
  await change(a, (job) => ({ ...job, status: 'Erledigt' }))
  await meet()
  // Lists the whole year and not just the new folder, so a file left behind in the old one would
  // show up here as well.
  const { entries = [] } = (await fs.listVaultDir({ relativePath: '2026', recursive: true })).body
  expect(entries.flatMap((entry) => (entry.isFile ? entry.relativePath : [])).sort()).toEqual(
    ['Brief.txt', 'Fotos/roof.jpg', '_record.json'].map((name) => `${folder}/${name}`),
  )
  for (const device of [a, b]) {
    const [row] = await device.run(({ estimateRepo }) => estimateRepo.getPhotosForEstimate('job'))
    expect(row?.relativePath).toBe(`${folder}/Fotos/roof.jpg`)
    expect(Object.keys((await jobOf(device))?.writtenFiles?.files ?? {}).sort()).toEqual([
      'Offerte.pdf',
      'Rapport.pdf',
    ])
  }
})

test('what was left in the folder before follows later where the work folder was out of reach', async () => {
  await change(b, withPlate('ZH 2'))
  await b.write()
  const left = '2026/Meier AG/ARB-7 VW Golf - ZH 1/Brief.txt'
  await fs.writeVaultFile({ relativePath: left, content: 'mine', encoding: 'text' })
  const write = vi.spyOn(fs, 'writeVaultFile')
  // Only the first write fails, as with a folder out of reach; later ones go through again. The
  // letter must then still lie where it was, and the meeting has to make up for the move.
  write.mockImplementationOnce(async () => ({ status: 500, body: { success: false } }))
  await change(a, (job) => ({ ...job, status: 'Erledigt' }))
  await a.write()
  write.mockRestore()
  expect(await fs.readVaultFile({ relativePath: left })).toMatchObject({ status: 200 })
  await meet()
  expect(await fs.readVaultFile({ relativePath: left })).toMatchObject({ status: 404 })
  expect(await fs.readVaultFile({ relativePath: left.replace('ZH 1', 'ZH 2') })).toMatchObject({
    status: 200,
  })
})

test('what an invoice said before another device won is in the history', async () => {
  await bill(a, BILL)
  await meet()
  for (const [device, manualIntroText] of [
    [a, 'Guten Tag'],
    [b, 'Hallo'],
  ] as const) {
    await device.run(({ estimateRepo }) =>
      estimateRepo.changeInvoice('bill a', (invoice) => ({ ...invoice, manualIntroText })),
    )
  }
  await meet()
  const [stands] = await invoicesOn(a)
  const versions = await Promise.all(
    [a, b].map((device) => device.run(({ db }) => db.document_versions.toArray())),
  )
  // The version that lost may be kept on either device, wherever the merge took place, so the
  // histories of both are searched. Which of the two greetings stands is open.
  const kept = versions.flat().filter(({ trigger }) => trigger === 'pre_sync_merge')
  expect(kept).not.toEqual([])
  expect(stands?.manualIntroText).toMatch(/^(Guten Tag|Hallo)$/)
})

test('of two receipts under one number none is lost where a cloud keeps one file', async () => {
  const path = '2026/Quittungen/Q-1/_record.json'
  const write = async (device: TestDevice, id: string) => {
    const receipt = { id, receiptNumber: 'Q-1', createdAt: '2026-06-01T08:00:00.000Z' }
    await device.run(({ estimateRepo }) => estimateRepo.saveReceipt(receipt))
    await device.write()
    return (await fs.readVaultFile({ relativePath: path })).body.base64 ?? ''
  }
  await write(a, 'receipt a')
  // Makes the path free, so that the receipt of b takes the very place where that of a lay, like a
  // cloud that keeps one of two files with the same name. Now a alone still has its receipt, and
  // the scans have to bring it back under "Q-1 (2)".
  await fs.removeVaultPath({ relativePath: path })
  await write(b, 'receipt b')
  for (const device of [a, b, a, b]) await device.scan()
  // Two more of them displace each other, and nobody tells.
  const second = { relativePath: '2026/Quittungen/Q-1 (2)/_record.json' }
  await fs.removeVaultPath(second)
  for (const device of [a, b]) {
    // No hash remembered from before the removal should take part in the forced scan, which has to
    // notice the missing file and write it anew.
    await device.run(async ({ clearContentHashCache }) => clearContentHashCache())
    await device.scan({ isForced: true })
  }
  expect(await fs.readVaultFile(second)).toMatchObject({ status: 200 })
  for (const device of [a, b]) {
    const receipts = await device.run(({ estimateRepo }) => estimateRepo.listReceipts())
    expect(receipts.map(({ id }) => id).sort()).toEqual(['receipt a', 'receipt b'])
  }
})

test('a receipt that lies in two places, since a cloud gave it the one before too, has one file again', async () => {
  for (const id of ['other', 'paid']) {
    const receipt = { id, receiptNumber: 'Q-1', createdAt: '2026-06-01T08:00:00.000Z' }
    await a.run(({ estimateRepo }) => estimateRepo.saveReceipt(receipt))
    await a.write()
  }
  const [first, second] = ['Q-1 (2)', 'Q-1 (3)'].map((name) => ({
    relativePath: `2026/Quittungen/${name}/_record.json`,
  })) as [{ relativePath: string }, { relativePath: string }]
  const { base64: content = '' } = (await fs.readVaultFile(first)).body
  // The copy of "Q-1 (2)" is put under "Q-1 (3)", so one receipt lies there twice under the same
  // id. The place it had from the start stays and the additional one goes, even though b, which
  // wrote neither, scans first.
  await fs.writeVaultFile({ ...second, content, encoding: 'binary' })
  for (const device of [b, a]) await device.scan({ isForced: true })
  expect(await fs.readVaultFile(first)).toMatchObject({ status: 200 })
  expect(await fs.readVaultFile(second)).toMatchObject({ status: 404 })
})
