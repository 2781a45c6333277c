/*
 * Runs the assessment, the hand-over and its reversal against an in-memory IndexedDB, with only
 * the confirm dialog replaced. Jobs are stored under the id 'a', and results are read back from
 * the repository and the audit log, so the tests cover what is written and not just what is
 * returned.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import type { EstimateRecord } from '../../records/types/estimate'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { assessJobTransferExport } from './assessJobTransferExport'
import { type JobTransfer, markTransferred } from './markTransferred'
import { onRevertTransfer } from './revertTransfer'

// Vitest lifts this above the imports, so the modules under test get the mocked dialog too.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

freshDatabaseForEachTest()
// Each question is answered with yes unless a test says otherwise.
beforeEach(() => void vi.mocked(showConfirm).mockResolvedValue(true))

/**
 * The fields replace defaults as a whole: a test that passes estimatePayload loses the default
 * document type and status in it.
 */
const storeJob = (fields: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-1',
    status: 'Erledigt',
    estimatePayload: { documentType: 'arbeitsrapport', status: 'Erledigt' },
    ...fields,
  })

/**
 * The key contains a word that can be searched for in the log later.
 */
const FULL: JobTransfer = {
  transferId: 't1',
  mode: 'full',
  recipientLabel: 'Muster AG',
  encryptionKey: 'PDR-secret',
}

const listEvents = async () =>
  (await auditService.getLogsForEntity('estimate', 'a')).map(({ eventName }) => eventName)

// The receipt 'q' is never stored, so this row also covers a named receipt that can't be found.
test.each<[string, Partial<EstimateRecord>, string[]]>([
  ['a finished report', {}, []],
  ['an invoiced one', { invoiceId: 'i' }, ['alreadyInvoiced']],
  ['a settled one', { quittungId: 'q' }, ['alreadyReceipted']],
  ['an archived one', { isArchived: true }, ['blockedStatus']],
  [
    'work for a principal',
    { estimatePayload: { documentType: 'sub_arbeitsrapport' } },
    ['wrongDocumentType', 'subRelated'],
  ],
])('%s is offered to others only where nobody bills it yet', async (_, fields, codes) => {
  const { blockers } = await assessJobTransferExport(await storeJob(fields))
  // Compares the order of the codes too, which follows the order of the cases in findBlockers.
  expect(blockers.map(({ code }) => code)).toEqual(codes)
})

test('an insurance case and a car that is still out are known', async () => {
  const job = await storeJob({ transferredTo: { transferId: 't', recipientLabel: 'Muster' } })
  await estimateRepo.saveInsuranceWorkflow({ id: 'w', estimateId: 'a' })
  // The insurance case blocks, whereas an earlier transfer only warns.
  expect(await assessJobTransferExport(job)).toEqual({
    blockers: [{ code: 'insuranceWorkflow' }],
    warnings: [{ code: 'alreadyTransferred', detail: 'Muster' }],
  })
})

test('a hand-over locks the job and names no key, and taken back it can be billed here again', async () => {
  await storeJob()
  expect(await markTransferred('a', FULL)).toBe(true)
  expect(await estimateRepo.get('a')).toMatchObject({
    status: 'Übergeben',
    transferredTo: FULL,
    estimatePayload: { status: 'Übergeben' },
  })
  // A window that died after the mail asks once more.
  expect(await markTransferred('a', FULL)).toBe(true)
  // History is written without being awaited, so the test polls for it. Exactly two events also
  // show that the second call with the same transferId logged nothing more. They are sorted
  // because their order doesn't matter here.
  await vi.waitFor(async () =>
    expect((await listEvents()).sort()).toEqual(['document.transferred_out', 'status.changed']),
  )
  expect(JSON.stringify(await auditService.getLogsForEntity('estimate', 'a'))).not.toContain(
    'secret',
  )

  await onRevertTransfer('a')
  // The job was 'Erledigt' before, but a work report comes back as 'In Arbeit'.
  expect(await estimateRepo.get('a')).toMatchObject({
    status: 'In Arbeit',
    transferredTo: { ...FULL, reverted: true },
  })
  await vi.waitFor(async () => expect(await listEvents()).toContain('document.transfer_reverted'))
})

test('a shared job stays as it is, also when the sharing is taken back', async () => {
  await storeJob({ status: 'Entwurf' })
  await markTransferred('a', { transferId: 't2', mode: 'shared' })
  // Sharing adds transferredTo and leaves the status alone, so there is none to restore
  // afterwards.
  expect((await estimateRepo.get('a'))?.status).toBe('Entwurf')
  await onRevertTransfer('a')
  expect(await estimateRepo.get('a')).toMatchObject({
    status: 'Entwurf',
    transferredTo: { mode: 'shared', reverted: true },
  })
})

test('a job that was billed meanwhile is not handed over in silence', async () => {
  await storeJob({ invoiceId: 'i' })
  // The invoice is found by checkTransfer, before the change begins.
  await expect(markTransferred('a', FULL)).rejects.toThrow('besteht bereits eine Rechnung')
  // The refusal must leave no trace of the transfer on the job.
  expect((await estimateRepo.get('a'))?.transferredTo).toBeUndefined()
})
