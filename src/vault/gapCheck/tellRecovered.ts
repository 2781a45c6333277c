import { db } from '../../storage/database'
import { listWaitingFiles } from '../../storage/repository/waitingFiles'
import { wait } from '../../utils/wait'
import { logMirrorEvent } from '../records/logMirrorEvent'
import type { RecordRows, RecordTable } from '../records/recordKinds'

const LOOK_EVERY_MS = 10_000

/** Files that somebody removes again and again are told of once in a while. */
const PAUSE_MS = 15 * 60_000

const toldAt = new Map<string, number>()

async function tell(table: RecordTable, id: string, reason: string) {
  if (Date.now() - (toldAt.get(id) ?? 0) < PAUSE_MS) return
  const row = await db.table<RecordRows[typeof table], string>(table).get(id)
  if (!row) return
  toldAt.set(id, Date.now())
  logMirrorEvent(table, row, {
    eventName: 'vault.mirror_recovered',
    severity: 'info',
    text: 'auditCopyLate',
    metadata: { reason },
  })
}

/** Tells the history of each record whose lost file is there again. */
export async function tellOnceWritten(
  table: RecordTable,
  ids: readonly string[],
  reason: string,
): Promise<void> {
  if (ids.length === 0) return
  await wait(LOOK_EVERY_MS)
  const waiting = new Set((await listWaitingFiles(table)).map(({ id }) => id))
  for (const id of ids) if (!waiting.has(id)) await tell(table, id, reason)
  const left = ids.filter((id) => waiting.has(id))
  await tellOnceWritten(table, left, reason)
}
