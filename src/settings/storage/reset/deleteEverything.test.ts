import 'fake-indexeddb/auto'
import { mkdtemp, readdir, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Window } from 'happy-dom'
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { findOwnBackups } from '../../../host/ownBackups'
import { credentialStore } from '../../../host/secrets/credentials'
import { apacheMissing, startApache } from '../../../host/testing/apacheWebDav'
import { createMemoryVaultFs } from '../../../host/testing/memoryVaultFs'
import { createPhoneStandIn } from '../../../host/testing/phoneStandIn'
import { setStoredDirectoryPath } from '../../../host/workFolder/baseDirectory'
import { setUseCloudSync } from '../../../host/workFolder/vaultAdapter'
import { writeVaultRelative } from '../../../host/workFolder/vaultFiles'
import { db } from '../../../storage/database'
import { keepLocalStorageEmptied } from '../../../storage/emptiedStorage'
import { createStorage } from '../../../utils/testing/createStorage'
import { deleteEverything } from './deleteEverything'

/**
 * The first two keys must go; the third is expected to outlive the reset.
 */
const BEFORE = { xqb_pdr_settings: '{}', _zelvano_x: '1', xqb_preupdate_backup_attempted: '1' }

const fs = createMemoryVaultFs()

beforeEach(async () => {
  vi.stubGlobal('localStorage', createStorage(BEFORE))
  vi.stubGlobal('sessionStorage', createStorage({ xqb_pdr_note_drafts: '{}', xqb_smtp_pass: 'a' }))
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  await fs.pickDirectory()
  await fs.writeVaultFile({ relativePath: '2026/a', content: 'x', encoding: 'text' })
  // One row for each table, so a table that clearing misses is noticed. Tables that count their
  // own keys get a row without one, the others 'a' under their key path.
  for (const { name, schema } of db.tables) {
    const { keyPath, auto } = schema.primKey
    await db.table(name).put(auto ? { kind: 'global' } : { [String(keyPath)]: 'a' })
  }
})

afterEach(async () => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
  // Emptied by deletion, yet left able to open again for the next test.
  await db.delete({ disableAutoOpen: false })
})

/**
 * Counts folders as well as files: '2026/a' makes 2 entries.
 */
const files = async () => (await fs.listVaultDir({ recursive: true })).body.entries?.length

test('nothing is left in any table, storage or folder', async () => {
  expect(await deleteEverything({ erasesFolder: true })).toEqual([])
  for (const table of db.tables) {
    const keys = await table.toCollection().primaryKeys()
    // The name is compared along with the keys, so a failure tells which table it was. appStorage
    // keeps only the mark that the storage was emptied.
    expect([table.name, keys]).toEqual([
      table.name,
      table.name === 'appStorage' ? ['_zelvano_emptied'] : [],
    ])
  }
  expect(Object.keys(localStorage).sort()).toEqual([
    '_zelvano_emptied',
    'xqb_preupdate_backup_attempted',
  ])
  expect(Object.keys(sessionStorage)).toEqual([])
  expect((await fs.getStoredPath()).body.path).toBeNull()
  // The path was forgotten, so the folder has to be picked again before its contents can be
  // counted.
  await fs.pickDirectory()
  expect(await files()).toBe(0)
})

test('a browser that dies before it has emptied its storage brings nothing back', async () => {
  await deleteEverything({ erasesFolder: false })
  // Puts the old entries back, as if the emptied storage had never reached the disk.
  vi.stubGlobal('localStorage', createStorage(BEFORE))
  await keepLocalStorageEmptied()
  expect(localStorage.getItem('xqb_pdr_settings')).toBeNull()
  localStorage.setItem('xqb_pdr_settings', 'new')
  // The second run must spare the new value: the emptying is made up for once, not on every start.
  await keepLocalStorageEmptied()
  expect(localStorage.getItem('xqb_pdr_settings')).toBe('new')
})

