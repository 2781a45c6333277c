/*
 * Plays random weeks of work on three simulated devices that share one in-memory folder, and
 * checks that all of them end with the same jobs, invoices and photos. One seeded generator picks
 * the device, the action, the storms, and when a device writes or scans. Once the steps are over
 * the folder answers reliably again, all devices write, and several rounds of scans let them
 * settle. One more round must then write no record file before the tables are compared. The
 * devices are created once and begin anew on a fresh folder each week.
 */
import 'fake-indexeddb/auto'
import { beforeAll, expect, test, vi } from 'vitest'
import { clearOrRepointJobInvoiceLink, markJobInvoiced } from '../../data/invoices/jobInvoiceLinks'
import type { EstimateRecord } from '../../data/records/estimate'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { canonicalJson } from '../../utils/json'
import { createTestDevice, type TestDevice } from '../testing/testDevices'

// Whatever pauses through this helper goes on at once, so thousands of steps cost no waiting time.
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))

const WEEKS = Number(process.env.ZELVANO_TEST_WEEKS ?? 5)
const STEPS = 30

let devices: TestDevice[]

beforeAll(async () => {
  devices = []
  const HOUR_MS = 3_600_000
  // The clocks of hall and phone lie two hours apart, so a result that rests on comparing times
  // between devices would show up as a difference.
  for (const [id, clockOffsetMs] of [
    ['pdr-office', 1],
    ['pdr-hall', HOUR_MS],
    ['pdr-phone', -HOUR_MS],
  ] as const) {
    devices.push(await createTestDevice(id, { clockOffsetMs }))
  }
}, 60_000)

/** The same numbers for the same seed. */
function createRandom(seed: number) {
  let state = seed
  return () => {
    // Math.imul keeps the low 32 bits exactly, where a plain product would be rounded beyond 2^53;
    // the mask then leaves 31 bits, never negative. Seed 1 gives the state 1103527590, returned as
    // about 0.514.
    state = (Math.imul(state, 1_103_515_245) + 12_345) & 0x7fffffff
    return state / 0x7fffffff
  }
}

/**
 * All chance and all numbering of an action has to come from here: a call of Math.random in an
 * action would make a failed week impossible to repeat from its seed.
 */
type Week = {
  fs: VaultFs
  chance: (probability: number) => boolean
  pick: <Item>(items: readonly Item[]) => Item | undefined
  next: () => number
}

const readJobs = (device: TestDevice) => device.run(({ estimateRepo }) => estimateRepo.list())

async function changeJob(
  { pick }: Week,
  device: TestDevice,
  change: (job: EstimateRecord) => EstimateRecord,
) {
  // A device that holds no jobs yet gives an empty list, pick finds nothing in it, and the step
  // passes without a change.
  const job = pick(await readJobs(device))
  if (job) await device.run(({ estimateRepo }) => estimateRepo.change(job.id, change))
}

/**
 * Replaces only the given entries of the payload. Two devices can thus change different fields of
 * one job, notiz here and auftragsNr there, or both the same field.
 */
const enter = (entries: object) => (job: EstimateRecord) => ({
  ...job,
  estimatePayload: { ...job.estimatePayload, ...entries },
})

type Action = (week: Week, device: TestDevice) => Promise<unknown>

