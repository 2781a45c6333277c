import { createLazyPort } from '../../host/lazyPort'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'

type SettingWords = {
  /** A setting as its card names it, with its value where it can be said in a few words. */
  describeSetting: (
    field: keyof AppSettings,
    settings: AppSettings,
    t: TextTable,
  ) => { label: string; value: string | undefined } | undefined
}

/** The cards of the settings stand above this room. Without them no setting has a name. */
const words = createLazyPort<SettingWords>({ describeSetting: () => undefined })

export const attachSettingWords = words.attach
export const settingWords = words.use
