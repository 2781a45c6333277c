import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import {
  attachWorkFolderMirror,
  type VaultCounters,
  WITHOUT_MIRROR,
} from '../../host/workFolder/workFolderMirror'
import { setReportCounter } from '../../records/numbering/reportNumbering'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editSettings, storeAllSettings } from '../../storage/stores/settings'
import { mirrorCounters } from '../../vault/shared/counters'
import { publishForcedNumbers } from '../../vault/shared/forcedNumbers'
import { prepareTypedNumbers } from './typedNumbers'

freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  // Answers null for a missing key, as the real storage does.
  const texts = new Map<string, string>()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => void texts.delete(key),
  })
  attachWorkFolderMirror(async () => WITHOUT_MIRROR)
  // The starting point of each test is a stored 45 under 'RE-', against which a later edit stands
  // out as typed.
  editSettings((now) => ({ ...now, invoicePrefix: 'RE-', invoiceNextNumber: 45 }))
  storeAllSettings()
})

const PATH = '_index/counters.json'

test('a lower next number counts on all devices, also when the folder was away', async () => {
  await writeVaultRelative(PATH, JSON.stringify({ invoiceNextNumber: 45 }))
  editSettings((now) => ({
    ...now,
    invoiceNextNumber: 30,
    invoiceNextNumberStr: '030',
    reportCounters: setReportCounter(now.reportCounters, 'arbeitsrapport', 'HAGEL', 7),
  }))
  // Has to come before storing: once the typed number is the stored one, there is nothing left to
  // prepare, as the last line of this test shows.
  const typed = await prepareTypedNumbers()
  storeAllSettings()
  await typed?.share()
  // One read of the folder fails. Publishing then reports false and keeps the number, so the next
  // attempt still brings it through.
  vi.spyOn(fs, 'readVaultFile').mockResolvedValueOnce({ status: 503, body: {} })
  expect(await publishForcedNumbers()).toBe(false)
  expect(await publishForcedNumbers()).toBe(true)
  await mirrorCounters()
  expect(await readVaultJson(PATH)).toMatchObject({
    invoiceNextNumber: 30,
    invoiceCounterForcedStr: '030',
    reportCounters: { _forcedValues: { 'arbeitsrapport.HAGEL': 7 } },
  })
  expect(await prepareTypedNumbers()).toBeUndefined()
})

test('a number that was typed while the folder was away counts under its own prefix', async () => {
  await writeVaultRelative(PATH, JSON.stringify({ invoicePrefix: 'RE-', invoiceNextNumber: 45 }))
  editSettings((now) => ({ ...now, invoiceNextNumber: 60, invoiceNextNumberStr: '060' }))
  const typed = await prepareTypedNumbers()
  storeAllSettings()
  await typed?.share()
  // The prefix changes before the number is published. The 60 must still land under the old
  // prefix, while the new one starts at 1.
  editSettings((now) => ({ ...now, invoicePrefix: 'RE-2027-', invoiceNextNumber: 1 }))
  storeAllSettings()
  await publishForcedNumbers()
  await mirrorCounters()
  const { nextByPrefix } = (await readVaultJson(PATH)) as VaultCounters
  // The keys are prefixes without the hyphen at their end.
  expect(nextByPrefix).toMatchObject({ RE: 60, 'RE-2027': 1 })
})

test('the number of an invoice that exists is refused', async () => {
  await estimateRepo.saveInvoice({ id: 'a', invoiceNumber: 'RE-030' })
  editSettings((now) => ({ ...now, invoiceNextNumber: 30, invoiceNextNumberStr: '030' }))
  // Prefix and typed text together make 'RE-030', which is the number of the saved invoice.
  await expect(prepareTypedNumbers()).rejects.toThrow('Nummer RE-030 ist bereits vergeben')
})

test('documents beyond a typed number are named, since new ones go on after them', async () => {
  await estimateRepo.saveInvoice({ id: 'a', invoiceNumber: 'RE-044' })
  editSettings((now) => ({ ...now, invoiceNextNumber: 30, invoiceNextNumberStr: '030' }))
  // Invoice 44 lies beyond a typed 30 but not beyond 50. Nothing is stored in between, so both are
  // measured against the stored 45.
  expect((await prepareTypedNumbers())?.beyond).toEqual(['RE-044'])
  editSettings((now) => ({ ...now, invoiceNextNumber: 50, invoiceNextNumberStr: '050' }))
  expect((await prepareTypedNumbers())?.beyond).toEqual([])
})
