import { parseJsonOrNull } from '../utils/json'
import { db } from './database'
import {
  dispatchQuotaEvent,
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from './safeLocalStorage'
import { setAsideUnreadable } from './storedJson'

/**
 * The address book, the settings and the identity of the device stand under the same key in the
 * database and in the local storage. Chromium writes the latter late: a browser that dies loses what
 * it took in the last minute. So each write has a number, stored after the text, and the greater one
 * tells which store is ahead.
 */
export type StoredText = { text: string | null; number: number }

const NUMBER_ENDING = '_written'
const numberKey = (key: string) => key + NUMBER_ENDING

/** Made of the time, so that none comes again after one of the stores was emptied. */
export const nextNumber = (last: number) => Math.max(Date.now(), last + 1)

/** Number 0: there is none. */
export async function readRow(key: string): Promise<StoredText> {
  const [text, number] = await db.appStorage.bulkGet([key, numberKey(key)])
  return typeof text?.value === 'string'
    ? { text: text.value, number: Number(number?.value) || 0 }
    : { text: null, number: 0 }
}

export const readRowNumber = async (key: string) =>
  Number((await db.appStorage.get(numberKey(key)))?.value) || 0

export const putRow = (key: string, { text, number }: StoredText) =>
  db.appStorage.bulkPut([
    { key, value: text },
    { key: numberKey(key), value: number },
  ])

export const readCopy = (key: string): StoredText => ({
  text: readLocalStorage(key),
  number: Number(readLocalStorage(numberKey(key))) || 0,
})

function writeCopy(key: string, text: string, number: number) {
  const isWritten = setLocalStorageSafe(key, text)
  if (isWritten) setLocalStorageSafe(numberKey(key), String(number))
  return isWritten
}

/** A few long lists would fill the local storage, which the settings need. */
const LONGEST_COPY = 1_000_000

export function keepCopy(key: string, text: string, number: number) {
  if (text.length <= LONGEST_COPY) writeCopy(key, text, number)
  else removeFromLocalStorage(key)
}

/**
 * Changes such a text together with records: belongs into their transaction. Of the two places where it
 * stands, the one that is ahead counts. The memory of the windows has to follow it afterwards.
 */
export async function changeText(key: string, change: (stored: unknown) => unknown) {
  const [row, copy] = [await readRow(key), readCopy(key)]
  const { text, number } = copy.number > row.number ? copy : row
  const changed = change(text === null ? null : parseJsonOrNull(text))
  await putRow(key, { text: JSON.stringify(changed), number: nextNumber(number) })
}

/** For a text of which several windows change different parts. */
type Change = {
  /** Makes it on the text that another window has written since. */
  makeAgain: (newest: string) => string
  takeOver: (result: string) => void
}

/** By key. The last write of this window brings the copy up to date, the ones before it don't. */
const lastNumbers = new Map<string, number>()

const outcomes = new Map<string, Promise<boolean>>()

function noteOutcome(key: string, writing: PromiseLike<unknown>) {
  const tellFailure = (failure: unknown) => {
    console.error(`[storage] ${key} would not outlive a crash`, failure)
    dispatchQuotaEvent({ key, bytesAttempted: 0 })
    return false
  }
  outcomes.set(key, Promise.resolve(writing.then(() => true, tellFailure)))
}

/** Waits for the last write. False when the database did not take it, so that a crash would. */
export const isTextSafe = async (key: string) => (await outcomes.get(key)) ?? true

/** For what must be read without waiting. False when the local storage did not take it. */
export function storeText(key: string, text: string, change?: Change) {
  const copy = readCopy(key)
  const number = nextNumber(copy.number)
  const isWritten = writeCopy(key, text, number)
  lastNumbers.set(key, number)
  const isLast = () => lastNumbers.get(key) === number

  async function putText() {
    const row = await readRow(key)
    if (!change || row.text === null || row.number <= copy.number) {
      if (number > row.number) await putRow(key, { text, number })
      return
    }
    const result = change.makeAgain(row.text)
    const resultNumber = nextNumber(Math.max(row.number, number))
    await putRow(key, { text: result, number: resultNumber })
    if (isLast()) writeCopy(key, result, resultNumber)
    return result
  }
  // Also from inside another transaction. One that fails is made up for by the next start.
  const writing = db.transaction('rw!', db.appStorage, putText).then((result) => {
    if (result !== undefined && isLast()) change?.takeOver(result)
  })
  noteOutcome(key, writing)
  return isWritten
}

/** Brings both stores of such a text to the newer one that can be read. */
export const reconcileText = (key: string, isReadable: (text: string) => boolean = () => true) =>
  db.transaction('rw', db.appStorage, async () => {
    const row = await readRow(key)
    const copy = readCopy(key)
    const isCopyReadable = copy.text !== null && isReadable(copy.text)
    if (isCopyReadable && copy.number >= row.number) {
      if (copy.text !== row.text) await putRow(key, copy)
    } else if (row.text !== null) {
      if (!isCopyReadable) setAsideUnreadable(key)
      writeCopy(key, row.text, row.number)
    }
  })

/** Leaves these texts: they are no records of the business. */
export async function deleteOtherRows() {
  const keys = await db.appStorage.toCollection().primaryKeys()
  const kept = new Set(keys.filter((key) => key.endsWith(NUMBER_ENDING)))
  await db.appStorage.bulkDelete(keys.filter((key) => !kept.has(key) && !kept.has(numberKey(key))))
}
