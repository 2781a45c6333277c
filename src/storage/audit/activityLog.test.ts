import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import type { AuditEvent } from '../../records/types/audit'
import { db } from '../database'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { buildUserActor } from './auditActors'
import { chainHashOf } from './auditChain'
import { auditService } from './auditService'
import type { NewAuditEvent } from './logActivity'

freshDatabaseForEachTest()

const event = (eventName: string, entityId = 'job'): NewAuditEvent => ({
  ...buildUserActor(''),
  entityType: 'estimate',
  entityId,
  eventCategory: 'document',
  eventName,
  region: 'CH',
  severity: 'info',
  summary: eventName,
})

async function logInTurn(...names: string[]) {
  const events: AuditEvent[] = []
  for (const name of names) events.push(await auditService.logActivity(event(name)))
  return events
}

const reseal = (cause: string, accepted?: string[]) =>
  auditService.logActivity({ ...event('audit.chain_resealed'), metadata: { cause, accepted } })

test('events of two windows at once make one unbroken chain', async () => {
  vi.resetModules()
  const { auditService: otherWindow } = await import('./auditService')
  expect(otherWindow).not.toBe(auditService)
  const logging = Array.from({ length: 50 }, (_, index) => [
    auditService.logActivity(event(`ours.${index}`)),
    otherWindow.logActivity(event(`theirs.${index}`)),
  ])
  await Promise.all(logging.flat())
  const logs = await auditService.getAllLogs()
  expect(new Set(logs.map((row) => row.timestamp)).size).toBe(100)
  expect(logs.filter((row) => !row.prevHash)).toHaveLength(1)
  expect(await auditService.verifyChain()).toMatchObject({ valid: true, totalEntries: 100 })
  ;(await import('../database')).db.close()
})

test('an event is later than the newest one, even when that lies in the future', async () => {
  const timestamp = '2999-01-01T00:00:00.000Z'
  await db.activity_logs.add({ ...event('a'), id: 'a', timestamp })
  expect((await logInTurn('b'))[0]?.timestamp).toBe('2999-01-01T00:00:00.001Z')
  expect(await auditService.verifyChain()).toHaveProperty('valid', true)
})

test('a removed event leaves one break, until the user accepts it', async () => {
  const [, removed, next] = await logInTurn('a', 'b', 'c', 'd')
  await db.activity_logs.delete(removed?.id ?? '')
  const found = await auditService.verifyChain()
  expect(found).toMatchObject({ valid: false, totalEntries: 3 })
  expect(found.unexplainedBreaks).toMatchObject([{ entryId: next?.id, actorName: 'Benutzer' }])
  await reseal('vault_sync')
  expect((await auditService.verifyChain()).valid).toBe(false)
  await reseal(
    'manual_reseal',
    found.unexplainedBreaks.map(({ key }) => key),
  )
  const resealEvents = [{ cause: 'vault_sync' }, { cause: 'manual_reseal', actorName: 'Benutzer' }]
  expect(await auditService.verifyChain()).toMatchObject({ valid: true, resealEvents })
})

type Lines = readonly AuditEvent[]

const change = (line: AuditEvent | undefined) =>
  db.activity_logs.update(line?.id ?? '', { metadata: { amount: 1 } })
const remove = (line: AuditEvent | undefined) => db.activity_logs.delete(line?.id ?? '')
const invent = (before: AuditEvent | undefined, ms: number) => {
  const timestamp = new Date(Date.parse(before?.timestamp ?? '') + ms).toISOString()
  return db.activity_logs.add({ ...event('x'), id: 'x', timestamp, prevHash: '', prevLineHash: '' })
}

