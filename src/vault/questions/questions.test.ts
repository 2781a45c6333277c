/*
 * Tests the questions that conflicting copies raise, and the taking back of changes that came from
 * another device, on a database that is fresh for each test. For a conflict, clash saves a job,
 * changes it here and hands takeOverCopy a file that changedElsewhere has stamped as another
 * device's edit of the same start; ask lists what is open and answerConflict settles it. For
 * taking back, snapshotOf records the job before and after an arrival, which is what
 * undoSyncedChange works from. Results are read from the stored record again, not from what a call
 * returned alone.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { newJob } from '../../jobs/newJob'
import { de } from '../../locales/de'
import { addPayments } from '../../records/invoices/payments'
import { findChangedParts } from '../../records/merging/fieldRules'
import { RECORD_PARTS, type StampedTable } from '../../records/merging/recordParts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listOpenQuestions } from '../../storage/repository/openQuestions'
import { type RecordCopy, takeOverCopy } from '../../storage/repository/takeOverCopy'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import type { ScannedRecordSnapshot } from '../scan/scanResult'
import { answerConflict } from './answerConflict'
import { isWorthAsking } from './attachedQuestion'
import { undoSyncedChange } from './undoSyncedChange'
import { buildConflicts } from './vaultConflict'

// Whatever its id, a device is called Halle here, which is the name the conflicts are expected to
// show.
vi.mock('../../host/sharedFiles/deviceNames', () => ({ nameOfDevice: async () => 'Halle' }))

freshDatabaseForEachTest()
beforeEach(() => vi.stubGlobal('window', { zelvanoHost: {} }))

async function copyOf(id: string): Promise<RecordCopy & EstimateRecord> {
  // Photos and documents are read apart from the job, so they are joined to it here; otherwise a
  // changed photo could not be part of the copy.
  const [job, attached] = await Promise.all([
    estimateRepo.get(id),
    estimateRepo.readAttachments(id),
  ])
  return { ...job, ...attached, id }
}

/** Another device had the same copy, and its person changed it. */
function changedElsewhere<Row extends RecordCopy>(
  table: StampedTable,
  copy: Row,
  changed: Row,
  name = 'hall',
): Row {
  // A copy at version 3 becomes version 4, and that 4 goes into the record, into what the device
  // has seen and into the stamp of each changed part. Parts left alone keep their older stamps.
  const version = (copy.version ?? 0) + 1
  const { seen = {}, changes = {} } = copy.stamps ?? {}
  const parts = [...findChangedParts(RECORD_PARTS[table], copy, changed)]
  return {
    ...changed,
    version,
    updatedAt: '2026-01-05T10:00:00.000Z',
    lastEditedByDeviceId: `pdr-${name}`,
    stamps: {
      version,
      seen: { ...seen, [name]: version },
      changes: {
        ...changes,
        ...Object.fromEntries(parts.map((part) => [part, [version, name] as [number, string]])),
      },
    },
  }
}

const withEntries = (job: EstimateRecord, entries: EstimateRecord['estimatePayload']) => ({
  ...job,
  estimatePayload: { ...job.estimatePayload, ...entries },
})

const plate = (licensePlate: string) => ({ vehicle: { make: 'VW', licensePlate } })

/** Both changed the job, neither knowing of the other. */
async function clash(own: EstimateRecord['estimatePayload'], other: typeof own) {
  await estimateRepo.save({
    id: 'job',
    reportNumber: 'KOST-001',
    totalCHF: 100,
    estimatePayload: { ...newJob('HAGEL', {}), hourlyRateUsed: 145, ...plate('ZH 1') },
  })
  // The start has to be read before the own change. The file is built from it, so the other
  // device's edit and the one made here share a base and neither contains the other.
  const start = await copyOf('job')
  await estimateRepo.change('job', (job) => withEntries(job, own))
  const file = changedElsewhere('estimates', start, withEntries(start, other) as typeof start)
  const taken = await takeOverCopy('estimates', 'job', file, [])
  return { start, taken }
}

