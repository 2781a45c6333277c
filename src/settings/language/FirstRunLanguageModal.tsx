/*
 * Asks for the language on first use, with the question in all languages at once, since none is
 * known yet. A choice loads the texts of that language, stores it through chooseFirstLanguage,
 * which also closes the dialog, and may end in a toast about the documents. The dialog gets no
 * onClose, so choosing is the way out.
 */
import type { UiLanguage } from '../../engine/types'
import { LANGUAGE_NAMES, LANGUAGES } from '../../locales/languages'
import { loadLanguage } from '../../locales/loadLanguage'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { useRead } from '../../utils/useRead'
import { chooseFirstLanguage } from './askLanguage'
import { languageTarget } from './languageTargets'

/** Stands before anything else can be used. */
export function FirstRunLanguageModal() {
  const question = useQuestionInAllLanguages()

  async function choose(language: UiLanguage) {
    // Loaded before anything is stored: the toast has to speak the chosen language, and if loading
    // fails the question stays open.
    const { t } = await loadLanguage(language)
    const documentLanguage = chooseFirstLanguage(language)
    // Documents follow the chosen language, so there is nothing to point out.
    if (!documentLanguage) return
    showToast({
      text: fillPlaceholders(t.docLangFirstRunHint, { sprache: LANGUAGE_NAMES[documentLanguage] }),
      action: { label: t.docLangTitle, onClick: () => languageTarget.open(true) },
    })
  }

  return (
    <Dialog title="Zelvano" size="sm">
      <p className="text-ink-soft mb-4 min-h-20 text-sm sm:min-h-15">{question}</p>
      <div className="grid gap-2">
        {LANGUAGES.map((language) => (
          <Button key={language} lang={language} size="lg" onClick={() => void choose(language)}>
            {LANGUAGE_NAMES[language]}
          </Button>
        ))}
      </div>
    </Dialog>
  )
}

function useQuestionInAllLanguages() {
  // Until all tables are read the question is empty; the paragraph's minimum height keeps the
  // buttons from jumping.
  const [tables = []] = useRead(() => Promise.all(LANGUAGES.map(loadLanguage)))
  return tables.map(({ t }) => t.firstRunChooseLanguage).join('  ·  ')
}
