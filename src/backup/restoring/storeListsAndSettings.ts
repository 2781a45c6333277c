import { defaultSettings } from '../../data/defaultSettings'
import { stripCredentialFields } from '../../data/settingsSecrets'
import {
  changeListWithRecords,
  MASTER_LIST_STORAGE_KEYS,
  type MasterLists,
  takeOverMasterList,
} from '../../data/state/masterLists'
import { SETTINGS_STORAGE_KEY, takeOverSettings } from '../../data/state/settings'
import { changeText, reconcileText } from '../../data/storedTexts'
import { isRecord } from '../../engine/values'
import { MERGE_LISTS } from './mergeLists'
import { mergeSettings } from './mergeSettings'
import type { BackupContent } from './readBackup'

const LIST_NAMES = Object.keys(MASTER_LIST_STORAGE_KEYS) as (keyof MasterLists)[]

const storeList = <Name extends keyof MasterLists>(name: Name, file: MasterLists[Name]) =>
  changeListWithRecords(name, (now) => MERGE_LISTS[name](now, file))

/** Belongs into the transaction that brings the records. */
export async function storeListsAndSettings(
  { lists, settings }: Pick<BackupContent, 'lists' | 'settings'>,
  isNewDevice: boolean,
) {
  for (const name of LIST_NAMES) {
    const file = lists[name]
    if (file) await storeList(name, file as never)
  }
  if (!settings) return
  await changeText(SETTINGS_STORAGE_KEY, (stored) => {
    const now = isRecord(stored) ? stored : defaultSettings()
    return stripCredentialFields(mergeSettings(now, settings, { isNewDevice }))
  })
}

/** The memory of this window and of the others follows what was stored. */
export async function takeOverListsAndSettings() {
  for (const name of LIST_NAMES) takeOverMasterList(name)
  await reconcileText(SETTINGS_STORAGE_KEY)
  takeOverSettings()
}
