import { createTarget } from '../state/createTarget'
import type { SettingsMoment } from './dialog/takeBackTyping'
import type { CardSetting, SettingsTab } from './settingsCard'

export type SettingsPlace = {
  tab?: SettingsTab | undefined
  section?: string | undefined
  /** Of the field that the cursor goes into; otherwise into the first of the section. */
  label?: CardSetting['label'] | undefined
  /** When the typing began that is brought back; otherwise it begins now. */
  opened?: SettingsMoment
}

export const settingsTarget = createTarget<SettingsPlace>()

/** Without a tab they open where they were left. */
export function openSettings(
  tab?: SettingsPlace['tab'],
  section?: SettingsPlace['section'],
  label?: SettingsPlace['label'],
) {
  settingsTarget.open({ tab, section, label })
}
