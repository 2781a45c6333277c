import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { temporaryFolder } from '../testing/temporaryFolder'
import { createHostLog, followHostConsole } from './hostLog'

test('keeps lines in order, none can fake another, and the tail stays small', async () => {
  const log = createHostLog(join(await temporaryFolder(), 'sub', 'host.log'))
  expect(await log.tail()).toBe('')
  const line = { level: 'WARN', prefix: '[photos]' }
  await Promise.all([
    log.append({ ...line, message: 'first\n2026-01-01T00:00:00.000Z ERROR forged' }),
    log.append({ ...line, level: 'x\ny', message: 'second' }),
  ])
  const lines = (await log.tail()).split('\n')
  expect(lines.map((text) => text.replace(/^\S+Z /, ''))).toEqual([
    'WARN [photos] first',
    '    2026-01-01T00:00:00.000Z ERROR forged',
    'INFO [photos] second',
    '',
  ])
  for (let i = 0; i < 5; i++) await log.append({ ...line, message: 'ü'.repeat(500_000) })
  await log.append({ ...line, message: 'last' })
  const tail = await log.tail()
  expect(tail.length).toBeLessThan(300_000)
  expect(tail).toMatch(/last\n$/)
})

test('what the host itself warns of and ends with is in the log, without mail addresses', async () => {
  const file = join(await temporaryFolder(), 'host.log')
  const follow = vi.spyOn(process, 'on').mockReturnThis()
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const error = vi.spyOn(console, 'error').mockReturnValue()
  followHostConsole(file)
  console.warn('[updater]', 'refused for eva@example.com')
  const log = createHostLog(file)
  await vi.waitFor(async () => expect(await log.tail()).toMatch(/WARN \[host\] .*for …@…\n$/))
  follow.mock.calls[0]?.[1](new Error('out of memory'))
  expect(await log.tail()).toMatch(/ERROR \[host\] Error: out of memory\n/)
  for (const spy of [follow, warn, error]) spy.mockRestore()
})
