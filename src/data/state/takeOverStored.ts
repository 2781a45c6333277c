import { isRecord } from '../../engine/values'
import { parseJsonOrNull } from '../../utils/json'
import { layChanges } from '../../utils/layChanges'
import { defaultSettings } from '../defaultSettings'
import type { AppSettings } from '../records/settings'
import { editSettings, SETTINGS_STORAGE_KEY } from './settings'

/**
 * Every window holds the settings in memory and writes them whole. So it takes over what another
 * window has stored, or its next write would undo that.
 */
export function takeOverStored(event: Pick<StorageEvent, 'key' | 'oldValue' | 'newValue'>) {
  if (event.key !== SETTINGS_STORAGE_KEY) return
  const before = parseJsonOrNull(event.oldValue ?? '')
  const after = parseJsonOrNull(event.newValue ?? '')
  if (!isRecord(after)) return
  const known: AppSettings = isRecord(before) ? before : defaultSettings()
  editSettings((now) => layChanges(now, known, after))
}
