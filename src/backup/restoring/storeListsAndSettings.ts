import { isRecord } from '../../engine/values'
import { defaultSettings } from '../../records/defaultSettings'
import { stripCredentialFields } from '../../records/settingsSecrets'
import type { MasterLists } from '../../records/types/masterLists'
import type { AppSettings } from '../../records/types/settings'
import { changeText, reconcileText } from '../../storage/storedTexts'
import {
  changeListWithRecords,
  MASTER_LIST_STORAGE_KEYS,
  takeOverMasterList,
} from '../../storage/stores/masterLists'
import { SETTINGS_STORAGE_KEY, takeOverSettings } from '../../storage/stores/settings'
import { changedFields } from '../../utils/changedFields'
import { MERGE_LISTS } from './mergeLists'
import { mergeSettings } from './mergeSettings'
import type { BackupContent } from './readBackup'

const LIST_NAMES = Object.keys(MASTER_LIST_STORAGE_KEYS) as (keyof MasterLists)[]

const storeList = <Name extends keyof MasterLists>(name: Name, file: MasterLists[Name]) =>
  changeListWithRecords(name, (now) => MERGE_LISTS[name](now, file))

/**
 * Belongs into the transaction that brings the records. `begun` are the settings with which the restore
 * began on a device that had no jobs and no invoices by then.
 */
export async function storeListsAndSettings(
  { lists, settings }: Pick<BackupContent, 'lists' | 'settings'>,
  begun: AppSettings | undefined,
) {
  for (const name of LIST_NAMES) {
    const file = lists[name]
    if (file) await storeList(name, file as never)
  }
  if (!settings) return
  await changeText(SETTINGS_STORAGE_KEY, (stored) => {
    const now = isRecord(stored) ? stored : defaultSettings()
    return stripCredentialFields(mergeSettings(now, settings, begun && changedFields(begun, now)))
  })
}

/** The memory of this window and of the others follows what was stored. */
export async function takeOverListsAndSettings() {
  for (const name of LIST_NAMES) takeOverMasterList(name)
  await reconcileText(SETTINGS_STORAGE_KEY)
  takeOverSettings()
}
