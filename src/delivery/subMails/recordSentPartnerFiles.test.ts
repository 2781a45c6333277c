/*
 * Hands a finished mail to recordSentDocuments under the kind 'partnerFiles' and reads back what
 * was stored, so no mail is sent here. The setup lays down one job with one assignment in a fake
 * IndexedDB and one subcontractor in the master list. SENT carries what both tests share, and each
 * adds either a job or a delegation to it.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { recordSentDocuments } from '../mailedDocuments'
import { deliveredTo } from '../testing/deliveredTo'

freshDatabaseForEachTest()

beforeEach(async () => {
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })
  // SENT names the same id 7, which is how the marks find their subcontractor.
  useMasterLists.setState({ subcontractors: [{ id: 7, encryptionKey: 'PDR-a' }] })
  await estimateRepo.save({
    id: 'job',
    status: 'Neu',
    estimatePayload: { documentType: 'arbeitsrapport' },
  })
  await estimateRepo.saveSubAssignment({ id: 'a', estimateId: 'job', workStatus: 'Zugewiesen' })
})

afterEach(() => {
  vi.unstubAllGlobals()
  // With true the state is replaced rather than merged, so pendingDelegations of one test can't
  // reach the next.
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

const MAIL = deliveredTo('meier@example.ch', {
  sentAt: '2026-05-01T08:00:00.000Z',
  subject: 'Arbeitsauftrag',
})
const SENT = { subId: 7, subName: 'Meier', isKeyEmbedded: true }

test('with the mail the subcontractor is at work, and has his key', async () => {
  const job = { assignmentId: 'a', kind: 'file', exportPayloadHash: 'hash' } as const
  const partnerFile = { ...SENT, job }
  await recordSentDocuments({ kind: 'partnerFiles', ids: ['job'], partnerFile }, MAIL)
  expect(await estimateRepo.getSubAssignment('a')).toMatchObject({
    workStatus: 'In Arbeit',
    jobExportSentAt: MAIL.sentAt,
    jobExportSentTo: MAIL.to,
    exportPayloadHash: 'hash',
  })
  expect((await estimateRepo.get('job'))?.status).toBe('In Arbeit')
  expect(useMasterLists.getState().subcontractors[0]).toMatchObject({
    firstExportAt: MAIL.sentAt,
    keyDeliveredAt: MAIL.sentAt,
  })
})

test('a customer who was handed over waits for his report', async () => {
  const delegation = { delegationId: 'd', customerName: 'Anna Frei' }
  const partnerFile = { ...SENT, delegation }
  // The id is that of the delegation, and no estimate with the id 'd' is stored. The result is
  // looked for at the subcontractor only.
  await recordSentDocuments({ kind: 'partnerFiles', ids: ['d'], partnerFile }, MAIL)
  expect(useMasterLists.getState().subcontractors[0]?.pendingDelegations).toEqual([
    { ...delegation, sentAt: MAIL.sentAt, sentTo: MAIL.to },
  ])
})
