import { matchesWords } from '../../data/search/matchesWords'
import type { TextTable } from '../../locales/types'
import type { CardSetting, SettingsCard } from '../settingsCard'

export type SettingsHit = { card: SettingsCard; setting?: CardSetting | undefined }

const isSame = (label: string, query: string) =>
  label.trim().toLowerCase() === query.trim().toLowerCase()

/** The nearest first: what is called so, what holds the words, what is only meant by them. */
function findInCard(card: SettingsCard, query: string, t: TextTable) {
  const { title, settings, words, tab } = card
  const find = (matches: (label: string) => boolean) =>
    settings.find(({ label }) => matches(t[label]))
  const exact = find((label) => isSame(label, query))
  if (exact) return { rank: 0, hit: { card, setting: exact } }
  if (isSame(t[title], query)) return { rank: 0, hit: { card } }
  const near = find((label) => matchesWords([label], query))
  if (near) return { rank: 1, hit: { card, setting: near } }
  if (matchesWords([t[title]], query)) return { rank: 1, hit: { card } }
  const around = [
    t[title],
    t[`settings.nav.${tab}`],
    typeof words === 'function' ? words(t) : words && t[words],
    ...settings.map(({ label }) => t[label]),
  ]
  return matchesWords(around, query) ? { rank: 2, hit: { card } } : undefined
}

/** Each card once, with the setting that was looked for. */
export const findSettings = (
  cards: readonly SettingsCard[],
  query: string,
  t: TextTable,
): SettingsHit[] =>
  cards
    .flatMap((card) => findInCard(card, query, t) ?? [])
    .sort((a, b) => a.rank - b.rank)
    .map(({ hit }) => hit)
