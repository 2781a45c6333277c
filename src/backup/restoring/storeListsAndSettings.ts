import { defaultSettings } from '../../data/defaultSettings'
import { stripCredentialFields } from '../../data/settingsSecrets'
import {
  MASTER_LIST_STORAGE_KEYS,
  type MasterLists,
  storeMasterList,
} from '../../data/state/masterLists'
import { SETTINGS_STORAGE_KEY, takeOverSettings } from '../../data/state/settings'
import { nextNumber, putRow, readCopy, readRow, reconcileText } from '../../data/storedTexts'
import { isRecord } from '../../engine/values'
import { parseJsonOrNull } from '../../utils/json'
import { MERGE_LISTS } from './mergeLists'
import { mergeSettings } from './mergeSettings'
import type { BackupContent } from './readBackup'

const LIST_NAMES = Object.keys(MASTER_LIST_STORAGE_KEYS) as (keyof MasterLists)[]

/** Of the two places where such a text stands, the one that is ahead counts. */
async function changeText(key: string, change: (stored: unknown) => unknown) {
  const [row, copy] = [await readRow(key), readCopy(key)]
  const { text, number } = copy.number > row.number ? copy : row
  const changed = change(text === null ? null : parseJsonOrNull(text))
  await putRow(key, { text: JSON.stringify(changed), number: nextNumber(number) })
}

async function storeList<Name extends keyof MasterLists>(name: Name, file: MasterLists[Name]) {
  const toList = (stored: unknown) =>
    (Array.isArray(stored) ? stored.filter(isRecord) : []) as MasterLists[Name]
  await changeText(MASTER_LIST_STORAGE_KEYS[name], (now) => MERGE_LISTS[name](toList(now), file))
}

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
  for (const name of LIST_NAMES) storeMasterList(name, (list) => list)
  await reconcileText(SETTINGS_STORAGE_KEY)
  takeOverSettings()
}