/** Named by the letters of the lines. */
test.each<[string, (lines: Lines) => PromiseLike<unknown>, string[]]>([
  ['the oldest line is changed', ([a]) => change(a), ['changed a']],
  ['a line is changed', ([, , c]) => change(c), ['changed c']],
  ['the newest line is changed', (lines) => change(lines.at(-1)), ['changed e']],
  ['the oldest line is removed', ([a]) => remove(a), ['missing b']],
  ['a line is removed', ([, , c]) => remove(c), ['missing d']],
  ['the newest line is removed', (lines) => remove(lines.at(-1)), ['missing d']],
  ['one is invented before all', ([a]) => invent(a, -9), ['added x']],
  ['one is invented between others', ([, , c]) => invent(c, 5), ['added x']],
  ['one is invented after all', (lines) => invent(lines.at(-1), 5), ['added x']],
  [
    'a seal is invented that accepts a change',
    async (lines) => {
      await change(lines[2])
      await invent(lines.at(-1), 5)
      const seal = { eventName: 'audit.chain_resealed', prevLineHash: undefined }
      await db.activity_logs.update('x', seal)
    },
    ['changed c', 'added audit.chain_resealed'],
  ],
  [
    'all of it is done at once',
    ([a, b, c, , e]) => Promise.all([remove(a), change(b), invent(c, 5), remove(e)]),
    ['missing b', 'changed b', 'added x', 'missing d'],
  ],
])('the check finds it when %s, and goes on finding it', async (_, tamper, expected) => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const lines: AuditEvent[] = []
  for (const name of 'abcde') {
    vi.setSystemTime(Date.now() + 10)
    lines.push(...(await logInTurn(name)))
  }
  expect(await auditService.verifyChain()).toMatchObject({ valid: true, wholeEntries: 5 })
  await tamper(lines)
  const find = async () => {
    const { unexplainedBreaks } = await auditService.verifyChain()
    return unexplainedBreaks.map(({ kind, eventName }) => `${kind} ${eventName}`)
  }
  expect(await find()).toEqual(expected)
  vi.setSystemTime(Date.now() + 10)
  await logInTurn('f')
  expect(await find()).toHaveLength(expected.length)

  const { unexplainedBreaks } = await auditService.verifyChain()
  await reseal(
    'manual_reseal',
    unexplainedBreaks.map(({ key }) => key),
  )
  expect(await find()).toEqual([])
  const [line] = await db.activity_logs.where('eventName').equals('d').toArray()
  await change(line)
  expect(await find()).toHaveLength(1)
})

test('lines of an earlier release are checked in their order, and none follows after the first whole one', async () => {
  const old = { ...event('old'), id: 'old', timestamp: '2025-01-01T00:00:00.000Z' }
  const older = { ...event('older'), id: 'older', timestamp: '2024-01-01T00:00:00.000Z' }
  await db.activity_logs.bulkAdd([older, { ...old, prevHash: chainHashOf(older) }])
  await logInTurn('a', 'b')
  const entries = { wholeEntries: 3, orderedEntries: 1 }
  expect(await auditService.verifyChain()).toMatchObject({ valid: true, ...entries })
  const timestamp = new Date(Date.now() + 1000).toISOString()
  await db.activity_logs.add({ ...event('late'), id: 'late', timestamp })
  const { unexplainedBreaks } = await auditService.verifyChain()
  expect(unexplainedBreaks).toMatchObject([{ kind: 'added', eventName: 'late' }])
})

test.each(['b', 'a'])(
  'what an earlier release has sealed hides no removal of line %s',
  async (id) => {
    const lines: AuditEvent[] = []
    for (const name of ['a', 'b', 'c', 'audit.chain_resealed']) {
      const last = lines.at(-1)
      const prevHash = name === 'c' ? 'of a removed line' : last && chainHashOf(last)
      const timestamp = `2025-01-0${lines.length + 1}T00:00:00.000Z`
      lines.push({ ...event(name), id: name, timestamp, ...(prevHash && { prevHash }) })
    }
    await db.activity_logs.bulkAdd(lines)
    await logInTurn('d')
    expect(await auditService.verifyChain()).toHaveProperty('valid', true)
    await db.activity_logs.delete(id)
    expect((await auditService.verifyChain()).unexplainedBreaks).toHaveLength(1)
    await reseal('manual_reseal', [])
    expect(await auditService.verifyChain()).toHaveProperty('valid', true)
  },
)

test('an emptied log is not called whole, nor one that goes on after it', async () => {
  await logInTurn('a', 'b')
  await db.activity_logs.clear()
  expect((await auditService.verifyChain()).unexplainedBreaks).toHaveLength(1)
  await logInTurn('c')
  expect((await auditService.verifyChain()).unexplainedBreaks).toHaveLength(1)
})

test('events from elsewhere between those of this device are no break', async () => {
  const [first] = await logInTurn('a', 'b')
  const metadata = { _importedAt: 'now' }
  const timestamp = `${first?.timestamp}x`
  await db.activity_logs.add({ ...event('x'), id: 'x', timestamp, prevHash: 'else', metadata })
  const expected = { valid: true, totalEntries: 3, importedEntries: 1 }
  expect(await auditService.verifyChain()).toMatchObject(expected)
})

