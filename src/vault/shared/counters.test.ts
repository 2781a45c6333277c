import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import type { VaultCounters } from '../../host/workFolder/workFolderMirror'
import { setReportCounter } from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { readNextByPrefix } from '../../storage/numbering/sharedNumbers'
import { setAppStorage } from '../../storage/repository/appStorage'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { INVOICE_FORCED_APPLIED_KEY, stampReportForcedApplied } from './appliedCounters'
import {
  forceSetInvoiceCounter,
  forceSetReportCounter,
  giveBackVaultNumber,
  mirrorCounters,
  readVaultCounters,
  takeVaultNumber,
} from './counters'
import { mergeReportCountersDeep } from './mergeCounters'

/** What happens while a file is left alone because it can't be read. */
let meanwhile: () => unknown
vi.mock('../../utils/wait', () => ({
  async wait() {
    const happen = meanwhile
    meanwhile = () => undefined
    await happen()
  },
}))

let settings: AppSettings
vi.mock('../../storage/stores/settings', () => ({ readStoredSettings: () => settings }))

freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  settings = { invoicePrefix: 'RE-', invoiceNextNumber: 42, invoiceNextNumberStr: '0042' }
  meanwhile = () => undefined
})

const PATH = '_index/counters.json'
const read = async () => (await readVaultJson(PATH)) as VaultCounters
const put = (counters: VaultCounters) => writeVaultRelative(PATH, JSON.stringify(counters))

test('all devices go on after the highest number, as wide as it was typed', async () => {
  await put({ invoiceNextNumber: 40, invoiceNextNumberStr: '040', ofLaterRelease: 1 })
  expect(await mirrorCounters()).toBe(true)
  const merged = { invoiceNextNumber: 42, invoiceNextNumberStr: '0042', ofLaterRelease: 1 }
  expect(await read()).toMatchObject(merged)
  settings = { ...settings, invoiceNextNumber: 38, invoiceNextNumberStr: '038' }
  const write = vi.spyOn(fs, 'writeVaultFile')
  expect(await mirrorCounters()).toBe(true)
  expect(write).not.toHaveBeenCalled()
})

test('only numbers under a prefix raise its counter, also beside an earlier release', async () => {
  const next = async () => Object.fromEntries(readNextByPrefix(await read(), {}))
  settings = { invoicePrefix: 'RE-2026-', invoiceNextNumber: 58 }
  await mirrorCounters()
  settings = { invoicePrefix: 'RE-2027-', invoiceNextNumber: 2 }
  await mirrorCounters()
  expect(await next()).toMatchObject({ 'RE-2026': 58, 'RE-2027': 2 })
  // It goes on from the highest number, whatever the prefix.
  await put({ ...(await read()), invoiceNextNumber: 59 })
  expect(await next()).toMatchObject({ 'RE-2026': 58, 'RE-2027': 59 })
  await mirrorCounters()
  await put({ ...(await read()), invoiceNextNumber: 7 })
  expect(await next()).toMatchObject({ 'RE-2026': 58, 'RE-2027': 7 })
})

test('older devices find the counter of parking reports where they look for it', async () => {
  settings.reportCounters = setReportCounter(undefined, 'arbeitsrapport', 'PARKSCHADEN', 7)
  await mirrorCounters()
  const nested = { arbeitsrapport: { HAGEL: 1, PARKSCHADEN: 7 } }
  expect((await read()).reportCounters).toMatchObject({ ...nested, parkschadenrapport: 7 })
})

test('half a file costs no number: it is read again', async () => {
  const whole = JSON.stringify({ invoiceNextNumber: 90 })
  await writeVaultRelative(PATH, whole.slice(0, 20))
  meanwhile = () => writeVaultRelative(PATH, whole)
  await mirrorCounters()
  expect((await read()).invoiceNextNumber).toBe(90)
})

test('a number set by hand is not raised again by a device that has not heard of it', async () => {
  await put({ invoiceNextNumber: 60 })
  const setAt = await forceSetInvoiceCounter(30, '030')
  await mirrorCounters()
  expect((await read()).invoiceNextNumber).toBe(30)
  // Once it has, its own numbers count.
  await setAppStorage(INVOICE_FORCED_APPLIED_KEY, setAt)
  await mirrorCounters()
  expect((await read()).invoiceNextNumber).toBe(42)
})

