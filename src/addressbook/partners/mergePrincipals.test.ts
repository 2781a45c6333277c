/*
 * Runs the merge against the estimate repository on an in-memory IndexedDB, with the toast mocked
 * so that a test can take the undo action from its last call and click it. Each test starts from
 * two principals, one customer and two jobs stored anew. Checked are the move to the kept id, the
 * way back to each former id, and that a failure in the jobs leaves the lists alone.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { showToast, type ToastMessage } from '../../ui/toasts'
import { handleMergeAuftraggeber } from './mergePrincipals'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn<(toast: ToastMessage) => void>() }))
vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })

const lists = () => useMasterLists.getState()
const principalOf = async (id: string) => (await estimateRepo.get(id))?.subJobOrigin?.auftraggeberId

beforeEach(async () => {
  storeMasterList('auftraggeber', () => [
    { id: 1, companyName: 'Meier' },
    { id: 2, companyName: 'Meier', email: 'a@b.ch' },
  ])
  storeMasterList('auftraggeberCustomers', () => [{ id: 7, auftraggeberId: 2, company: 'Huber' }])
  for (const id of [1, 2]) {
    await estimateRepo.save({ id: `job ${id}`, subJobOrigin: { auftraggeberId: id } })
  }
})

test('all jobs and customers follow a merged principal, and go back with it', async () => {
  await handleMergeAuftraggeber(1, { email: 'a@b.ch' }, [2])
  expect(await principalOf('job 2')).toBe(1)
  expect(lists().auftraggeberCustomers).toMatchObject([{ auftraggeberId: 1 }])
  expect(lists().auftraggeber).toMatchObject([{ email: 'a@b.ch' }, { isActive: false }])

  // The click doesn't hand out the promise of the undo, so the checks after it have to poll.
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  await vi.waitFor(async () => expect(await principalOf('job 2')).toBe(2))
  // Job 1 named the kept principal before the merge, so undo must not touch it.
  expect(await principalOf('job 1')).toBe(1)
  await vi.waitFor(() => expect(lists().auftraggeberCustomers[0]?.auftraggeberId).toBe(2))
  // Needs no waiting: the principals are put back before the customers, which the line above has
  // waited for.
  expect(lists().auftraggeber[1]).not.toHaveProperty('archivedAt')
})

test('a job that names two of three merged principals gets both back', async () => {
  const named = {
    subJobOrigin: { auftraggeberId: 2 },
    customerSnapshot: { _auftraggeberSource: 3 },
  }
  await estimateRepo.save({ id: 'job 3', ...named })
  await handleMergeAuftraggeber(1, {}, [2, 3])
  expect(await estimateRepo.get('job 3')).toMatchObject({
    subJobOrigin: { auftraggeberId: 1 },
    customerSnapshot: { _auftraggeberSource: 1 },
  })
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  await vi.waitFor(async () => expect(await estimateRepo.get('job 3')).toMatchObject(named))
})

test('when the jobs can not be changed, nothing was merged', async () => {
  const before = lists().auftraggeber
  vi.spyOn(estimateRepo, 'changeAll').mockRejectedValueOnce(new Error('full'))
  await expect(handleMergeAuftraggeber(1, {}, [2])).rejects.toThrow('full')
  // Compares identity, so even an equal copy of the list would fail.
  expect(lists().auftraggeber).toBe(before)
  expect(await principalOf('job 2')).toBe(2)
})
