/*
 * Saves one sample job through `estimateRepo` and reads from its stamps which parts count as
 * changed, and under which writer. `JOB` is stored before each test, so a change is always
 * compared with that first save. The later tests go on to what the stamps are for: finding
 * conflicts between two copies, and telling windows and versions apart.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { mergeCopies } from '../../records/merging/mergeCopies'
import { stampSave } from '../../records/merging/stamps'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from './estimateRepo'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

const JOB: EstimateRecord = {
  id: 'job',
  status: 'Neu',
  totalCHF: 100,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    vehicle: { licensePlate: 'ZH 1', make: 'VW' },
    panels: [{ id: 'hood' }, { id: 'roof' }],
    hourlyRateUsed: 120,
    fremdleistungen: [{ label: 'Glas', price: 50 }],
  },
  technicianPaid: { anna: '2026-01-01' },
}

/**
 * Names the parts whose stamp carries the version of this save. When the version did not move,
 * older stamps could still match it, so the versions before and after are compared too and the
 * answer is empty.
 */
async function changePartsOf(change: (job: EstimateRecord) => EstimateRecord, isAutomatic = false) {
  const before = await estimateRepo.get(JOB.id)
  const after = await estimateRepo.change(JOB.id, change, { isAutomatic })
  const changes = after?.stamps?.changes ?? {}
  return Object.keys(changes).filter(
    (part) => changes[part]?.[0] === after?.version && before?.version !== after?.version,
  )
}

/**
 * Replaces whole fields of the payload and does not merge inside them. A changed vehicle therefore
 * has to repeat its `make`, or that would count as changed too.
 */
const inPayload =
  (fields: EstimateRecord['estimatePayload']) =>
  (job: EstimateRecord): EstimateRecord => ({
    ...job,
    estimatePayload: { ...job.estimatePayload, ...fields },
  })

beforeEach(async () => {
  await estimateRepo.save(JOB)
})

// Each case gives a title, a change and the parts expected in that order. Panels are compared by
// id: from hood and roof to hood and door, `panels.roof` and `panels.door` are stamped and the
// hood is not. A total of 200 instead of 100 stamps nothing, nor does an empty text where there
// was none before.
test.each<[string, (job: EstimateRecord) => EstimateRecord, string[]]>([
  ['nothing', (job) => job, []],
  ['the total alone', (job) => ({ ...job, totalCHF: 200 }), []],
  [
    'a plate',
    inPayload({ vehicle: { licensePlate: 'ZH 2', make: 'VW' } }),
    ['vehicle.licensePlate'],
  ],
  [
    'a panel that goes and one that comes',
    inPayload({ panels: [{ id: 'hood' }, { id: 'door' }] }),
    ['panels.roof', 'panels.door'],
  ],
  ['a rate', inPayload({ hourlyRateUsed: 130 }), ['entries']],
  ['an extra that was removed', inPayload({ fremdleistungen: undefined }), ['workOfOthers']],
  ['an emptied text', inPayload({ notiz: '' }), []],
  [
    'a cancellation',
    (job) => ({ ...job, status: 'Storniert', cancelledAt: '2026-02-02', isArchived: true }),
    ['status', 'archive'],
  ],
  [
    'the mark of one technician',
    (job) => ({ ...job, technicianPaid: { ...job.technicianPaid, ben: '2026-02-02' } }),
    ['technicianPaid.ben'],
  ],
  ['a field of a later release', (job) => ({ ...job, colourOfBay: 'red' }), ['colourOfBay']],
])('a save stamps %s', async (_, change, parts) => {
  expect(await changePartsOf(change)).toEqual(parts)
})

test('what the program does by itself is seen, but is nobody’s change', async () => {
  expect(await changePartsOf(inPayload({ notiz: 'von selbst' }), true)).toEqual([])
  const job = await estimateRepo.get(JOB.id)
  // One writer with the newest version: the automatic save counts as seen although it stamps no
  // part.
  expect(Object.values(job?.stamps?.seen ?? {})).toEqual([job?.version])
})

test('a finished job that is billed here and cancelled elsewhere is asked about', async () => {
  const finished = await estimateRepo.change(JOB.id, (job) => ({ ...job, status: 'Erledigt' }))
  // Sets just the invoice, yet the conflict below is about `status`: billing and cancelling the
  // same job answer one question differently.
  const bill = (job: EstimateRecord) => ({ ...job, invoiceId: 'invoice' })
  const rows = { added: {}, changed: { jobs: [{ id: JOB.id, change: bill }] }, removed: {} }
  const [billed] = (await estimateRepo.changeBillingRows(rows)).jobs
  if (!finished || !billed) throw new Error('not stored')
  const version = (finished.version ?? 0) + 1
  // Made by hand from the same finished job, with the next version and another writer, as if a
  // second device had saved without knowing of the bill.
  const save = { stored: finished, changed: ['status'], version, writer: 'hall' }
  const cancelled = { ...finished, status: 'Storniert' as const, version, stamps: stampSave(save) }
  const { conflicts } = mergeCopies('estimates', billed, cancelled)
  expect(conflicts.map(({ part }) => part)).toEqual(['status'])
})

test('each window writes under a name of its own, and never gives a version twice', async () => {
  const first = await estimateRepo.get(JOB.id)
  await estimateRepo.remove(JOB.id)
  const again = await estimateRepo.save(JOB)
  // The row is gone, so the number can't come from the database: `lastSaves` still knows the last
  // version of this id. After version 1, the new row gets at least 2.
  expect(again.version).toBeGreaterThan(first?.version ?? 0)
  // Loading the modules anew gives them another `WRITER` and an empty `lastSaves`, as in a second
  // window on the same database. Its change adds a second name to `seen`.
  vi.resetModules()
  const { estimateRepo: otherWindow } = await import('./estimateRepo')
  const both = await otherWindow.change(JOB.id, inPayload({ notiz: 'hier' }))
  expect(Object.keys(both?.stamps?.seen ?? {})).toHaveLength(2)
})
