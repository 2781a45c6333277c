/*
 * Runs the changes of stored jobs and invoices against an in-memory IndexedDB and checks what ends
 * up in the database, the history, the kept versions and the editor. Each test stores a record,
 * changes it through changeStoredJob or changeStoredInvoice and reads it back. The import of
 * fake-indexeddb/auto has to stay first, so that the global indexedDB exists before the database
 * module loads.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../dialogs/confirm'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import {
  changeEstimate,
  hasUnsavedEntries,
  putInEditor,
  takeUpJob,
  useOpenJob,
} from '../state/openJob'
import { auditService } from '../storage/audit/auditService'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { changeStoredInvoice } from './changeStoredInvoice'
import { changeStoredJob } from './changeStoredJob'
import { openRecordInEditor } from './openRecord'
import { saveCurrentEstimate } from './saveCurrentEstimate'
import type { HistoryLine } from './writeChange'

vi.mock('../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

freshDatabaseForEachTest()
beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
})
// The second argument replaces the state of the open job instead of merging into it, so no field
// set by one test survives into the next.
afterEach(() => useOpenJob.setState(useOpenJob.getInitialState(), true))

const event = (): HistoryLine => ({
  eventCategory: 'document',
  eventName: 'document.edited',
  severity: 'info',
  summary: 'Notiz geändert',
})

/**
 * Builds new objects down to the payload, so the job that is passed in stays as it was and can be
 * compared with the result.
 */
const writeNote = (notiz: string) => (job: EstimateRecord) => ({
  ...job,
  estimatePayload: { ...job.estimatePayload, notiz },
})

const storeJob = (fields: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({
    id: 'a',
    reportNumber: 'KOST-001',
    status: 'Entwurf',
    estimatePayload: { documentType: 'kostenvoranschlag', reportNumber: 'KOST-001' },
    ...fields,
  })

test('a change leaves its line in the history, and one that fails costs nothing', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  await storeJob()
  await changeStoredJob('a', { right: 'canEdit', change: writeNote('one'), event })
  // The log is polled, so the test doesn't demand that the line is there the moment the change
  // resolves.
  await vi.waitFor(async () =>
    expect(await auditService.getLogsForEntity('estimate', 'a')).toMatchObject([
      { eventName: 'document.edited', actorType: 'user', region: 'CH' },
    ]),
  )
  const failing = () => {
    throw new Error('no text for it')
  }
  // The event throws while its line is made, yet the change must resolve and the note must be
  // stored.
  await changeStoredJob('a', { right: 'canEdit', change: writeNote('two'), event: failing })
  expect((await estimateRepo.get('a'))?.estimatePayload?.notiz).toBe('two')
})

test('a locked job changes only where nothing locks, and one that is gone stays gone', async () => {
  await storeJob({ status: 'Storniert' })
  const locked = changeStoredJob('a', { right: 'canEdit', change: writeNote('x'), event })
  await expect(locked).rejects.toThrow('gesperrt')
  const restore = (job: EstimateRecord): EstimateRecord => ({ ...job, status: 'Entwurf' })
  await changeStoredJob('a', { right: 'always', change: restore, event })
  expect(await estimateRepo.get('a')).toMatchObject({ status: 'Entwurf' })

  // With the row gone, even the right always is refused, and the change must not create the job
  // anew.
  await estimateRepo.remove('a')
  await expect(changeStoredJob('a', { right: 'always', change: restore, event })).rejects.toThrow(
    'nicht gefunden',
  )
  expect(await estimateRepo.get('a')).toBeUndefined()
})