/**
 * Reads the stored questions anew at each call, so an empty answer after answerConflict shows that
 * the question is gone from the database too.
 */
const ask = async () => buildConflicts(await listOpenQuestions(), de.t)

test.each(['own', 'other'] as const)('one plate of two: the %s one', async (chosen) => {
  await clash(plate('ZH 12345'), plate('ZH 12354'))
  const [conflict, ...others] = await ask()
  // Both vehicles are a VW, so the plate alone may raise a question.
  expect(others).toEqual([])
  expect(conflict).toMatchObject({
    label: 'Kennzeichen',
    own: 'ZH 12345',
    other: 'ZH 12354',
    number: 'KOST-001',
    otherDevice: 'Halle',
  })
  if (!conflict) return
  // Kept from before the answer, because confirming the default must leave rego as it was, while
  // the other choice has to bring the plate into rego as well as into the vehicle.
  const before = await copyOf('job')
  await answerConflict(conflict, chosen)
  const job = await copyOf('job')
  expect(job.estimatePayload?.vehicle?.licensePlate).toBe(conflict[chosen])
  expect(job.rego).toBe(chosen === conflict.defaultChoice ? before.rego : conflict[chosen])
  expect(await ask()).toEqual([])
  // Also who confirms has decided: a device with the other value gives in.
  expect(job.stamps?.changes[conflict.questions[0]?.part ?? '']?.[0]).toBe(job.version)
  const [event] = await auditService.getLogsForEntity('estimate', 'job', 1)
  expect(event?.summary).toContain(`«${conflict[chosen]}» statt`)
})

test.each(['own', 'other'] as const)(
  'an answer counts although more has come in since: %s',
  async (chosen) => {
    const { start } = await clash(plate('ZH 12345'), plate('ZH 12354'))
    const [conflict] = await ask()
    // Rebuilds the very file that clash has already handed over. The next one is built on top of
    // it, so it reads as a later save by the same device and not as a second independent edit.
    const first = changedElsewhere(
      'estimates',
      start,
      withEntries(start, plate('ZH 12354')) as typeof start,
    )
    const next = withEntries(first, { ...plate('ZH 12354'), notiz: 'Halle' }) as typeof start
    // A change to a different part on this device, so both sides have moved on while the question
    // was open.
    await estimateRepo.change('job', (job) => ({ ...job, status: 'Erledigt' }))
    await takeOverCopy('estimates', 'job', changedElsewhere('estimates', first, next), [])
    if (conflict) await answerConflict(conflict, chosen)
    const { vehicle, notiz } = (await copyOf('job')).estimatePayload ?? {}
    // Whichever plate is chosen, the note that arrived later has to survive the answer.
    expect([vehicle?.licensePlate, notiz]).toEqual([conflict?.[chosen], 'Halle'])
    expect(await ask()).toEqual([])
  },
)

test.each(['own', 'other'] as const)('one caption of a photo: the %s one', async (chosen) => {
  await estimateRepo.save({ id: 'job', reportNumber: 'KOST-001' })
  const photo = { id: 'a', estimateId: 'job' }
  await estimateRepo.savePhoto(photo)
  const start = await copyOf('job')
  await estimateRepo.savePhoto({ ...photo, caption: 'Dach vorne', turnedAt: '2026-06-01' })
  const photos = [{ ...photo, caption: 'Dach hinten', turnedAt: '2026-06-02' }]
  await takeOverCopy(
    'estimates',
    'job',
    changedElsewhere('estimates', start, { ...start, photos }),
    [],
  )
  // The two photos differ in turnedAt as well as in the caption. After the filter a single
  // conflict may remain, and it has to be told by the captions.
  const [conflict, ...others] = (await ask()).filter(({ questions }) =>
    questions.some(isWorthAsking),
  )
  expect(others).toEqual([])
  expect(conflict).toMatchObject({ own: 'Dach vorne', other: 'Dach hinten' })
  if (!conflict) return
  await answerConflict(conflict, chosen)
  expect((await copyOf('job')).photos?.[0]?.caption).toBe(conflict[chosen])
})

