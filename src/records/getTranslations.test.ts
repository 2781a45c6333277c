/*
 * Checks by object identity that tables are built once per language and that unknown codes share
 * the German entry.
 */
import { expect, test } from 'vitest'
import { UI_TEXTS } from '../locales/uiTexts'
import { getTranslations } from './getTranslations'

test('each language has one set of texts, an unknown one the German', () => {
  expect(getTranslations('fr')).toBe(getTranslations('fr'))
  expect(getTranslations('fr').t).toBe(UI_TEXTS.fr)
  expect(getTranslations('xx')).toBe(getTranslations('de'))
})
