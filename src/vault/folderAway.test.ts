/*
 * Plays out what becomes of saved work while the work folder is away, refuses a file or has been
 * swapped for another. openDisk uses a real folder and openServer an Apache behind a faulty proxy;
 * both give the path of the share and two switches that take it away and bring it back. The tests
 * save through estimateRepo, let the queues begun by start do the writing, wait for the state in
 * useWorkFolder and compare the share with the database. They share ends and stop, with which
 * afterEach halts the queues before it tears down what they write to.
 */
import 'fake-indexeddb/auto'
import {
  mkdir,
  mkdtemp,
  readdir,
  readFile,
  rename,
  rm,
  stat,
  truncate,
  writeFile,
} from 'node:fs/promises'
import { createServer, request } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { Window } from 'happy-dom'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createFolderPart } from '../../server/desktop/folderPart'
import { openWorkFolderChoice } from '../../server/desktop/workFolderChoice'
import * as jobFolders from '../host/jobFolders/jobFolders'
import { apacheMissing, startApache } from '../host/testing/apacheWebDav'
import { createWebDavStandIn } from '../host/testing/webDavStandIn'
import { attachFolderGuard } from '../host/workFolder/unsettledFolder'
import { changesFilePath, folderIdentityPath } from '../host/workFolder/workFolderLayout'
import { attachJobFolders, attachWorkFolderMirror } from '../host/workFolder/workFolderMirror'
import { de } from '../locales/de'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { countWaitingFiles } from '../storage/repository/waitingFiles'
import { describeFolderChange } from './choosing/describeFolderChange'
import { acceptFolder, recognizeFolder } from './choosing/recognizeFolder'
import { startAuditOutbox } from './logs/startAuditOutbox'
import { mirror } from './mirror'
import { clearContentHashCache } from './records/mirrorRecords'
import { recordTableOf } from './records/recordKinds'
import { useWorkFolder } from './useWorkFolder'
import { startWaitingQueue } from './waitingQueue'
import { queueWriters } from './writers'

// Whatever pauses through this helper goes on at once; pauses made with setTimeout itself are
// shortened in beforeEach instead.
vi.mock('../utils/wait', () => ({ wait: async () => undefined }))
freshDatabaseForEachTest()

/** After these times the queues ask whether the folder is back, and try again what has failed alone. */
const PAUSES: { [milliseconds: number]: number } = { 10000: 100, 60000: 5_000 }

/**
 * Clean-up steps in the order their resources were opened; afterEach runs them backwards, so the
 * proxy closes before the Apache behind it stops.
 */
let ends: (() => unknown)[] = []
let stop = () => {}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  attachJobFolders(async () => jobFolders)
  attachWorkFolderMirror(async () => mirror)
  clearContentHashCache()
  // Taken before the stub goes in, since soon would call itself without end if it looked up the
  // global one.
  const plain = globalThis.setTimeout
  // Only the two delays listed in PAUSES are shortened: 10000 becomes 100, while the 50 of a slow
  // answer stays 50.
  const soon = (action: () => void, ms = 0, ...rest: unknown[]) =>
    plain(action, PAUSES[ms] ?? ms, ...(rest as []))
  vi.stubGlobal('setTimeout', soon)
})

afterEach(async () => {
  // The queues have to halt first, or they would go on writing into a folder that is being
  // removed.
  stop()
  for (const end of ends.toReversed()) await end()
  ends = []
})

/** As at the start of the application. */
function start() {
  // A test may call this twice to play a restart, and the first pair of queues must not run on
  // beside the second.
  stop()
  clearContentHashCache()
  const stops = [startWaitingQueue(queueWriters), startAuditOutbox()]
  stop = () => {
    for (const end of stops) end()
  }
}

async function openDisk() {
  const folder = await mkdtemp(join(tmpdir(), 'zelvano-away-'))
  ends.push(() => rm(folder, { recursive: true, force: true, maxRetries: 10 }))
  // Both names lie in one parent folder, so switching is a plain rename and the files come back
  // just as they were.
  const [share, unplugged] = [join(folder, 'work'), join(folder, 'unplugged')]
  await mkdir(share)
  const choice = await openWorkFolderChoice(join(folder, 'profile'))
  const fs = createFolderPart(choice, { pickFolder: async () => share, showFolder: async () => {} })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  // The choice goes through the host's own path, with pickFolder answering in place of a dialog.
  await fs.pickDirectory()
  return {
    share,
    switchOff: () => rename(share, unplugged),
    switchOn: () => rename(unplugged, share),
  }
}