test('of three notes each one that gave way is asked about', async () => {
  const { start } = await clash({ notiz: 'Büro' }, { notiz: 'Halle' })
  const phone = withEntries(start, { notiz: 'Telefon' }) as typeof start
  // The phone's copy also begins at the first state, so it knows neither the note from here nor
  // the one from the hall.
  await takeOverCopy('estimates', 'job', changedElsewhere('estimates', start, phone, 'phone'), [])
  const told: string[] = []
  // The list is asked for again after each answer, since an answer can change what the next
  // question sets side by side.
  for (let [conflict] = await ask(); conflict; [conflict] = await ask()) {
    // What was chosen on this device is told as its own.
    if (told[0]) expect(conflict.own).toBe(told[0])
    // Always picks the side that would not stand by default, so each answer really has to write a
    // note.
    const lost = conflict.defaultChoice === 'own' ? 'other' : 'own'
    told.push(conflict[lost])
    expect(await answerConflict(conflict, lost)).toBe(true)
    expect((await copyOf('job')).estimatePayload?.notiz).toBe(conflict[lost])
  }
  // One of the three notes stands and the other two gave way, which makes two questions.
  expect(told).toHaveLength(2)
})

test('of three rates and two customers nobody gets the rate of the other one', async () => {
  const { start } = await clash({ hourlyRateUsed: 150 }, { hourlyRateUsed: 190 })
  for (const [name, surname] of [
    ['phone', 'Hofer'],
    ['van', 'Meier'],
  ] as const) {
    // Phone and van change only the customer, from the same start, so the rate of 190 comes from
    // the hall's copy alone.
    const changed = { ...start, customerSnapshot: { surname } }
    await takeOverCopy('estimates', 'job', changedElsewhere('estimates', start, changed, name), [])
  }
  const [first] = await ask()
  // One question is confirmed and the other is decided against its default, so both kinds of
  // answer are given while a second part is still open.
  expect(first && (await answerConflict(first, first.defaultChoice))).toBe(true)
  const [second] = await ask()
  const lost = second?.defaultChoice === 'own' ? 'other' : 'own'
  expect(second && (await answerConflict(second, lost))).toBe(true)
  // The 190 came with the hall's copy and Hofer with the phone's: the outcome joins parts of two
  // devices, and answering one question must not pull the other part along.
  expect(await copyOf('job')).toMatchObject({
    customerSnapshot: { surname: 'Hofer' },
    estimatePayload: { hourlyRateUsed: 190 },
  })
  expect(await ask()).toEqual([])
})

test('a question that an earlier release has kept is answered once', async () => {
  await clash({ notiz: 'Büro' }, { notiz: 'Halle' })
  const stored = await db.appStorage.where('key').startsWith('question:').toArray()
  // Cuts the last segment off each key, so 'question:a:b:c' would become 'question:a:b'. The rows
  // were all collected beforehand, so deleting and adding doesn't disturb the loop.
  for (const { key, value } of stored) {
    await db.appStorage.delete(key)
    await db.appStorage.put({ key: key.replace(/:[^:]*$/, ''), value })
  }
  const [conflict] = await ask()
  expect(conflict && (await answerConflict(conflict, 'other'))).toBe(true)
  // The question has to be cleared under its shorter key too, or it would be asked again.
  expect(await ask()).toEqual([])
})

test('what was saved after the question had come up is not written over by its answer', async () => {
  await clash({ notiz: 'Büro' }, { notiz: 'Halle' })
  const [conflict] = await ask()
  // 'Neu' is neither of the two notes in the question, so the answer no longer fits what is
  // stored: it has to return false and write nothing.
  await estimateRepo.change('job', (job) => withEntries(job, { notiz: 'Neu' }))
  const lost = conflict?.defaultChoice === 'own' ? 'other' : 'own'
  expect(conflict && (await answerConflict(conflict, lost))).toBe(false)
  expect((await copyOf('job')).estimatePayload?.notiz).toBe('Neu')
})

