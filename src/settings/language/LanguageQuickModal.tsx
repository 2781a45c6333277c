/*
 * A dialog to switch the language of the app and, where the region offers several, that of the
 * documents. Both choices are drawn by the same component and written straight to the settings
 * store, whose selectors then mark the chosen button anew. The language of the app goes through
 * switchLanguage, while that of the documents is merged in as a plain change.
 */
import { UI_LANGUAGES_BY_REGION } from '../../engine/regions/regions'
import type { UiLanguage } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { LANGUAGE_NAMES, LANGUAGES } from '../../locales/languages'
import type { AppSettings } from '../../records/types/settings'
import { resolveDocumentLanguage, settingsLanguageIs } from '../../storage/documentLanguage'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { getDocumentLanguage, switchLanguage } from '../../storage/stores/switchLanguage'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { languageTarget } from './languageTargets'

/**
 * Merges into the settings as they are at that moment, so other fields survive.
 */
const store = (change: AppSettings) => storeSettings((now) => ({ ...now, ...change }))

/** Each choice counts at once; the texts behind the dialog follow. */
export function LanguageQuickModal() {
  const { t, locale } = useI18n()
  const region = useSettings((settings) => settings.region || 'CH')
  // Compared with the values of the buttons, among them 'auto' for documents that follow the app.
  const chosen = useSettings(getDocumentLanguage)
  // When the settings' own texts are in another language than the documents, a further hint
  // appears below the choice.
  const hasOwnTexts = useSettings((now) => settingsLanguageIs(now, resolveDocumentLanguage(now)))
  // A region without an entry gets German alone, and with one language the whole part about
  // documents is left out. A choice made there sets documentLanguageOfRegion to false, whereas
  // chooseFirstLanguage sets it to true for a language that came from the region.
  const offered = ownEntry(UI_LANGUAGES_BY_REGION, region) ?? ['de']
  return (
    <Dialog title={t.languageQuickTitle} size="sm" closeOnBackdrop onClose={languageTarget.close}>
      <div className="space-y-4">
        <Choice
          title={t.languageQuickApp}
          languages={LANGUAGES}
          chosen={locale}
          onChoose={(language) => storeSettings((now) => switchLanguage(now, language))}
        />
        {offered.length > 1 && (
          <>
            <Choice
              title={t.languageQuickDocs}
              languages={offered}
              chosen={chosen}
              automatic={`${t.docLangAuto} (${LANGUAGE_NAMES[locale]})`}
              onChoose={(documentLanguage) =>
                store({ documentLanguage, documentLanguageOfRegion: false })
              }
            />
            <p className="text-ink-soft text-xs">{t.docLangHint}</p>
            {!hasOwnTexts && <p className="text-ink-soft text-xs">{t.docLangOverridesHint}</p>}
          </>
        )}
      </div>
    </Dialog>
  )
}

type ChoiceProps = {
  title: string
  languages: readonly UiLanguage[]
  /**
   * A string rather than a UiLanguage, because it can also be 'auto'.
   */
  chosen: string
  /** For documents, which may follow the screen. */
  automatic?: string
  /**
   * Gets the value of the pressed button: a language code, or 'auto' where that button is shown.
   */
  onChoose: (language: string) => void
}

function Choice({ title, languages, chosen, automatic, onChoose }: ChoiceProps) {
  // The lang attribute lets a screen reader pronounce each name in its own language. The automatic
  // button has none, as its label is in the language of the app.
  const option = (value: string, label: string, className?: string) => (
    <Button
      key={value}
      lang={value === 'auto' ? undefined : value}
      aria-pressed={value === chosen}
      variant={value === chosen ? 'primary' : 'secondary'}
      className={className}
      onClick={() => onChoose(value)}
    >
      {label}
    </Button>
  )
  return (
    <section>
      <h3 className="text-ink-soft mb-2 text-sm font-medium">{title}</h3>
      <div className="grid grid-cols-2 gap-2">
        {automatic && option('auto', automatic, 'col-span-full')}
        {languages.map((language) => option(language, LANGUAGE_NAMES[language]))}
      </div>
    </section>
  )
}
