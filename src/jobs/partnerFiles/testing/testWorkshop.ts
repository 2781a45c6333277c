import { IDBFactory } from 'fake-indexeddb'
import { vi } from 'vitest'
import type { AppSettings } from '../../../data/records/settings'

/** The modules of one workshop: it shares no database and no memory with the others. */
async function loadModules() {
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
    import('../../../data/database'),
    import('../../../data/repository/estimateRepo'),
    import('../../../data/state/settings'),
    import('../../../data/state/masterLists'),
    import('../../../app/state/openJob'),
    import('../../../data/jobFiles/container'),
    import('../../../data/jobFiles/readPackage'),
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
    import('../../../data/audit/auditService'),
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

/** A workshop with settings and a database of its own. Each action runs alone. */
export async function openTestWorkshop(settings: AppSettings) {
  const indexedDB = new IDBFactory()
  const texts = new Map([['xqb_pdr_device_id', `pdr-${settings.subSenderId}`]])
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
  use()
  vi.resetModules()
  const modules = await loadModules()
  modules.useSettings.setState(settings, true)
  return <Result>(action: (workshop: Workshop) => Promise<Result>) => {
    use()
    return action(modules)
  }
}
