import { isRecord } from '../../engine/values'
import { safeJsonParse } from '../../utils/json'
import { db } from '../database'
import { dispatchQuotaEvent } from '../safeLocalStorage'
import { setAsideUnreadable } from '../storedJson'
import { keepCopy, nextNumber, putRow, readCopy, readRow, readRowNumber } from '../storedTexts'

/** Made from the list that it gets, which another window may have written. It may be made twice. */
export type ListChange<List> = (now: List) => List

const RETRY_MS = 10_000

/** Throws for anything but a list of records, so that it is set aside and not written over. */
function parseList(text: string) {
  const list = safeJsonParse(text)
  if (!Array.isArray(list)) throw new Error('What is stored is no list')
  return list.filter(isRecord)
}

/**
 * A list that several windows change. The memory holds what is stored, with the changes that still
 * wait; each is then made again on the stored list, so nobody writes over what others have added.
 */
export function createStoredList<List extends object[]>(
  key: string,
  memory: { get: () => List; set: (list: List) => void },
) {
  let waiting: ListChange<List>[] = []
  /** The write that the memory holds. */
  let known = 0
  let isWriting = false
  let retry: ReturnType<typeof setTimeout> | undefined
  let otherWindows: BroadcastChannel | undefined

  function takeOver(list: object[], number: number) {
    known = number
    memory.set(waiting.reduce((now, change) => change(now), list as List))
  }

  /** An emptied database takes nothing from this window. */
  async function takeOverRow() {
    const number = await readRowNumber(key)
    if (number === 0 || number === known) return
    takeOver(parseList((await readRow(key)).text ?? '[]'), number)
  }

  async function write() {
    const { number, count } = await db.transaction('rw', db.appStorage, async () => {
      await takeOverRow()
      const written = { number: nextNumber(known), count: waiting.length }
      const text = JSON.stringify(memory.get())
      await putRow(key, { text, number: written.number })
      // As long as no other window may write, or the copies of two would mix.
      keepCopy(key, text, written.number)
      return written
    })
    known = number
    waiting = waiting.slice(count)
    otherWindows?.postMessage(number)
  }

  async function writeWaiting() {
    if (isWriting) return
    isWriting = true
    try {
      while (waiting.length > 0) await write()
    } catch (failure) {
      console.error(`[storage] ${key} was not stored`, failure)
      dispatchQuotaEvent({ key, bytesAttempted: 0 })
      clearTimeout(retry)
      retry = setTimeout(() => void writeWaiting(), RETRY_MS)
    } finally {
      isWriting = false
    }
  }

  function store(change: ListChange<List>) {
    memory.set(change(memory.get()))
    waiting.push(change)
    void writeWaiting()
  }

  /**
   * False when something stored could not be read; it is then set aside. Without a database the copy
   * has to do, until a later write finds the stored list.
   */
  async function load() {
    otherWindows ??= new BroadcastChannel(key)
    // One that is missed is found by the next write.
    otherWindows.onmessage = () =>
      db.transaction('r', db.appStorage, takeOverRow).catch(() => undefined)
    const row = await readRow(key).catch(() => ({ text: null, number: 0 }))
    const copy = readCopy(key)
    const texts = copy.number >= row.number ? [copy.text, row.text] : [row.text, copy.text]
    let isReadable = true
    for (const text of texts.filter((stored) => stored !== null)) {
      try {
        takeOver(parseList(text), row.number)
        if (text !== row.text) store((list) => list)
        return isReadable
      } catch (error) {
        console.error('Load error:', error)
        setAsideUnreadable(key)
        isReadable = false
      }
    }
    return isReadable
  }

  return { store, load, isStored: () => waiting.length === 0 }
}
