/*
 * Plays a random week of work on simulated devices and gathers as texts what went wrong. `runWeek`
 * builds the world, the folders and the devices, then lets one picked device act in each step
 * while time passes and files travel. Afterwards `meet` brings all devices home and has them look
 * until nobody writes, and `judge` compares devices, files and ledger. The order is binding, as
 * devices may rightly differ before they have met. Choices are drawn from the seeded world, so one
 * more draw changes the course of a seed.
 */
import type { InvoiceRecord } from '../../records/types/invoice'
import { createJob, DEVICE_ACTIONS, INVOICE_ACTIONS, JOB_ACTIONS } from './actions'
import { createCloud } from './cloud'
import {
  addDevice,
  chance,
  changeTo,
  type Device,
  lookAround,
  noteQuestions,
  pick,
  type Week,
} from './devices'
import { filedTables, findDifferences, readRecordFiles, type Tables } from './exports'
import { createLedger } from './ledger'
import { createDisk, createWorld, openProgram } from './world'

/** By how often they happen. */
const KINDS = [
  ...['new job', 'device', 'device'],
  ...['job', 'job', 'job', 'job'],
  ...['invoice', 'invoice', 'invoice'],
]

/**
 * Does one random thing on one device. The records are read from that device, so it acts on what
 * it knows, which others may have changed already.
 */
async function act(week: Week, device: Device) {
  const { estimateRepo } = device.opened.program
  const job = pick(week, await week.world.run(estimateRepo.list()))
  const invoices = await week.world.run(estimateRepo.listInvoices())
  // Who deletes a split while only half of it has arrived elsewhere ends up with that half.
  const isWhole = ({ splitPairInvoiceId: id }: InvoiceRecord) =>
    !id || invoices.some((invoice) => invoice.id === id)
  const invoice = pick(week, invoices.filter(isWhole))
  // One in ten is a new job, two concern the device, four a job and three an invoice. A draw of
  // 0.35 gives index 3, the first `job`.
  const kind = pick(week, KINDS)
  // Called before the action starts, so that the last line of the log names the action that threw.
  const tell = (name: string, id = '') => {
    const { isOffline } = device.connection.state
    week.log(`${device.name}${isOffline ? ' (offline)' : ''}: ${name} ${id}`)
  }
  // A device without any job creates one, whatever kind was drawn. The branches below can
  // therefore rely on `job`.
  if (!job || kind === 'new job') {
    tell('createJob')
    await createJob(week, device)
  } else if (kind === 'device') {
    const action = pick(week, DEVICE_ACTIONS)
    tell(action?.name ?? '')
    await action?.(week, device)
  } else if (!invoice || kind === 'job') {
    // Also reached when an invoice was drawn but the device has none that is whole.
    const action = pick(week, JOB_ACTIONS)
    tell(action?.name ?? '', job.id)
    await action?.(week, device, job)
  } else {
    const action = pick(week, INVOICE_ACTIONS)
    tell(action?.name ?? '', invoice.id)
    await action?.(week, device, invoice)
  }
}

const MINUTE_MS = 60_000
const DAY_MS = 24 * 60 * MINUTE_MS

/**
 * Six rounds may still write. The loop goes one further, and the writes of that seventh round are
 * faults.
 */
const MOST_ROUNDS = 6

/** Everybody comes home. After the last round nobody has anything left to write. */
async function meet(week: Week) {
  const { world, devices } = week
  // Its client tells nobody what it has set aside: that is found by a look through the whole folder.
  const isCloud = new Set(devices.map(({ folder }) => folder)).size > 1
  // The calls of `connection` read this state object each time, so it is changed in place. The
  // device must be online before `changeTo` restarts it.
  for (const device of devices) {
    Object.assign(device.connection.state, { isOffline: false, chance: 0 })
    if (device.isElsewhere) await changeTo(week, device, device.folder)
    // Also undoes `exchangeFolder`, which swaps the folder without setting `isElsewhere`.
    device.connection.state.folder = device.folder
  }
  // What was announced yesterday arrives.
  for (let minute = 0; isCloud && minute < 3; minute += 1) {
    for (const device of devices) {
      await device.synchronise({ isWhole: true })
      await lookAround(week, device)
    }
    if (minute === 0) world.sleep(DAY_MS)
    await world.pass(MINUTE_MS)
  }
  // Longer than the 20 minutes that `writeHalf` may wait at most, so each record that arrived in
  // half is complete before the rounds begin.
  await world.pass(30 * MINUTE_MS)
  await week.watch(week)
  for (let round = 1; round <= MOST_ROUNDS + 1; round += 1) {
    // Only the writes of the current round count towards its end.
    week.writes.length = 0
    let moved = 0
    for (const device of devices) {
      moved += await device.synchronise({ isWhole: true })
      if (isCloud && round === 2) await world.run(device.opened.program.lookEverywhere())
      else await lookAround(week, device)
      await world.pass(MINUTE_MS)
      // Asked on all devices after each turn, because the ledger accepts a lost entry only if a
      // question about it was noted.
      for (const each of devices) await noteQuestions(week, each)
      // Carries on what the device has just written while looking.
      moved += await device.synchronise({ isWhole: true })
      await week.watch(week)
    }
    week.log(`round ${round}: ${week.writes.length} writes, ${moved} files moved`)
    // With a cloud the full look happens in round 2, so round 3 is the earliest that can prove
    // quiet.
    const isOver = !isCloud || round > 2
    if (isOver && week.writes.length + moved === 0) return []
  }
  return week.writes.map((write) => `the last round still writes: ${write}`)
}

