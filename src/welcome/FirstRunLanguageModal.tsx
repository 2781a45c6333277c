import { useEffect } from 'react'
import type { UiLanguage } from '../engine/types'
import { CHOOSE_LANGUAGE } from '../locales/chooseLanguage'
import { LANGUAGE_NAMES, LANGUAGES } from '../locales/languages'
import { loadLanguage } from '../locales/loadLanguage'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { endLanguageQuestion } from './firstQuestions'
import { chooseFirstLanguage } from './firstSettings'

const QUESTION = LANGUAGES.map((language) => CHOOSE_LANGUAGE[language]).join('  ·  ')

/** Stands before anything else can be used. */
export function FirstRunLanguageModal() {
  // It follows at once.
  useEffect(() => void import('./WelcomeModal').catch(() => undefined), [])
  async function choose(language: UiLanguage) {
    // The welcome follows in it.
    await loadLanguage(language)
    chooseFirstLanguage(language)
    endLanguageQuestion()
  }

  return (
    <Dialog title="Zelvano" size="sm">
      <p className="text-ink-soft mb-4 text-sm">{QUESTION}</p>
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
