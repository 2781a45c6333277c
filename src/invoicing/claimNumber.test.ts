/*
 * Tries `claimNumber` with simulated devices that share one folder, with a folder that is switched
 * off and with one that never answers. Each device has its own store and counts from it alone, so
 * two of them run into the same number again and again. The shared map of files decides who was
 * first.
 */
import { expect, test, vi } from 'vitest'
import { claimNumber } from './claimNumber'

type Row = { id: string; number: number }

const CUSTOMERS = 50

/**
 * Up to 3 ms at random, so that the reads and writes of the devices interleave differently each
 * time.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, Math.random() * 3))

/** A device that shares its folder, where a file belongs to whoever wrote it first. */
function startDevice(name: string, files: Map<number, Row>) {
  const stored = new Map<string, Row>()
  let isOff = false
  const folder = {
    async read({ number }: Row) {
      await pause()
      return isOff ? null : (files.get(number) ?? null)
    },
    async write(row: Row) {
      await pause()
      // The first file stays. The answer is `true` even if another device owns it, so the claim
      // has to read again to learn who won.
      if (!isOff && !files.has(row.number)) files.set(row.number, row)
      return !isOff
    },
    // Deletes only a file of its own; with nothing of its own there it counts as done.
    remove: async ({ id, number }: Row) => files.get(number)?.id !== id || files.delete(number),
  }
  // One above the highest number on this device, or 1 when it has none.
  const findNext = async () => Math.max(0, ...[...stored.values()].map(({ number }) => number)) + 1
  return {
    stored,
    unplug: () => {
      isOff = true
    },
    async issue(customer: number) {
      const id = `${name}-${customer}`
      const numberRows = (number: number) => [{ id, number }]
      const store = async (number: number) => {
        // Stored under the id, so a second try replaces the number that was lost.
        stored.set(id, { id, number })
        return numberRows(number)
      }
      // When 5 is taken before it was stored here, the device still knows 4 as its highest and
      // would find 5 again. `taken + 1` moves it on to 6.
      const next = async (taken: number) => Math.max(taken + 1, await findNext())
      const claim = { folder, numberRows, store, findNext: next }
      return claimNumber(claim, await findNext())
    },
  }
}

test('two devices that issue at the same moment never give one number to two customers', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const files = new Map<number, Row>()
  const devices = [startDevice('office', files), startDevice('phone', files)]
  for (let customer = 0; customer < CUSTOMERS; customer += 1) {
    const claims = await Promise.all(devices.map((device) => device.issue(customer)))
    expect(claims.map(({ outcome }) => outcome)).toEqual(['verified', 'verified'])
  }
  const numbers = devices.flatMap(({ stored }) => [...stored.values()].map(({ number }) => number))
  // 50 customers on two devices make 100 numbers, none of them twice, and as many files: lost
  // tries leave nothing behind.
  expect(new Set(numbers).size).toBe(2 * CUSTOMERS)
  expect(files.size).toBe(2 * CUSTOMERS)
})

test('with the folder switched off the number stands', async () => {
  const device = startDevice('phone', new Map())
  device.unplug()
  // The read finds nothing, the number is stored, and the failed write makes it `offline`.
  expect(await device.issue(1)).toEqual({ next: 1, outcome: 'offline' })
  expect([...device.stored.values()]).toEqual([{ id: 'phone-1', number: 1 }])
})

test('nobody waits longer than a few seconds for a folder that hangs', async () => {
  vi.useFakeTimers()
  // A promise that never settles stands for the hanging folder.
  const hangs = () => new Promise<never>(() => undefined)
  const row = { id: 'a', number: 1 }
  const claiming = (read: () => Promise<null>) =>
    claimNumber(
      {
        folder: { read, write: hangs, remove: hangs },
        numberRows: () => [row],
        store: async () => [row],
        findNext: hangs,
      },
      1,
    )
  // First the read hangs, then only the write. Either way a single wait of 5 seconds is used up:
  // after a late read nothing is written any more.
  for (const read of [hangs, async () => null]) {
    const claim = claiming(read)
    await vi.advanceTimersByTimeAsync(5000)
    expect(await claim).toEqual({ next: 1, outcome: 'offline' })
  }
  // The fake clock would otherwise stay on for whatever runs next in this file.
  vi.useRealTimers()
})
