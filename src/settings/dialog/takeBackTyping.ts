import type { AppSettings } from '../../records/types/settings'
import { editSettings } from '../../storage/stores/settings'
import { changedFields } from '../../utils/changedFields'
import { layChanges } from '../../utils/layChanges'
import { readSavedSettings, readShownSettings } from './unsavedSettings'

/** The settings at one moment: as they counted, and what of it was saved. */
export type SettingsMoment = { shown: AppSettings; saved: AppSettings }

export const readSettingsMoment = (): SettingsMoment => ({
  shown: readShownSettings(),
  saved: readSavedSettings(),
})

/**
 * Takes back what was typed since then and not saved. What was stored at once stays, and so does what
 * could not be stored before. Gives what brings the typing back; nothing when there was none.
 */
export function takeBackTyping({ shown, saved }: SettingsMoment) {
  const typed = readShownSettings()
  const kept = layChanges(readSavedSettings(), saved, shown)
  if (Object.keys(changedFields(kept, typed)).length === 0) return undefined
  editSettings(() => kept)
  return () => editSettings((now) => layChanges(now, kept, typed))
}
