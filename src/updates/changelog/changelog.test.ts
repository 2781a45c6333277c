/*
 * Checks the shipped changelog for order and complete translations, then the reading functions
 * against a small log of their own, so that new releases don't change the expected results.
 */
import { expect, it } from 'vitest'
import { APP_BUILD_VERSION } from '../../utils/version'
import { CHANGELOG, type ChangelogEntry } from './changelog'
import {
  isVersionBefore,
  localizedChangelogItems,
  splitChangelogItem,
  whatsNewItems,
} from './readChangelog'

// A translation that is missing or has another number of items makes localizedChangelogItems
// return the German array itself, which is why identity is compared and not content.
it('tells the newest release first, whole in every language', () => {
  expect(CHANGELOG[0]?.version).toBe(APP_BUILD_VERSION)
  const days = CHANGELOG.map(({ date }) => date)
  // Dates written as year-month-day sort correctly as text, and two entries of the same day pass.
  expect(days).toEqual([...days].sort().reverse())
  for (const entry of CHANGELOG) {
    for (const language of ['en', 'fr', 'it'])
      expect(localizedChangelogItems(entry, language)).not.toBe(entry.items)
  }
})

const LOG: ChangelogEntry[] = [
  { id: 'c', date: '2026-03-03', items: ['Fix: C', 'Neu: D'], itemsFr: ['Correctif : C'] },
  { id: 'b', date: '2026-03-02', version: '4.2', items: ['Verbessert: B'], itemsEn: ['Better B'] },
  { id: 'a', date: '2026-03-01', version: '4.1', items: ['Neu: A'] },
]

// For 4.3 the first older version is 4.2 at index 1, so just entry c remains. For 3 nothing is
// older and the whole log counts; D stays before A because the sort keeps the order of equal
// categories.
it.each([
  ['4.2', 'de', ['new D', 'improved B', 'fix C']],
  ['4.2.0', 'en', ['new D', 'improved Better B', 'fix C']],
  ['4.3', 'de', ['new D', 'fix C']],
  ['3', 'de', ['new D', 'new A', 'improved B', 'fix C']],
])('tells what is new since %s', (version, language, expected) => {
  const items = whatsNewItems(version, language, LOG)
  expect(items.map(({ category, text }) => `${category} ${text}`)).toEqual(expected)
})

it('keeps the word that a translation uses for its kind', () => {
  const item = splitChangelogItem('Fix: C', 'Correctif : C')
  expect(item).toEqual({ category: 'fix', label: 'Correctif', text: 'C' })
  // Compared as text, 4.26.9 would come after 4.26.10; the parts must count as numbers.
  expect(isVersionBefore('4.26.9', '4.26.10')).toBe(true)
})
