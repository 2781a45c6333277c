import type { TextTable } from '../locales/types'
import type { AppSettings } from '../records/types/settings'
import { SETTINGS_CARDS } from './settingsCards'

/** Longer texts nobody compares at a glance. */
const LONGEST = 200

function writeValue(value: unknown, t: TextTable) {
  if (value === undefined || value === null || value === '') return '–'
  if (typeof value === 'boolean') return value ? t.ja : t.nein
  if (typeof value === 'number') return String(value)
  return typeof value === 'string' && value.length <= LONGEST ? value : undefined
}

/** In the words of the card that sets it; nothing for what no card shows. */
export function describeSetting(field: keyof AppSettings, settings: AppSettings, t: TextTable) {
  const isMeant = (one: (typeof shown)[number]) => one.field === field
  const shown = SETTINGS_CARDS.flatMap((card) => card.settings)
  const setting =
    shown.find((one) => isMeant(one) && (one.isShown?.(settings) ?? true)) ?? shown.find(isMeant)
  return (
    setting && {
      label: t[setting.label],
      value: setting.value?.(settings) ?? writeValue(settings[field], t),
    }
  )
}