/**
 * Expects devices that have met. The first device serves as the measure: the others are compared
 * with it, and its tables stand for all in the later checks.
 */
async function judge(week: Week) {
  const { world, devices, ledger } = week
  const exports: { name: string; tables: Tables }[] = []
  for (const { name, opened } of devices) {
    exports.push({ name, tables: await world.run(opened.program.readAll()) })
  }
  const faults = findDifferences(exports)
  for (const { name, opened } of devices) {
    const files = await world.run(opened.program.readFiles())
    for (const [id, text] of Object.entries(files)) {
      // Each photo or document has to read as its own id. A missing one gives `undefined` and a
      // mixed-up one another id, and both are told.
      if (text !== id) faults.push(`${name} shows ${text} as ${id}`)
    }
  }
  for (const { name, opened } of devices) {
    const settings = opened.program.readSettings()
    faults.push(...ledger.judgeSettings(settings).map((fault) => `${name}: ${fault}`))
    const first = devices[0]?.opened.program.readSettings()
    if (JSON.stringify(settings) !== JSON.stringify(first)) {
      faults.push(`${name} has other settings: ${JSON.stringify([settings, first])}`)
    }
  }
  const tables = exports[0]?.tables ?? {}
  // With one folder the set holds a single entry, so the shared files are compared only once.
  for (const folder of new Set(devices.map((device) => device.folder))) {
    const files = { name: 'files', tables: await readRecordFiles(folder) }
    faults.push(...findDifferences([{ name: 'rows', tables: filedTables(tables) }, files]))
  }
  // Gathered from all devices: an old entry counts as kept if any one of them still has it.
  const history = []
  for (const { opened } of devices) {
    history.push(await world.run(opened.program.db.document_versions.toArray()))
  }
  return [...faults, ...ledger.judge(tables, history)]
}

/** Where the files of the business lie, and how the devices get there. */
export const PLACES = ['one folder', 'a cloud', 'a cloud without copies'] as const

type Options = {
  place?: (typeof PLACES)[number]
  steps?: number
  log?: (text: string) => void
  /** Called after each step. */
  watch?: Week['watch']
}

/**
 * Three devices work for a week, with all that can happen to them. Gives what went wrong, which is to
 * be nothing.
 */
export async function runWeek(seed: number, options: Options = {}) {
  const {
    place = 'one folder',
    steps = 45,
    log = () => undefined,
    watch = () => undefined,
  } = options
  const world = createWorld(seed)
  // Stands beside the three devices and isn't started. It only supplies the folders, which must
  // outlast the restarts of the devices, so it is ended last.
  const server = await openProgram(world, { disk: createDisk(), clockMs: 0 })
  const createFolder = server.program.createMemoryVaultFs
  const week: Week = {
    ...{ world, createFolder, log, watch },
    ledger: createLedger(),
    devices: [],
    writes: [],
  }
  const shared = createFolder()
  const join = createCloud(world, place === 'a cloud')
  for (const name of ['office', 'hall', 'phone']) {
    const folder = place === 'one folder' ? shared : createFolder()
    // In one shared folder nothing has to travel, hence 0 files moved. Otherwise each device has a
    // folder of its own, by which `meet` recognizes a cloud.
    const synchronise = place === 'one folder' ? async () => 0 : join(name, folder)
    await addDevice(week, name, folder, synchronise)
  }

  for (let step = 0; step < steps; step += 1) {
    const device = pick(week, week.devices)
    if (!device) continue
    await act(week, device)
    // Up to three minutes: a draw of 0.5 lets 90 seconds pass.
    await world.pass(world.random() * 3 * MINUTE_MS)
    // Offline the chance isn't even drawn, so swapping the two conditions would change the course
    // of each seed in which a device goes offline.
    if (!device.connection.state.isOffline && chance(week, 0.6)) await device.synchronise()
    if (chance(week, 0.4)) await lookAround(week, device)
    for (const each of week.devices) await noteQuestions(week, each)
    await watch(week)
  }

  // `meet` has to be finished before `judge` reads anything, and the programs are ended only after
  // both.
  const faults = [...(await meet(week)), ...(await judge(week))]
  for (const { opened } of week.devices) opened.end()
  server.end()
  return faults
}