const ACTIONS: readonly Action[] = [
  async function createJob({ next, pick }, device) {
    // The counter runs across all devices and actions of a week, so ids never clash while report
    // numbers do: job 1 and job 5 are both ARB-1.
    const number = next()
    const company = pick(['Meier AG', 'Huber AG'])
    await device.run(({ estimateRepo }) =>
      estimateRepo.save({
        id: `job ${number}`,
        // Devices that don't hear of each other give one number twice.
        reportNumber: `ARB-${number % 4}`,
        customerSnapshot: { company },
        estimatePayload: { documentDate: '2026-06-01', notiz: `entry ${number}` },
      }),
    )
  },
  (week, device) => changeJob(week, device, enter({ notiz: `entry ${week.next()}` })),
  (week, device) => changeJob(week, device, enter({ auftragsNr: `entry ${week.next()}` })),
  (week, device) =>
    changeJob(week, device, (job) => ({
      ...job,
      customerSnapshot: { company: week.pick(['Meier AG', 'Huber AG', 'Kunz AG']) },
    })),
  async function addPhoto({ next, pick }, device) {
    const job = pick(await readJobs(device))
    const photo = { id: `photo ${next()}`, estimateId: job?.id, compressedDataUrl: 'data:x' }
    if (job) await device.run(({ estimateRepo }) => estimateRepo.savePhoto(photo))
  },
  async function deletePhoto({ pick }, device) {
    const photo = pick(await device.run(({ estimateRepo }) => estimateRepo.getAllPhotos()))
    if (photo) await device.run(({ estimateRepo }) => estimateRepo.deletePhoto(photo.id))
  },
  async function deleteJob({ pick, chance }, device) {
    const job = pick(await readJobs(device))
    // Most picks spare the job, so that enough of them remain for the other actions to work on.
    if (job && chance(0.4)) await device.run(({ estimateRepo }) => estimateRepo.remove(job.id))
  },
  async function billJob({ next, pick }, device) {
    // Goes by what this device knows: another one may have billed the same job already, which
    // leaves two invoices for one job until they hear of each other.
    const job = pick((await readJobs(device)).filter(({ invoiceId }) => !invoiceId))
    if (!job) return
    const number = next()
    const bill = {
      id: `bill ${number}`,
      invoiceNumber: `RE-${number % 3}`,
      invoiceStatus: 'Rechnung erstellt' as const,
      jobIds: [job.id],
      customerSnapshot: { company: 'Meier AG' },
      lines: [{ description: `entry ${number}` }],
      totals: { gross: 100 },
    }
    // The invoice is stored first, so the job never names one that this device doesn't hold.
    await device.run(async ({ estimateRepo }) => {
      await estimateRepo.saveInvoice(bill)
      await estimateRepo.change(job.id, (row) => markJobInvoiced(row, bill))
    })
  },
  async function payInvoice({ next, pick }, device) {
    const invoice = pick(await device.run(({ estimateRepo }) => estimateRepo.listInvoices()))
    if (!invoice) return
    await device.run(({ estimateRepo }) =>
      estimateRepo.changeInvoice(invoice.id, (row) => ({
        ...row,
        invoiceStatus: 'Rechnung bezahlt',
        paymentNote: `entry ${next()}`,
      })),
    )
  },
  async function deleteInvoice({ pick }, device) {
    const invoice = pick(await device.run(({ estimateRepo }) => estimateRepo.listInvoices()))
    if (!invoice) return
    await device.run(async ({ estimateRepo }) => {
      await estimateRepo.removeInvoice(invoice.id)
      // Listed after the removal, so that a job can only be pointed to an invoice that is still
      // there.
      const others = await estimateRepo.listInvoices()
      for (const id of invoice.jobIds ?? []) {
        await estimateRepo.change(id, (job) =>
          clearOrRepointJobInvoiceLink(job, invoice.id, others),
        )
      }
    })
  },
  async function setCopyAside({ fs, pick }, device) {
    // Imitates a cloud client that sets a second file beside the first: "_record.json" is copied
    // byte for byte to "_record-PC-2.json". In a storm the answer may have an empty body; entries
    // or base64 are missing then, and nothing is set aside.
    const { entries } = (await fs.listVaultDir({ recursive: true })).body
    const file = pick(
      entries?.filter((entry) => entry.relativePath.endsWith('/_record.json')) ?? [],
    )
    const { base64 } = file ? (await fs.readVaultFile(file)).body : {}
    if (!file || !base64) return
    const relativePath = file.relativePath.replace('.json', '-PC-2.json')
    await fs.writeVaultFile({ relativePath, content: base64, encoding: 'binary' })
    await device.scan()
  },
]