test('the state before is kept where others rely on it, and the change knows its number', async () => {
  await storeJob({ status: 'Akzeptiert', totalCHF: 100 })
  // A note is no change of price and the status stays, so keepBefore returns nothing and no
  // version arises, although the job is accepted.
  await changeStoredJob('a', { right: 'canEdit', change: writeNote('x'), event })
  expect(await auditService.getVersionsForEntity('estimate', 'a')).toEqual([])

  const { after, version } = await changeStoredJob('a', {
    right: 'always',
    // The change already sees the number that the job will have afterwards: the state before is
    // kept as version 1, and currentVersion reads 2 in here.
    change: (job) => ({ ...job, customerApprovalVersion: job.currentVersion }),
    keep: () => ({ trigger: 'customer_approval', metadata: {} }),
    event,
  })
  expect(version).toMatchObject({ versionNumber: 1, trigger: 'customer_approval' })
  expect(after).toMatchObject({ currentVersion: 2, customerApprovalVersion: 2 })

  await changeStoredJob('a', {
    right: 'always',
    change: (job) => ({ ...job, status: 'Storniert' }),
    event,
  })
  const versions = await auditService.getVersionsForEntity('estimate', 'a')
  expect(versions.at(-1)).toMatchObject({
    trigger: 'status_change',
    metadata: { from: 'Akzeptiert', to: 'Storniert' },
  })
  // The job is cancelled by now and stays so. Only its note differs, so the number of versions
  // must not grow.
  await changeStoredJob('a', {
    right: 'always',
    change: writeNote('a cancelled job is put away'),
    event,
  })
  expect(await auditService.getVersionsForEntity('estimate', 'a')).toHaveLength(versions.length)
})

test('a job in the editor changes too, also while it waits, and keeps what is typed, so that its save asks nothing', async () => {
  await storeJob()
  await openRecordInEditor('a')
  await changeStoredJob('a', { right: 'canEdit', change: writeNote('from the list'), event })
  // Nothing was typed yet, so changeEntries puts the same new object into currentEstimate and
  // untouchedEstimate.
  expect(hasUnsavedEntries(useOpenJob.getState())).toBe(false)

  // This entry is typed but not saved. The next change must leave it alone, and after the save it
  // is found as kvaNr in the record.
  changeEstimate((job) => ({ ...job, auftragsNr: '7' }))
  putInEditor({ currentEstimate: {} })
  await changeStoredJob('a', {
    right: 'always',
    change: (job) => ({
      ...job,
      status: 'Neu',
      estimatePayload: { ...job.estimatePayload, documentType: 'arbeitsrapport' },
    }),
    event,
  })
  expect(takeUpJob((job) => job.currentEstimateId === 'a')).toBe(true)
  expect(await saveCurrentEstimate()).toBe('a')
  // The change went into openRecord too, so the save finds no difference to the stored job that it
  // would have to ask about.
  expect(showConfirm).not.toHaveBeenCalled()
  expect(await estimateRepo.get('a')).toMatchObject({
    kvaNr: '7',
    reportNumber: 'KOST-001',
    status: 'Neu',
    estimatePayload: { notiz: 'from the list', documentType: 'arbeitsrapport' },
  })
})

test('a payment recorded during another change of the invoice is kept', async () => {
  await db.invoices.add({ id: 'r', invoiceNumber: 'RE-1', invoiceStatus: 'Rechnung zugestellt' })
  const pay = (invoice: InvoiceRecord) => ({ ...invoice, actualPaymentAmount: 50 })
  const send = (invoice: InvoiceRecord) => ({ ...invoice, emailSentAt: 'today' })
  // Both changes start before either has finished. Each returns a whole invoice, so if both began
  // from the same old row, the later write would drop the field of the earlier one. Version 2
  // shows that both were counted.
  await Promise.all([
    changeStoredInvoice('r', { right: 'always', change: pay, event }),
    changeStoredInvoice('r', { right: 'always', change: send, event }),
  ])
  expect(await estimateRepo.getInvoice('r')).toMatchObject({
    actualPaymentAmount: 50,
    emailSentAt: 'today',
    version: 2,
  })
  await changeStoredInvoice('r', {
    right: 'always',
    change: (invoice) => ({ ...invoice, invoiceStatus: 'Rechnung bezahlt' }),
    event,
  })
  // Once paid, the invoice refuses canEdit, though the same change went through with always above.
  const edit = changeStoredInvoice('r', { right: 'canEdit', change: send, event })
  await expect(edit).rejects.toThrow('bezahlt')
})
