import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { FeedReply, ZelvanoUpdater } from '../../host/android/androidUpdater'

const DIGEST = 'ab'.repeat(32)

type Plugin = { [Name in keyof typeof ZelvanoUpdater]?: (typeof ZelvanoUpdater)[Name] }

let pages: unknown[]
let warn: ReturnType<typeof vi.spyOn>
let tellProgress: (event: object) => void

const request = vi.fn(async (address: string) => {
  const page = pages[address.endsWith('&page=2') ? 1 : 0]
  return typeof page === 'number'
    ? { ok: false, status: page }
    : { ok: true, json: async () => page }
})

beforeEach(() => {
  vi.stubEnv('VITE_RELEASE_REPOSITORY', 'zelvano/app')
  vi.stubEnv('VITE_UPDATE_FEED_URL', 'https://updates.example/z/')
  vi.stubGlobal('fetch', request)
  warn = vi.spyOn(console, 'warn').mockReturnValue()
  pages = [[]]
})

afterEach(() => {
  vi.unstubAllGlobals()
  vi.unstubAllEnvs()
  vi.restoreAllMocks()
  request.mockClear()
})

/** Fresh modules: what was found is remembered for the life of the page. */
async function load(feed: FeedReply = { success: false }, plugin: Plugin = {}) {
  vi.resetModules()
  const updater = {
    getStatus: async () => ({ versionName: '4.26.62' }),
    checkForUpdate: async () => feed,
    downloadUpdate: vi.fn(async () => ({ success: true, apkPath: '/a.apk' })),
    addListener: (_: string, listener: typeof tellProgress) => {
      tellProgress = listener
      return { remove() {} }
    },
    ...plugin,
  }
  vi.stubGlobal('window', {
    Capacitor: {
      isNativePlatform: () => true,
      getPlatform: () => 'android',
      Plugins: { ZelvanoUpdater: updater },
    },
  })
  const { androidUpdates } = await import('./androidUpdates')
  const host = await import('../../host/android/androidUpdater')
  return { ...androidUpdates, ...host, updater }
}

function release(version: string, changes: object = {}) {
  const asset = (name: string) => ({ name, browser_download_url: `https://a/${version}/${name}` })
  const assets = [asset('notes.txt'), asset(`zelvano-android-${version}.apk`)]
  return { tag_name: `android-v${version}`, body: `Neu in ${version}`, assets, ...changes }
}

const offered = (version: string, notes = `Neu in ${version}`) => ({
  phase: 'available',
  version,
  releaseNotes: notes,
})
const failed = (message: string) => ({ phase: 'error', message })
const feedOf = (latestVersion: string) => ({
  success: true,
  latestVersion,
  apkUrl: 'https://b/b.apk',
})
const desktopReleases = Array.from({ length: 100 }, () => ({ tag_name: 'desktop-v9' }))
const none = { phase: 'not-available', currentVersion: '4.26.62' }

test.each<[string, unknown[], FeedReply, object]>([
  [
    'the newest whole release is offered, whatever stands first',
    [
      [
        release('4.26.99', { draft: true }),
        release('4.26.98', { prerelease: true }),
        release('4.26.97', { assets: [] }),
        release('4.26.9'),
        release('4.26.70'),
        release('4.26.70', { body: 'Später gelistet' }),
      ],
    ],
    feedOf('4.26.70'),
    offered('4.26.70'),
  ],
  ['the installed one is not', [[release('4.26.62')]], {}, none],
  [
    'a newer one of the own server wins',
    [[release('4.26.70')]],
    feedOf('4.27'),
    offered('4.27', ''),
  ],
  ['a full page leads to the next', [desktopReleases, [release('5')]], {}, offered('5')],
  ['which may fail', [desktopReleases, 500], {}, none],
  ['one feed is enough', [403], feedOf('4.27'), offered('4.27', '')],
  ['with none, the reason of the list is told', [403], {}, failed('GitHub API returned HTTP 403')],
  ['no list', [{}], {}, failed('GitHub API returned unexpected shape')],
])('%s', async (_what, answers, feed, expected) => {
  pages = answers
  const { check } = await load(feed)
  expect(await check()).toEqual(expected)
})