/** A folder that now and then answers nothing, and stops answering in the middle. */
function withStorms(fs: VaultFs, random: () => number) {
  let isStorm = false
  const unreached = { status: 503, body: {} } as never
  // A failed call never reaches the folder, so it leaves nothing half done there. Outside a storm
  // no random number is drawn.
  const inStorm = <Call extends (request: never) => Promise<unknown>>(call: Call) =>
    (async (request: never) =>
      isStorm && random() < 0.2 ? unreached : call(request)) as unknown as Call
  return {
    setStorm(isOn: boolean) {
      isStorm = isOn
    },
    fs: {
      ...fs,
      readVaultFile: inStorm(fs.readVaultFile),
      writeVaultFile: inStorm(fs.writeVaultFile),
      listVaultDir: inStorm(fs.listVaultDir),
      renameVaultPath: inStorm(fs.renameVaultPath),
      removeVaultPath: inStorm(fs.removeVaultPath),
    } satisfies VaultFs,
  }
}

/** What people see of it, wherever the bytes of a photo are. */
async function exportTables(device: TestDevice) {
  const tables = await device.run(async ({ db }) => ({
    estimates: await db.estimates.toArray(),
    invoices: await db.invoices.toArray(),
    photos: (await db.photos.toArray()).map(({ id, estimateId }) => ({ id, estimateId })),
  }))
  // Each row becomes one text that starts with its table, so rows can be compared as plain
  // strings. The folder path last known to a device is left out of the comparison.
  return Object.entries(tables).flatMap(([name, rows]) =>
    rows.map((row) => `${name} ${canonicalJson({ ...row, lastFolderPath: undefined })}`).sort(),
  )
}

async function runWeek(seed: number) {
  const random = createRandom(seed)
  const { fs, setStorm } = withStorms(createMemoryVaultFs(), random)
  await fs.pickDirectory()
  let count = 0
  const week: Week = {
    fs,
    chance: (probability) => random() < probability,
    pick: (items) => items[Math.floor(random() * items.length)],
    next: () => {
      count += 1
      return count
    },
  }
  for (const device of devices) await device.begin(fs)
  for (let step = 0; step < STEPS; step += 1) {
    const device = week.pick(devices) ?? devices[0]
    if (device) await week.pick(ACTIONS)?.(week, device)
    // Drawn anew after each action: a storm covers the write and scan of this step and the action
    // of the next one.
    setStorm(week.chance(0.2))
    // Writes and scans are rarer than actions, so changes pile up and devices work on outdated
    // copies.
    if (device && week.chance(0.3)) await device.write()
    if (device && week.chance(0.2)) await device.scan()
  }
  setStorm(false)
  for (const device of devices) await device.write()
  // Rounds 0 to 2 are ordinary scans, 3 and 4 are forced. Several are needed, as what one device
  // writes during its scan reaches the earlier ones only in the next round.
  for (let round = 0; round < 5; round += 1) {
    for (const device of devices) await device.scan({ isForced: round > 2 })
  }
  const write = vi.spyOn(fs, 'writeVaultFile')
  for (const device of devices) await device.scan({ isForced: true })
  const written = write.mock.calls.map(([{ relativePath }]) => relativePath)
  write.mockRestore()
  // Devices that agree have no record left to write; otherwise they could go on overwriting each
  // other forever. Paths that start with an underscore, such as those under "_index", may still be
  // written.
  expect(written.filter((path) => path.endsWith('.json') && !path.startsWith('_'))).toEqual([])
  const [first = [], ...others] = await exportAll()
  // Comparing with the first device is enough, as all that equal it equal each other. Both
  // directions are needed to find missing rows as well as surplus ones.
  const differences = others.flatMap((other) => [
    ...first.filter((row) => !other.includes(row)),
    ...other.filter((row) => !first.includes(row)),
  ])
  expect(differences).toEqual([])
}

async function exportAll() {
  const all: string[][] = []
  for (const device of devices) all.push(await exportTables(device))
  return all
}

test('after any week on one folder all devices hold the same', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const first = Number(process.env.ZELVANO_TEST_SEED ?? Math.floor(Math.random() * 2 ** 30))
  for (let seed = first; seed < first + WEEKS; seed += 1) {
    await runWeek(seed).catch((failure) => {
      // Names the seed to start from when the failure is to be repeated; the weeks of one run use
      // consecutive seeds.
      console.error(`week ${seed}`)
      throw failure
    })
  }
}, 600_000)
