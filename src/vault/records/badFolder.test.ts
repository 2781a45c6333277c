/*
 * Works on estimates and invoices for forty steps while the folder in memory fails at random, then
 * checks that the folder has caught up with the database. Changes go through the repository, and
 * `follow` hands the files that wait to the record writers. One dice per seed decides both the
 * work and the failures. Once the failures are switched off, further passes must empty the waiting
 * list, and the record files must match the rows by id and version.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import * as jobFolders from '../../host/jobFolders/jobFolders'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { attachJobFolders, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import {
  countWaitingFiles,
  listWaitingFiles,
  settleWaitingFile,
} from '../../storage/repository/waitingFiles'
import { mirror } from '../mirror'
import { clearContentHashCache } from './mirrorRecords'
import { recordTableOf } from './recordKinds'
import { recordWriters } from './recordWriters'

vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))
freshDatabaseForEachTest()

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  attachJobFolders(async () => jobFolders)
  attachWorkFolderMirror(async () => mirror)
})

/** The same numbers for the same seed. */
function startDice(seed: number) {
  // Each roll moves the one state on, so an added or removed roll changes everything that comes
  // after it. Seed 0 starts at 1: the first roll gives 1103527590 / 2 ** 31, about 0.51, and
  // `pick(4)` makes 2 of it.
  let state = seed * 7919 + 1
  const roll = () => {
    state = (state * 1103515245 + 12345) % 2 ** 31
    return state / 2 ** 31
  }
  return {
    happens: (chance: number) => roll() < chance,
    pick: (count: number) => Math.floor(roll() * count),
  }
}

type Dice = ReturnType<typeof startDice>

/** Many a question fails, and some of the others are answered to nobody. */
function withFailures(fs: VaultFs, { happens }: Dice, isBad: () => boolean): VaultFs {
  const unreliable = [
    'writeVaultFile',
    'readVaultFile',
    'listVaultDir',
    'renameVaultPath',
    'removeVaultPath',
  ]
  return new Proxy(fs, {
    get: (target, name: keyof VaultFs) => async (request: never) => {
      // `isBad` is asked at each call, so the same folder becomes reliable as soon as the test
      // flips it.
      const isUsed = unreliable.includes(name) && isBad()
      const off = { status: 500, body: { error: 'ETIMEDOUT' } }
      // Here nothing has happened in the folder yet.
      if (isUsed && happens(0.15)) return off
      const reply = await target[name](request)
      // Here the work is done and the caller hears of a failure all the same: a file may have been
      // written or removed although the reply says 500.
      return isUsed && happens(0.05) ? off : reply
    },
  })
}

async function follow() {
  for (const kind of ['invoices', 'estimates'] as const) {
    for (const file of await listWaitingFiles(kind)) {
      // Whatever isn't done stays on the list and is tried again in a later pass.
      if ((await recordWriters[kind](file.id)) === 'done') await settleWaitingFile(file)
    }
  }
}

/** Somebody saves, renames, renumbers and deletes. */
async function work({ pick }: Dice) {
  // Four ids make the steps come back to the same records. Ids 0 and 2 both draw from RE-0 and
  // RE-1, ids 1 and 3 from RE-2 and RE-3, so that numbers clash.
  const id = `${pick(4)}`
  const createdAt = '2025-06-01T08:00:00.000Z'
  const company = ['Meier AG', 'Huber AG'][pick(2)] ?? ''
  const actions = [
    async () =>
      estimateRepo.save({
        ...(await estimateRepo.get(id)),
        id,
        reportNumber: `KV-${id}`,
        customerSnapshot: { company },
        estimatePayload: { documentDate: '2025-01-01' },
      }),
    async () =>
      estimateRepo.saveInvoice({
        ...(await estimateRepo.getInvoice(id)),
        id,
        createdAt,
        // Two of them can have the same one.
        invoiceNumber: `RE-${(Number(id) % 2) * 2 + pick(2)}`,
      }),
    () => estimateRepo.remove(id),
    () => estimateRepo.removeInvoice(id),
  ]
  // Saving an estimate or an invoice has two chances in six each, removing one has one in six
  // each.
  await actions[[0, 0, 1, 1, 2, 3][pick(6)] ?? 0]?.()
}

test.each(Array.from({ length: 8 }, (_, seed) => seed))(
  'whatever fails meanwhile, the folder has all records once in the end: seed %i',
  async (seed) => {
    const dice = startDice(seed)
    const fs = createMemoryVaultFs()
    let isBad = true
    vi.stubGlobal('window', { zelvanoHost: { fs: withFailures(fs, dice, () => isBad) } })
    for (let step = 0; step < 40; step += 1) {
      await work(dice)
      // Several changes can pile up before the files follow.
      if (dice.happens(0.4)) await follow()
      // As after a restart.
      if (dice.happens(0.1)) clearContentHashCache()
    }
    isBad = false
    clearContentHashCache()
    // One pass may leave a file that wasn't done, hence several.
    for (let run = 0; run < 5; run += 1) await follow()
    expect(await countWaitingFiles()).toBe(0)

    const { body } = await fs.listVaultDir({ recursive: true })
    const paths = (body.entries ?? []).flatMap(({ isFile, relativePath }) =>
      isFile && recordTableOf(relativePath) ? relativePath : [],
    )
    const name = ({ id, version }: { id: string; version?: number }) => `${id} ${version}`
    const files = await Promise.all(paths.map(readVaultJson))
    const rows = [...(await db.estimates.toArray()), ...(await db.invoices.toArray())]
    // Lists are compared, not sets: a second file of one record, a file without a row or an old
    // version makes them differ.
    expect((files as { id: string }[]).map(name).sort()).toEqual(rows.map(name).sort())
  },
)
