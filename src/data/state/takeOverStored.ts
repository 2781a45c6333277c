import { isRecord } from '../../engine/values'
import { canonicalJson, parseJsonOrNull } from '../../utils/json'
import { patchFields } from '../../utils/patchFields'
import type { AppSettings } from '../records/settings'
import { editSettings, SETTINGS_STORAGE_KEY } from './settings'

function takeOverSettings(before: AppSettings, after: AppSettings) {
  const names = Object.keys({ ...before, ...after }) as (keyof AppSettings)[]
  const changed = names.filter((name) => canonicalJson(before[name]) !== canonicalJson(after[name]))
  const changes = Object.fromEntries(changed.map((name) => [name, after[name]]))
  editSettings((now) => patchFields(now, changes))
}

/**
 * Every window holds the settings in memory and writes them whole. So it takes over what another
 * window has stored, or its next write would undo that.
 */
export function takeOverStored(event: Pick<StorageEvent, 'key' | 'oldValue' | 'newValue'>) {
  if (event.key !== SETTINGS_STORAGE_KEY) return
  const before = parseJsonOrNull(event.oldValue ?? '')
  const after = parseJsonOrNull(event.newValue ?? '')
  if (isRecord(after)) takeOverSettings(isRecord(before) ? before : {}, after)
}
