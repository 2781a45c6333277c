/*
 * Replaces the stored business with a prepared one in a single step of replaceAll. What has to
 * survive is read beforehand, and all that accompanies the records is written in the callback, so
 * a failure there undoes the records as well. With a host file system, the new records are also
 * noted as waiting for their files.
 */
import { hasHostFileSystem } from '../../host/detect'
import { rememberBrowserFolder } from '../../host/workFolder/browserFolder'
import type { StampedTable } from '../../records/merging/recordParts'
import { stripCredentialFields } from '../../records/settingsSecrets'
import type { MasterLists } from '../../records/types/masterLists'
import { putChainHead } from '../../storage/audit/chainHead'
import { db } from '../../storage/database'
import { type DemoMark, putDemoMark } from '../../storage/demoMark'
import { DEVICE_ID_KEY, DEVICE_NAME_KEY } from '../../storage/deviceIdentity'
import { noteEmptied } from '../../storage/emptiedStorage'
import { replaceAll } from '../../storage/repository/clearing'
import { noteWaitingFiles, WAITING_KINDS } from '../../storage/repository/waitingFiles'
import { readLocalStorage } from '../../storage/safeLocalStorage'
import { nextNumber, putRow } from '../../storage/storedTexts'
import { MASTER_LIST_STORAGE_KEYS } from '../../storage/stores/masterLists'
import { SETTINGS_STORAGE_KEY } from '../../storage/stores/settings'
import { readClaimedFolder } from '../../vault/choosing/browserDemoFolder'
import type { PreparedBusiness } from './prepareBusiness'

/** Where the last backup lies, which is the way back, and what is known of the server. */
const KEPT_ROWS = ['backup_history_export', 'vaultWithoutEtags']

/**
 * Narrows a table name to those whose records get files, so that logs, photos and the like are
 * never noted as waiting.
 */
const isFiled = (table: string): table is StampedTable =>
  WAITING_KINDS.some((kind) => kind === table)

/**
 * All of it or nothing, whenever the browser dies: what the local storage holds of the business before
 * is known to be over from the same moment on.
 */
export async function storeBusiness(
  { settings, lists, rows, chainHead }: PreparedBusiness,
  mark: Omit<DemoMark, 'jobIds'>,
  onStored: (table: string) => void,
) {
  // Read before the tables are emptied. Rows that do not exist come back as undefined and are left
  // out.
  const kept = (await db.appStorage.bulkGet(KEPT_ROWS)).filter((row) => row !== undefined)
  const folder = await readClaimedFolder()
  // The device keeps its id and name across the change of business, while the settings lose their
  // credential fields before they become text.
  const texts: [key: string, text: string | null][] = [
    ...[DEVICE_ID_KEY, DEVICE_NAME_KEY].map((key): [string, string | null] => [
      key,
      readLocalStorage(key),
    ]),
    [SETTINGS_STORAGE_KEY, JSON.stringify(stripCredentialFields(settings))],
    ...Object.entries(lists).map(([name, list]): [string, string] => [
      MASTER_LIST_STORAGE_KEYS[name as keyof MasterLists],
      JSON.stringify(list),
    ]),
  ]
  // All texts share one number, as they are saved at the same moment.
  const number = nextNumber(0)
  await replaceAll(
    rows,
    async () => {
      // Puts back the rows read above, which the replacement has cleared.
      await db.appStorage.bulkPut(kept)
      await putChainHead(chainHead)
      if (folder) await rememberBrowserFolder(folder)
      // Null means that local storage had no such entry, so no row is written for it.
      for (const [key, text] of texts) if (text !== null) await putRow(key, { text, number })
      // Written along with the records, so the mark never stands without its jobs.
      await putDemoMark({ ...mark, jobIds: rows.estimates.map(({ id }) => id) })
      await noteEmptied()
      // Without a host file system there is nothing to note; the business is complete at this
      // point.
      if (!hasHostFileSystem()) return
      for (const [table, list] of Object.entries(rows)) {
        if (isFiled(table))
          await noteWaitingFiles(
            table,
            list.map(({ id }) => id),
          )
      }
    },
    onStored,
  )
}