/** On a bad line to a server whose disk is full now and then: the first one at every 5th question … */
const TROUBLES = { slow: 5, cut: 17, full: 23, 'cut after': 29 }

/**
 * Puts a proxy between the client and Apache. The line is good until switchOn is called, so what a
 * test saves before the outage arrives without trouble; only the way back is bad.
 */
async function openServer() {
  const apache = await startApache()
  ends.push(() => apache.stop())
  let [isOn, count] = [true, 0]
  const proxy = createServer((question, answer) => {
    count += 1
    // The first match in the order of TROUBLES wins: question 17 is cut, but question 85, which
    // both 5 and 17 divide, is only slow. Questions that come while the server is off are counted
    // too.
    const trouble = isBad && Object.entries(TROUBLES).find(([, every]) => count % every === 0)?.[0]
    // The client gets a broken connection here and no HTTP status, as with a server that can't be
    // reached.
    if (!isOn || trouble === 'cut') return void question.socket.destroy()
    if (trouble === 'full' && question.method === 'PUT') {
      // The body is read and dropped, so that the sender can finish before it gets 507, the WebDAV
      // status for a full disk. Only PUT is refused; other questions that fall on this count pass.
      question.resume()
      return void answer.writeHead(507).end()
    }
    const { method = '', url = '', headers } = question
    const to = new URL(url, apache.server.baseUrl)
    const passed = request(to, { method, headers }, (reply) => {
      // Apache has already carried out the request, and only its answer is lost. The client can't
      // tell this from a write that failed, so it has to bear writing the same thing twice.
      if (trouble === 'cut after') return void question.socket.destroy()
      answer.writeHead(reply.statusCode ?? 500, reply.headers)
      reply.pipe(answer)
      return undefined
    })
    passed.on('error', () => question.socket.destroy())
    const pass = () => void question.pipe(passed)
    if (trouble === 'slow') setTimeout(pass, 50)
    else pass()
    return undefined
  }).listen(0, '127.0.0.1')
  // The handler above reads this only when a question comes in, and the first can come no sooner
  // than the await below, so the late declaration does no harm.
  let isBad = false
  await new Promise((listening) => proxy.once('listening', listening))
  ends.push(() => {
    // close alone lets open connections live on, and kept-alive ones would hold the port.
    proxy.closeAllConnections()
    proxy.close()
  })
  const { port } = proxy.address() as AddressInfo
  const ZelvanoWebDav = createWebDavStandIn()
  // The settings are those of Apache except for the address, which leads through the proxy.
  await ZelvanoWebDav.setServerConfig({ ...apache.server, baseUrl: `http://127.0.0.1:${port}/` })
  const phone = { isNativePlatform: () => true, getPlatform: () => 'android' }
  const stored = new Map([
    ['xqb_pdr_device_id', 'pdr-office'],
    ['xqb_pdr_use_cloud_sync', 'true'],
  ])
  // Node has no DOMParser of its own, so happy-dom lends one.
  vi.stubGlobal('DOMParser', new Window().DOMParser)
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: () => undefined,
  })
  // This window has no zelvanoHost, unlike the one in openDisk: the folder is reached through the
  // Capacitor plugin, as on a phone.
  vi.stubGlobal('window', { Capacitor: { ...phone, Plugins: { ZelvanoWebDav } } })
  return {
    share: apache.share,
    switchOff: () => {
      isOn = false
    },
    switchOn: () => {
      isOn = true
      isBad = true
    },
  }
}

/**
 * Gives one entry per JSON document: a .json file is one, a .jsonl file one per filled line, so a
 * log of two lines gives two entries with the same path. The heartbeat is left out, as it is
 * neither a record nor a marker.
 */
async function readShare(share: string) {
  const paths = (await readdir(share, { recursive: true })).filter(
    (path) => /\.jsonl?$/.test(path) && !path.endsWith('heartbeat.json'),
  )
  const rows = async (path: string) => {
    const text = await readFile(join(share, path), 'utf8')
    const parts = path.endsWith('l') ? text.split('\n').filter(Boolean) : [text]
    return parts.map((part) => ({ path, row: JSON.parse(part) }))
  }
  return (await Promise.all(paths.map(rows))).flat()
}

/**
 * With the version in the name, a file that holds an older state of a record counts as a
 * difference too.
 */
const nameOf = ({ id, version }: { id: string; version?: number }) => `${id} ${version}`

