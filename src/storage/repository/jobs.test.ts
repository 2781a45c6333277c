/*
 * Drives jobs and invoices through `estimateRepo` on an in-memory IndexedDB and compares the
 * answers with the stored rows. Many cases put rows straight into a table, to start from a state
 * that a save would alter, and mocks on the table play a disk that refuses. The work folder is
 * replaced through `attachMirror` and `attachJobFolders`. It follows a save by itself, so cases
 * that expect its work to be done pass `awaitMirror`. Two cases load the modules a second time to
 * act as another window on the same database.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { attachJobFolders } from '../../host/workFolder/workFolderMirror'
import { hasSubConnection } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { todayIso } from '../../utils/days'
import { db } from '../database'
import { estimateRepo } from './estimateRepo'
import { attachMirror, freshDatabaseForEachTest } from './testDatabase'
import { updateJobFolder } from './updateJobFolder'

freshDatabaseForEachTest()

const versionOf = async (id: string) => (await db.estimates.get(id))?.version

test.each([
  { stored: 7, incoming: 3, saved: 8 },
  { stored: undefined, incoming: 2.7, saved: 3 },
  { stored: -4, incoming: undefined, saved: 1 },
  { stored: 1, incoming: 12, saved: 13 },
])(
  'a save goes above both versions: $stored and $incoming',
  async ({ stored, incoming, saved }) => {
    await db.estimates.put({ id: 'a', version: stored })
    const result = await estimateRepo.save({ id: 'a', version: incoming })
    expect(result).toMatchObject({ version: saved, lastEditedByDeviceId: 'pdr-office' })
    expect(await db.estimates.get('a')).toEqual(result)
  },
)

test('a save keeps what it does not know, and the times that it is told to', async () => {
  const times = { createdAt: '2024-01-02T08:00:00.000Z', updatedAt: '2024-01-03T08:00:00.000Z' }
  const job = { id: 'a', ...times, fromTheFuture: { deep: 1 } }
  // Told to preserve it, the save keeps `updatedAt`; the plain save after it sets a new one.
  // `createdAt` outlives both, and so does a field that no type knows.
  expect(await estimateRepo.save(job, { preserveUpdatedAt: true })).toMatchObject(job)
  const saved = await estimateRepo.save(job)
  expect(saved.createdAt).toBe(times.createdAt)
  expect(saved.updatedAt).not.toBe(times.updatedAt)
})

test('a stored copy that cannot be read does not keep the user from saving', async () => {
  await db.estimates.put({ id: 'a', version: 7 })
  // Fails a single read, the one that looks up the stored version. The save then has just the
  // incoming 7 to count from, which still gives 8.
  vi.spyOn(db.estimates, 'get').mockRejectedValueOnce(new Error('unreadable'))
  expect(await estimateRepo.save({ id: 'a', version: 7 })).toMatchObject({ version: 8 })
})

// The row comes first and its copy in the work folder second. A mirror that ran before the put had
// succeeded would hold a state that the database lacks.
test('a put that fails reaches the caller and nothing is mirrored', async () => {
  const mirrorEstimate = vi.fn(async () => true)
  attachMirror({ mirrorEstimate })
  vi.spyOn(db.estimates, 'put').mockRejectedValueOnce(new Error('disk full'))
  await expect(estimateRepo.save({ id: 'a' })).rejects.toThrow('disk full')
  expect(mirrorEstimate).not.toHaveBeenCalled()
})

test('a work folder that fails does not fail the save', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const mirrorEstimate = vi.fn().mockRejectedValue(new Error('offline'))
  attachMirror({ mirrorEstimate })
  // With `awaitMirror` the save returns after the folder's turn, so the failing call has been made
  // by now. Its error ends there: the caller still gets the stored job.
  const saved = await estimateRepo.save({ id: 'a' }, { awaitMirror: true })
  expect(mirrorEstimate).toHaveBeenCalledWith(saved)
})

// The photo's path moves to the new folder in both cases. The job itself names the new folder only
// when every move succeeded; otherwise it goes on naming the old one.
test.each([
  { allSucceeded: true, lastFolderPath: '2025/Meier/ARB-1' },
  { allSucceeded: false, lastFolderPath: '2025/Kein Kunde/ARB-1' },
])(
  'files follow the job folder; succeeded: $allSucceeded',
  async ({ allSucceeded, lastFolderPath }) => {
    const oldFolder = '2025/Kein Kunde/ARB-1'
    const newRelative = '2025/Meier/ARB-1'
    attachJobFolders(async () => ({
      migrateJobFolder: async () => ({
        newRelative,
        renamed: true,
        mergedFrom: [oldFolder],
        allSucceeded,
      }),
      writeVaultRelative: async () => false,
    }))
    await db.photos.put({ id: 'p', estimateId: 'a', relativePath: `${oldFolder}/Fotos/p.jpg` })
    const job = { id: 'a', lastFolderPath: oldFolder }
    // `waitForFolder` reads the folder path again after the move and puts it into the answer.
    // Without that, the answer would still carry the old path and differ from the stored row.
    const saved = await estimateRepo.save(job, { awaitMirror: true })
    expect(await db.estimates.get('a')).toEqual(saved)
    expect(saved.lastFolderPath).toBe(lastFolderPath)
    expect(await db.photos.get('p')).toHaveProperty('relativePath', `${newRelative}/Fotos/p.jpg`)
  },
)

// The versions tell the steps apart: the first save makes 1, the two changes 2 and 3, and the last
// change 4. The folder hangs from version 1 on and is released once 4 is stored.
test('a job is stored while its folder hangs, and the record file then holds the newest state', async () => {
  const mirrored: EstimateRecord[] = []
  attachMirror({
    async mirrorEstimate(job) {
      mirrored.push(job)
      return true
    },
  })
  // The executor of a promise runs at once, so `endMoves` is the real resolver before anything can
  // call it.
  let endMoves = () => {}
  const moving = new Promise<undefined>((resolve) => {
    endMoves = () => resolve(undefined)
  })
  const migrateJobFolder = vi.fn((_job: EstimateRecord, _moves?: object) => moving)
  attachJobFolders(async () => ({ migrateJobFolder, writeVaultRelative: async () => false }))

  const first = await estimateRepo.save({ id: 'a', status: 'Neu' })
  void updateJobFolder('a')
  // Waits until the move has begun, with version 1 in hand. Changes made earlier could otherwise
  // be part of what the move starts with, and the case would prove nothing.
  await vi.waitFor(() => expect(migrateJobFolder).toHaveBeenCalledWith(first, expect.anything()))
  for (const status of ['In Arbeit', 'Erledigt'] as const) {
    await estimateRepo.change('a', (job) => ({ ...job, status }))
  }
  expect(await db.estimates.get('a')).toMatchObject({ status: 'Erledigt', version: 3 })
  // Both changes are stored although the move still hangs, and no copy is written before it ends.
  expect(mirrored).toEqual([])

  const last = estimateRepo.change('a', (job) => ({ ...job, kvaNr: '7' }), { awaitMirror: true })
  // `last` can't be awaited here, as it waits for the folder that hangs. The stored version shows
  // that its write is done; released sooner, the first round could still mirror version 3.
  await vi.waitFor(() => expect(versionOf('a')).resolves.toBe(4))
  endMoves()
  await last
  // Two rounds ran: the one that hung and the one that `last` waited for. The first began with
  // version 1 and yet wrote 4, so the job is read again after the move.
  expect(mirrored.map((job) => job.version)).toEqual([4, 4])
  expect(migrateJobFolder).toHaveBeenCalledTimes(2)
})

// `opened` still names the old folder, while the row has moved on behind its back. `saveJob` keeps
// the stored path through `folderOf`, or files in the new folder would be lost to the job.
test('a save from before its folder moved does not lose sight of it', async () => {
  const opened = await estimateRepo.save({ id: 'a', lastFolderPath: '2025/Alt/ARB-1' })
  await db.estimates.update('a', { lastFolderPath: '2025/Neu/ARB-1' })
  expect(await estimateRepo.save(opened)).toHaveProperty('lastFolderPath', '2025/Neu/ARB-1')
})

// Each change reads and writes within one transaction, so 20 at once queue up and none counts from
// a stale number: the count reaches 20 and the version 1 + 20 = 21.
test('changes at once are all made, and none brings a deleted job back', async () => {
  await estimateRepo.save({ id: 'a', emailSendCount: 0 })
  const count = (job: EstimateRecord) => ({ ...job, emailSendCount: (job.emailSendCount ?? 0) + 1 })
  await Promise.all(Array.from({ length: 20 }, () => estimateRepo.change('a', count)))
  expect(await db.estimates.get('a')).toMatchObject({ emailSendCount: 20, version: 21 })
  await estimateRepo.remove('a')
  expect(await estimateRepo.change('a', count)).toBeUndefined()
  expect(await db.estimates.count()).toBe(0)
})

test('jobs come newest first, all at once or in pages, whatever is saved meanwhile', async () => {
  const day = (index: number) => `2025-01-${String(index).padStart(2, '0')}T08:00:00.000Z`
  await db.estimates.bulkPut(
    Array.from({ length: 7 }, (_, index) => ({ id: `j${index}`, updatedAt: day(index + 1) })),
  )
  // Without `updatedAt` the row isn't in the index that gives the order, so neither the list nor
  // the pages show it.
  await db.estimates.put({ id: 'never saved' })
  const newestFirst = ['j6', 'j5', 'j4', 'j3', 'j2', 'j1', 'j0']
  expect((await estimateRepo.list()).map((job) => job.id)).toEqual(newestFirst)

  const pages: string[][] = []
  for await (const page of estimateRepo.iterateChunked(3)) {
    pages.push(page.map((job) => job.id))
    // This gives `j0` the latest time of all while the pages are being read. It still comes last,
    // and once: the order is fixed at the start.
    await estimateRepo.save({ id: 'j0' })
  }
  expect(pages).toEqual([['j6', 'j5', 'j4'], ['j3', 'j2', 'j1'], ['j0']])
})

// Without a region and a unit version, 14.5 is taken as a rate per work unit, and rate and total
// are multiplied by ten: 145 and 5000. In the second row 1450 and 500 are divided by ten instead.
// Australia and rows already marked with unit version 2 keep their numbers.
test.each([
  { why: 'a rate of a work unit', region: undefined, rate: 14.5, reads: 145, total: 5000 },
  {
    why: 'an old rate that is ten times too high',
    region: 'CH',
    rate: 1450,
    reads: 145,
    total: 50,
  },
  { why: 'rates in Australia', region: 'AU', rate: 14.5, reads: 14.5, total: 500 },
  { why: 'a real high rate', region: 'CH', rate: 420, unit: 2, reads: 420, total: 500 },
])('reading a job with $why', async ({ region, rate, unit, reads, total }) => {
  const stored: EstimateRecord = {
    id: 'a',
    region,
    totalCHF: 500,
    estimatePayload: { hourlyRateUsed: rate, pricingUnitVersion: unit },
  }
  await db.estimates.put(stored)
  expect(await estimateRepo.get('a')).toMatchObject({
    region: region ?? 'CH',
    totalCHF: total,
    estimatePayload: { hourlyRateUsed: reads, pricingUnitVersion: 2 },
  })
  // Reading corrects the copy it hands out and leaves the row alone. The unit version 2 in that
  // copy keeps a later save and read from converting the rate again.
  expect(await db.estimates.get('a')).toEqual(stored)
})

// `get` answers undefined for a job that isn't there, and a list can be empty. A failure has to
// reject, or callers would take it for one of these.
test('a failed read is no absent job', async () => {
  vi.spyOn(db.estimates, 'get').mockRejectedValue(new Error('unreadable'))
  vi.spyOn(db.estimates, 'orderBy').mockImplementation(() => {
    throw new Error('unreadable')
  })
  await expect(estimateRepo.get('a')).rejects.toThrow('unreadable')
  await expect(estimateRepo.list()).rejects.toThrow('unreadable')
  await expect(estimateRepo.exportAll()).rejects.toThrow('unreadable')
})

test('a copy starts without the history of its job', async () => {
  await db.estimates.put({
    id: 'a',
    kvaNr: '4711',
    createdAt: '2020-01-01T08:00:00.000Z',
    reportNumber: 'SUB--001',
    status: 'Erledigt',
    version: 5,
    invoiceId: 'bill',
    quittungId: 'receipt',
    isArchived: true,
    customerApprovedAt: '2025-01-01T08:00:00.000Z',
    emailSentAt: '2025-01-01T08:00:00.000Z',
    transferredTo: { transferId: 't' },
    restoreState: 'partial',
    currentVersion: 3,
    subcontractorAssignmentId: 's',
    subDeviationRapportModified: true,
    subJobOrigin: { senderCompany: 'Muster', forwardedTo: { companyName: 'Andere' } },
    estimatePayload: {
      documentType: 'sub_arbeitsrapport',
      reportNumber: 'SUB--001',
      auftragsNr: '4711',
      previousDocumentNumber: 'KOST-7',
      documentDate: '2020-01-01',
      repairDate: '2020-01-02',
      vorbereitungTechniker: 'Toni',
      panels: [{ id: 'hood', techniker: 'Toni' }],
    },
  } as EstimateRecord)
  // The version goes on from the source, 5 to 6, although the id is new. Region and unit version
  // come from reading the job. Of `subJobOrigin` the sender stays and the forwarding goes;
  // numbers, technicians and old dates are dropped, and the document is dated today.
  const copy = JSON.parse(JSON.stringify(await estimateRepo.duplicate('a')))
  expect(copy).toEqual({
    id: expect.not.stringMatching(/^a$/),
    kvaNr: '',
    reportNumber: '',
    status: 'Entwurf',
    version: 6,
    region: 'CH',
    createdAt: expect.not.stringMatching(/^2020/),
    updatedAt: expect.any(String),
    lastEditedByDeviceId: 'pdr-office',
    stamps: expect.any(Object),
    subJobOrigin: { senderCompany: 'Muster' },
    estimatePayload: {
      documentType: 'sub_arbeitsrapport',
      reportNumber: '',
      auftragsNr: '',
      documentDate: todayIso(),
      panels: [{ id: 'hood' }],
      pricingUnitVersion: 2,
    },
  })
  await expect(estimateRepo.duplicate('nowhere')).rejects.toThrow('Estimate not found')
})

// The origin stands in the record and again in its payload, next to `originatedBySub`. One of them
// left behind could be enough to count as a connection.
test('the copy of a report that a subcontractor sent in is own work, which nobody is paid for', async () => {
  const subJobOrigin = { subOriginKind: 'sub_originated' } as const
  await db.estimates.put({
    id: 'a',
    subJobOrigin,
    originatedBySub: { subRapportNumber: 'SUB-7' },
    estimatePayload: { subJobOrigin },
  })
  expect(hasSubConnection(await estimateRepo.duplicate('a', { reportNumber: 'ARB-9' }))).toBe(false)
})

test('an import adds jobs, leaves known ones alone and goes on past failures', async () => {
  await db.estimates.put({ id: 'known', status: 'Erledigt' })
  // Bound before the spy takes its place. Looked up inside the mock, `put` would be the mock
  // itself, and the call would never end.
  const put = db.estimates.put.bind(db.estimates)
  vi.spyOn(db.estimates, 'put').mockImplementation(((job: EstimateRecord) =>
    job.id === 'broken' ? Promise.reject(new Error('refused')) : put(job)) as typeof put)
  const jobs = [
    { id: 'known' },
    { status: 'Neu' },
    { id: 'broken' },
    { id: 'new', status: 'Draft' },
  ]
  // `known` and the job without an id make up the 2 skipped. `broken` is reported by id and
  // doesn't stop `new` behind it, whose status `Draft` is translated.
  expect(await estimateRepo.import(JSON.stringify(jobs))).toEqual({
    imported: 1,
    skipped: 2,
    errors: ['Error importing broken: refused'],
    insertedIds: ['new'],
  })
  expect(await db.estimates.get('new')).toMatchObject({ status: 'Entwurf' })
  expect(await db.estimates.get('known')).toEqual({ id: 'known', status: 'Erledigt' })
  expect(await estimateRepo.import('{"id":"single"}')).toMatchObject({ imported: 1 })
  await expect(estimateRepo.import('no json')).rejects.toThrow(SyntaxError)
})

// The same `import` takes jobs and invoices; these rows go to the invoices, and no job appears.
// The second import skips the invoice because its id is taken by then.
test('invoices are taken over as they were saved, and never replace one', async () => {
  const invoice = { id: 'invoice', invoiceNumber: 'RE-7', totals: { gross: 100 } }
  await estimateRepo.saveInvoice(invoice)
  const saved = await estimateRepo.exportInvoices()
  expect(saved).not.toContain('stamps')
  await estimateRepo.removeInvoice('invoice')
  expect(await estimateRepo.import(saved)).toMatchObject({ imported: 1, skipped: 0 })
  expect(await estimateRepo.getInvoice('invoice')).toMatchObject(invoice)
  expect(await estimateRepo.import(saved)).toMatchObject({ imported: 0, skipped: 1 })
  expect(await db.estimates.count()).toBe(0)
})

test('the key of a hand-over stays out of every file with jobs', async () => {
  await estimateRepo.save({ id: 'a', transferredTo: { transferId: 't', encryptionKey: 'PDR-x' } })
  const files = [
    await estimateRepo.exportOne('a'),
    await estimateRepo.exportAll(),
    await estimateRepo.exportAll(['a', 'gone']),
  ]
  for (const text of files) {
    // Puts a single job and a list into the same shape. The match also compares lengths, so the id
    // `gone` must leave no entry behind.
    expect([JSON.parse(text)].flat()).toMatchObject([
      { id: 'a', transferredTo: { transferId: 't' } },
    ])
    expect(text).not.toMatch(/PDR-x|stamps/)
  }
})

test('an import tells beforehand whose debt it changes', async () => {
  const stored = [
    { id: 'open', invoiceNumber: 'RE-1', jobIds: ['a', 'b'] },
    { id: 'cancelled', invoiceNumber: 'RE-2', jobIds: ['c'], invoiceStatus: 'Storniert' },
    { id: 'half', invoiceNumber: 'RE-3A', jobIds: ['d'] },
  ] as const
  for (const invoice of stored)
    await estimateRepo.saveInvoice({ ...invoice, jobIds: [...invoice.jobIds] })
  // `again` shares job b with `open`, and `credit` lowers it; these two are told. The others
  // change no debt: a job, an invoice already here, a draft without a number, one whose
  // counterpart is cancelled, the other half of a split pair, a cancelled one, and one whose
  // `jobIds` is no list.
  const imported = [
    { id: 'a', estimatePayload: {} },
    { id: 'open', invoiceNumber: 'RE-1', jobIds: ['a'] },
    { id: 'credit', invoiceNumber: 'GS-1', creditNoteForInvoiceId: 'open' },
    { id: 'again', invoiceNumber: 'RE-4', jobIds: ['x', 'b'] },
    { id: 'draft', invoiceNumber: '', jobIds: ['b'] },
    { id: 'instead', invoiceNumber: 'RE-5', jobIds: ['c'] },
    { id: 'other half', invoiceNumber: 'RE-3B', jobIds: ['d'], splitPairInvoiceId: 'half' },
    { id: 'past', invoiceNumber: 'RE-6', jobIds: ['b'], invoiceStatus: 'Storniert' },
    { id: 'odd', invoiceNumber: 'RE-7', jobIds: { b: 1 } },
  ]
  const touched = await estimateRepo.findTouchedInvoices(JSON.stringify(imported))
  expect(touched.map(({ imported, here }) => [imported.id, here.id])).toEqual([
    ['credit', 'open'],
    ['again', 'open'],
  ])
})

test('saves at once, from two windows, each get their own version', async () => {
  // After the reset the import builds new modules with their own database connection. A lock kept
  // in module memory would not reach across, so this shows that the transaction does the work.
  vi.resetModules()
  const { estimateRepo: otherWindow } = await import('./estimateRepo')
  expect(otherWindow).not.toBe(estimateRepo)
  const saves = Array.from({ length: 50 }, () => [
    estimateRepo.save({ id: 'a' }, { awaitMirror: true }),
    otherWindow.save({ id: 'a' }, { awaitMirror: true }),
  ])
  const versions = (await Promise.all(saves.flat())).map((job) => job.version)
  expect(new Set(versions).size).toBe(100)
  expect(await versionOf('a')).toBe(100)
  ;(await import('../database')).db.close()
})

// Every id is inserted by just one window, which makes 20 in both lists together. Each window then
// edits what it inserted; were the other to import over that, fewer than 20 would read `changed`.
test('two windows that import one file add its jobs once, and replace no change', async () => {
  vi.resetModules()
  const { estimateRepo: otherWindow } = await import('./estimateRepo')
  const file = JSON.stringify(Array.from({ length: 20 }, (_, index) => ({ id: `j${index}` })))
  const importAndEdit = async (window: typeof estimateRepo) => {
    const { insertedIds } = await window.import(file)
    for (const id of insertedIds) await window.change(id, (job) => ({ ...job, kvaNr: 'changed' }))
    return insertedIds
  }
  const inserted = await Promise.all([estimateRepo, otherWindow].map(importAndEdit))
  expect(inserted.flat()).toHaveLength(20)
  expect(await db.estimates.filter((job) => job.kvaNr === 'changed').count()).toBe(20)
  ;(await import('../database')).db.close()
})
