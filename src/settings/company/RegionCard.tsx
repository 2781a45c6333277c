/*
 * Lets the user choose the region, the language of the interface and, where the region has more
 * than one, the language of documents. The region is the heavy choice: choose works out the new
 * settings, lists the rates that would change, asks if there are documents and only then applies
 * the change. The two languages are applied at once, without a question.
 */
import { showConfirm } from '../../dialogs/confirm'
import {
  getRegionConfig,
  getRegionCurrency,
  REGIONS,
  UI_LANGUAGES_BY_REGION,
} from '../../engine/regions/regions'
import type { RegionCode, UiLanguage } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { LANGUAGE_NAMES } from '../../locales/languages'
import type { TextKey } from '../../locales/types'
import { db } from '../../storage/database'
import { resolveDocumentLanguage, settingsLanguageIs } from '../../storage/documentLanguage'
import { changeRegion } from '../../storage/stores/changeRegion'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { getDocumentLanguage, switchLanguage } from '../../storage/stores/switchLanguage'
import { Fields } from '../../ui/Fields'
import { Select } from '../../ui/Select'
import { useRead } from '../../utils/useRead'
import { setSettings } from '../fields/SettingFields'
import { listChangedRates } from './changedRates'

const CODES = Object.keys(REGIONS) as RegionCode[]

export function RegionCard() {
  const { t, locale } = useI18n()
  const region = useSettings((settings) => settings.region || 'CH')
  const documentLanguage = useSettings(getDocumentLanguage)
  const hasOwnTexts = useSettings((now) => settingsLanguageIs(now, resolveDocumentLanguage(now)))
  const hasDocuments = useHasDocuments()
  // A region without an entry of its own gets the Swiss languages, so there is always a list to
  // map.
  const languages = ownEntry(UI_LANGUAGES_BY_REGION, region) ?? UI_LANGUAGES_BY_REGION.CH
  // Where code and symbol are the same, the hint shows the code alone; otherwise it reads like
  // "EUR (€)".
  const { code, symbol } = getRegionCurrency(region)

  async function choose(next: RegionCode) {
    // Taken from the store at the moment of the choice, not from the last render.
    const now = useSettings.getState()
    // A trial run: the changed settings are only compared with the present ones, and nothing is
    // stored yet.
    const rates = listChangedRates(now, changeRegion(now, next), t)
    // With two changed rates this is one block of three lines, the heading and a line for each,
    // set off from the question by a blank line. With none, the question stands alone.
    const change = rates.length > 0 ? [[t['region.changeRates'], ...rates].join('\n')] : []
    // Without documents the region changes straight away, even if rates change with it.
    const isSure =
      !hasDocuments ||
      (await showConfirm({
        variant: 'warning',
        title: t['region.changeConfirmTitle'],
        message: [...change, t['region.changeConfirmMessage']].join('\n\n'),
      }))
    // The change is worked out again from the settings of this moment, since they may have changed
    // while the dialog was open.
    if (isSure) editSettings((now) => changeRegion(now, next))
  }

  const nameLanguage = (value: UiLanguage) => ({ value, label: LANGUAGE_NAMES[value] })
  return (
    <Fields isLong>
      <Select
        label={t['region.label']}
        value={region}
        options={CODES.map((value) => ({
          value,
          label: t[getRegionConfig(value)?.labelKey as TextKey] ?? value,
        }))}
        onChange={(next) => void choose(next as RegionCode)}
        hint={
          <>
            {t['currency.label']}: {symbol === code ? code : `${code} (${symbol})`}
            {hasDocuments && <span className="block">{t['region.changeWarnHint']}</span>}
          </>
        }
      />
      <Select
        label={t['settings.nav.language']}
        value={locale}
        options={languages.map(nameLanguage)}
        onChange={(language) => editSettings((now) => switchLanguage(now, language))}
      />
      {languages.length > 1 && (
        <Select
          label={t.docLangTitle}
          value={documentLanguage}
          options={[
            { value: 'auto', label: `${t.docLangAuto} (${LANGUAGE_NAMES[locale]})` },
            ...languages.map(nameLanguage),
          ]}
          onChange={(language) =>
            setSettings({ documentLanguage: language, documentLanguageOfRegion: false })
          }
          hint={
            <>
              {t.docLangHint}
              {!hasOwnTexts && <span className="block">{t.docLangOverridesHint}</span>}
            </>
          }
        />
      )}
    </Fields>
  )
}

/** What can't be counted asks no question. */
function useHasDocuments() {
  // One table that fails rejects all three counts, so a partial result is never used.
  const [counts = []] = useRead(() =>
    Promise.all([db.estimates, db.invoices, db.receipts].map((table) => table.count())),
  )
  // Until the counts arrive the list is empty and this is false. Counts of 0, 2 and 0 make it
  // true.
  return counts.some((count) => count > 0)
}
