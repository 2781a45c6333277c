import { afterEach, expect, test, vi } from 'vitest'
import { followConsole, formatLogMessage, logWarn, readHostLogTail } from './hostLog'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test('a line reaches the console with its values and the host as text', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const append = vi.fn(() => Promise.reject(new Error('disk full')))
  vi.stubGlobal('window', { zelvanoHost: { logging: { append } } })
  logWarn('[photos]', 'missing', undefined, { count: 3 })
  expect(warn).toHaveBeenCalledWith('[photos]', 'missing', undefined, { count: 3 })
  const message = 'missing {"count":3}'
  expect(append).toHaveBeenCalledWith({ level: 'WARN', prefix: '[photos]', message })
})

test('warnings, errors and what nobody caught reach the host once, without mail addresses', () => {
  const append = vi.fn(async () => ({ status: 200, body: {} }))
  const listeners = new Map<string, (event: object) => void>()
  vi.stubGlobal('window', { zelvanoHost: { logging: { append } } })
  vi.stubGlobal('addEventListener', (name: string, hear: () => void) => listeners.set(name, hear))
  for (const method of ['warn', 'error'] as const) vi.spyOn(console, method).mockReturnValue()
  followConsole()
  for (const _ of 'again') console.warn('[vault]', 'no answer for anna.muster@garage-hofer.ch')
  console.error('broken', 7, 'https://cloud.example.com/files/eva%40example.com/Garage')
  logWarn('[photos]', 'missing')
  listeners.get('unhandledrejection')?.({ reason: 'why' })
  const line = (level: string, prefix: string, message: string) => [{ level, prefix, message }]
  expect(append.mock.calls).toEqual([
    line('WARN', '[vault]', 'no answer for …@…'),
    line('ERROR', '[console]', 'broken 7 https://cloud.example.com/files/…@…/Garage'),
    line('WARN', '[photos]', 'missing'),
    line('ERROR', '[uncaught]', 'why'),
  ])
})

test('formats whatever it is given', () => {
  const circle: { self?: object } = {}
  circle.self = circle
  expect(formatLogMessage('a', null, undefined, '', 3, false, circle)).toBe(
    'a 3 false [object Object]',
  )
  expect(formatLogMessage(new Error('why'))).toMatch(/^Error: why\n/)
})

test('the tail is empty unless a host gives one', async () => {
  expect(await readHostLogTail()).toBe('')
  const tail = vi.fn()
  vi.stubGlobal('window', { zelvanoHost: { logging: { tail } } })
  tail.mockResolvedValueOnce({ status: 200, body: { text: 'last' } })
  expect(await readHostLogTail()).toBe('last')
  tail.mockResolvedValueOnce({ status: 500, body: { text: 'no' } })
  expect(await readHostLogTail()).toBe('')
  tail.mockRejectedValueOnce(new Error('gone'))
  expect(await readHostLogTail()).toBe('')
})