test.each(['gestern', '9999-12-31T23:59:59.999Z', '2026-01-01T14:00:00.000+14:00', '2999'])(
  'an imported event of the time "%s" breaks no later one',
  async (timestamp) => {
    await logInTurn('a')
    await db.activity_logs.add({ ...event('x'), id: 'x', timestamp })
    const [next] = await logInTurn('b', 'c')
    expect(Date.parse(next?.timestamp ?? '')).toBeLessThan(Date.now() + 1000)
    expect(await auditService.verifyChain()).toMatchObject({ valid: true, totalEntries: 4 })
  },
)

test('a log that cannot be read is not called valid', async () => {
  await logInTurn('a', 'b')
  vi.spyOn(db.activity_logs, 'bulkGet').mockRejectedValueOnce(new Error('unreadable'))
  const result = { valid: false, totalEntries: 0, error: 'unreadable' }
  expect(await auditService.verifyChain()).toMatchObject(result)
})

test.each([
  { failures: 1, isChained: true },
  { failures: 2, isChained: false },
])('$failures failed reads of the newest event; chained: $isChained', async (example) => {
  await logInTurn('a')
  const orderBy = vi.spyOn(db.activity_logs, 'orderBy')
  for (let count = 0; count < example.failures; count += 1) {
    orderBy.mockImplementationOnce(() => {
      throw new Error('unreadable')
    })
  }
  const [logged] = await logInTurn('b')
  expect('prevHash' in (logged ?? {})).toBe(example.isChained)
  expect(await auditService.countLogs()).toBe(2)
  expect((await auditService.verifyChain()).valid).toBe(true)
})

test('an event that cannot be stored reaches the work folder and fails nobody', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => undefined)
  vi.stubGlobal('window', { zelvanoHost: {} })
  vi.spyOn(db.activity_logs, 'add').mockRejectedValueOnce(new Error('disk full'))
  await auditService.logActivity(event('a'))
  await auditService.logActivity(event('b'), { skipPerEntityMirror: true })
  await auditService.logActivity(event('c', ''))
  await vi.waitFor(async () => expect(await db.auditOutbox.count()).toBe(4))
  const waiting = (await db.auditOutbox.toArray()) as { kind: string; event: AuditEvent }[]
  expect(waiting.map(({ kind, event }) => [kind, event.eventName])).toEqual([
    ['global', 'a'],
    ['estimate', 'a'],
    ['global', 'b'],
    ['global', 'c'],
  ])
  expect(error).toHaveBeenCalledOnce()
  expect(await auditService.countLogs()).toBe(2)
})

test('the history of several documents is one list, the newest first', async () => {
  for (const [name, id] of [
    ['a', '1'],
    ['b', '2'],
    ['c', '1'],
    ['d', '3'],
  ] as const) {
    await auditService.logActivity(event(name, id))
  }
  const entities = ['1', '2', '1'].map((entityId) => ({ entityType: 'estimate', entityId }))
  const names = async (perEntity?: number, total?: number) =>
    (await auditService.getLogsForEntities(entities, perEntity, total)).map((row) => row.eventName)
  expect(await names()).toEqual(['c', 'b', 'a'])
  expect(await names(1)).toEqual(['c', 'b'])
  expect(await names(9, 1)).toEqual(['c'])
  const page = await auditService.getAllLogs({ offset: 1, limit: 2 })
  expect(page.map((row) => row.eventName)).toEqual(['c', 'b'])
})

test('a note that is not stored is not called saved, nor written to the work folder', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  vi.stubGlobal('window', { zelvanoHost: {} })
  const full = new DOMException('disk full', 'QuotaExceededError')
  vi.spyOn(db.activity_logs, 'add').mockRejectedValueOnce(full)
  const entity = { entityType: 'estimate', entityId: 'job' }
  const note = { ...entity, actor: buildUserActor(''), region: 'CH', noteText: 'Abholung Freitag' }
  await expect(auditService.logNote(note)).rejects.toThrow('disk full')
  expect(await auditService.logNote(note)).toMatchObject({ summary: 'Abholung Freitag' })
  await vi.waitFor(async () => expect(await db.auditOutbox.count()).toBe(2))
})
