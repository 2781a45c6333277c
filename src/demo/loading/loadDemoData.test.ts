/*
 * Runs whole demo loads against a fresh database with stubbed browser stores, then reads back what
 * a next start would find: settings, prices, tax sums, log chain and demo mark. A second group of
 * cases checks the test that guards a load, namely whether this device has saved something after a
 * given time. Before each case one foreign job, one log entry and French settings with an IBAN are
 * stored, so that leftovers of the earlier business show up.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { priceStoredJob } from '../../jobs/pricing/priceStoredJob'
import { loadLanguage } from '../../locales/loadLanguage'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import { STAMPED_TABLES } from '../../records/recordFacts'
import type { CustomerRecord } from '../../records/types/customer'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { verifyChain } from '../../storage/audit/verifyChain'
import { db } from '../../storage/database'
import { readDemoMark } from '../../storage/demoMark'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { putRow, readRow, reconcileText } from '../../storage/storedTexts'
import { readStoredSettings, SETTINGS_STORAGE_KEY } from '../../storage/stores/settings'
import { createStorage } from '../../utils/testing/createStorage'
import { isWorkedOnSince } from './isWorkedOnSince'
import { loadDemoData } from './loadDemoData'

freshDatabaseForEachTest()

beforeEach(async () => {
  for (const name of ['localStorage', 'sessionStorage']) vi.stubGlobal(name, createStorage())
  // This id is the one that the loaded rows and the later checks for this device's own edits are
  // compared with.
  localStorage.setItem('xqb_pdr_device_id', 'pdr-office')
  localStorage.setItem(SETTINGS_STORAGE_KEY, JSON.stringify({ language: 'fr', iban: 'CH93' }))
  await db.estimates.put({ id: 'own' })
  await db.activity_logs.put({ id: 'own', timestamp: '2026-01-01T00:00:00.000Z' } as never)
})

/**
 * A missing row gives an empty text, on which JSON.parse throws, so a list that was not stored
 * fails the test instead of passing as empty.
 */
const readList = async <Row>(key: string) => JSON.parse((await readRow(key)).text ?? '') as Row[]

/** As the next start finds it. */
async function readContext() {
  // The settings text has to be reconciled first, since readStoredSettings is synchronous and the
  // load wrote the settings as a database row.
  await reconcileText(SETTINGS_STORAGE_KEY)
  const userSettings = readStoredSettings()
  const customers = await readList<CustomerRecord>('xqb_pdr_customers')
  return { userSettings, customers, t: (await loadLanguage(userSettings.language)).t }
}

// Columns are region, VAT rate, resolved language, the word for a customer and the document
// language. The stored reader language is French, yet AU resolves to English, and there the
// document language equals it and becomes 'auto'.
test.each([
  ['CH', 8.1, 'fr', 'Client', 'de'],
  ['DE', 19, 'fr', 'Client', 'de'],
  ['AT', 20, 'fr', 'Client', 'de'],
  ['AU', 10, 'en', 'Customer', 'auto'],
  // It shows the German business.
  ['BE', 21, 'fr', 'Client', 'auto'],
] as const)(
  'the demo business of %s has the prices, taxes and language of its place, and nothing of the one before',
  async (region, vatRate, language, customer, documentLanguage) => {
    await loadDemoData(region)
    const context = await readContext()
    const { userSettings } = context
    expect(userSettings).toMatchObject({
      region,
      vatRate,
      language,
      demontageTechnicians: [customer],
      documentLanguage,
    })
    // The German mail texts are dropped for a reader of another language, which all five rows
    // have.
    expect(userSettings).not.toHaveProperty('emailBodyRechnung')
    expect(localStorage.getItem('xqb_pdr_device_id')).toBeNull()
    expect((await readRow('xqb_pdr_device_id')).text).toBe('pdr-office')

    const jobs = await db.estimates.toArray()
    // The table returns jobs in the order of their ids, whereas the mark keeps the order of the
    // set, hence the sorting. Equality also proves that the job 'own' is gone.
    expect(jobs.map(({ id }) => id)).toEqual((await readDemoMark())?.jobIds.toSorted())
    for (const job of jobs) {
      const { total } = priceStoredJob(job, job.estimatePayload ?? {}, context)
      // The report number stands on both sides only so that a failure names the job concerned.
      expect([job.reportNumber, job.totalCHF]).toEqual([job.reportNumber, total])
    }
    for (const { lines = [], totals = {}, currency = '' } of await db.invoices.toArray()) {
      const { vatRate: rate = 0 } = totals
      // An invoice may be free of VAT; otherwise it has to bear the rate of the region, not that
      // of the set it came from.
      expect([0, vatRate]).toContain(rate)
      const taxes = { vatRate: rate, chargesVat: rate > 0, currency, region }
      expect(totals).toEqual(sumUpLines(lines, taxes))
    }
    // The chain was built anew during the load, so it has to verify from its first entry, with
    // none counted as imported.
    expect(await verifyChain()).toMatchObject({ valid: true, importedEntries: 0 })
  },
)

