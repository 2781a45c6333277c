/*
 * Checks that askOpenQuestions loses no question that arrives while it is already at work. The
 * storage list, the conflict builder and the dialog are replaced, while the lock and the loop are
 * the real ones. The record of what was put off lives in the module and lasts from one test to the
 * next, so the tests use different ids.
 */
import { expect, test, vi } from 'vitest'
import type { OpenQuestion } from '../../records/merging/questions'
import { listOpenQuestions } from '../../storage/repository/openQuestions'
import { withFreeLock } from '../../utils/keyedLock'
import { askOpenQuestions } from './askOpenQuestions'
import { conflictQuestion } from './conflictQuestion'
import type { VaultConflict } from './vaultConflict'

const stored: OpenQuestion[] = []

vi.mock('../../storage/repository/openQuestions', () => ({
  listOpenQuestions: vi.fn(async () => [...stored]),
}))
vi.mock('./attachedQuestion', () => ({ isWorthAsking: () => true }))
vi.mock('./vaultConflict', () => ({
  // The two values must differ, or listConflicts would take the conflict as settled and try to
  // close it.
  buildConflicts: async (questions: readonly OpenQuestion[]) =>
    questions.map(({ id }) => ({ key: id, own: 'ZH 1', other: 'ZH 2' }) as VaultConflict),
}))
vi.mock('../../ui/whenAtRest', () => ({ whenAtRest: async () => undefined }))

test('a question that comes in just as no other one was found is asked, and put off once', async () => {
  const ask = vi.spyOn(conflictQuestion, 'ask').mockResolvedValue(undefined)
  vi.mocked(listOpenQuestions).mockImplementationOnce(async () => {
    stored.push({ id: 'job' } as OpenQuestion)
    // This inner call finds the outer one running, only sets isAskedAgain and returns. The outer
    // loop then looks a second time and finds the job.
    void askOpenQuestions()
    return []
  })
  const asked = [[[expect.objectContaining({ key: 'job' })]]]
  await askOpenQuestions()
  expect(ask.mock.calls).toEqual(asked)
  // The dialog answered undefined, so the job is put off and this call must not ask again.
  await askOpenQuestions()
  expect(ask.mock.calls).toEqual(asked)
})

test('a question that another window leaves to this one is asked, though the last look missed it', async () => {
  const ask = vi.spyOn(conflictQuestion, 'ask').mockResolvedValue(undefined)
  ask.mockClear()
  const askThere = vi.fn()
  stored.splice(0, stored.length, { id: 'first' } as OpenQuestion)
  ask.mockImplementationOnce(async () => {
    vi.mocked(listOpenQuestions).mockImplementationOnce(async () => {
      // The copy is taken before the second question is stored, so this look misses it. The lock
      // is still held at that moment, which is why askThere must not run.
      const seen = [...stored]
      stored.push({ id: 'second' } as OpenQuestion)
      await withFreeLock('open questions', askThere)
      return seen
    })
    return undefined
  })
  await askOpenQuestions()
  expect(askThere).not.toHaveBeenCalled()
  expect(ask.mock.calls.map(([conflicts]) => conflicts.map(({ key }) => key))).toEqual([
    ['first'],
    ['second'],
  ])
})
