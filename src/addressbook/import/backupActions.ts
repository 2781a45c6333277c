/*
 * Writes the stored customers to a backup file and brings such a file back into the store, by
 * merging or by replacing. Both ways leave an audit event with their numbers, and a failed export
 * is logged too. Reading and checking a file is left to the caller, who passes a finished
 * ContactsBackup.
 */
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { VAULT_BACKUPS_DIR } from '../../host/workFolder/workFolderLayout'
import { auditLog } from '../../locales/de/auditLog'
import {
  type ContactsBackup,
  contactsBackupName,
  replaceCustomers,
  writeContactsBackup,
} from '../../records/contacts/contactsBackup'
import { isInAddressBook } from '../../records/contacts/isInAddressBook'
import { mergeImportedCustomers } from '../../records/contacts/mergeImportedCustomers'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { APP_BUILD_VERSION } from '../../utils/version'
import { logContactsEvent } from './logContactsEvent'

const stored = () => useMasterLists.getState().customers
/**
 * The default is evaluated at each call, so countShown() gives the present state of the store,
 * while a list passed in is counted by the same rule.
 */
export const countShown = (customers = stored()) => customers.filter(isInAddressBook).length

/** Gives the path in the work folder; nothing when the file could not be written. */
export async function onExportCustomers(): Promise<string | undefined> {
  const now = new Date()
  // Taken once before the write, so the file and the logged count speak of the same list even if
  // the store changes meanwhile. The count includes customers whom the address book does not show.
  const customers = stored()
  const relativePath = `${VAULT_BACKUPS_DIR}/${contactsBackupName(now)}`
  const { region = 'CH' } = useSettings.getState()
  const origin = { exportedAt: now.toISOString(), version: APP_BUILD_VERSION, region }
  const ok = await writeVaultRelative(relativePath, writeContactsBackup(customers, origin))
  const count = customers.length
  // Logged whether or not the write succeeded; only severity and summary differ, and ok is kept in
  // the metadata.
  logContactsEvent({
    entityType: 'settings',
    entityId: 'customers-export',
    eventCategory: 'system',
    eventName: 'customers.export_to_backups',
    actorId: 'user:customers-export',
    actorName: auditLog.actorContactsExport,
    severity: ok ? 'info' : 'warning',
    summary: ok
      ? fillPlaceholders(auditLog.logContactsExported, { path: relativePath, n: count })
      : fillPlaceholders(auditLog.logContactsExportFailed, { path: relativePath }),
    metadata: { relativePath, count, ok },
  })
  return ok ? relativePath : undefined
}

export type ImportStrategy = 'merge' | 'replace'

/**
 * Each strategy pairs the function that makes the new list with the way it is logged. The summary
 * stands outside event because its placeholders must be filled before it is logged.
 */
const STRATEGIES = {
  merge: {
    change: mergeImportedCustomers,
    event: {
      eventName: 'customers.import_merged',
      actorName: auditLog.actorContactsMerge,
      severity: 'info',
    },
    summary: auditLog.logContactsMerged,
  },
  replace: {
    change: replaceCustomers,
    event: {
      eventName: 'customers.import_replaced',
      actorName: auditLog.actorContactsReplace,
      severity: 'warning',
    },
    summary: auditLog.logContactsReplaced,
  },
} as const

export function onImportCustomers({ customers, origin }: ContactsBackup, strategy: ImportStrategy) {
  const { change, event, summary } = STRATEGIES[strategy]
  // Must be counted before the list is changed, and the result after it. Merging one contact into
  // an address book that shows one other gives local 1, file 1 and result 2.
  const localCount = countShown()
  // Both functions take the present list first and the customers of the file second.
  storeMasterList('customers', (list) => change(list, customers))
  const importedCount = countShown(customers)
  const resultCount = countShown()
  // storedCount can be higher than resultCount, as it includes rows that are not shown. The origin
  // tells from which version, time and region the backup came.
  logContactsEvent({
    ...event,
    entityType: 'settings',
    entityId: 'customers-import',
    eventCategory: 'system',
    actorId: 'user:customers-import',
    summary: fillPlaceholders(summary, {
      local: localCount,
      file: importedCount,
      result: resultCount,
    }),
    metadata: {
      strategy,
      localCount,
      importedCount,
      resultCount,
      storedCount: stored().length,
      sourceVersion: origin.version,
      sourceExportedAt: origin.exportedAt,
      sourceRegion: origin.region,
    },
  })
  return { importedCount, resultCount }
}
