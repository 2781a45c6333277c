import { createTarget } from '../app/state/createTarget'
import type { SettingsTab } from './settingsCard'

export type SettingsPlace = { tab?: SettingsTab; section?: string }

export const settingsTarget = createTarget<SettingsPlace>()

/** Without a tab they open where they were left. */
export function openSettings(tab?: SettingsTab, section?: string) {
  settingsTarget.open({ ...(tab && { tab }), ...(section && { section }) })
}