// The host fails in three ways: by answering false, by status 500 and by rejecting. Each ends up
// as a text key in the result instead of an error.
test('what the host keeps is told', async () => {
  vi.spyOn(credentialStore, 'remove').mockResolvedValueOnce(false)
  vi.spyOn(fs, 'removeVaultPath').mockResolvedValue({ status: 500, body: {} })
  vi.spyOn(fs, 'clearStoredPath').mockRejectedValue(new Error('gone'))
  expect(await deleteEverything({ erasesFolder: true })).toEqual([
    'resetDataLeftSecrets',
    'resetDataLeftFiles',
    'resetDataLeftFolder',
  ])
})

test('a database that cannot be emptied leaves all as it was', async () => {
  // Clearing one table throws, and the count of estimates shows that the other tables keep their
  // rows too. Storage and folder come later in the order, so they are untouched.
  vi.spyOn(db.activity_logs, 'clear').mockImplementation(() => {
    throw new Error('full')
  })
  await expect(deleteEverything({ erasesFolder: true })).rejects.toThrow('full')
  expect(await db.estimates.count()).toBe(1)
  expect(localStorage.getItem('xqb_pdr_settings')).toBe('{}')
  expect(await files()).toBe(2)
})

test('the other devices no longer see one that begins anew', async () => {
  localStorage.setItem('xqb_pdr_device_id', 'pdr-a')
  const devices = ['_devices/pdr-a.json', '_devices/pdr-b.json']
  for (const relativePath of devices) {
    await fs.writeVaultFile({ relativePath, content: '{}', encoding: 'text' })
  }
  // Even with the folder kept, this device's own file under _devices goes, and only that one.
  await deleteEverything({ erasesFolder: false })
  const left = (await fs.listVaultDir({ relativePath: '_devices' })).body.entries ?? []
  expect(left.map(({ relativePath }) => relativePath)).toEqual(['_devices/pdr-b.json'])
})

test.skipIf(apacheMissing)(
  'nobody finds the server, its records or a backup on a phone that was given away',
  async () => {
    const apache = await startApache()
    const folder = await mkdtemp(join(tmpdir(), 'phone-'))
    // Registered before the first check, so server and folder are removed also when the test
    // fails.
    onTestFinished(async () => {
      await apache.stop()
      await rm(folder, { recursive: true })
    })
    vi.stubGlobal('DOMParser', new Window().DOMParser)
    const phone = createPhoneStandIn(folder)
    vi.stubGlobal('window', { Capacitor: phone })
    const { Filesystem: files, ZelvanoWebDav: server } = phone.Plugins
    const writeOwn = (path: string, directory: 'DATA' | 'EXTERNAL' | 'CACHE') =>
      files.writeFile({ path, directory, data: 'eA==', recursive: true })
    await setStoredDirectoryPath('own')
    // Written while the phone still works on its own, so it lies in the phone's folder. The file
    // for 2026 further down is written after the switch to the server.
    await writeVaultRelative('2025/left.txt', 'from before the server')
    await writeOwn('backups/woche.zip', 'EXTERNAL')
    await writeOwn('BACKUP-Zelvano.zip', 'CACHE')
    await writeOwn('pdf-render/1/photo-0.jpg', 'CACHE')
    await server.setServerConfig(apache.server)
    setUseCloudSync(true)
    await writeVaultRelative('2026/a.txt', 'x')

    // Of the three files written above, only the one under backups counts as a backup. The two in
    // the cache have to go all the same.
    expect(await findOwnBackups()).toMatchObject([{ count: 1 }])
    expect(await deleteEverything({ erasesFolder: true, erasesBackups: true })).toEqual([])
    expect(await readdir(apache.share)).toEqual([])
    expect(await server.getStatus()).toMatchObject({ configured: false })
    const listLeft = async () => {
      const entries = await readdir(folder, { recursive: true, withFileTypes: true })
      // Folders left empty are no trace that matters, so only files count.
      return entries.filter((entry) => entry.isFile())
    }
    expect(await listLeft()).toEqual([])

    // No other device knows the folder of a phone without a server.
    await setStoredDirectoryPath('own')
    await writeVaultRelative('2026/a.txt', 'x')
    // Makes sure that there is a file to lose, or the empty list at the end would prove nothing.
    expect(await listLeft()).not.toEqual([])
    // The folder isn't asked for here, and its files go even so.
    expect(await deleteEverything({ erasesFolder: false })).toEqual([])
    expect(await listLeft()).toEqual([])
  },
)
