/*
 * Brings the shared files of the work folder into the scan result, one kind after the other. Each
 * kind goes through step, which picks the files that concern it, reads them and merges the answer
 * into the result that the caller passed in. A failure ends that step alone: it leaves a sample
 * and takes the files out of seen, which the caller stores afterwards as its memory of the folder.
 * The claim to be primary device is decided between the steps, from the listing.
 */
import { isRecord } from '../../engine/values'
import { readIndexFile } from '../../host/sharedFiles/readIndexFile'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { PEER_SETTINGS_FILE_PREFIX } from '../../host/workFolder/workFolderLayout'
import type { MasterLists } from '../../records/types/masterLists'
import { errorText } from '../../utils/errorText'
import { readInvoiceForcedApplied, readReportForcedAppliedMap } from '../shared/appliedCounters'
import type { FolderNews } from './findNews'
import { isFileOfList, scanList } from './scanLists'
import type { VaultScanRequest, VaultScanResult } from './scanResult'
import { hasCompanyData, scanSettings } from './scanSettings'
import type { FolderCounters } from './takeOverCounters'

async function scanCounters(): Promise<FolderCounters> {
  const counters = await readIndexFile('counters')
  // Throwing leaves countersInFolder null and the file unread, where an odd value would otherwise
  // be passed on as numbers.
  if (!isRecord(counters)) throw new Error('not readable')
  const [invoiceAppliedAt, reportsApplied] = await Promise.all([
    readInvoiceForcedApplied(),
    readReportForcedAppliedMap(),
  ])
  return { counters, invoiceAppliedAt, reportsApplied }
}

const SETTINGS_FILE = 'settings.json'
const PRIMARY_DEVICE_FILE = 'primary-device.json'

/**
 * A change to one of these is enough to run scanSettings in full, since the settings are not taken
 * over file by file.
 */
const SETTINGS_FILES = [SETTINGS_FILE, PRIMARY_DEVICE_FILE, 'logo.b64', 'certimage.b64']

const isOfSettings = (name: string) =>
  SETTINGS_FILES.includes(name) || name.startsWith(PEER_SETTINGS_FILE_PREFIX)

/**
 * Numbers, settings and address book as the other devices have them by now. Where the whole folder is
 * looked at, those that seem unchanged are read too. One file that can't be read keeps none of the
 * others back, and counts as news until somebody can read it.
 */
export async function scanSharedFiles(
  request: VaultScanRequest,
  result: VaultScanResult,
  { changed, listed, seen }: Pick<FolderNews, 'changed' | 'listed' | 'seen'>,
) {
  const isListed = (name: string) =>
    listed.some(({ relativePath }) => baseNameOf(relativePath) === name)

  async function step(
    isOwn: (name: string) => boolean,
    read: () => Promise<Partial<VaultScanResult>>,
    isDue = result.isWhole,
  ) {
    // With only customers.json changed and no whole scan, the customers step finds one path and
    // the other lists find none and return unread.
    const paths = (isDue ? listed : changed)
      .map(({ relativePath }) => relativePath)
      .filter((path) => isOwn(baseNameOf(path)))
    if (paths.length === 0) return
    try {
      // Assigned once the read is through, so a failing one leaves the fields of the result as
      // they were.
      Object.assign(result, await read())
    } catch (failure) {
      // Otherwise the version that failed would be remembered as seen, and nobody would read it
      // until its next change.
      for (const path of paths) delete seen[path]
      result.errorSamples.push(`${baseNameOf(paths[0] ?? '')}: ${errorText(failure)}`.slice(0, 120))
    }
  }

  const stepOfList = (list: keyof MasterLists, read: () => Promise<Partial<VaultScanResult>>) =>
    step((name) => isFileOfList(list, name), read)

  await stepOfList('customers', async () => {
    const nextCustomers = await scanList('customers', request.localCustomers)
    // Null means there is nothing to take over, so the flag must follow the list and not the mere
    // fact that the file was read.
    return { nextCustomers, customersReplaced: nextCustomers !== null }
  })
  await step(
    (name) => name === 'counters.json',
    async () => ({ countersInFolder: await scanCounters() }),
  )
  const isStart = result.isWhole || request.isLaunch === true
  // The window may have ended before the user has said whether he wants them.
  await step(isOfSettings, () => scanSettings(request, isListed(SETTINGS_FILE)), isStart)
  // Goes by the listing and not by the step above: a file that is there but can't be read must not
  // lead to a second primary device.
  if (isStart && !isListed(PRIMARY_DEVICE_FILE)) {
    result.shouldAutoClaimPrimary = hasCompanyData(request.currentUserSettings)
  }
  // Where this stays null, a whole scan goes on with the local subcontractors when it raises their
  // counters.
  await stepOfList('subcontractors', async () => ({
    nextSubcontractors: await scanList('subcontractors', request.localSubcontractors),
  }))
  await stepOfList('auftraggeber', async () => ({
    nextAuftraggeber: await scanList('auftraggeber', request.localAuftraggeber),
  }))
  await stepOfList('auftraggeberCustomers', async () => ({
    nextAuftraggeberCustomers: await scanList(
      'auftraggeberCustomers',
      request.localAuftraggeberCustomers,
    ),
  }))
  await stepOfList('insuranceCompanies', async () => ({
    nextInsuranceCompanies: await scanList('insuranceCompanies', request.localInsuranceCompanies),
  }))
}
