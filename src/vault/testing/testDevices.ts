import { IDBFactory } from 'fake-indexeddb'
import { vi } from 'vitest'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import type { VaultScanRequest } from '../scan/scanResult'

/** The modules of one device: it shares no database and no memory with the others. */
async function loadModules() {
  const [
    { db },
    { estimateRepo },
    { listWaitingFiles, settleWaitingFile, WAITING_KINDS },
    { listOpenQuestions },
    { forgetVersions },
    { attachJobFolders, attachWorkFolderMirror },
    jobFolders,
    { drainAuditOutbox },
    { mirror },
    { recordWriters },
    { sideTableWriters },
    { clearContentHashCache },
    { scanVaultIntoDatabase },
    { hasVaultChangedSinceLastScan },
    { forgetToldMarkers },
  ] = await Promise.all([
    import('../../storage/database'),
    import('../../storage/repository/estimateRepo'),
    import('../../storage/repository/waitingFiles'),
    import('../../storage/repository/openQuestions'),
    import('../../storage/repository/stampedPut'),
    import('../../host/workFolder/workFolderMirror'),
    import('../../host/jobFolders/jobFolders'),
    import('../logs/drainAuditOutbox'),
    import('../mirror'),
    import('../records/recordWriters'),
    import('../logs/mirrorTable'),
    import('../records/mirrorRecords'),
    import('../scan/scanVaultIntoDatabase'),
    import('../scan/hasVaultChangedSinceLastScan'),
    import('../upkeep/readMarkers'),
  ])
  attachJobFolders(async () => jobFolders)
  attachWorkFolderMirror(async () => mirror)
  return {
    db,
    estimateRepo,
    listWaitingFiles,
    settleWaitingFile,
    WAITING_KINDS,
    listOpenQuestions,
    forgetVersions,
    drainAuditOutbox,
    writers: { ...recordWriters, ...sideTableWriters },
    clearContentHashCache,
    scanVaultIntoDatabase,
    hasVaultChangedSinceLastScan,
    forgetToldMarkers,
  }
}

type Modules = Awaited<ReturnType<typeof loadModules>>

const FOLDER = 'memory'

/** As the queue does: all that waits reaches the folder. */
async function writeWaiting(device: Modules) {
  for (const table of device.WAITING_KINDS) {
    for (const file of await device.listWaitingFiles(table)) {
      const outcome = await device.writers[table](file.id)
      if (outcome === 'done') await device.settleWaitingFile(file)
    }
  }
  await device.drainAuditOutbox()
}

/**
 * A device of its own, as far as one process can have several: each action runs alone, with the
 * storage, the clock and the folder of its device. `loadMore` gives it modules of a feature.
 */
export async function createTestDevice<More extends object = object>(
  deviceId: string,
  loadMore = async (): Promise<More> => ({}) as More,
) {
  const indexedDB = new IDBFactory()
  const texts = new Map<string, string>()
  const localStorage = {
    getItem: (key: string) => (key === 'xqb_pdr_device_id' ? deviceId : (texts.get(key) ?? null)),
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => void texts.delete(key),
  }
  let lastVaultScanAt: string | undefined
  let fs: VaultFs | undefined
  let writes = 0

  /** The heartbeat and what it brings along follow behind. */
  async function untilQuiet() {
    let before: number
    do {
      before = writes
      await new Promise((resolve) => setTimeout(resolve, 5))
    } while (writes > before)
  }

  function use() {
    vi.stubGlobal('indexedDB', indexedDB)
    vi.stubGlobal('localStorage', localStorage)
    vi.stubGlobal('window', { zelvanoHost: { fs } })
  }

  use()
  vi.resetModules()
  const modules = { ...(await loadModules()), ...(await loadMore()) }

  /** What is stored stays, as when a user chooses another folder. */
  function chooseFolder(folder: VaultFs) {
    fs = {
      ...folder,
      writeVaultFile(request) {
        writes += 1
        return folder.writeVaultFile(request)
      },
      readVaultFile: (request) => folder.readVaultFile(request),
      listVaultDir: (request) => folder.listVaultDir(request),
    }
    lastVaultScanAt = undefined
    modules.clearContentHashCache()
  }

  return {
    chooseFolder,
    /** As after a new installation, on this work folder. */
    async begin(folder: VaultFs) {
      chooseFolder(folder)
      texts.clear()
      use()
      modules.forgetVersions()
      modules.forgetToldMarkers()
      await Promise.all(modules.db.tables.map((table) => table.clear()))
    },
    /** What people do there, without the folder following. */
    async run<Result>(action: (device: Modules & More) => Promise<Result>) {
      use()
      return action(modules)
    },
    /** Brings all that waits into the folder. */
    async write() {
      use()
      await writeWaiting(modules)
      await untilQuiet()
    },
    /** Looks into the folder, and lets it follow. */
    async scan(request: Partial<VaultScanRequest> = {}) {
      use()
      const result = await modules.scanVaultIntoDatabase({
        storedDirectoryPath: FOLDER,
        lastVaultScanAt,
        localCustomers: [],
        currentUserSettings: {},
        localSubcontractors: [],
        localAuftraggeber: [],
        localAuftraggeberCustomers: [],
        localInsuranceCompanies: [],
        peerSettingsLedger: {},
        ...request,
      })
      lastVaultScanAt = result.userSettingsPatch?.lastVaultScanAt ?? lastVaultScanAt
      await writeWaiting(modules)
      await untilQuiet()
      return result
    },
    async hasChanged() {
      use()
      return modules.hasVaultChangedSinceLastScan({ storedDirectoryPath: FOLDER, lastVaultScanAt })
    },
  }
}

export type TestDevice = Awaited<ReturnType<typeof createTestDevice>>
