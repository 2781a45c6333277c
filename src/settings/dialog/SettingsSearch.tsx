/*
 * Shows a search box and below it either the hits or the children. The dialog owns the query and
 * decides what a pick opens; here the hits are worked out and written as a name with its value,
 * and the place below. The children are unmounted while there are hits, so the cards start afresh
 * afterwards.
 */
import { type ReactNode, useMemo } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { useSettings } from '../../storage/stores/settings'
import { SearchList } from '../../ui/SearchList'
import { cardTitle } from '../cardTitle'
import type { CardSetting, SettingsCard } from '../settingsCard'
import { findSettings, type SettingsHit } from './findSettings'
import { isSecret } from './unsavedSettings'

type Props = {
  cards: readonly SettingsCard[]
  query: string
  onChange: (query: string) => void
  onPick: (hit: SettingsHit) => void
  /** What stands there while nothing is looked for or found. */
  children: ReactNode
}

export function SettingsSearch({ cards, query, onChange, onPick, children }: Props) {
  const { t } = useI18n()
  const settings = useSettings()
  // A blank query never reaches findSettings, where it would match everything.
  const hits = useMemo(
    () => (query.trim() ? findSettings(cards, query, t, settings) : []),
    [cards, query, t, settings],
  )
  return (
    <>
      <SearchList
        label={t['settings.search']}
        placeholder={t['settings.search']}
        value={query}
        onChange={onChange}
        groups={hits.length > 0 ? [{ label: t.settings, hideLabel: true, items: hits }] : []}
        renderItem={({ card, setting }) => {
          const title = cardTitle(card, t, settings)
          const name = setting ? t[setting.label] : title
          const value = setting && tellValue(setting, settings, t)
          // A hit on the card itself has the title as its name, so the place then names the tab
          // alone.
          const place = [t[`settings.nav.${card.tab}`], name !== title && title]
          return (
            <>
              <span className="font-medium">{joined([name, value])}</span>
              <span className="text-ink-soft text-sm">{joined(place)}</span>
            </>
          )
        }}
        onPick={onPick}
      >
        {query.trim() && hits.length === 0 && t.globalSearchNoResults}
      </SearchList>
      {hits.length === 0 && children}
    </>
  )
}

/**
 * Drops undefined, false and empty text; a number 0 arrives as '0' and stays.
 */
const joined = (parts: unknown[]) => parts.filter(Boolean).join(' · ')

/** What is set now, where it can be said in a few words. */
function tellValue({ field, value }: CardSetting, settings: AppSettings, t: TextTable) {
  // A setting's own way of telling comes first, even before the check for secrets.
  if (value) return value(settings)
  if (!field || isSecret(field)) return undefined
  const now = settings[field]
  if (typeof now === 'boolean') return now ? t.yes : t.no
  const text = typeof now === 'number' || typeof now === 'string' ? String(now) : ''
  // Forty characters are still shown, forty-one are not. Lists, objects and null became empty text
  // above.
  return text.length <= 40 ? text : undefined
}
