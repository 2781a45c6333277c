/*
 * Finishes a job and takes it back against an in-memory IndexedDB; the toast alone is mocked, so
 * its undo handler can be called by hand. One stored job runs through the whole test: saved,
 * finished, edited, restored. The steps build on each other and must stay in this order.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { auditService } from '../data/audit/auditService'
import { estimateRepo } from '../data/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../data/repository/testDatabase'
import { showToast } from '../ui/toasts'
import { todayIso } from '../utils/days'
import { finishJob } from './finishJob'

vi.mock('../ui/toasts', () => ({ showToast: vi.fn() }))

freshDatabaseForEachTest()

test('a finished job is kept as it was done, and can be taken back with what was changed since', async () => {
  const payload = { documentType: 'arbeitsrapport', listDisplayDate: '2026-01-05' } as const
  await estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-1',
    status: 'In Arbeit',
    currentVersion: 1,
    estimatePayload: { ...payload, status: 'In Arbeit' },
  })
  if (!('run' in finishJob)) throw new Error('it takes its time')
  await finishJob.run('a')
  expect(await estimateRepo.get('a')).toMatchObject({
    status: 'Erledigt',
    currentVersion: 1,
    estimatePayload: { status: 'Erledigt', listDisplayDate: todayIso() },
  })
  expect(await auditService.getVersionsForEntity('estimate', 'a')).toMatchObject([
    { trigger: 'status_change', metadata: { snapshotReason: 'erledigt' } },
  ])

  // A change made between finishing and undoing. It would be lost if the undo put the whole former
  // record back.
  await estimateRepo.change('a', (job) => ({ ...job, kvaNr: '7' }))
  // The handler returns no promise to await, so the stored job is polled until the undo has
  // landed.
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  await vi.waitFor(async () =>
    expect(await estimateRepo.get('a')).toMatchObject({
      status: 'In Arbeit',
      kvaNr: '7',
      estimatePayload: { status: 'In Arbeit', listDisplayDate: '2026-01-05' },
    }),
  )
})
