import 'fake-indexeddb/auto'
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs'
import { chmod } from 'node:fs/promises'
import { join } from 'node:path'
import { Window } from 'happy-dom'
import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { apacheMissing, startApache } from '../../host/testing/apacheWebDav'
import { createWebDavStandIn } from '../../host/testing/webDavStandIn'
import { getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { readVaultFile, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import {
  connectServer,
  leaveServer,
  listServerFolders,
  showServerFolder,
  takeServerFolder,
} from './connectServer'
import { isPlainAddress, joinWebDavUrl, toServerAddress } from './joinWebDavUrl'
import { readWebDavServer } from './useWebDavServer'

/**
 * vi.mock is moved above the imports, so a function its factory uses has to be hoisted with it.
 */
const fillWorkFolder = vi.hoisted(() => vi.fn(async () => undefined))
vi.mock('../seeding/fillWorkFolder', () => ({ fillWorkFolder }))
/**
 * Answers for the coming questions, taken from the front. An empty queue says no.
 */
const answers: boolean[] = []
vi.mock('../../dialogs/confirm', () => ({ showConfirm: async () => answers.shift() ?? false }))

// The slash at the end of the root and the one before the path melt into one, and an empty path
// adds none. In the second row the space becomes %20, # becomes %23 and % becomes %25, while the
// slash between the folders stays.
test.each([
  ['https://nas:5006/', '', 'https://nas:5006'],
  ['https://nas:5006/home/', '/Garage #1/50 %', 'https://nas:5006/home/Garage%20%231/50%20%25'],
])('%s and «%s» make one address', (root, path, address) => {
  expect(joinWebDavUrl(root, path)).toBe(address)
  expect(toServerAddress(' nas:5006 ')).toBe('https://nas:5006')
})

// Plain http to a public host is what brings the warning. Local addresses don't, nor does a host
// without a scheme, which toServerAddress completes with https, nor a scheme without a host.
test.each([
  ['http://cloud.garage.ch/dav', true],
  ['https://cloud.garage.ch/dav', false],
  ['cloud.garage.ch', false],
  ['http://192.168.1.5:5005', false],
  ['http://nas.local/home', false],
  ['http://', false],
])('whoever enters %s is warned that it can be read: %s', (typed, expected) => {
  expect(isPlainAddress(typed)).toBe(expected)
})

describe.skipIf(apacheMissing)('on a real server', async () => {
  freshDatabaseForEachTest()
  // The body of a skipped describe still runs to collect its tests, so without Apache this is
  // undefined and the values below need their fallbacks.
  const apache = apacheMissing ? undefined : await startApache()
  afterAll(() => apache?.stop())
  const share = apache?.share ?? ''
  const server = {
    ...(apache?.server ?? { baseUrl: '', username: '', password: '', allowSelfSigned: false }),
  }

  beforeEach(async () => {
    const texts = new Map([['xqb_pdr_device_id', 'pdr-phone']])
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => texts.get(key) ?? null,
      setItem: (key: string, value: string) => void texts.set(key, value),
      removeItem: (key: string) => void texts.delete(key),
    })
    vi.stubGlobal('DOMParser', new Window().DOMParser)
    const ZelvanoWebDav = createWebDavStandIn()
    const phone = { isNativePlatform: () => true, getPlatform: () => 'android' }
    vi.stubGlobal('window', { Capacitor: { ...phone, Plugins: { ZelvanoWebDav } } })
    vi.spyOn(console, 'warn').mockImplementation(() => undefined)
    // The last two names must not turn up in a listing; the first test checks that. `recursive`
    // keeps mkdirSync from failing on folders left by the test before.
    for (const name of ['Fotos', 'Garage #1', '_private', '.hidden']) {
      mkdirSync(join(share, name), { recursive: true })
      // The mode given to mkdirSync would be narrowed by the umask, so the rights are opened
      // afterwards for a server that may run as another user.
      await chmod(join(share, name), 0o777)
    }
    answers.length = 0
  })

  test('nothing is written before a folder is chosen, and then only there', async () => {
    const before = readdirSync(share)
    await connectServer(server)
    expect((await listServerFolders('')).map(({ name }) => name)).toEqual(['Fotos', 'Garage #1'])
    expect(getUseCloudSync()).toBe(false)

    const address = await showServerFolder(server, 'Garage #1')
    // Showing a folder isn't taking it: a write is still refused here and succeeds after
    // takeServerFolder.
    expect(await writeVaultRelative('too-early.txt', 'x')).toBe(false)
    expect(await takeServerFolder(address)).toBe(true)
    expect(await writeVaultRelative('now.txt', 'x')).toBe(true)
    expect(existsSync(join(share, 'Garage #1', 'now.txt'))).toBe(true)
    // Compares the top of the share alone; `now.txt` lies one level down.
    expect(readdirSync(share)).toEqual(before)
  })

  test('whoever looks for another folder and gives up keeps the one he had', async () => {
    await connectServer(server)
    await takeServerFolder(await showServerFolder(server, 'Garage #1'))
    await writeVaultRelative('mine.txt', 'x')

    const former = await connectServer({ ...server, baseUrl: `${server.baseUrl}Fotos` })
    // The new connection has no folder yet, so the write is refused rather than sent to the old
    // folder or the new server.
    expect(await writeVaultRelative('lost.txt', 'x')).toBe(false)
    await leaveServer(server, former)
    expect((await readWebDavServer()).lacksFolder).toBe(false)
    expect(await readVaultFile('mine.txt')).not.toBeNull()
    // Holds as long as this test runs before the next one, which puts a customer list into the
    // same folder.
    expect(readdirSync(join(share, 'Fotos'))).toEqual([])
  })

  test('a folder that others use is only taken after a yes', async () => {
    mkdirSync(join(share, 'Fotos', '_index'), { recursive: true })
    writeFileSync(join(share, 'Fotos', '_index', 'customers.json'), '[]')
    const former = await connectServer(server)
    // The customer list makes takeServerFolder ask, and the empty queue answers no.
    expect(await takeServerFolder(await showServerFolder(server, 'Fotos'))).toBe(false)
    await leaveServer(server, former)
    // Nothing was set up before this connection, so leaving goes back to no server at all.
    expect([getUseCloudSync(), (await readWebDavServer()).configured]).toEqual([false, false])
  })

  test('a wrong password and a missing folder are told', async () => {
    // A wrong password already fails at connecting, while a missing folder shows when it is
    // listed.
    await expect(connectServer({ ...server, password: 'x' })).rejects.toThrow('HTTP 401')
    await connectServer(server)
    await expect(listServerFolders('Nirgends')).rejects.toThrow('404')
  })
})
