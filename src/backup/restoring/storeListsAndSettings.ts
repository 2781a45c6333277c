/*
 * Merges the lists and settings of a backup into what this device has stored, and in a second step
 * brings memory in line with storage. The storing function goes list by list, then through the
 * settings, and hands back whether the device's own settings won. The take-over reads what was
 * stored, so it belongs after the storing has gone through.
 */
import { isRecord } from '../../engine/values'
import { defaultSettings } from '../../records/defaultSettings'
import { stripCredentialFields } from '../../records/settingsSecrets'
import type { MasterLists } from '../../records/types/masterLists'
import { putDemoMark } from '../../storage/demoMark'
import { deleteAppStorage } from '../../storage/repository/appStorage'
import { changeText, reconcileText } from '../../storage/storedTexts'
import {
  changeListWithRecords,
  MASTER_LIST_STORAGE_KEYS,
  takeOverMasterList,
} from '../../storage/stores/masterLists'
import { newBusinessSettings } from '../../storage/stores/setHere'
import { SETTINGS_STORAGE_KEY, takeOverSettings } from '../../storage/stores/settings'
import { MARKED_KEY } from './admitDemo'
import { MERGE_LISTS } from './mergeLists'
import { mergeSettings } from './mergeSettings'
import type { BackupContent } from './readBackup'

const LIST_NAMES = Object.keys(MASTER_LIST_STORAGE_KEYS) as (keyof MasterLists)[]

const storeList = <Name extends keyof MasterLists>(name: Name, file: MasterLists[Name]) =>
  changeListWithRecords(name, (now) => MERGE_LISTS[name](now, file))

/** Belongs into the transaction that brings the records. Tells whether the settings of this device stayed. */
export async function storeListsAndSettings(
  { lists, settings: filed, demo }: Pick<BackupContent, 'lists' | 'settings' | 'demo'>,
  hadRecords: boolean,
) {
  for (const name of LIST_NAMES) {
    const file = lists[name]
    // A list the file lacks is skipped, and the stored one stays. The cast is needed because the
    // loop variable is a union of names, so TypeScript can't see that name and file belong
    // together.
    if (file) await storeList(name, file as never)
  }
  if (demo) {
    await putDemoMark(demo)
    await deleteAppStorage(MARKED_KEY)
  }
  let areSettingsKept = false
  // Without settings in the file nothing is changed, and the flag is still false.
  if (!filed) return { areSettingsKept }
  await changeText(SETTINGS_STORAGE_KEY, (stored) => {
    // Anything stored that is no record counts as absent, and the defaults take its place in the
    // merge.
    const own = isRecord(stored) ? stored : defaultSettings()
    const now = demo ? newBusinessSettings(own) : own
    const { settings, areKept } = mergeSettings(now, filed, hadRecords)
    areSettingsKept = areKept
    // Applied after the merge, so it covers fields of both sides.
    return stripCredentialFields(settings)
  })
  return { areSettingsKept }
}

/** The memory of this window and of the others follows what was stored. */
export async function takeOverListsAndSettings() {
  for (const name of LIST_NAMES) takeOverMasterList(name)
  // Before takeOverSettings, which is to work on the reconciled text.
  await reconcileText(SETTINGS_STORAGE_KEY)
  takeOverSettings()
}