/** Gives the ids of what was deleted. */
async function expectSame(share: string) {
  const found = await readShare(share)
  const records = found.filter(({ path }) => recordTableOf(path)).map(({ row }) => nameOf(row))
  const rows = [...(await db.estimates.toArray()), ...(await db.invoices.toArray())].map(nameOf)
  // Sorted, because the folder and the database list in different orders. Equal lists mean that no
  // record is missing, left over, written twice or outdated.
  expect(records.sort()).toEqual(rows.sort())
  const markers = found.filter(({ path }) => path.includes('_audit/tombstones'))
  // One whose answer was lost is written once more, and counts once.
  return [...new Set(markers.map(({ row }) => row.id))].sort()
}

/**
 * Compares only the keys it is given; one given as undefined has to be undefined in the state as
 * well.
 */
const untilStatus = (status: object) =>
  vi.waitFor(() => expect(useWorkFolder.getState()).toMatchObject(status), {
    timeout: 30_000,
    interval: 50,
  })

const untilWritten = () =>
  vi.waitFor(async () => expect(await countWaitingFiles()).toBe(0), { timeout: 20_000 })

/**
 * All jobs go to one customer, whose name becomes the folder below the year that a later test
 * renames.
 */
const saveJob = (id: string) =>
  estimateRepo.save({ id, reportNumber: `KV-${id}`, customerSnapshot: { company: 'Meier AG' } })

test.each([
  ['a drive', openDisk, ''],
  [`a server on a bad line ${apacheMissing}`, openServer, apacheMissing],
] as const)(
  'what is saved and deleted without %s is there once it is back',
  async (_, open, missing) => {
    // Without Apache the test ends here and checks nothing; its title carries the reason.
    if (missing) return
    const { share, switchOff, switchOn } = await open()
    start()
    // These three have files in the share before it goes away, so their removal leaves something
    // to be done there.
    const old = ['a', 'b', 'c']
    for (const id of old) await saveJob(id)
    await untilWritten()

    await switchOff()
    for (let number = 0; number < 30; number += 1) await saveJob(`${number}`)
    for (const id of old) await estimateRepo.remove(id)
    await estimateRepo.saveInvoice({ id: 'bill', invoiceNumber: 'RE-1' })
    // 30 new jobs, 3 removals and 1 invoice make 34.
    await untilStatus({ waiting: 34, isReached: false, reason: 'unreachable' })
    // A restart in the middle of the outage: the same 34 have to come back from the database, not
    // from memory.
    start()
    await untilStatus({ waiting: 34, isReached: false })

    await switchOn()
    await untilStatus({ waiting: 0, isReached: true, reason: undefined })
    // Asked repeatedly, since the audit outbox runs beside the queue and the markers may follow
    // after the queue is empty. Just the three removed jobs may have one.
    await vi.waitFor(async () => expect(await expectSame(share)).toEqual(old), { timeout: 20_000 })
  },
  60_000,
)

const MEGABYTE = 1024 * 1024

test('a file of 300 MB where a record should be stays, and holds up no other', async () => {
  const { share } = await openDisk()
  start()
  await saveJob('a')
  await untilWritten()
  const [{ path = '' } = {}] = (await readShare(share)).filter(({ row }) => row.id === 'a')
  // truncate also lengthens: the file grows to 314,572,800 bytes, filled up with zeros, and is no
  // longer readable as a record.
  await truncate(join(share, path), 300 * MEGABYTE)
  start()
  await saveJob('a')
  await saveJob('b')
  // Only job a is left waiting. isReached stays true, because one file that fails must not pass
  // for a folder that is away, or b would be held up too.
  await untilStatus({ waiting: 1, failed: 1, isReached: true })
  // The size shows that the file was neither replaced nor removed.
  expect((await stat(join(share, path))).size).toBe(300 * MEGABYTE)
  expect(await db.estimates.count()).toBe(2)
})

/**
 * What lies in the place of the folder, by the kind of change: the keys are also the values that
 * the state has to report as change.
 */
const OTHERS = {
  emptied: {},
  moved: { '_moved.json': { to: 'D:/Neu', by: 'Büro', at: '2026-06-01T08:00:00Z' } },
  exchanged: {
    '_index/folder.json': { id: 'of another business' },
    '2026/Huber/KV-a Golf/_record.json': { id: 'theirs', reportNumber: 'KV-a' },
  },
}

function watchFolder() {
  const stored = new Map([['xqb_pdr_device_id', 'pdr-office']])
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => void stored.set(key, text),
  })
  // With the guard attached, a folder that can be written to must also be recognized. It is
  // detached afterwards, so that the other tests run without it.
  attachFolderGuard(async () => recognizeFolder)
  ends.push(() => attachFolderGuard(null))
}

