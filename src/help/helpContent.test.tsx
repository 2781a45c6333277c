/*
 * Checks the help of each language as a reader would get it, rendered with the real interface
 * texts. The languages come from the file names, so a new helpContent file is tested without being
 * listed here. One test compares the structure with the German help and looks for leftovers in the
 * rendered text; the other checks which articles are held back outside Android.
 */
import { cleanup, render } from '@testing-library/react'
import { afterEach, expect, it, vi } from 'vitest'
import type { UiLanguage } from '../engine/types'
import { LocaleContext } from '../locales/LocaleProvider'
import { loadLanguage } from '../locales/loadLanguage'
import { forThisHost, type HelpSection } from './helpContent'
import { getHelpContent } from './helpContent-de'

/**
 * The pattern needs the hyphen, so helpContent.tsx and this test do not match. Loading eagerly
 * makes the modules available while the tests are being declared, which it.each depends on.
 */
const MODULES = import.meta.glob<{ getHelpContent(): HelpSection[] }>('./helpContent-*.ts', {
  eager: true,
})
/**
 * Cuts the two letters before ".ts" out of the path: './helpContent-de.ts' gives 'de'. This works
 * only for language codes of two letters.
 */
const LANGUAGES = Object.keys(MODULES).map((path) => path.slice(-5, -3) as UiLanguage)

const listIds = (sections: readonly HelpSection[]) =>
  sections.flatMap(({ subsections }) => subsections.map(({ id }) => id))

// Removes the faked Capacitor global, which would otherwise make later tests run as if on Android.
afterEach(() => vi.unstubAllGlobals())

it.each(LANGUAGES)('the help tells everything in "%s"', async (locale) => {
  // A path that is not found gives an empty list, which then fails at the expected length instead
  // of throwing here.
  const sections = MODULES[`./helpContent-${locale}.ts`]?.getHelpContent() ?? []
  expect(sections).toHaveLength(16)
  // The counts are fixed on purpose of comparison: adding or removing an article means changing
  // this number, as the German list alone could not reveal an article lost in all languages.
  expect(listIds(sections)).toHaveLength(92)
  // Compares ids and their order, so an article that sits in a different place is noticed as well.
  expect(listIds(sections)).toEqual(listIds(getHelpContent()))

  const texts = await loadLanguage(locale)
  // Faults are collected rather than asserted one by one, so a single run names all the faulty
  // articles of a language.
  const wrong: string[] = []
  for (const { id, title, searchText, content } of sections.flatMap((one) => one.subsections)) {
    if (!title.trim() || !searchText.trim()) wrong.push(id)
    const { container } = render(
      <LocaleContext value={{ locale, ...texts }}>{content}</LocaleContext>,
    )
    // Names of files and placeholders stand there as they are.
    for (const code of container.querySelectorAll('code')) code.textContent = 'x'
    // Finds empty elements and anything that was not resolved: a missing text printed as
    // "undefined", braces of a placeholder, stray backticks or unpaired bold marks. Code elements
    // were set to 'x' above, so their braces do not count and they are not taken for empty.
    for (const { textContent } of container.querySelectorAll('p, li, dt, dd, h4, figcaption'))
      if (!textContent.trim() || /undefined|[{}`]|\*\*/.test(textContent))
        wrong.push(`${id}: ${textContent}`)
    // Unmounts the article before the next one is rendered, so the document does not fill up
    // within this one test.
    cleanup()
  }
  expect(wrong).toEqual([])
})

it('only a phone reads how it gets at the work folder by itself', () => {
  const all = getHelpContent()
  // Has to be worked out before the global is stubbed, because forThisHost asks for the platform
  // on every call.
  const elsewhere = listIds(forThisHost(all))
  vi.stubGlobal('Capacitor', { isNativePlatform: () => true, getPlatform: () => 'android' })
  expect(forThisHost(all)).toEqual(all)
  // Seven articles are shown on Android only; the number changes with ANDROID_ONLY_HELP_IDS.
  expect(listIds(all).filter((id) => !elsewhere.includes(id))).toHaveLength(7)
})
