/*
 * Opens addresses as Android would hand them over and checks which files reach the subscribers,
 * under which name, and which are refused. A stubbed file plugin answers from a fixed table. The
 * second case checks that a start can fail and be repeated without doubling the listener.
 */
import { afterEach, expect, test, vi } from 'vitest'
import {
  dispatchAndroidIntentUrl,
  initAndroidIntents,
  subscribeSubJobFileIntent,
  subscribeSubJobFileIntentError,
} from './androidIntents'

/**
 * Keys are the addresses exactly as the plugin must receive them, still encoded. The values cover
 * the three forms of data: base64, plain text and a Blob.
 */
const FILES: { [url: string]: string | Blob } = {
  'content://mail/Auftr%C3%A4ge%2FA-1.ZVX?id=3': btoa('PK1'),
  'file:///plain.zelvano': 'ZELVANO_ENC ü',
  'file:///blob.zvx': new Blob(['PK2']),
  'file:///photo.jpg': btoa('PK3'),
  'file:///other.zvx': btoa('%PDF'),
  'content://com.mail.app/message/0.1?type=any': btoa('PK4'),
}

function openPhone(App: object = {}) {
  const readFile = async ({ path }: { path: string }) => {
    if (!FILES[path]) throw new Error('not here')
    return { data: FILES[path] }
  }
  const phone = { isNativePlatform: () => true, getPlatform: () => 'android' }
  vi.stubGlobal('window', { Capacitor: { ...phone, Plugins: { App, Filesystem: { readFile } } } })
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockReturnValue()
}

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test('job files are taken in whatever form the phone hands them over; broken ones are told', async () => {
  openPhone()
  const got: [string, Blob][] = []
  const refused: string[] = []
  const endings = [
    subscribeSubJobFileIntent(({ filename, blob }) => got.push([filename, blob])),
    subscribeSubJobFileIntentError(({ filename, reason }) => refused.push(`${filename} ${reason}`)),
  ]
  // The known files are followed by a missing job file, a missing photo and no address at all;
  // just the first of these three is told.
  for (const url of [...Object.keys(FILES), 'content://gone.zvx', 'file:///gone.jpg', undefined]) {
    await dispatchAndroidIntentUrl(url)
  }
  for (const end of endings) end()
  const read = got.map(async ([name, blob]) => `${name}: ${await blob.text()}`)
  // `photo.jpg` is dropped for its name although its content begins with PK. The mail address ends
  // in `0.1`, which is no file ending, so its content decides and it gets the substitute name.
  expect(await Promise.all(read)).toEqual([
    'A-1.ZVX: PK1',
    'plain.zelvano: ZELVANO_ENC ü',
    'blob.zvx: PK2',
    'sub-job.zvx: PK4',
  ])
  expect(refused).toEqual(['other.zvx damaged', 'gone.zvx unreadable'])
})

test('a failed start leaves no listener behind and can be repeated', async () => {
  const listeners = new Set<object>()
  // Fails once, after the listener has been added, and then answers without an address.
  const getLaunchUrl = vi.fn().mockRejectedValueOnce(new Error('not ready')).mockResolvedValue({})
  openPhone({
    getLaunchUrl,
    addListener(_event: string, listener: object) {
      listeners.add(listener)
      return { remove: () => listeners.delete(listener) }
    },
  })
  await initAndroidIntents()
  expect(listeners.size).toBe(0)
  await initAndroidIntents()
  // A repeated call after a successful start must change nothing.
  await initAndroidIntents()
  expect(listeners.size).toBe(1)
})
