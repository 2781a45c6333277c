/*
 * Lets two pretended phones append to one log on a real Apache WebDAV server and reads the
 * resulting files from its disk. Each device is a separate load of the append module with its own
 * stored identity, while connect gives both the same server, an empty folder and a new database.
 * One test uses a server that refuses outdated writes, the other a server that cannot.
 */
import 'fake-indexeddb/auto'
import { readdir, readFile, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { IDBFactory } from 'fake-indexeddb'
import { Window } from 'happy-dom'
import { afterAll, afterEach, describe, expect, test, vi } from 'vitest'
import { apacheMissing, startApache } from '../../host/testing/apacheWebDav'
import { createWebDavStandIn } from '../../host/testing/webDavStandIn'
import type { ZelvanoWebDav } from '../../host/workFolder/webDav/webDavPlugin'

const FOLDER = '_audit/email_logs'

afterEach(() => vi.unstubAllGlobals())

/** With a memory of its own. */
async function startDevice(id: string) {
  // Makes the import below load the modules afresh. Otherwise both devices would share what the
  // first one keeps in memory.
  vi.resetModules()
  const { appendToRollingShard } = await import('./appendLines')
  const stored = new Map([
    ['xqb_pdr_device_id', id],
    ['xqb_pdr_use_cloud_sync', 'true'],
  ])
  return async (...ids: string[]) => {
    // There is one global storage for both devices, so each puts its own in place before it
    // appends.
    vi.stubGlobal('localStorage', { getItem: (key: string) => stored.get(key) ?? null })
    return appendToRollingShard(FOLDER, ...ids.map((id) => JSON.stringify({ id })))
  }
}

describe.skipIf(apacheMissing)(`WebDAV server ${apacheMissing}`, async () => {
  // The body of a skipped group runs as well, so the server may only be started where it exists.
  const apache = apacheMissing ? undefined : await startApache()
  const share = join(apache?.share ?? '', FOLDER)
  afterAll(() => apache?.stop())

  async function connect(plugin: typeof ZelvanoWebDav) {
    vi.spyOn(console, 'warn').mockImplementation(() => undefined)
    vi.stubGlobal('DOMParser', new Window().DOMParser)
    // Makes the host look like the Android app, the one that reaches its folder through this
    // plugin.
    const phone = { isNativePlatform: () => true, getPlatform: () => 'android' }
    vi.stubGlobal('window', { Capacitor: { ...phone, Plugins: { ZelvanoWebDav: plugin } } })
    if (apache) await plugin.setServerConfig(apache.server)
    // Each test starts without logs; force keeps this quiet when there is no folder yet.
    await rm(share, { recursive: true, force: true })
    // A new database: what is known of one server is wrong for another.
    vi.stubGlobal('indexedDB', new IDBFactory())
  }

  async function readIds(name: string) {
    const text = await readFile(join(share, name), 'utf8')
    // The line break at the end of the file leaves an empty last piece, which is no JSON.
    return text.split('\n').flatMap((line) => (line ? [JSON.parse(line).id] : []))
  }

  test('phones that add to one log at once lose no line', async () => {
    await connect(createWebDavStandIn())
    const devices = [await startDevice('a'), await startDevice('b')]
    await Promise.all(
      devices.map(async (append, device) => {
        // Who comes too late too often is told so, and tries again.
        while (!(await append(`${device} x`, `${device} y`)));
      }),
    )
    // One file must hold all four lines. They are compared as sets because it is open which phone
    // gets in first.
    const [name = '', ...others] = await readdir(share)
    expect(others).toEqual([])
    expect(new Set(await readIds(name))).toEqual(new Set(['0 x', '0 y', '1 x', '1 y']))
  })

  test('on a server that lets the second writer win, each phone goes on in a file of its own', async () => {
    const server = createWebDavStandIn()
    await connect({
      ...server,
      async request({ headers, ...request }) {
        // Without the conditions the server accepts each write, and without the etag in the answer
        // the phone cannot notice a change. A later write would then replace an earlier one in
        // silence.
        const { 'If-Match': _match, 'If-None-Match': _none, ...others } = headers ?? {}
        const response = await server.request({ ...request, headers: others })
        const { etag: _etag, ...rest } = response.headers ?? {}
        return { ...response, headers: rest }
      },
    })
    const [first, second] = [await startDevice('a'), await startDevice('b')]
    // The second turn shows that a phone finds its own file again instead of starting another.
    for (const turn of ['1', '2']) {
      expect(await first(`a${turn}`)).toBe(true)
      expect(await second(`b${turn}`)).toBe(true)
    }
    const logs = await Promise.all((await readdir(share)).map(readIds))
    // Sorted because the order of the files depends on the device ids.
    expect(logs.sort()).toEqual([
      ['a1', 'a2'],
      ['b1', 'b2'],
    ])
  })
})