test('two texts of an invoice are told apart though its total is the same', async () => {
  // The amount stays 100 in all versions, so only the description can tell the lines apart.
  const invoice = (description: string) => ({ id: 'bill', lines: [{ description, amount: 100 }] })
  await estimateRepo.saveInvoice(invoice('Hagel'))
  const start = await estimateRepo.getInvoice('bill')
  await estimateRepo.saveInvoice({ ...start, ...invoice('Hagel vorne') })
  const file =
    start && changedElsewhere('invoices', start, { ...start, ...invoice('Hagel hinten') })
  await takeOverCopy('invoices', 'bill', file, [])
  const [conflict] = await ask()
  expect(conflict).toMatchObject({
    label: de.t.conflictFieldInvoiceLines,
    own: 'Hagel vorne',
    other: 'Hagel hinten',
  })
})

test('another rate brings another total', async () => {
  // Gives the roof twenty small dents, so that there is work the hourly rate can be applied to.
  const panels = newJob('HAGEL', {}).panels?.map((panel) =>
    panel.id === 'roof' ? { ...panel, dentSizes: { small: 20, medium: 0, large: 0 } } : panel,
  )
  await clash({ panels, hourlyRateUsed: 150 }, { hourlyRateUsed: 190 })
  const [conflict] = await ask()
  expect(conflict).toMatchObject({ own: '150', other: '190' })
  if (!conflict) return
  const lost = conflict.defaultChoice === 'own' ? 'other' : 'own'
  await answerConflict(conflict, lost)
  const job = await copyOf('job')
  // The conflict holds the rates as texts while the record holds a number, hence the conversion.
  expect(job.estimatePayload?.hourlyRateUsed).toBe(Number(conflict[lost]))
  // clash saved the job with a total of 100. More than 200 shows that the total was worked out
  // anew and not just carried along with the rate.
  expect(job.totalCHF).toBeGreaterThan(200)
})

async function snapshotOf(
  change: (job: EstimateRecord) => EstimateRecord,
  start: Partial<EstimateRecord> = { status: 'Neu' },
) {
  await estimateRepo.save({ id: 'job', ...start, estimatePayload: { notiz: 'alt' } })
  await estimateRepo.savePhoto({ id: 'a', estimateId: 'job', compressedDataUrl: 'data:a' })
  // Read before the file is taken over, and read again afterwards: these two states bound what
  // came. Nothing is changed here in between, so the arrival meets no edit of this device and
  // wasConflict is false.
  const previous = await copyOf('job')
  const file = changedElsewhere('estimates', previous, change(previous) as typeof previous)
  await takeOverCopy('estimates', 'job', file, [])
  const taken = await copyOf('job')
  const facts = { fromDeviceId: 'pdr-hall', wasConflict: false }
  return { kind: 'estimate', id: 'job', previous, taken, ...facts } satisfies ScannedRecordSnapshot
}

test('taking back what came leaves what was entered since', async () => {
  // The arrival changes the note, the order number and the status, and replaces photo a by photo
  // b.
  const snapshot = await snapshotOf((job) => ({
    ...withEntries(job, { notiz: 'neu', auftragsNr: 'A-1' }),
    status: 'Erledigt',
    photos: [{ id: 'b' }],
  }))
  // From here on the order number belongs to this device. It sits in the same payload as the note,
  // yet only the note may go back.
  await estimateRepo.change('job', (job) => withEntries(job, { auftragsNr: 'A-2' }))
  await estimateRepo.savePhoto({ id: 'c', estimateId: 'job' })
  await undoSyncedChange(snapshot, 'KOST-001')
  const job = await copyOf('job')
  expect(job).toMatchObject({
    status: 'Neu',
    estimatePayload: { notiz: 'alt', auftragsNr: 'A-2' },
  })
  // Photo b came and goes, a went and comes back, and c was added after the arrival and stays.
  expect(job.photos?.map(({ id }) => id).sort()).toEqual(['a', 'c'])
  // A save on top of what came, so the other device follows.
  expect(job.version).toBeGreaterThan(snapshot.taken.version ?? 0)
  // What is known of the hall stays the same, so taking back counts as a save of this device and
  // not as one more from there.
  expect(job.stamps?.seen.hall).toBe(snapshot.taken.stamps?.seen.hall)
})