test.each(Object.entries(OTHERS))(
  'where the folder is %s, nothing is written or read until it is back',
  async (change, files) => {
    const { share, switchOff, switchOn } = await openDisk()
    watchFolder()
    start()
    await saveJob('a')
    await untilWritten()

    await switchOff()
    // The place exists again and takes files, but it isn't the old folder, so a check for mere
    // presence would be fooled.
    await mkdir(share)
    const texts = Object.entries(files).map(([path, content]) => [path, JSON.stringify(content)])
    for (const [path = '', text = ''] of texts) {
      await mkdir(dirname(join(share, path)), { recursive: true })
      await writeFile(join(share, path), text)
    }
    await saveJob('a')
    await saveJob('b')
    await untilStatus({ waiting: 2, isReached: false, change })
    // The foreign folder must hold exactly what was put there: no record of ours added, none of
    // its own changed. For the emptied one both lists are empty.
    const found = (await readShare(share)).map(({ path, row }) => [path, JSON.stringify(row)])
    expect(found.sort()).toEqual(texts.sort())
    const { what } = await describeFolderChange(change as keyof typeof OTHERS, de.t)
    expect(what).toContain(change === 'moved' ? 'D:/Neu' : 'Arbeitsordner')

    await rm(share, { recursive: true })
    await switchOn()
    await untilStatus({ waiting: 0, isReached: true, change: undefined })
    // Nothing was deleted here, so there must be no marker: files that were absent for a while
    // don't count as deletions.
    await vi.waitFor(async () => expect(await expectSame(share)).toEqual([]), { timeout: 20_000 })
  },
  60_000,
)

test('an earlier release that goes on in the old place of a moved folder draws nobody back there', async () => {
  const { share } = await openDisk()
  watchFolder()
  start()
  await saveJob('a')
  await untilWritten()
  expect(await recognizeFolder(Date.now())).toBe('ours')
  // Without its identity file and with a note of the move, the folder counts as changed until
  // acceptFolder is told that it is wanted.
  await rm(join(share, folderIdentityPath))
  await writeFile(join(share, '_moved.json'), JSON.stringify({ to: 'D:/Neu' }))
  expect(await recognizeFolder(Date.now())).toBe('changed')
  acceptFolder(share)
  expect(await recognizeFolder(Date.now())).toBe('ours')
  expect(await readdir(share)).not.toContain('_moved.json')
})

test('a folder that others have named and sorted anew meanwhile is still the own one', async () => {
  const { share } = await openDisk()
  watchFolder()
  start()
  await saveJob('a')
  await untilWritten()
  const changes = join(share, changesFilePath('pdr-office'))
  // The rest of the test leans on this device's own change file, so it must name job a before the
  // folder is altered.
  await vi.waitFor(async () => expect(await readFile(changes, 'utf8')).toContain('"a"'))
  const [year = ''] = (await readdir(share)).filter((name) => /^\d{4}$/.test(name))
  await rename(join(share, year, 'Meier AG'), join(share, year, 'Meier und Sohn'))
  await writeFile(join(share, folderIdentityPath), JSON.stringify({ id: 'of the other device' }))
  // The identity is foreign and the customer's folder has a new name, yet the record of a and the
  // change file that names it are still there.
  expect(await recognizeFolder(Date.now())).toBe('ours')

  // Its jobs were deleted, and the next one isn't written yet.
  await rm(join(share, year), { recursive: true })
  await writeFile(join(share, folderIdentityPath), JSON.stringify({ id: 'of the third device' }))
  await db.estimates.clear()
  const updatedAt = '2026-06-01T08:00:00.000Z'
  // Added past the repository, so that nothing is queued for it: the database knows only b, whose
  // folder doesn't exist. What still speaks for the folder is the change file.
  await db.estimates.add({ id: 'b', updatedAt, lastFolderPath: `${year}/Meier AG/b` })
  expect(await recognizeFolder(Date.now())).toBe('ours')

  // Who has been there with another business only knows the place.
  await writeFile(join(share, folderIdentityPath), JSON.stringify({ id: 'of another business' }))
  // The change file of this device is still in its place, but names only a record that the
  // database doesn't have, and that isn't enough.
  await writeFile(changes, JSON.stringify({ changes: [['2026/X/_record.json', 'theirs', 1]] }))
  expect(await recognizeFolder(Date.now())).toBe('changed')
})
