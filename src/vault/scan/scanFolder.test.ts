/*
 * Two simulated devices, a and b, share one in-memory folder, and the tests check what a scan
 * takes over, leaves alone or has to look for again. Mostly a saves jobs and writes them out, the
 * test then disturbs a file, the clock or a file system call, and b scans. The devices are built
 * once, while the folder is new for each test and both devices begin on it before the test runs.
 * The clock and localStorage belong to the whole process, so a change to either reaches both
 * devices.
 */
import 'fake-indexeddb/auto'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { UNSETTLED_FOLDER_KEY } from '../../host/workFolder/unsettledFolder'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { createTestDevice, type TestDevice } from '../testing/testDevices'

// Pauses made through wait end at once, so no test has to sit through them.
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))

let a: TestDevice
let b: TestDevice
let fs: VaultFs

beforeAll(async () => {
  a = await createTestDevice('pdr-office')
  b = await createTestDevice('pdr-hall')
}, 60_000)

beforeEach(async () => {
  // Ends the clock that an earlier test set with setSystemTime; otherwise the next one would begin
  // hours or days ahead.
  vi.useRealTimers()
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  // Tests spy on the methods of this object or replace them. With a new one each time, most need
  // not put them back at their end.
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  for (const device of [a, b]) await device.begin(fs)
})

const jobWith = (id: string) => ({
  id,
  reportNumber: `ARB-${id}`,
  customerSnapshot: { company: 'Meier AG' },
  estimatePayload: { documentDate: '2026-06-01', notiz: `entry ${id}` },
})

/**
 * Must agree with where a device puts a job from jobWith: changing the company there without
 * changing it here makes the tests read and remove paths that don't exist.
 */
const folderOf = (id: string) => `2026/Meier AG/ARB-${id} Fahrzeug - OhneKennzeichen`
const fileOf = (id: string) => `${folderOf(id)}/_record.json`

const saveJobs = (device: TestDevice, ...ids: string[]) =>
  device.run(async ({ estimateRepo }) => {
    for (const id of ids) await estimateRepo.save(jobWith(id))
  })

const jobIds = async (device: TestDevice) =>
  (await device.run(({ estimateRepo }) => estimateRepo.list())).map(({ id }) => id).sort()

const write = (relativePath: string, content: string) =>
  fs.writeVaultFile({ relativePath, content, encoding: 'text' })

/**
 * A reply without content gives an empty text, so a missing file shows up as a failed comparison
 * or a JSON.parse error.
 */
const read = async (relativePath: string) => {
  const { body } = await fs.readVaultFile({ relativePath })
  return Buffer.from(body.base64 ?? '', 'base64').toString()
}

/** Both know all that is in the folder. */
async function settle() {
  await a.write()
  // Two rounds, so that what the scan of one device leaves in the folder is known to the other as
  // well before the test goes on.
  for (const device of [a, b, a, b]) await device.scan()
}

test('a change costs the other devices few questions, however large the folder is', async () => {
  await saveJobs(a, ...Array.from({ length: 40 }, (_, index) => String(index)))
  await settle()
  expect(await b.hasChanged()).toBe(false)
  await saveJobs(a, 'new')
  await a.write()
  // Set only after a has written, so that just the calls of b count. The spies pass each call on
  // to the folder.
  const calls = [vi.spyOn(fs, 'listVaultDir'), vi.spyOn(fs, 'readVaultFile')]
  expect(await b.hasChanged()).toBe(true)
  const { isWhole, estimatesUpdated } = await b.scan()
  expect([isWhole, estimatesUpdated]).toEqual([false, 1])
  const count = calls.reduce((sum, { mock }) => sum + mock.calls.length, 0)
  // The folder holds 41 jobs by now: one question for each of them would already break this limit.
  expect(count).toBeLessThanOrEqual(10)
})

test('a folder that is chosen anew while it is read is read once more', async () => {
  await saveJobs(a, '1', '2')
  await a.write()
  // Nobody has told of them: an earlier release, or somebody by hand.
  await fs.removeVaultPath({ relativePath: '_index' })
  const list = fs.listVaultDir
  vi.spyOn(fs, 'listVaultDir').mockImplementation(async (request) => {
    const reply = await list(request)
    // The key appears when the listing is done but b doesn't have it yet, and goes in a later
    // timer task. So the scan meets the change in the middle of its work and must store nothing of
    // what it read.
    if (request.relativePath === '2026') {
      localStorage.setItem(UNSETTLED_FOLDER_KEY, '{}')
      setTimeout(() => localStorage.removeItem(UNSETTLED_FOLDER_KEY))
    }
    return reply
  })
  await b.scan({ isForced: true })
  expect(await jobIds(b)).toEqual([])
  fs.listVaultDir = list
  expect(await b.hasChanged()).toBe(true)
  await b.scan()
  expect(await jobIds(b)).toEqual(['1', '2'])
})

