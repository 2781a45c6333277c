import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, describe, test, vi } from 'vitest'
import { createFolderPart } from '../../../server/desktop/folderPart'
import { openWorkFolderChoice } from '../../../server/desktop/workFolderChoice'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'
import { createPhoneStandIn } from '../testing/phoneStandIn'
import { buildAndroidLocalVaultAdapter } from './androidVault/androidVaultFs'
import type { VaultFs } from './vaultFs'
import { type HostHabits, vaultFsCases } from './vaultFs.cases'

let folder: string
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'zelvano-vault-'))
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})
afterEach(async () => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
  await rm(folder, { recursive: true })
})

async function openDesktopHost() {
  // Beside the profile, not around it, so that the profile never shows up in listings.
  const workFolder = await mkdtemp(join(folder, 'work-'))
  const choice = await openWorkFolderChoice(join(folder, 'profile'))
  await choice.pick(workFolder)
  const dialogs = { pickFolder: async () => '', showFolder: async () => undefined }
  return createFolderPart(choice, dialogs)
}

async function openPhone() {
  // Stays for the whole test, until `afterEach` takes it back.
  vi.stubGlobal('window', { Capacitor: createPhoneStandIn(folder) })
  const fs = buildAndroidLocalVaultAdapter()
  await fs.pickDirectory()
  return fs
}

const usual: HostHabits = {
  missingFolderFailures: 0,
  samePathCode: 'NEW_EXISTS',
  refusesLargeReads: true,
}

/**
 * Functions, because `folder` is not set yet when this table is built.
 */
const HOSTS: [string, () => Promise<VaultFs>, HostHabits][] = [
  ['in memory', async () => createMemoryVaultFs(), usual],
  ['desktop host', openDesktopHost, usual],
  ['Android phone', openPhone, { ...usual, missingFolderFailures: 1, refusesLargeReads: false }],
]

describe.each(HOSTS)('%s', (_, open, habits) => {
  // Opens the host inside the test, when `beforeEach` has already run.
  test.each(Object.entries(vaultFsCases))('%s', async (_, check) => check(await open(), habits))
})
