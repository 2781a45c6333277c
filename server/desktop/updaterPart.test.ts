import { createHash, generateKeyPairSync, randomBytes, sign } from 'node:crypto'
import { once } from 'node:events'
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises'
import { createServer, type RequestListener, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { zipSync } from 'fflate'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import type { UpdaterStatus } from '../../src/host/updaterStatus'
import { canonicalSignatureJson } from '../../src/utils/signatures/canonicalSignatureJson'
import { smallDisk } from '../testing/smallDisk'
import { temporaryFolder } from '../testing/temporaryFolder'
import { createHostEvents } from './hostEvents'
import { createUpdater } from './updaterPart'

const maker = generateKeyPairSync('ed25519')
const PUBLIC_KEY = maker.publicKey.export({ type: 'spki', format: 'der' }).toString('base64')

const OLD = 'versions/1.2/dist/server/main.js'

beforeEach(() => {
  for (const kind of ['error', 'warn'] as const) vi.spyOn(console, kind).mockReturnValue()
  return () => void vi.restoreAllMocks()
})

/** A program that tells its starter what it is given, and then lives on or ends. */
const program = (news: string, ends = false) =>
  `process.send?.('${news}'); ${ends ? 'process.exit(0)' : 'setTimeout(() => {}, 20_000)'}`

function makePackage(version = '1.10', main = program('stands')) {
  const files = { 'dist/server/main.js': main, 'package.json': '{}', 'dist/page/a.js': 'ä' }
  const inVersion = Object.entries(files).map(([path, text]) => [
    `versions/${version}/${path}`,
    Buffer.from(text),
  ])
  return Buffer.from(zipSync({ ...Object.fromEntries(inVersion), 'zelvano.mjs': Buffer.from('x') }))
}

function makeFeed(zip: Uint8Array, changes: object = {}, key = maker.privateKey) {
  const sha256 = createHash('sha256').update(zip).digest('hex')
  const told = { version: '1.10', url: 'p.zip', size: zip.length, sha256, releaseNotes: 'Neu: «A»' }
  const release = JSON.parse(JSON.stringify({ ...told, ...changes }))
  const signature = sign(null, Buffer.from(canonicalSignatureJson(release)), key)
  return JSON.stringify({ ...release, signature: signature.toString('base64') })
}

async function writeWithoutEnd(response: ServerResponse) {
  while (!response.destroyed) {
    if (!response.write(good))
      await Promise.race([once(response, 'drain'), once(response, 'close')])
  }
}

type Answers = { feed?: string; zip?: Uint8Array; onPackage?: RequestListener }

async function openInstallation({ zip = makePackage(), ...answers }: Answers, parent?: string) {
  const folder = await temporaryFolder(
    { [OLD]: '', 'zelvano.mjs': '', 'current.json': '{"version":"1.2"}' },
    parent,
  )
  const { feed = makeFeed(zip), onPackage = (_, response) => response.end(zip) } = answers
  const server = createServer((request, response) =>
    request.url === '/latest-desktop.json' ? response.end(feed) : onPackage(request, response),
  ).listen(0, '127.0.0.1')
  await once(server, 'listening')
  onTestFinished(() => void server.close().closeAllConnections())
  const { port } = server.address() as AddressInfo
  const start = (version = '1.2', patienceMs?: number) => {
    const updater = createUpdater({
      version,
      mainFile: join(folder, `versions/${version}/dist/server/main.js`),
      feed: `http://127.0.0.1:${port}/latest-desktop.json`,
      publicKey: PUBLIC_KEY,
      ...(patienceMs && { patienceMs }),
    })
    if (!updater) throw new Error('It has a feed and a key')
    const events = createHostEvents()
    const emit = vi.spyOn(events, 'emit')
    const leave = vi.fn()
    const part = updater.open(events, leave)
    const settled = () =>
      vi.waitFor(async () => {
        const { body } = await part.getStatus()
        expect(['idle', 'checking', 'downloading']).not.toContain((body as UpdaterStatus).phase)
        return body
      })
    return { ...updater, part, emit, leave, settled }
  }
  const list = async () => (await readdir(join(folder, 'versions'))).sort()
  const named = async () => JSON.parse(await readFile(join(folder, 'current.json'), 'utf8'))
  return { folder, start, list, named }
}

test('a signed release is offered, fetched, started and named', async () => {
  const { start, list, named } = await openInstallation({})
  const { part, emit, leave, settled, startNext } = start()
  const releaseNotes = 'Neu: «A»'
  expect(await settled()).toEqual({ phase: 'available', version: '1.10', releaseNotes })
  expect((await part.install()).status).toBe(409)
  expect((await part.download()).body).toEqual({ phase: 'ready', version: '1.10' })
  expect(emit).toHaveBeenCalledWith('updater.onEvent', { phase: 'downloading', percent: 100 })
  expect(await list()).toEqual(['1.10', '1.2'])
  expect(await startNext([])).toBeUndefined()

  await part.install()
  expect(leave).toHaveBeenCalledTimes(1)
  expect(await startNext([])).toBe(true)
  expect(await named()).toEqual({ version: '1.10', previous: '1.2' })

  const after = start('1.10')
  expect(await after.settled()).toEqual({ phase: 'not-available', currentVersion: '1.10' })
  expect(await list()).toEqual(['1.10', '1.2'])
})

test('a release that does not tell its size is fetched too', async () => {
  const zip = makePackage()
  const { start } = await openInstallation({ zip, feed: makeFeed(zip, { size: undefined }) })
  const { part, settled } = start()
  await settled()
  expect((await part.download()).body).toEqual({ phase: 'ready', version: '1.10' })
})

test('versions that nobody can still run are removed, and what a killed download left', async () => {
  const { folder, start, list } = await openInstallation({})
  const left = ['0.9', '1.1', '.999999999.partial', `.${process.ppid}.partial`, '1.3', 'notes']
  for (const name of left) await mkdir(join(folder, 'versions', name))
  await writeFile(join(folder, 'current.json'), '{"version":"1.2","previous":"1.1"}')
  await start().settled()
  await vi.waitFor(async () =>
    expect(await list()).toEqual([`.${process.ppid}.partial`, '1.1', '1.2', '1.3', 'notes'].sort()),
  )
})

const good = makePackage()
const changed = Buffer.from(good)
changed[100] = (changed[100] ?? 0) ^ 1
const foreign = generateKeyPairSync('ed25519').privateKey
const rejected = { phase: 'error', message: expect.stringContaining('UPDATE_REJECTED') }

const REFUSED: [string, Answers, object][] = [
  ['a package with one other byte', { feed: makeFeed(good), zip: changed }, rejected],
  ['a changed feed', { feed: makeFeed(good).replace('«A»', '«B»') }, rejected],
  ['a changed signature', { feed: makeFeed(good).replace(/"signature":"./, '$&A') }, rejected],
  ['another key', { feed: makeFeed(good, {}, foreign) }, rejected],
  ['a signed way out of the folder', { feed: makeFeed(good, { version: '../../2' }) }, rejected],
  [
    'an older version',
    { feed: makeFeed(good, { version: '1.1.9' }) },
    { phase: 'not-available', currentVersion: '1.2' },
  ],
  [
    'a package that ends early',
    {
      onPackage(_, response) {
        response.writeHead(200, { 'Content-Length': good.length })
        response.write(good.subarray(0, 200), () => response.destroy())
      },
    },
    { phase: 'error', message: expect.any(String) },
  ],
  [
    'a package without end',
    {
      onPackage: (_, response) => void writeWithoutEnd(response),
    },
    rejected,
  ],
  ['a feed without end', { feed: ' '.repeat(1_100_000) }, rejected],
  [
    'the login page of a hotel',
    { feed: '<!DOCTYPE html><title>Willkommen</title>' },
    { phase: 'error', message: expect.stringContaining('UPDATE_FEED_UNREADABLE') },
  ],
]

test.each(REFUSED)('refused: %s', async (_what, answers, expected) => {
  const { start, list } = await openInstallation(answers)
  const { part, settled } = start()
  await settled()
  expect((await part.download()).body).toEqual(expected)
  expect(await list()).toEqual(['1.2'])
})

test('a download that stands still ends, and none is called complete before it is', async () => {
  const { start, list } = await openInstallation({
    onPackage: (_, response) => void response.write(good.subarray(0, 200)),
  })
  const { part, emit, settled } = start('1.2', 300)
  await settled()
  const message = expect.stringContaining('ETIMEDOUT')
  expect((await part.download()).body).toEqual({ phase: 'error', message })
  const shown = emit.mock.calls.filter(([, { phase }]) => phase === 'downloading')
  expect(shown).toEqual([['updater.onEvent', { phase: 'downloading', percent: 0 }]])
  expect(await list()).toEqual(['1.2'])
})

test('a full disk is told, and nothing stays on it', async ({ skip }) => {
  const disk = await smallDisk(await temporaryFolder())
  if (!disk) return skip()
  const main = `// ${randomBytes(1_000_000).toString('hex')}`
  const { start, list } = await openInstallation({ zip: makePackage('1.10', main) }, disk)
  const { part, settled } = start()
  await settled()
  const message = expect.stringContaining('ENOSPC')
  expect((await part.download()).body).toEqual({ phase: 'error', message })
  expect(await list()).toEqual(['1.2'])
})

test.each([
  ['ends at once', 'process.exit(1)'],
  ['finds another host', 'process.exit(0)'],
  ['opens its window and ends', program('open', true)],
  ['stays silent', 'setTimeout(() => {}, 20_000)'],
])('a version that %s leaves the one before in place', async (_what, main) => {
  const { start, list, named } = await openInstallation({ zip: makePackage('1.10', main) })
  const { part, settled, startNext } = start('1.2', 1_000)
  await settled()
  await part.download()
  await part.install()
  expect(await startNext([])).toBe(false)
  expect((await part.getStatus()).body).toEqual({
    phase: 'error',
    message: 'UPDATE_NOT_STARTED: 1.10',
  })
  expect(await list()).toEqual(['1.2'])
  expect(await named()).toEqual({ version: '1.2' })
  expect((await part.check()).body).toMatchObject({ phase: 'available' })
})

test('what is left of a version that could not be removed is fetched anew', async () => {
  const { folder, start } = await openInstallation({})
  await mkdir(join(folder, 'versions/1.10/dist/page'), { recursive: true })
  const { part, settled } = start()
  expect(await settled()).toMatchObject({ phase: 'available' })
  expect((await part.download()).body).toEqual({ phase: 'ready', version: '1.10' })
  await readFile(join(folder, 'versions/1.10/dist/server/main.js'))
})

test('the source folder is never updated, and a build without feed has no updater', async () => {
  const options = { version: '1', mainFile: '/a/dist/server/main.js', publicKey: PUBLIC_KEY }
  const updater = createUpdater({ ...options, feed: 'http://127.0.0.1:9/' })
  const part = updater?.open(createHostEvents(), () => {})
  expect((await part?.check())?.body).toEqual({ phase: 'unavailable-dev' })
  expect(createUpdater({ ...options, feed: '' })).toBeUndefined()
})
