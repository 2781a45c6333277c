import { isKnownLanguage } from '../locales/languages'
import type { LanguageTables } from '../locales/types'
import { PDF_FULL_LABELS, UI_TEXTS } from '../locales/uiTexts'

const tablesByLanguage = new Map<string, LanguageTables>()

/**
 * The texts of any language, for documents. Always the same object for one language. It brings all
 * seven languages along, so load the modules that use it on first use.
 */
export function getTranslations(language = 'de'): LanguageTables {
  const code = isKnownLanguage(language) ? language : 'de'
  const known = tablesByLanguage.get(code)
  if (known) return known
  const tables = { t: UI_TEXTS[code], pdfFullLabels: PDF_FULL_LABELS[code] }
  tablesByLanguage.set(code, tables)
  return tables
}
