/*
 * Checks the settings search against what the cards really draw, for each region. One test goes
 * from the drawn labels to the search and expects the right card among the first hits; the other
 * goes from the searchable settings to the drawn text, so that nothing is offered that a card
 * lacks. Both switch the region in the shared settings store first and read it afterwards, since
 * `isShown` decides by those settings. A last test tries everyday words and a setting that depends
 * on the platform.
 */
import 'fake-indexeddb/auto'
import { cleanup, render } from '@testing-library/react'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { REGIONS } from '../engine/regions/regions'
import { nameVat } from '../engine/regions/regionTexts'
import { de } from '../locales/de'
import { findSettings } from '../settings/dialog/findSettings'
import type { SettingsCard } from '../settings/settingsCard'
import { changeRegion } from '../storage/stores/changeRegion'
import { editSettings, useSettings } from '../storage/stores/settings'
import { loadLazyParts } from '../ui/LazyPart'
import { SETTINGS_CARDS } from './settingsCards'

/** It draws on a canvas, which only a browser has. */
vi.mock('../ui/SignaturePad', () => ({ SignaturePad: () => null }))

/** A busy machine reads for long in the code of all cards. */
beforeAll(loadLazyParts, 120_000)

afterEach(() => {
  // The store outlives a test, so it is replaced as a whole; otherwise the region of one test
  // would reach the next.
  cleanup()
  useSettings.setState(useSettings.getInitialState(), true)
})

/** Without the help below it, and without what a folded section holds. */
function firstText(node: Node): string {
  if (node.nodeType === Node.TEXT_NODE) return node.textContent ?? ''
  // Depth first, so a label that wraps its text in a span gives that text, and empty nodes are
  // passed over.
  return [...node.childNodes].map(firstText).find(Boolean) ?? ''
}

/** All that somebody reads there and may look for. */
function readLabels({ part: { Loaded } }: SettingsCard) {
  // `loadLazyParts` has to be done by now, as a card is drawn here without waiting.
  if (!Loaded) throw new Error('Not loaded')
  const { container } = render(<Loaded />)
  const elements = container.querySelectorAll('label, h3, h4, legend')
  // A remark in brackets is no part of the name: "Rate (net)" is looked for as "Rate".
  const texts = [...elements].map((element) =>
    firstText(element)
      .replace(/\(.*\)/, '')
      .trim(),
  )
  // Nobody looks for the line of a table.
  return texts.filter((text) => /^\p{L}/u.test(text))
}

test.each(Object.values(REGIONS))('every setting of $id is found by its label', ({ id }) => {
  editSettings((now) => changeRegion(now, id))
  const settings = useSettings.getState()
  const cards = SETTINGS_CARDS.filter(({ isShown }) => isShown?.(settings) ?? true)
  // A label counts as missed unless its own card is among the first three hits. The list of
  // misses, with their sections, then shows in the failed assertion.
  const missed = cards.flatMap((card) =>
    readLabels(card)
      .filter(
        (label) =>
          !findSettings(cards, label, de.t, settings)
            .slice(0, 3)
            .some((hit) => hit.card === card),
      )
      .map((label) => `${card.section}: ${label}`),
  )
  expect(missed).toEqual([])
})

/** What their cards show differs most from region to region. */
const OF_REGIONS = ['rates', 'taxes']

test.each(Object.values(REGIONS))('nothing is found that a business of $id lacks', ({ id }) => {
  editSettings((now) => changeRegion(now, id))
  const settings = useSettings.getState()
  const lacking = SETTINGS_CARDS.filter(({ section }) => OF_REGIONS.includes(section)).flatMap(
    (card) => {
      const shown = readLabels(card).join('\n')
      return card.settings
        .filter(({ isShown }) => isShown?.(settings) ?? true)
        .map(({ label }) => nameVat(de.t[label], de.t, id).replace(/\s*\(.*\)/, ''))
        .filter((label) => !shown.includes(label))
    },
  )
  expect(lacking).toEqual([])
})

test('an hourly rate is found by everyday words, and a phone finds its server', () => {
  const settings = useSettings.getState()
  const find = (query: string) =>
    findSettings(SETTINGS_CARDS, query, de.t, settings).map(({ card }) => card.section)
  expect(find('stundensatz')).toContain('rates')
  expect(find('webdav')).toEqual([])
  const phone = { isNativePlatform: () => true, getPlatform: () => 'android' }
  // `find` searches anew at each call, so the same query can now give another answer.
  vi.stubGlobal('Capacitor', phone)
  expect(find('webdav')).toEqual(['nas'])
  vi.unstubAllGlobals()
})