test('what somebody has gone on with is not taken back, and he is told', async () => {
  const snapshot = await snapshotOf((job) => withEntries(job, { notiz: 'neu' }))
  // The note is all that came, and it is changed again here. That leaves putBack nothing to
  // restore, so it returns the record as it is and undoSyncedChange throws instead of saving.
  await estimateRepo.change('job', (job) => withEntries(job, { notiz: 'neuer' }))
  await expect(undoSyncedChange(snapshot, 'KOST-001')).rejects.toThrow(de.t.arrivedUndoLate)
  expect((await copyOf('job')).estimatePayload?.notiz).toBe('neuer')
})

test('taking back what came does not bill a job by an invoice that was deleted', async () => {
  const billed = { invoiceId: 'gone', quittungId: 'gone too', statusBeforeInvoiced: 'Neu' } as const
  // Here the earlier copy is the billed one, and the arrival drops the link to the invoice and
  // sets the status back.
  const snapshot = await snapshotOf(
    ({ invoiceId, quittungId, statusBeforeInvoiced, ...job }) => ({
      ...withEntries(job, { notiz: 'neu' }),
      status: 'Neu',
    }),
    { status: 'Erledigt', ...billed },
  )
  // The stored job has no invoice any more, so the link is cleared from the earlier copy before it
  // is put back. Without that step the job would return to 'Erledigt' and point to an invoice that
  // is gone.
  await undoSyncedChange(snapshot, 'KOST-001')
  const job = await copyOf('job')
  expect(job).toMatchObject({ status: 'Neu', estimatePayload: { notiz: 'alt' } })
  for (const name of Object.keys(billed)) expect(job).not.toHaveProperty(name)
})

const paid = addPayments({ id: 'r' }, [{ id: 'p', amount: 900 }])

const sent: Partial<InvoiceRecord> = {
  emailSentAt: '2026-01-05',
  invoiceStatus: 'Rechnung zugestellt',
  fixedNames: { job: { rego: 'ZH 1' } },
}

// The first two bring something that lasts once it is settled; with a payment, the state that came
// along counts as lasting too. The sending is refused earlier in putBack, by the check for papers
// that are out, and so gives another reason.
test.each<[string, Partial<InvoiceRecord>, string]>([
  [
    'a cancellation',
    { invoiceStatus: 'Storniert', cancelledAt: '2026-01-05' },
    de.t.arrivedUndoKept,
  ],
  ['a payment', { ...paid, invoiceStatus: 'Rechnung bezahlt' }, de.t.arrivedUndoKept],
  ['the sending', sent, de.t.arrivedUndoOut],
])('%s of another device is not taken back with what came', async (_, change, reason) => {
  await estimateRepo.saveInvoice({ id: 'r', invoiceStatus: 'Rechnung erstellt' })
  const previous = (await estimateRepo.getInvoice('r')) as RecordCopy
  const file = changedElsewhere('invoices', previous, { ...previous, ...change })
  await takeOverCopy('invoices', 'r', file, [])
  const taken = (await estimateRepo.getInvoice('r')) as RecordCopy
  const facts = { fromDeviceId: 'pdr-hall', wasConflict: false }
  const snapshot = { kind: 'invoice', id: 'r', previous, taken, ...facts } as const
  await expect(undoSyncedChange(snapshot, 'RE-1')).rejects.toThrow(reason)
  // The refusal has to come before anything is written, so all that the other device changed is
  // still there.
  expect(await estimateRepo.getInvoice('r')).toMatchObject(change)
})