test.each(['https://updates.example/z', 'https://updates.example/z/'])(
  'the folder %s holds the feed',
  async (folder) => {
    vi.stubEnv('VITE_UPDATE_FEED_URL', folder)
    const { FALLBACK_FEED_URL } = await load()
    expect(FALLBACK_FEED_URL).toBe('https://updates.example/z/latest-android.json')
  },
)

test('of a page that is not full no second one is asked for', async () => {
  pages = [desktopReleases.slice(1)]
  await (await load()).check()
  expect(request).toHaveBeenCalledTimes(1)
})

const withChecksum = release('4.26.70')
withChecksum.assets.push({ name: 'latest-android.json', browser_download_url: 'https://a/sum' })

test.each<[string, object, FeedReply, string | undefined, string]>([
  ['its checksum', withChecksum, { success: true, sha256: ` ${DIGEST.toUpperCase()}` }, DIGEST, ''],
  [
    'none for another version',
    withChecksum,
    { success: true, sha256: DIGEST, latestVersion: '4' },
    undefined,
    'ignoring its checksum',
  ],
  [
    'none that is damaged',
    withChecksum,
    { success: true, sha256: 'ab' },
    undefined,
    'missing/malformed',
  ],
  [
    'none that cannot be had',
    withChecksum,
    { success: false, error: 'away' },
    undefined,
    'fetch failed',
  ],
  ['none where there is none', release('4.26.70'), {}, undefined, 'has no latest-android.json'],
])('a package is fetched with %s', async (_what, newest, feed, expectedSha256, warning) => {
  pages = [[newest]]
  const { download, updater } = await load(feed)
  expect(await download()).toEqual({ phase: 'ready', version: '4.26.70' })
  const apkUrl = 'https://a/4.26.70/zelvano-android-4.26.70.apk'
  expect(updater.downloadUpdate).toHaveBeenCalledWith({
    apkUrl,
    ...(expectedSha256 && { expectedSha256 }),
  })
  const said = warn.mock.calls.join('\n')
  expect(said).toContain(warning)
})

test('coming back to the front disturbs no download, and what lies there stays ready', async () => {
  pages = [[release('4.26.70')]]
  let finish = (_: object) => {}
  const downloadUpdate = vi.fn(() => new Promise<never>((end) => (finish = end as never)))
  const { check, download, onAndroidUpdaterStatus } = await load({}, { downloadUpdate })
  const seen: string[] = []
  await check()
  onAndroidUpdaterStatus(({ phase }) => seen.push(phase))
  const downloaded = download()
  await vi.waitFor(() => expect(downloadUpdate).toHaveBeenCalled())
  tellProgress({ percent: 41.7, transferred: 4, total: 10 })
  const underWay = { phase: 'downloading', percent: 42, transferred: 4, total: 10 }
  expect([await check(), await download()]).toEqual([underWay, underWay])
  finish({ success: true, apkPath: '/a.apk' })
  const ready = { phase: 'ready', version: '4.26.70' }
  expect(await downloaded).toEqual(ready)
  expect(await check()).toEqual(ready)
  pages = [500]
  expect(await check()).toEqual(ready)
  pages = [[release('4.26.71')]]
  expect(await check()).toEqual(offered('4.26.71'))
  expect(seen).toEqual(['downloading', 'downloading', 'ready', 'available'])
})

test('a package that the phone refuses is told', async () => {
  pages = [[release('4.26.70')]]
  const { download } = await load({}, { downloadUpdate: async () => ({ success: false }) })
  expect(await download()).toEqual(failed('Download fehlgeschlagen.'))
})
