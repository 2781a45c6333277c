/*
 * Runs several workshops side by side in one test process. openTestWorkshop gives each its own
 * IndexedDB in memory and its own localStorage, loads the modules of the app afresh on top of
 * them, and returns a function that runs an action with these modules. readSentFile is the
 * receiving side: it decrypts a written file and reads it with the modules of the workshop that
 * gets it. As the globals are shared by the process, an action has to be awaited before another
 * workshop starts one.
 */
import { IDBFactory } from 'fake-indexeddb'
import { vi } from 'vitest'
import type { AppSettings } from '../../../records/types/settings'

/** The modules of one workshop: it shares no database and no memory with the others. */
async function loadModules() {
  // Imported dynamically, because static imports would be loaded once and shared by all workshops.
  // The names are matched to the imports by position: a new module goes to the same place in both
  // lists.
  const [
    { db },
    { estimateRepo },
    { useSettings },
    { useMasterLists },
    { useOpenJob },
    { openSubJobBuffer },
    { readPackage },
    { readPartnerFile },
    { exportSubJob },
    { exportCompletionReport },
    { exportAuftraggeberCorrection },
    { exportSubForward },
    { importSubJob },
    { importCompletionReport },
    { importSubOriginatedReport },
    { importAuftraggeberCorrection },
    { importSubForward },
    { buildRateSnapshotFromSettings },
    { openRecordInEditor },
    { saveCurrentEstimate },
    { countTotal },
    { auditService },
  ] = await Promise.all([
    import('../../../storage/database'),
    import('../../../storage/repository/estimateRepo'),
    import('../../../storage/stores/settings'),
    import('../../../storage/stores/masterLists'),
    import('../../../state/openJob'),
    import('../../../records/jobFiles/container'),
    import('../../../storage/jobFiles/readPackage'),
    import('../readPartnerFile'),
    import('../writing/exportSubJob'),
    import('../writing/exportCompletionReport'),
    import('../writing/exportAuftraggeberCorrection'),
    import('../writing/exportSubForward'),
    import('../importSubJob'),
    import('../importCompletionReport'),
    import('../importSubOriginatedReport'),
    import('../importAuftraggeberCorrection'),
    import('../importSubForward'),
    import('../writing/manifestSender'),
    import('../../openRecord'),
    import('../../saveCurrentEstimate'),
    import('../partnerPrices'),
    import('../../../storage/audit/auditService'),
  ])
  return {
    db,
    estimateRepo,
    useSettings,
    useMasterLists,
    useOpenJob,
    openSubJobBuffer,
    readPackage,
    readPartnerFile,
    exportSubJob,
    exportCompletionReport,
    exportAuftraggeberCorrection,
    exportSubForward,
    importSubJob,
    importCompletionReport,
    importSubOriginatedReport,
    importAuftraggeberCorrection,
    importSubForward,
    buildRateSnapshotFromSettings,
    openRecordInEditor,
    saveCurrentEstimate,
    countTotal,
    auditService,
  }
}

export type Workshop = Awaited<ReturnType<typeof loadModules>>

/** The key of all test files. */
export const TEST_KEY = 'PDR-AAECAwQFBgcICQoLDA0ODw'

/** As the dialog hands it over. */
export async function readSentFile(workshop: Workshop, { file }: { file?: Blob | undefined }) {
  // Without a file there are zero bytes to open.
  const bytes = new Uint8Array((await file?.arrayBuffer()) ?? [])
  const { zip = new Uint8Array() } = await workshop.openSubJobBuffer(bytes, [TEST_KEY])
  return workshop.readPartnerFile(await workshop.readPackage(zip))
}

/** A workshop with settings and a database of its own. Each action runs alone. */
export async function openTestWorkshop<More = unknown>(
  name: string,
  settings: AppSettings,
  /** What a test needs besides, as this workshop has it. */
  loadMore?: () => Promise<More>,
) {
  const indexedDB = new IDBFactory()
  // Set before any module is loaded, so each workshop has a device id of its own, such as 'pdr-P'.
  const texts = new Map([['xqb_pdr_device_id', `pdr-${name}`]])
  const localStorage = {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => void texts.delete(key),
  }
  const use = () => {
    vi.stubGlobal('indexedDB', indexedDB)
    vi.stubGlobal('localStorage', localStorage)
    vi.stubGlobal('window', { scrollTo: () => undefined })
  }
  // Comes before the import, so that a module which looks at these globals while loading finds
  // those of this workshop.
  use()
  // Empties the module cache; otherwise the second workshop would get the stores of the first.
  vi.resetModules()
  // loadMore runs without another reset, so what it imports shares its state with the modules
  // loaded just before.
  const modules = { ...(await loadModules()), ...((await loadMore?.()) as More) }
  const identity = { company: `${name} AG`, subSenderId: name, smtpFrom: `${name}@office.example` }
  // The settings of the test come last and win over the identity made from the name.
  modules.useSettings.setState({ pricingUnitVersion: 2, ...identity, ...settings }, true)
  return <Result>(action: (workshop: Workshop & More) => Promise<Result>) => {
    // Another workshop may have put its own globals in place since the last action.
    use()
    return action(modules)
  }
}
