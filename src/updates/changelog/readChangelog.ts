/*
 * Turns changelog entries into lines for display. Each German item is first paired with its text
 * in the wanted language, and the pair stays together through filtering and sorting, because the
 * category can be read from the German prefix alone. At the end the pair becomes a display item,
 * or just the shown text. One path keeps a single entry in its written order, the other gathers
 * several entries since a version and sorts them by category.
 */
import { compareVersionParts, parseVersionParts } from '../../utils/versions'
import { CHANGELOG, type ChangelogEntry } from './changelog'

/**
 * The order here is also the sort order of what is new: 0, 1, 2.
 */
const CATEGORIES = ['new', 'improved', 'fix'] as const
export type ChangelogCategory = (typeof CATEGORIES)[number]

/** One line as the dialog shows it. */
export type ChangelogDisplayItem = {
  category?: ChangelogCategory
  text: string
  /** The word that named the category in the text. */
  label?: string
}

const GERMAN_PREFIXES: Record<ChangelogCategory, string> = {
  new: 'Neu:',
  improved: 'Verbessert:',
  fix: 'Fix:',
}

/**
 * Group 1 is the bare word, the whole match also takes the colon and the spaces. In "Correctif :
 * C" the match is 12 characters long, so cutting it off leaves "C".
 */
const CHANGELOG_LABEL_PATTERN =
  /^(Neu|Verbessert|Fix|New|Improved|Nouveau|Amélioré|Correction|Correctif|Novità|Nuovo|Migliorato|Correzione)\s?:\s*/

export const isVersionBefore = (version: string, than: string) =>
  compareVersionParts(parseVersionParts(version), parseVersionParts(than)) < 0

/** German where a translation is missing or has other items. */
export function localizedChangelogItems(entry: ChangelogEntry, language: string) {
  const translations: { [language: string]: readonly string[] | undefined } = {
    en: entry.itemsEn,
    fr: entry.itemsFr,
    it: entry.itemsIt,
  }
  const translated = translations[language]
  // German has no row above, so it ends up here with its own items too. Callers get the entry's
  // own array in that case, and the changelog test relies on that.
  return translated?.length === entry.items.length ? translated : entry.items
}

const changelogCategoryOf = (germanItem: string) =>
  CATEGORIES.find((category) => germanItem.startsWith(GERMAN_PREFIXES[category]))

/**
 * Items without a known prefix get 3 and so come last.
 */
function changelogCategoryOrder(germanItem: string) {
  const category = changelogCategoryOf(germanItem)
  return category ? CATEGORIES.indexOf(category) : CATEGORIES.length
}

export function splitChangelogItem(germanItem: string, shown: string): ChangelogDisplayItem {
  const category = changelogCategoryOf(germanItem)
  if (!category) return { text: shown }
  const [prefix, label] = CHANGELOG_LABEL_PATTERN.exec(shown) ?? []
  // The translation opens with no known word: it is shown whole, and the category still holds.
  if (!prefix || !label) return { category, text: shown }
  return { category, text: shown.slice(prefix.length), label }
}

const pairItems = (entry: ChangelogEntry, language: string) => {
  const shown = localizedChangelogItems(entry, language)
  return entry.items.map((german, index) => [german, shown[index] || german] as const)
}

export const changelogEntryItems = (entry: ChangelogEntry, language: string) =>
  pairItems(entry, language).map(([german, shown]) => splitChangelogItem(german, shown))

/** All that came with this version or a later one, what is new before what was mended. */
function collectChangelogItemsSince(
  version: string,
  language: string,
  changelog: readonly ChangelogEntry[],
) {
  // Looks for a strictly older version, so the asked version itself is included; 4.2.0 counts as
  // equal to 4.2.
  const older = changelog.findIndex(
    (entry) => entry.version && isVersionBefore(entry.version, version),
  )
  // With no older version the index is -1, which slice would take as "all but the last entry",
  // hence undefined. The sort works on the new array from flatMap and leaves the changelog
  // untouched.
  return changelog
    .slice(0, older < 0 ? undefined : older)
    .flatMap((entry) => pairItems(entry, language))
    .sort(([a], [b]) => changelogCategoryOrder(a) - changelogCategoryOrder(b))
}

export const whatsNewItems = (version: string, language = 'de', changelog = CHANGELOG) =>
  collectChangelogItemsSince(version, language, changelog).map(([german, shown]) =>
    splitChangelogItem(german, shown),
  )

/**
 * These texts keep their opening word, such as "New:".
 */
export const whatsNewTexts = (version: string, language = 'de', changelog = CHANGELOG) =>
  collectChangelogItemsSince(version, language, changelog).map(([, shown]) => shown)
