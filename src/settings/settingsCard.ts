import type { TextKey, TextTable } from '../locales/types'
import type { AppSettings } from '../records/types/settings'
import type { lazyPart } from '../ui/LazyPart'

export type SettingsTab =
  | 'betrieb'
  | 'finanzen'
  | 'hagelschaden'
  | 'parkschaden'
  | 'mietfahrzeug'
  | 'dokumente'
  | 'email'
  | 'team'
  | 'anwendung'
  | 'speicher'
  | 'support'

/** What a change does, said below the title before anybody changes something. */
export type SettingsEffect =
  | 'newJobs'
  | 'nextSave'
  | 'documents'
  | 'nextDocument'
  | 'terms'
  | 'statistics'
  | 'device'
  | 'mails'

export type CardSetting = {
  /** As it stands at its field: the search finds it by that. */
  label: TextKey
  field?: keyof AppSettings
  /** The present value in words, where the record holds a code or a list. */
  value?: (settings: AppSettings) => string | undefined
  /** Where only some regions have it. */
  isShown?: (settings: AppSettings) => boolean
}

/** One sheet of the settings. Its tab draws it and the search reads it, so both always agree. */
export type SettingsCard = {
  tab: SettingsTab
  /** Other screens open the settings at it by this name. */
  section: string
  title: TextKey
  effect?: SettingsEffect
  settings: readonly CardSetting[]
  /** Everyday words that people look for and no label says. */
  words?: TextKey | ((t: TextTable) => string)
  /** Long tables, which few people change. */
  isFolded?: boolean
  /** Its part draws the title too, and says beside it how things are. */
  drawsTitle?: boolean
  isShown?: (settings: AppSettings) => boolean
  part: ReturnType<typeof lazyPart>
}

/** Much has another name there, or is not done at all. */
export const isAustralian = ({ region }: AppSettings) => region === 'AU'
export const isNotAustralian = ({ region }: AppSettings) => region !== 'AU'
