import 'fake-indexeddb/auto'
import Dexie from 'dexie'
import { beforeEach, expect, test, vi } from 'vitest'
import { type AppendOutcome, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import { db } from '../database'
import type { AuditEvent, AuditLine, AuditOutboxRow } from '../records/audit'
import { attachMirror, freshDatabaseForEachTest } from '../repository/testDatabase'
import { drainAuditOutbox, enqueueAuditOutbox } from './auditOutbox'

freshDatabaseForEachTest()

beforeEach(() => {
  vi.stubGlobal('window', { zelvanoHost: {} })
})

const line = (id: string): AuditLine => ({ kind: 'global', event: { id } as AuditEvent })

function attachWorkFolder(answer: (id: string) => AppendOutcome, isMigrating = () => false) {
  const appended: string[] = []
  attachMirror({
    isJsonlMigrationInProgress: isMigrating,
    async appendAuditGlobal({ id }) {
      appended.push(id)
      return answer(id)
    },
  })
  return appended
}

const storeRows = (...rows: Partial<AuditOutboxRow>[]) =>
  db.auditOutbox.bulkAdd(
    rows.map((row) => ({ ...line('x'), enqueuedAt: '', attempts: 0, ...row }) as AuditOutboxRow),
  )

/** The next drain looks into the table again. */
async function enqueue(id: string) {
  const count = await db.auditOutbox.count()
  enqueueAuditOutbox(line(id))
  await vi.waitFor(async () => expect(await db.auditOutbox.count()).toBe(count + 1))
}

test('waiting lines are written in their order, a hundred at a time', async () => {
  const appended = attachWorkFolder(() => 'ok')
  const ids = Array.from({ length: 250 }, (_, index) => `${index}`)
  await storeRows(...ids.map(line))
  await enqueue('last')
  for (const written of [100, 200, 251]) {
    await drainAuditOutbox()
    expect(appended).toHaveLength(written)
  }
  expect(appended).toEqual([...ids, 'last'])
})

test('a line whose storing ends after a drain found nothing is written by the next one', async () => {
  const appended = attachWorkFolder(() => 'ok')
  await enqueue('a')
  await drainAuditOutbox()
  const { add } = db.auditOutbox
  vi.spyOn(db.auditOutbox, 'add').mockImplementationOnce((row) =>
    Dexie.Promise.resolve(drainAuditOutbox()).then(() => add.call(db.auditOutbox, row)),
  )
  await enqueue('b')
  await drainAuditOutbox()
  expect(appended).toEqual(['a', 'b'])
})

test('a work folder that is switched off for hours costs no line', async () => {
  let isOff = true
  const appended = attachWorkFolder(() => (isOff ? 'retry' : 'ok'))
  const ids = Array.from({ length: 12 }, (_, index) => `${index}`)
  await storeRows(...ids.map(line))
  await enqueue('last')
  for (let round = 0; round < 50; round += 1) await drainAuditOutbox()
  expect(appended).toHaveLength(50)
  isOff = false
  appended.length = 0
  await drainAuditOutbox()
  expect(appended.sort()).toEqual([...ids, 'last'].sort())
  expect(await db.auditOutbox.count()).toBe(0)
})

test('one bad line holds up no other, and is dropped at its eighth refusal', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const appended = attachWorkFolder((id) => (id === 'bad' ? 'retry' : 'ok'))
  await storeRows(line('bad'), line('next'))
  await enqueue('last')
  for (let round = 0; round < 10; round += 1) {
    await drainAuditOutbox()
    await enqueue(`new ${round}`)
  }
  await drainAuditOutbox()
  expect(await db.auditOutbox.count()).toBe(0)
  expect(appended.filter((id) => id !== 'bad')).toHaveLength(12)
  expect(appended.length - 12).toBeGreaterThanOrEqual(8)
  expect(warn.mock.calls).toEqual([
    ['[auditOutbox] dropping poison row after 8 attempts (kind=global)'],
  ])
})

test('nothing is tried, and no try counted, while the work folder is not there', async () => {
  await enqueue('a')
  attachWorkFolderMirror(null)
  await drainAuditOutbox()
  const appended = attachWorkFolder(
    () => 'retry',
    () => true,
  )
  await drainAuditOutbox()
  vi.stubGlobal('window', {})
  attachWorkFolder(() => 'retry')
  await drainAuditOutbox()
  expect(appended).toEqual([])
  expect((await db.auditOutbox.toArray()).map((row) => row.attempts)).toEqual([0])
})

test('a line that belongs nowhere is given up', async () => {
  attachWorkFolder(() => 'ok')
  await storeRows({ kind: 'stream', stream: undefined })
  await enqueue('a')
  await drainAuditOutbox()
  expect(await db.auditOutbox.count()).toBe(0)
})
