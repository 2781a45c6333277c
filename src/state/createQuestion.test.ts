import { expect, test } from 'vitest'
import { createQuestion } from './createQuestion'
import { createTarget } from './createTarget'

test('a newer question answers the open one as cancelled, and late answers change nothing', async () => {
  const question = createQuestion<string, boolean>(false)
  const first = question.ask('first?')
  const second = question.ask('second?')
  expect(await first).toBe(false)
  expect(question.isOpen()).toBe(true)

  const third = question.ask('third?')
  expect(await second).toBe(false)
  expect(question.isOpen()).toBe(true)
  void third
})

test('a target holds its value until it is closed', () => {
  const target = createTarget<{ id: string }>()
  target.open({ id: 'a' })
  expect(target.get()).toEqual({ id: 'a' })
  target.close()
  expect(target.get()).toBeNull()
})
