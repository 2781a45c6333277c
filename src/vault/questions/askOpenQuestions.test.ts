import { expect, test, vi } from 'vitest'
import type { OpenQuestion } from '../../records/merging/questions'
import { listOpenQuestions } from '../../storage/repository/openQuestions'
import { askOpenQuestions } from './askOpenQuestions'
import { conflictQuestion } from './conflictQuestion'
import type { VaultConflict } from './vaultConflict'

const stored: OpenQuestion[] = []

vi.mock('../../storage/repository/openQuestions', () => ({
  listOpenQuestions: vi.fn(async () => [...stored]),
}))
vi.mock('./attachedQuestion', () => ({ isWorthAsking: () => true }))
vi.mock('./vaultConflict', () => ({
  buildConflicts: async (questions: readonly OpenQuestion[]) =>
    questions.map(({ id }) => ({ key: id, own: 'ZH 1', other: 'ZH 2' }) as VaultConflict),
}))
vi.mock('../../ui/whenAtRest', () => ({ whenAtRest: async () => undefined }))

test('a question that comes in just as no other one was found is asked, and put off once', async () => {
  const ask = vi.spyOn(conflictQuestion, 'ask').mockResolvedValue(undefined)
  vi.mocked(listOpenQuestions).mockImplementationOnce(async () => {
    stored.push({ id: 'job' } as OpenQuestion)
    void askOpenQuestions()
    return []
  })
  const asked = [[[expect.objectContaining({ key: 'job' })]]]
  await askOpenQuestions()
  expect(ask.mock.calls).toEqual(asked)
  await askOpenQuestions()
  expect(ask.mock.calls).toEqual(asked)
})
