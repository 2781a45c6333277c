/*
 * Exercises the companion session on Android with a temporary folder as the phone's storage and a
 * mocked native plugin. The plugin mock hands out answers for starting and status, and collects
 * the registered listeners so that a test can send events itself. Photos are real files in the
 * cache folder, which lets the tests check both the bytes delivered and that the files are gone
 * afterwards.
 */
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { temporaryFolder } from '../../../server/testing/temporaryFolder'
import { type CompanionEvent, onCompanionEvent, startCompanion } from '../companion/companion'
import { createPhoneStandIn } from '../testing/phoneStandIn'
import { getCompanionStatusAndroid } from './androidCompanion'

const WLAN = { success: true, candidates: [{ ip: '192.168.1.20', iface: 'wlan0' }] }

let folder: string
/**
 * Holds what is registered with the plugin, not the app's own subscribers; its size shows when the
 * registration is made and removed.
 */
const listeners = new Set<(event: object) => void>()
const plugin = {
  getLanCandidates: vi.fn(),
  startSession: vi.fn(),
  answerPhoto: vi.fn(),
  getStatus: vi.fn(),
  async addListener(_event: string, listener: (event: object) => void) {
    listeners.add(listener)
    return { remove: () => listeners.delete(listener) }
  },
}

beforeEach(async () => {
  folder = await temporaryFolder()
  const phone = createPhoneStandIn(folder)
  const Plugins = { ...phone.Plugins, ZelvanoCompanion: plugin }
  // The stubbed `fetch` turns a file URI into a path on disk, so `convertFileSrc` is taken out to
  // leave the URI in that form.
  vi.stubGlobal('window', { Capacitor: { ...phone, convertFileSrc: undefined, Plugins } })
  vi.stubGlobal('fetch', async (uri: string) => new Response(await readFile(fileURLToPath(uri))))
  // A default that single tests override; the other mocks have no answer until a test gives one.
  plugin.getLanCandidates.mockResolvedValue(WLAN)
  onTestFinished(() => {
    vi.unstubAllGlobals()
    vi.resetAllMocks()
  })
})

test('the tablet keeps its certificate, and tells where phones find it', async () => {
  plugin.startSession.mockResolvedValue({ success: true, port: 50_000 })
  const first = await startCompanion({ jobId: 'a', maxPhotos: 80 })
  expect(first.primaryUrl).toBe(`https://192.168.1.20:50000/j/${first.token}`)
  await startCompanion({ jobId: 'a', maxPhotos: 7.9 })
  const [one, two] = plugin.startSession.mock.calls.map(([request]) => request)
  // 80 is capped at 50, and 7.9 is cut down to 7.
  expect([one.maxPhotos, two.maxPhotos]).toEqual([50, 7])
  // Phones that accepted the certificate once meet the same one again, while each session gets its
  // own token.
  expect(two.certPem).toBe(one.certPem)
  expect(two.token).not.toBe(one.token)
  expect(one.captureTemplate).toContain('live am Tablet')
  expect(await readdir(join(folder, 'DATA/companion'))).toHaveLength(3)
})

test.each([
  ['no list of networks', { getLanCandidates: { success: false } }, 'Netzwerk-Interfaces nicht'],
  ['no network', { getLanCandidates: { success: true } }, 'WLAN verbinden'],
  ['no server', { startSession: { success: false } }, 'Server konnte nicht gestartet werden.'],
  ['a server that says why', { startSession: { error: 'port taken' } }, 'port taken'],
])('%s is told', async (_case, answers, text) => {
  // Each row replaces just the answers it names; the network list otherwise stays the one set
  // before each test.
  for (const [name, answer] of Object.entries(answers)) {
    plugin[name as 'startSession'].mockResolvedValue(answer)
  }
  await expect(startCompanion({ jobId: 'a', maxPhotos: 1 })).rejects.toThrow(text)
})

test('each photo is read once, in its turn, and its sender learns of one that got lost', async () => {
  const [seen, seenByOther]: CompanionEvent[][] = [[], []]
  const stops = [seen, seenByOther].map((list) => onCompanionEvent((event) => list?.push(event)))
  // The plugin answers `addListener` asynchronously. Two subscribers must end up as a single
  // registration.
  await vi.waitUntil(() => listeners.size === 1)
  await mkdir(join(folder, 'CACHE'))
  await writeFile(join(folder, 'CACHE/1.jpg'), Buffer.alloc(9_000_000, 7))
  const photo = { type: 'photo-received', token: 't', filename: 'Tür.jpg' }
  for (const event of [
    { ...photo, photoId: 'lost', cachePath: 'gone.jpg' },
    { ...photo, photoId: 'here', cachePath: '1.jpg' },
    { type: 'session-ended', token: 't', reason: 'full' },
  ]) {
    // All three events are sent without waiting. The large photo is still being read when the end
    // of the session arrives, so a missing queue would show as a wrong order.
    for (const listener of listeners) listener(event)
  }
  await vi.waitUntil(() => seen?.length === 2, 10_000)
  expect(seen).toEqual(seenByOther)
  expect(seen).toMatchObject([{ photoId: 'here' }, { type: 'session-ended' }])
  expect(seen?.[0]).toHaveProperty('bytes.length', 9_000_000)
  // Only the lost photo is answered here; the one that was read is left to the subscribers to
  // answer.
  expect(plugin.answerPhoto.mock.calls).toEqual([[{ photoId: 'lost', outcome: 'unavailable' }]])
  expect(await readdir(join(folder, 'CACHE'))).toEqual([])
  for (const stop of stops) stop()
  // Removal also goes through a promise, so the count drops a little after the last stop.
  await vi.waitUntil(() => listeners.size === 0)
})

test('a session that runs is known without the page that began it', async () => {
  // A rejecting plugin must look the same as no session.
  plugin.getStatus.mockRejectedValueOnce(new Error('no plugin'))
  expect(await getCompanionStatusAndroid()).toMatchObject({ active: false, token: null, urls: [] })
  plugin.getStatus.mockResolvedValue({ success: true, active: true, token: 't', port: 1 })
  expect(await getCompanionStatusAndroid()).toMatchObject({
    active: true,
    receivedCount: 0,
    primaryUrl: 'https://192.168.1.20:1/j/t',
  })
})
