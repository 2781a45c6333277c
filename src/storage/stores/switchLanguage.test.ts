/*
 * Switches the screens and checks which language the documents and the business's own texts are
 * left with. Both depend on whether the document language was chosen, follows the region or
 * follows the screens.
 */
import { expect, test } from 'vitest'
import type { AppSettings } from '../../records/types/settings'
import { resolveDocumentLanguage, settingsLanguageIs } from '../documentLanguage'
import { switchLanguage } from './switchLanguage'

test.each<[string, AppSettings, string]>([
  ['nothing is stored', { language: 'fr', region: 'CH' }, 'fr'],
  ['it is older than the choice', {}, 'de'],
  ['they follow the region', { documentLanguage: 'auto', documentLanguageOfRegion: true }, 'de'],
  ['somebody chose another', { language: 'de', documentLanguage: 'it' }, 'it'],
  ['somebody wants them to follow', { language: 'de', documentLanguage: 'auto' }, 'nl'],
  ['the region writes in no other', { language: 'fr', region: 'AU' }, 'en'],
])(
  'documents keep their language when the screens get another, where %s',
  (_rule, settings, written) => {
    // Two switches, as the first may settle what the second must keep: French in AU is not
    // offered, so the documents follow to English, and only then is English written down and kept
    // when the screens turn Dutch.
    const twice = switchLanguage(switchLanguage(settings, 'en'), 'nl')
    expect(twice.language).toBe('nl')
    expect(resolveDocumentLanguage(twice)).toBe(written)
  },
)

test('what the business wrote itself stays in its documents while a colleague has other screens', () => {
  const counts = (settings: AppSettings) =>
    ['de', 'en', 'fr'].filter((language) => settingsLanguageIs(settings, language))
  const english = switchLanguage({ language: 'de', region: 'CH' }, 'en')
  expect(counts(english)).toEqual(['de'])
  expect(counts(switchLanguage(english, 'fr'))).toEqual(['de'])
  // Changing the document language alone leaves ownTextsLanguage at de; the next switch moves it.
  expect(counts({ ...english, documentLanguage: 'fr' })).toEqual(['de'])
  // From now on it writes them in English.
  expect(counts(switchLanguage({ ...english, documentLanguage: 'en' }, 'fr'))).toEqual(['en'])
})