test('a device whose clock is an hour ahead sees what is new at once', async () => {
  await saveJobs(a, '1')
  await settle()
  const now = Date.now()
  // Each device gets its own clock by setting the time before it acts. b scans at one hour, a
  // writes at one second, and b looks again at 3601 seconds, which is the moment of a plus the
  // hour. Measured by the clock of b, job 2 would seem older than its last scan.
  vi.setSystemTime(now + 3_600_000)
  await b.scan()
  vi.setSystemTime(now + 1000)
  await saveJobs(a, '2')
  await a.write()
  vi.setSystemTime(now + 3_601_000)
  expect(await b.hasChanged()).toBe(true)
  await b.scan()
  expect(await jobIds(b)).toEqual(['1', '2'])
})

test('what was announced and is still on its way is read as soon as it is there', async () => {
  await saveJobs(a, '1')
  await settle()
  await saveJobs(a, '2')
  await a.write()
  const text = await read(fileOf('2'))
  // The announcement of job 2 stays in the folder; only the file it speaks of is gone.
  await fs.removeVaultPath({ relativePath: fileOf('2') })
  await b.scan()
  expect([await jobIds(b), await b.hasChanged()]).toEqual([['1'], true])
  await write(fileOf('2'), text)
  await b.scan()
  expect([await jobIds(b), await b.hasChanged()]).toEqual([['1', '2'], false])
})

test('what was announced is read when it comes a day later', async () => {
  await saveJobs(a, '1')
  await settle()
  await saveJobs(a, '2')
  await a.write()
  const text = await read(fileOf('2'))
  await fs.removeVaultPath({ relativePath: folderOf('2') })
  const began = Date.now()
  // By isLookDue the pause is a tenth of the time waited, at most ten minutes. After the look at
  // 23 hours it is ten minutes, so nothing is due right then, but an hour later it is.
  for (const hours of [0, 0.5, 2, 23]) {
    vi.setSystemTime(began + hours * 3_600_000)
    await b.scan()
  }
  expect([await jobIds(b), await b.hasChanged()]).toEqual([['1'], false])
  await write(fileOf('2'), text)
  vi.setSystemTime(began + 24 * 3_600_000)
  expect(await b.hasChanged()).toBe(true)
  // The waiting file is found by its remembered path, without a look through the whole folder.
  expect(await b.scan()).toMatchObject({ isWhole: false })
  expect([await jobIds(b), await b.hasChanged()]).toEqual([['1', '2'], false])
})

test('what was announced is found also where the folder could be listed only in part', async () => {
  await saveJobs(a, '1')
  await settle()
  await saveJobs(a, '2')
  await a.write()
  const list = fs.listVaultDir
  // The reply has status 200 and no entries; only partialFailureCount tells it from an empty
  // folder. Taking it for empty would make job 1 look deleted.
  const failOn = (folder: string) => {
    fs.listVaultDir = async (request) =>
      request.relativePath === folder
        ? { status: 200, body: { entries: [], partialFailureCount: 1 } }
        : list(request)
  }
  failOn('')
  await b.scan({ isForced: true })
  failOn('2026/Meier AG')
  await b.scan()
  fs.listVaultDir = list
  await b.scan()
  expect(await jobIds(b)).toEqual(['1', '2'])
})

test('a folder that goes away while it is read is read again as soon as it is back', async () => {
  await saveJobs(a, '1', '2')
  await a.write()
  // Nobody has told of them: they were copied here.
  await fs.removeVaultPath({ relativePath: '_index' })
  const list = fs.listVaultDir
  let isAway = false
  fs.listVaultDir = async (request) => {
    // Stays true once the folder of job 1 was asked for, so b knows that the jobs exist but every
    // later listing fails.
    isAway ||= request.relativePath === folderOf('1')
    return isAway ? { status: 503, body: {} } : list(request)
  }
  await b.scan({ isForced: true })
  fs.listVaultDir = list
  expect(await b.hasChanged()).toBe(true)
  await b.scan()
  expect(await jobIds(b)).toEqual(['1', '2'])
})

test('half a record file holds back only the record that it could be', async () => {
  await saveJobs(a, '1', '2')
  await settle()
  await a.run(async ({ estimateRepo }) => {
    for (const id of ['1', '2']) await estimateRepo.remove(id)
  })
  await a.write()
  // Written after the deletions went out. The text breaks off inside a key, so nobody can tell
  // whether job 1 lives on in it, and its deletion has to wait while that of job 2 goes through.
  await write(fileOf('1'), '{"id": "1", "report')
  const { recordsFailed, tombstonesApplied } = await b.scan({ isForced: true })
  expect([recordsFailed, tombstonesApplied, await jobIds(b)]).toEqual([1, 1, ['1']])
})

