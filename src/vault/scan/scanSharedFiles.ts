import type { MasterLists } from '../../data/state/masterLists'
import { isRecord } from '../../engine/values'
import { readIndexFile } from '../../host/sharedFiles/readIndexFile'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { PEER_SETTINGS_FILE_PREFIX } from '../../host/workFolder/workFolderLayout'
import { errorText } from '../../utils/errorText'
import { readInvoiceForcedApplied, readReportForcedAppliedMap } from '../shared/appliedCounters'
import { isFileOfList, scanList } from './scanLists'
import type { VaultScanRequest, VaultScanResult } from './scanResult'
import { scanSettings } from './scanSettings'

async function scanCounters(): Promise<VaultScanResult['countersInFolder']> {
  const counters = await readIndexFile('counters')
  if (!isRecord(counters)) return null
  const [invoiceAppliedAt, reportsApplied] = await Promise.all([
    readInvoiceForcedApplied(),
    readReportForcedAppliedMap(),
  ])
  return { counters, invoiceAppliedAt, reportsApplied }
}

const SETTINGS_FILES = ['primary-device.json', 'settings.json', 'logo.b64', 'certimage.b64']

const isOfSettings = (name: string) =>
  SETTINGS_FILES.includes(name) || name.startsWith(PEER_SETTINGS_FILE_PREFIX)

/**
 * Numbers, settings and address book as the other devices have them by now. Where the whole folder is
 * looked at, those that seem unchanged are read too.
 */
export async function scanSharedFiles(
  request: VaultScanRequest,
  result: VaultScanResult,
  changed: readonly VaultDirEntry[],
  isWhole: boolean,
) {
  const names = changed.map(({ relativePath }) => baseNameOf(relativePath))
  const isListDue = (list: keyof MasterLists) =>
    isWhole || names.some((name) => isFileOfList(list, name))

  /** One file that can't be used keeps none of the others back. */
  async function step(file: string, isDue: boolean, read: () => Promise<Partial<VaultScanResult>>) {
    if (!isDue) return
    try {
      Object.assign(result, await read())
    } catch (failure) {
      result.errorSamples.push(`${file}: ${errorText(failure)}`.slice(0, 120))
    }
  }

  await step('customers.json', isListDue('customers'), async () => {
    const nextCustomers = await scanList('customers', request.localCustomers)
    return { nextCustomers, customersReplaced: nextCustomers !== null }
  })
  await step('counters.json', isWhole || names.includes('counters.json'), async () => ({
    countersInFolder: await scanCounters(),
  }))
  await step('settings.json', isWhole || names.some(isOfSettings), () => scanSettings(request))
  await step('subcontractors.json', isListDue('subcontractors'), async () => ({
    nextSubcontractors: await scanList('subcontractors', request.localSubcontractors),
  }))
  await step('auftraggeber.json', isListDue('auftraggeber'), async () => ({
    nextAuftraggeber: await scanList('auftraggeber', request.localAuftraggeber),
  }))
  await step('auftraggeber-customers.json', isListDue('auftraggeberCustomers'), async () => ({
    nextAuftraggeberCustomers: await scanList(
      'auftraggeberCustomers',
      request.localAuftraggeberCustomers,
    ),
  }))
  await step('insurance-companies.json', isListDue('insuranceCompanies'), async () => ({
    nextInsuranceCompanies: await scanList('insuranceCompanies', request.localInsuranceCompanies),
  }))
}
