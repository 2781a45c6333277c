import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react'
import type { UiLanguage } from '../engine/types'
import { de } from './de'
import { DOCUMENT_LANGUAGE_TAGS, isKnownLanguage } from './languages'
import { getLoadedLanguage, loadLanguage } from './loadLanguage'
import type { TextTable, TranslationSet } from './types'

export const LocaleContext = createContext<TranslationSet>({ locale: 'de', ...de })

/** `const { t } = useI18n()`, then `t.speichern`. */
export function useI18n() {
  return useContext(LocaleContext)
}

type Props = {
  locale: UiLanguage
  /** The region's own names of body panels; they win over the language's. */
  panelOverrides?: Partial<TextTable> | undefined
  children: ReactNode
}

export function LocaleProvider({ locale, panelOverrides, children }: Props) {
  const translation = useTranslation(locale, panelOverrides)
  useEffect(() => {
    document.documentElement.lang = isKnownLanguage(locale) ? DOCUMENT_LANGUAGE_TAGS[locale] : 'de'
  }, [locale])
  return <LocaleContext value={translation}>{children}</LocaleContext>
}

/** The texts of any language, for a `LocaleContext` of its own. */
export function useTranslation(
  locale: UiLanguage,
  panelOverrides?: Partial<TextTable>,
): TranslationSet {
  const tables = useLanguageTables(locale)
  return useMemo(
    () => ({ ...tables, t: withOverrides(tables.t, panelOverrides), locale }),
    [tables, panelOverrides, locale],
  )
}

/** The last language stays on screen while another one is on its way. */
function useLanguageTables(locale: string) {
  const [shown, setShown] = useState(() => getLoadedLanguage(locale) ?? de)
  useEffect(() => {
    let isCurrent = true
    loadLanguage(locale).then(
      (tables) => isCurrent && setShown(tables),
      (error) => console.error(`The texts of language "${locale}" could not be loaded`, error),
    )
    return () => {
      isCurrent = false
    }
  }, [locale])
  return getLoadedLanguage(locale) ?? shown
}

function withOverrides(table: TextTable, overrides: Partial<TextTable> | undefined): TextTable {
  return overrides && Object.keys(overrides).length > 0 ? { ...table, ...overrides } : table
}