test('a copy that a cloud client has set aside is taken in, and goes', async () => {
  await saveJobs(a, '1')
  await settle()
  const job = JSON.parse(await read(fileOf('1')))
  await b.run(({ estimateRepo }) =>
    estimateRepo.change('1', (row) => ({ ...row, status: 'Erledigt' })),
  )
  await b.write()
  // Rebuilds a conflict: the newer state from b goes into the copy, and the older one, read before
  // b wrote, returns to the record file.
  const copy = `${folderOf('1')}/_record (PC-2's conflicted copy 2026-01-05).json`
  await write(copy, await read(fileOf('1')))
  await write(fileOf('1'), JSON.stringify(job))
  const options = { isForced: true }
  for (const device of [a, a, b, a]) await device.scan(options)
  expect((await a.run(({ estimateRepo }) => estimateRepo.get('1')))?.status).toBe('Erledigt')
  expect(JSON.parse(await read(fileOf('1'))).status).toBe('Erledigt')
  expect((await fs.readVaultFile({ relativePath: copy })).status).toBe(404)
})

test('a job folder that is left behind goes after a day, one that fills up stays', async () => {
  await saveJobs(a, '1')
  await settle()
  const DAY_MS = 24 * 3_600_000
  await write('2026/Meier AG/ARB-8 left/_history/2026.jsonl', '{}')
  // ARB-8 now lies two days back, beyond the 24 hours that a folder must be untouched. ARB-9 is
  // written after the jump and holds no record either, so only its recent time keeps it.
  vi.setSystemTime(Date.now() + 2 * DAY_MS)
  await write('2026/Meier AG/ARB-9 arriving/_history/2026.jsonl', '{}')
  await write('_index/heartbeat.json', 'now')
  await write('2026/Meier AG/ARB-9 arriving/_history/2026.jsonl', '{}')
  const { orphanFoldersRemoved } = await b.scan({ isForced: true })
  expect(orphanFoldersRemoved).toBe(1)
  expect(await read('2026/Meier AG/ARB-9 arriving/_history/2026.jsonl')).toBe('{}')
  expect(await jobIds(b)).toEqual(['1'])
})

test('a folder that cannot be reached changes nothing, and is looked at again', async () => {
  await saveJobs(a, '1')
  await settle()
  const list = vi.spyOn(fs, 'listVaultDir')
  list.mockResolvedValue({ status: 503, body: {} } as never)
  const result = await b.scan({ isForced: true })
  // A folder that doesn't answer must not pass for an empty one, or job 1 would be lost here.
  expect([result.userSettingsPatch, await jobIds(b)]).toEqual([null, ['1']])
  list.mockRestore()
  expect((await b.scan({ isForced: true })).isWhole).toBe(true)
})

test('files that are known are not read again, but for every tenth time', async () => {
  await saveJobs(a, '1', '2')
  await settle()
  // Switched on by hand, since without the setting the cache works only for the adapter
  // 'android-webdav'.
  const options = { isForced: true, currentUserSettings: { experimentalScanCache: true } }
  vi.setSystemTime(Date.now() + 5000)
  const reads = vi.spyOn(fs, 'readVaultFile')
  const countRead = async () => {
    reads.mockClear()
    await b.scan(options)
    return reads.mock.calls.filter(([{ relativePath }]) => relativePath.endsWith('_record.json'))
      .length
  }
  expect([await countRead(), await countRead()]).toEqual([2, 0])
  // Changes the row without the repository. Its time no longer equals the one in the cache, so
  // this file alone is read again.
  await b.run(({ db }) => db.estimates.update('1', { updatedAt: '2026-01-01T00:00:00.000Z' }))
  expect(await countRead()).toBe(1)
  const counts: number[] = []
  for (let round = 4; round <= 10; round += 1) counts.push(await countRead())
  // Rounds 4 to 9 read nothing; in the tenth the counter reaches READ_ALL_EVERY and both files are
  // read.
  expect(counts).toEqual([0, 0, 0, 0, 0, 0, 2])
})

test('a job that is deleted while the folder is being read does not come back', async () => {
  await saveJobs(a, '1')
  await settle()
  // Taken out of run because the deletion has to happen inside the scan, from within the replaced
  // read.
  const { estimateRepo, drainAuditOutbox } = await a.run(async (device) => device)
  const read = fs.readVaultFile
  vi.spyOn(fs, 'readVaultFile').mockImplementation(async (request) => {
    // Read before the deletion, so the scan is handed the content of a job that no longer exists
    // and must notice that before it stores the row.
    const file = await read(request)
    if (request.relativePath === fileOf('1')) await estimateRepo.remove('1')
    // The other devices hear of it at once.
    await drainAuditOutbox()
    return file
  })
  await a.scan({ isForced: true })
  expect(await jobIds(a)).toEqual([])
})