test('the counter of a report is set for all devices in the same way', async () => {
  settings.reportCounters = setReportCounter(undefined, 'arbeitsrapport', 'PARKSCHADEN', 9)
  await mirrorCounters()
  const setAt = await forceSetReportCounter('arbeitsrapport', 'PARKSCHADEN', 5)
  await mirrorCounters()
  const slot = 'arbeitsrapport.PARKSCHADEN'
  expect((await read()).reportCounters).toMatchObject({
    arbeitsrapport: { PARKSCHADEN: 5 },
    parkschadenrapport: 5,
    _forcedValues: { [slot]: 5 },
    _forcedAtMs: { [slot]: setAt },
  })
  await stampReportForcedApplied(slot, setAt ?? 0)
  await mirrorCounters()
  expect((await read()).reportCounters?.arbeitsrapport).toMatchObject({ PARKSCHADEN: 9 })
})

test('a device whose clock is slow is heard too', async () => {
  const later = new Date(Date.now() + 3_600_000).toISOString()
  await put({ invoiceCounterForcedAt: later, invoiceCounterForcedValue: 10 })
  expect((await forceSetInvoiceCounter(5, '005')) ?? '').toSatisfy((setAt) => setAt > later)
})

test('what was not written counts as not set', async () => {
  expect(await forceSetReportCounter('rechnung', undefined, 10)).toBeNull()
  vi.spyOn(fs, 'readVaultFile').mockResolvedValue({ status: 500, body: {} })
  expect(await forceSetInvoiceCounter(5, '005')).toBeNull()
  expect(await forceSetReportCounter('quittung', undefined, 5)).toBeNull()
  expect(await mirrorCounters()).toBe(false)
})

test('a slow folder is waited for, so that colleagues give out no number twice', async () => {
  await put({ invoiceNextNumber: 50 })
  expect(await readVaultCounters()).toEqual({ invoiceNextNumber: 50 })
  await put({ invoiceNextNumber: 51 })
  const read = fs.readVaultFile
  vi.spyOn(fs, 'readVaultFile').mockImplementation(async (request) => {
    await new Promise((resolve) => setTimeout(resolve, 150))
    return read(request)
  })
  expect(await readVaultCounters()).toEqual({ invoiceNextNumber: 51 })
})

test('a number that another computer has taken in the same moment is left to it', async () => {
  await put({ nextByPrefix: { ARB: 7 } })
  // A disk lets both write, and only the second text stays.
  meanwhile = () => put({ nextByPrefix: { ARB: 8 }, takenBy: { ARB: 'hall' } })
  expect(await takeVaultNumber('ARB', 3)).toBe(8)
  expect(await takeVaultNumber('ARB', 12)).toBe(12)
  await giveBackVaultNumber('ARB', 8)
  expect(await takeVaultNumber('ARB', 3)).toBe(13)
  await giveBackVaultNumber('ARB', 13)
  expect(await takeVaultNumber('ARB', 3)).toBe(13)
})

test('a folder that no longer answers holds up no number', async () => {
  await fs.setStoredPath({ path: '/one' })
  await put({ invoiceNextNumber: 50 })
  expect(await readVaultCounters()).toEqual({ invoiceNextNumber: 50 })
  const answer = vi.spyOn(fs, 'readVaultFile').mockResolvedValue({ status: 500, body: {} })
  expect(await readVaultCounters()).toEqual({ invoiceNextNumber: 50 })
  // Another folder has numbers of its own.
  await fs.setStoredPath({ path: '/two' })
  expect(await readVaultCounters()).toBeNull()
  answer.mockReturnValue(new Promise(() => undefined))
  expect(await Promise.all([readVaultCounters(), takeVaultNumber('ARB', 3)])).toEqual([null, 3])
})

test.each([
  [12, { HAGEL: 20, PARKSCHADEN: 3 }, { HAGEL: 20, PARKSCHADEN: 12 }],
  [{ HAGEL: 5 }, { HAGEL: 4, PARKSCHADEN: 6 }, { HAGEL: 5, PARKSCHADEN: 6 }],
  [null, 4, 4],
  [7, undefined, 7],
  ['8', 4, 4],
])('a counter %j in the folder and %j here become %j', (inFolder, local, merged) => {
  const slots = mergeReportCountersDeep({ kostenvoranschlag: inFolder }, {
    kostenvoranschlag: local,
  } as AppSettings['reportCounters'])
  expect(slots.kostenvoranschlag).toEqual(merged)
})
