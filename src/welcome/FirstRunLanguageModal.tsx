import type { UiLanguage } from '../engine/types'
import { LANGUAGE_NAMES, LANGUAGES } from '../locales/languages'
import { loadLanguage } from '../locales/loadLanguage'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { useRead } from '../utils/useRead'
import { endLanguageQuestion } from './firstQuestions'
import { chooseFirstLanguage } from './firstSettings'

/** Stands before anything else can be used. */
export function FirstRunLanguageModal() {
  const question = useQuestionInAllLanguages()

  async function choose(language: UiLanguage) {
    // The welcome follows in it.
    await loadLanguage(language)
    chooseFirstLanguage(language)
    endLanguageQuestion()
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
  const [tables = []] = useRead(() => Promise.all(LANGUAGES.map(loadLanguage)))
  return tables.map(({ t }) => t.firstRunChooseLanguage).join('  ·  ')
}
