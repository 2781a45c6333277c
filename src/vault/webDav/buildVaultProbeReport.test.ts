/*
 * Checks the probe report against a work folder in memory, and once against a real Apache server
 * where one is installed. The mocked getChosenFolder hands out `fs`, which each test fills, or
 * replaces with a variant that refuses requests or drops write conditions. What is compared is
 * mostly the whole report, so a field that changes unnoticed fails a test.
 */
import { Window } from 'happy-dom'
import { beforeEach, expect, test, vi } from 'vitest'
import { apacheMissing, startApache } from '../../host/testing/apacheWebDav'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { createWebDavStandIn } from '../../host/testing/webDavStandIn'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { buildWebDavVaultAdapter } from '../../host/workFolder/webDav/webDavVaultFs'
import { buildVaultProbeReport, EMPTY_PROBE_REPORT } from './buildVaultProbeReport'

/**
 * The mock reads this at each call, not when it is set up, so a test may still swap the folder
 * after the imports.
 */
let fs: VaultFs | null
vi.mock('../../host/workFolder/vaultAdapter', () => ({ getChosenFolder: () => fs }))

beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

/**
 * Strings are written as they are, which lets a test store broken JSON; other values are
 * serialised.
 */
async function fill(files: { [path: string]: unknown }) {
  for (const [relativePath, value] of Object.entries(files)) {
    const content = typeof value === 'string' ? value : JSON.stringify(value)
    await fs?.writeVaultFile({ relativePath, content, encoding: 'text' })
  }
}

test('a folder is recognised by what lies in it, and the test leaves nothing behind', async () => {
  const years = Array.from({ length: 16 }, (_, index) => 2019 + index)
  await fill({
    ...Object.fromEntries(years.map((year) => [`${year}/Rechnungen/backup/RE - Backup.json`, {}])),
    '2034/Rechnungen/backup/RE.pdf': 'x',
    '201/a': 'x',
    'Rapporte/a': 'x',
    '2050': 'a file',
    '_index/customers.json': { records: [1, 2, 3] },
    '_index/primary-device.json': { deviceId: 'a', deviceName: 'Büro' },
    '_index/settings.json': { settingsUpdatedAt: 5, logo: 'data:', iban: '  ' },
  })
  // All 16 year folders, 2019 to 2034, are counted, but invoices just in the newest 12, 2023 to
  // 2034, with one JSON file each. The PDF, the folders `201` and `Rapporte` and the file `2050`
  // add nothing, and an IBAN of two spaces counts as absent.
  expect(await buildVaultProbeReport()).toEqual({
    rapportYearFolders: 16,
    invoiceCount: 12,
    customerCount: 3,
    primaryDeviceName: 'Büro',
    settingsUpdatedAt: 5,
    hasLogo: true,
    hasIban: false,
    writeTestPassed: true,
    writeGuard: 'guarded',
    readErrors: [],
  })
  const left = (await fs?.listVaultDir({}))?.body.entries?.map(({ relativePath }) => relativePath)
  expect(left?.filter((path) => path.startsWith('_probe'))).toEqual([])
})

// The first text parses but is no list; the second doesn't parse. The parser's message depends on
// the engine, so there the prefix is all that is compared.
test.each([
  ['7', 'customers.json: unbekanntes Format'],
  ['[1, 2', 'customers.json: '],
])('a customer list that holds %s is named', async (content, problem) => {
  await fill({ '_index/customers.json': content })
  const { customerCount, readErrors } = await buildVaultProbeReport()
  expect(customerCount).toBeNull()
  expect(readErrors).toEqual([expect.stringContaining(problem)])
})

test('a folder that refuses to be read or written says so', async () => {
  const refuse = async () => ({ status: 403, body: { error: 'keine Rechte' } })
  fs = { ...createMemoryVaultFs(), listVaultDir: refuse, writeVaultFile: refuse }
  // Single files can still be read here. The customer list is merely absent, which is no problem
  // to name, so the refused listing gives the one error.
  expect(await buildVaultProbeReport()).toEqual({
    ...EMPTY_PROBE_REPORT,
    readErrors: ['keine Rechte'],
  })
})

test('a server that overlooks the conditions of a write is found out', async () => {
  const memory = createMemoryVaultFs()
  // Takes both conditions out of the request, so a write that should be turned down goes through.
  const writeVaultFile: VaultFs['writeVaultFile'] = ({ ifMatch, ifNoneMatch, ...request }) =>
    memory.writeVaultFile(request)
  fs = { ...memory, writeVaultFile }
  expect((await buildVaultProbeReport()).writeGuard).toBe('unguarded')
})

test.skipIf(apacheMissing)('a real server keeps two writers apart', async () => {
  const apache = await startApache()
  try {
    const ZelvanoWebDav = createWebDavStandIn()
    await ZelvanoWebDav.setServerConfig(apache.server)
    const phone = { isNativePlatform: () => true, getPlatform: () => 'android' }
    // Node has no DOMParser, and the stubbed window makes the code believe it runs on a phone with
    // the plugin.
    vi.stubGlobal('DOMParser', new Window().DOMParser)
    vi.stubGlobal('window', { Capacitor: { ...phone, Plugins: { ZelvanoWebDav } } })
    fs = buildWebDavVaultAdapter()
    expect(await buildVaultProbeReport()).toEqual({
      ...EMPTY_PROBE_REPORT,
      writeTestPassed: true,
      writeGuard: 'guarded',
    })
  } finally {
    // In `finally`, so that a failed expectation leaves neither a running server nor stubbed
    // globals behind.
    await apache.stop()
    vi.unstubAllGlobals()
  }
})
