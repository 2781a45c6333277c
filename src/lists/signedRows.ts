import type { OperatorSignature, RecordStamp } from '../records/types/stamp'
import { byNewest } from '../storage/repository/newestFirst'
import { joinUnread, type WrittenIds } from '../storage/writtenRows'

type Signed = RecordStamp & OperatorSignature & { id: string; signature?: string }

type Source<Row> = {
  name: string
  /** Newest first, by this field. */
  newestBy?: 'createdAt' | 'updatedAt'
  iterate: () => AsyncIterable<readonly Row[]>
  read: (id: string) => Promise<Row | undefined>
  listed: () => readonly Row[] | undefined
  show: (rows: readonly Row[], isIncomplete: boolean) => void
  /** They could not be read. */
  fail: () => void
}

/**
 * Keeps papers in memory, newest first, without their signatures: thousands of pictures would fill it.
 * Gives a function that reads what isn't read yet: all of them at first and after a failure, then the
 * written ones.
 */
export function createSignedListReader<Row extends Signed>(source: Source<Row>) {
  const { name, newestBy = 'createdAt', listed, show, fail } = source
  let unread: WrittenIds = 'all'
  // Of this window alone: it need not wait for another one that has just been opened.
  let lastRead: Promise<unknown> = Promise.resolve()

  async function readAll() {
    const rows: Row[] = []
    for await (const page of source.iterate()) {
      rows.push(...page.map(withoutSignatures))
      // Nobody waits for the oldest one to see the newest.
      if (!listed()) show([...rows], true)
    }
    return rows
  }

  async function readAgain(ids: ReadonlySet<string>) {
    const written = await Promise.all([...ids].map(source.read))
    return [
      ...written.filter((row) => row !== undefined).map(withoutSignatures),
      ...(listed() ?? []).filter(({ id }) => !ids.has(id)),
    ].sort(byNewest(newestBy))
  }

  async function readUnread() {
    const ids = unread
    if (ids !== 'all' && ids.size === 0) return
    unread = new Set()
    try {
      show(ids === 'all' ? await readAll() : await readAgain(ids), false)
    } catch (error) {
      console.error(`Error loading ${name}:`, error)
      unread = 'all'
      fail()
    }
  }

  return (written: WrittenIds = new Set()) => {
    unread = joinUnread(unread, written)
    lastRead = lastRead.then(readUnread)
    return lastRead
  }
}

function withoutSignatures<Row extends Signed>(row: Row) {
  const listed = { ...row }
  delete listed.signature
  delete listed.operatorSignature
  return listed
}
