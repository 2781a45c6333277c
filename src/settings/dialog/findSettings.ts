/*
 * Finds the cards that fit a query and sorts them by how closely they fit. A card gives one hit at
 * most, ranked 0 to 2 by the matcher that succeeded, or 3 when just its surroundings fit. The sort
 * is stable, so cards of equal rank keep their given order.
 */
import { nameVat } from '../../engine/regions/regionTexts'
import type { TextTable } from '../../locales/types'
import { matchesWords } from '../../records/search/matchesWords'
import type { AppSettings } from '../../records/types/settings'
import type { CardSetting, SettingsCard } from '../settingsCard'

export type SettingsHit = { card: SettingsCard; setting?: CardSetting | undefined }

type Match = (label: string, query: string) => boolean

const lower = (text: string) => text.trim().toLowerCase()

/** The nearest first: what is called so, what begins so, what holds the words. */
const MATCHES: readonly Match[] = [
  (label, query) => lower(label) === lower(query),
  (label, query) => lower(label).startsWith(lower(query)),
  (label, query) => matchesWords([label], query),
]

function findInCard(card: SettingsCard, query: string, t: TextTable, now: AppSettings) {
  const { title, words, tab } = card
  const nameOf = ({ label }: CardSetting) => nameVat(t[label], t, now.region)
  const settings = card.settings.filter(({ isShown }) => isShown?.(now) ?? true)
  // Ranks go outside and settings inside, so an exact name further down beats an earlier one that
  // merely begins so. At the same rank a setting goes before the title.
  for (const [rank, matches] of MATCHES.entries()) {
    const setting = settings.find((setting) => matches(nameOf(setting), query))
    if (setting || matches(t[title], query)) return { rank, hit: { card, setting } }
  }
  // Here the words of a query may be spread over title, tab and labels, so no single setting can
  // be named.
  const around = [
    t[title],
    t[`settings.nav.${tab}`],
    typeof words === 'function' ? words(t) : words && t[words],
    ...settings.map(nameOf),
  ]
  return matchesWords(around, query) ? { rank: MATCHES.length, hit: { card } } : undefined
}

/** Each card once, with the setting that was looked for. */
export const findSettings = (
  cards: readonly SettingsCard[],
  query: string,
  t: TextTable,
  now: AppSettings,
): SettingsHit[] =>
  cards
    .flatMap((card) => findInCard(card, query, t, now) ?? [])
    .sort((a, b) => a.rank - b.rank)
    .map(({ hit }) => hit)
