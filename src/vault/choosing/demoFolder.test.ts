/*
 * Runs claimDemoFolder against an in-memory folder and checks two results for each table row:
 * whether the folder stays linked, and which files are left in it. A row gives the files before,
 * the files after and whether the demo takes the folder. The host and the local storage are
 * rebuilt before each test, so no row sees what another one left.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { claimDemoFolder } from './demoFolder'

freshDatabaseForEachTest()

const MARK = { region: 'CH', jobIds: ['demo'] }

let fs: VaultFs

beforeEach(async () => {
  const texts = new Map<string, string>()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => void texts.delete(key),
  })
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  await fs.pickDirectory()
})

/**
 * The same text goes into each file, whatever its name. As the content of _index/customers.json it
 * is an object without a list of records, so isJustBegun can't tell that nothing was entered and
 * the folder is refused.
 */
async function fill(paths: readonly string[]) {
  for (const relativePath of paths)
    await fs.writeVaultFile({ relativePath, content: '{"region":"CH"}', encoding: 'text' })
}

const list = async () =>
  ((await fs.listVaultDir({ recursive: true })).body.entries ?? [])
    .filter(({ isFile }) => isFile)
    .map(({ relativePath }) => relativePath)
    .sort()

test.each([
  ['an empty one', [], ['_demo.json'], true],
  [
    'that of a demo before',
    ['_demo.json', '2026/a/x.pdf', '_index/x.json', 'Ferien/a.jpg'],
    ['Ferien/a.jpg', '_demo.json'],
    true,
  ],
  ['one with other things', ['Ferien/a.jpg'], ['Ferien/a.jpg', '_demo.json'], true],
  ['one in which a business lives', ['2026/a/x.pdf'], ['2026/a/x.pdf'], false],
  [
    'one that this device has just begun',
    ['_index/folder.json'],
    ['_demo.json', '_index/folder.json'],
    true,
  ],
  [
    'one that another device has begun',
    ['_devices/hall.json', '_index/folder.json'],
    ['_devices/hall.json', '_index/folder.json'],
    false,
  ],
  [
    'one with lists that can not be read',
    ['_index/customers.json'],
    ['_index/customers.json'],
    false,
  ],
])('of the folders a demo takes %s as it should', async (_, before, after, isUsed) => {
  await fill(before)
  await claimDemoFolder(MARK)
  expect(Boolean((await fs.getStoredPath()).body.path)).toBe(isUsed)
  // A refused folder is no longer linked, so it is picked again before its files are listed.
  await fs.pickDirectory()
  expect(await list()).toEqual(after)
})