test('a demo of last year goes on with the first number of this one', async () => {
  // Only Date is faked, so real timers keep running for the database. The clock is restored even
  // when the load fails.
  vi.useFakeTimers({ now: new Date('2028-02-01T10:00:00Z'), toFake: ['Date'] })
  await loadDemoData('CH').finally(vi.useRealTimers)
  const { userSettings } = await readContext()
  // 2028 % 100 gives 28, which replaces the two digits before the final hyphen of the prefix; a
  // changed prefix also sets the counter back to 1.
  expect(userSettings).toMatchObject({ invoicePrefix: 'RE-28-', invoiceNextNumber: 1 })
})

// Loads the same set twice and collects keys and sender ids in one set, where a repeated value
// would count once.
test('no two installations share a key or an identity', async () => {
  const secrets = new Set<string | undefined>()
  for (let load = 0; load < 2; load += 1) {
    await loadDemoData('CH')
    const partners = await readList<SubcontractorRecord>('xqb_pdr_subcontractors')
    for (const { encryptionKey, senderId } of partners.filter((partner) => partner.hasZelvano)) {
      secrets.add(encryptionKey).add(senderId)
    }
    secrets.add((await readContext()).userSettings.subSenderId)
  }
  expect(secrets.has(undefined)).toBe(false)
  // Two loads with at least one connected partner each give 2 × (key + sender id + own sender id)
  // = 6 different values. Values fixed in the set would repeat and fall short of that with a
  // single partner.
  expect(secrets.size).toBeGreaterThanOrEqual(6)
})

test('a folder that its device has just begun takes the demo', async () => {
  const fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  await fs.pickDirectory()
  const write = { content: '{}', encoding: 'text' } as const
  // The folder holds nothing but its own index entry and the entry of this very device, so there
  // is no work of others in it.
  await fs.writeVaultFile({ ...write, relativePath: '_index/folder.json' })
  await fs.writeVaultFile({ ...write, relativePath: '_devices/pdr-office.json' })
  await loadDemoData('CH')
  const { entries = [] } = (await fs.listVaultDir({})).body
  expect(entries.map(({ relativePath }) => relativePath)).toContain('_demo.json')
  expect(localStorage.getItem('xqb_pdr_device_id')).toBe('pdr-office')
  vi.unstubAllGlobals()
})

test('a load that fails leaves everything as it was', async () => {
  // By then all records are in their tables.
  vi.spyOn(db.appStorage, 'bulkPut').mockImplementation(() => {
    throw new Error('full')
  })
  await expect(loadDemoData('CH')).rejects.toThrow('full')
  // Finding 'own' alone shows that records already written were rolled back together with the
  // failed step.
  expect(await db.estimates.toCollection().primaryKeys()).toEqual(['own'])
  expect(await readDemoMark()).toBeUndefined()
  // The settings of the former business must still be the readable ones, since local storage
  // counts as over only once the replacement succeeds.
  expect(readStoredSettings().iban).toBe('CH93')
})

/**
 * The two times lie 30 seconds apart; each case saves at the later one and asks from both.
 */
const BACKED_UP = '2026-03-01T10:00:00.000Z'
const LATER = '2026-03-01T10:00:30.000Z'
const SAVED_HERE = { updatedAt: LATER, lastEditedByDeviceId: 'pdr-office' }

// Stamped tables are recognised by time and device, photos and documents by the time they were
// added, as these rows carry no device.
test.each([
  ...STAMPED_TABLES.map((name) => [name, SAVED_HERE] as const),
  ['photos', { estimateId: 'own', addedAt: LATER }],
  ['documents', { estimateId: 'own', addedAt: LATER }],
] as const)(
  'what another window has saved in %s since the backup is noticed',
  async (name, row) => {
    // It lies in the folder that all share.
    await db.invoices.put({ ...SAVED_HERE, id: 'hall', lastEditedByDeviceId: 'pdr-hall' })
    // The invoice is newer but was edited by another device, so it does not count.
    expect(await isWorkedOnSince(BACKED_UP)).toBe(false)
    await db.table(name).put({ id: 'new', ...row })
    expect(await isWorkedOnSince(BACKED_UP)).toBe(true)
    // The comparison is strict: a row saved exactly at the given time is not newer.
    expect(await isWorkedOnSince(LATER)).toBe(false)
  },
)

test('so is what it has saved in the address book', async () => {
  // Contact lists are stored as one text, so the number of the row, here a time in milliseconds,
  // is what tells when they were saved.
  await putRow('xqb_pdr_customers', { text: '[]', number: Date.parse(LATER) })
  expect(await isWorkedOnSince(BACKED_UP)).toBe(true)
  expect(await isWorkedOnSince(LATER)).toBe(false)
})
