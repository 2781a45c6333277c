/*
 * Runs the beacon, the reading of peers and the warning together on a folder in memory and a fake
 * database. Before each test the clock is set to NOW and the host is stubbed; the test then loads
 * the modules afresh with startAnew and writes beacons whose age is counted back from NOW.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import * as database from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'

freshDatabaseForEachTest()

const NOW = Date.parse('2026-03-02T12:00:00Z')
const MINUTE = 60_000

let fs: VaultFs

/** As a newly started application: what it keeps in memory is gone. */
async function startAnew() {
  // Drops the last beacon told, the write under way and the flag for a foreign device, which live
  // in module variables. The database module is handed on below, so that the fresh modules read
  // what the test has put into it.
  vi.resetModules()
  vi.doMock('../../storage/database', () => database)
  const [own, peers, warning] = await Promise.all([
    import('./ownBeacon'),
    import('./readPeerPresence'),
    import('./checkMultiDeviceWarning'),
  ])
  return { ...own, ...peers, ...warning }
}

const STORED = { xqb_pdr_device_id: 'pdr-office', xqb_pdr_device_name: 'Büro' }

beforeEach(async () => {
  vi.stubGlobal('localStorage', { getItem: (key: string) => Object(STORED)[key] ?? null })
  // Only the clock is faked; timers stay real, because the fake database needs them to answer.
  vi.useFakeTimers({ toFake: ['Date'] })
  vi.setSystemTime(NOW)
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  await fs.pickDirectory()
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

const write = (path: string, content: unknown) => writeVaultRelative(path, JSON.stringify(content))

/**
 * A negative number gives a beacon from the future, as a device whose clock is fast would write
 * it.
 */
const peer = (minutesAgo: number, deviceId = `pdr-${minutesAgo}`) => ({
  deviceId,
  deviceName: deviceId,
  lastSeenAt: new Date(NOW - minutesAgo * MINUTE).toISOString(),
})

const own = () => readVaultJson('_devices/pdr-office.json')

test('a device tells once in five minutes that it is there, and always that it began', async () => {
  const { publishPresenceBeacon } = await startAnew()
  // An empty root counts as unreachable, and no beacon would be written.
  await write('_index/customers.json', [])
  expect(await publishPresenceBeacon('scan', '2026-03-02T11:59:00.000Z')).toBe(true)
  expect(await own()).toMatchObject({ reason: 'scan', lastVaultScanAt: '2026-03-02T11:59:00.000Z' })
  vi.setSystemTime(NOW + MINUTE)
  expect(await publishPresenceBeacon('tick')).toBe(false)
  expect(await publishPresenceBeacon('launch')).toBe(true)
  // The launch at minute 1 restarted the count: minute 5 is 4 minutes later and too soon, minute 6
  // is exactly 5 and passes.
  vi.setSystemTime(NOW + 5 * MINUTE)
  expect(await publishPresenceBeacon('launch')).toBe(false)
  vi.setSystemTime(NOW + 6 * MINUTE)
  expect(await publishPresenceBeacon('tick')).toBe(true)
})

test('nothing is written where the drive is missing, and nothing is left of a device that goes', async () => {
  const { publishPresenceBeacon, removeOwnPresenceBeacon, readPeerPresence } = await startAnew()
  expect(await publishPresenceBeacon('launch')).toBe(false)
  expect((await readPeerPresence()).status).toBe('unreachable')
  await write('_index/customers.json', [])
  expect((await readPeerPresence()).status).toBe('ok')
  await publishPresenceBeacon('launch')
  await removeOwnPresenceBeacon()
  expect(await own()).toBeNull()
})

test('the others are listed as they were seen last', async () => {
  const { readPeerPresence } = await startAnew()
  // 13 hours are past the 12 for «silent», 31 days past the 30 after which a peer is dropped, and
  // −11 minutes past the 10 allowed to a clock that is off, while −5 still counts as active.
  const ages = [13 * 60, 31 * 24 * 60, 20, -11, 120, -5]
  for (const minutes of ages) await write(`_devices/${minutes}.json`, peer(minutes))
  // The file does not have the own name, so only the id inside tells that it is this device.
  await write('_devices/renamed.json', peer(1, 'pdr-office'))
  for (const broken of [{ ...peer(1), deviceId: ' ' }, { deviceId: 'a', lastSeenAt: 'x' }, 'x']) {
    await write(`_devices/${JSON.stringify(broken).length}.json`, broken)
  }
  const { peers, unreadable } = await readPeerPresence()
  expect(peers.map(({ deviceId, state }) => `${deviceId} ${state}`)).toEqual([
    'pdr--11 skew',
    'pdr--5 active',
    'pdr-20 active',
    'pdr-120 silent',
    'pdr-780 old',
  ])
  expect(unreadable).toBe(3)
})

test('many old installations do not hide the device that is active', async () => {
  const { readPeerPresence } = await startAnew()
  // The clock is put back because the choice of files goes by their time, not by their content. Of
  // the 26 files the newest 20 are read: the active device and 19 old ones, which at 20 days are
  // still listed.
  vi.setSystemTime(NOW - 20 * 24 * 60 * MINUTE)
  for (let n = 0; n < 25; n += 1) await write(`_devices/old${n}.json`, peer(20 * 24 * 60, `${n}`))
  vi.setSystemTime(NOW)
  await write('_devices/office.json', peer(1, 'active'))
  const { peers } = await readPeerPresence()
  expect(peers.map(({ deviceId }) => deviceId)).toContain('active')
  expect(peers).toHaveLength(20)
})

test.each([
  ['alone, whatever the age of the folder', undefined, 90, false],
  ['with another device on a folder that is in use', peer(5), 10, false],
  ['with another device on a folder that nobody has written for long', peer(5), 31, true],
])('an invoice is issued %s', async (_, beacon, heartbeatMinutes, shouldWarn) => {
  const { checkMultiDeviceWarning } = await startAnew()
  if (beacon) await write('_devices/b.json', beacon)
  const content = new Date(NOW - heartbeatMinutes * MINUTE).toISOString()
  await fs.writeVaultFile({ relativePath: '_index/heartbeat.json', content, encoding: 'text' })
  expect(await checkMultiDeviceWarning()).toMatchObject({
    shouldWarn,
    multiDevice: Boolean(beacon),
    heartbeatAgeMs: heartbeatMinutes * MINUTE,
  })
})

test('who edited a record here is remembered, also when the folder never answers', async () => {
  await database.db.estimates.put({ id: 'a', lastEditedByDeviceId: 'pdr-phone' })
  const { checkMultiDeviceWarning } = await startAnew()
  const never = () => new Promise<never>(() => undefined)
  Object.assign(fs, { readVaultFile: never, listVaultDir: never })
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const warning = checkMultiDeviceWarning()
  // Past the 3000 ms after which the hanging reads count as null, but short of the 6000 at which
  // the search for foreign editors, begun after them, would be given up too.
  await vi.advanceTimersByTimeAsync(5000)
  vi.useRealTimers()
  expect(await warning).toMatchObject({ shouldWarn: true, heartbeatAgeMs: null })
  // With the record gone, another folder and fresh modules, only the stored note can still tell of
  // the other device.
  await database.db.estimates.clear()
  vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
  const later = await startAnew()
  expect((await later.checkMultiDeviceWarning()).multiDevice).toBe(true)
})
