import { StrictMode, useEffect, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { DOCUMENT_SAMPLES } from '../documents/samples/documentSamples'
import type { UiLanguage } from '../engine/types'
import { LANGUAGE_NAMES } from '../locales/languages'
import { loadLanguage } from '../locales/loadLanguage'
import '../styles.css'
import { Select } from '../ui/Select'

const SAMPLES = Object.entries(DOCUMENT_SAMPLES).map(([value, { label }]) => ({ value, label }))
const LANGUAGES = (Object.keys(LANGUAGE_NAMES) as UiLanguage[]).map((value) => ({
  value,
  label: LANGUAGE_NAMES[value],
}))

/** Every document from sample records. The address keeps which: `documents.html#letter`. */
function DocumentGallery() {
  const [name, setName] = useState(location.hash.slice(1))
  const [locale, setLocale] = useState<UiLanguage>('de')
  const [html, setHtml] = useState('')
  const shown = Object.hasOwn(DOCUMENT_SAMPLES, name) ? name : 'pieces'
  useEffect(() => {
    void loadLanguage(locale).then((tables) =>
      setHtml(DOCUMENT_SAMPLES[shown]?.render({ ...tables, locale }) ?? ''),
    )
  }, [shown, locale])
  const open = (next: string) => {
    location.hash = next
    setName(next)
  }
  return (
    <div className="flex h-dvh flex-col">
      <header className="bg-sheet flex gap-4 p-4">
        <Select label="Dokument" value={shown} onChange={open} options={SAMPLES} />
        <Select label="Sprache" value={locale} onChange={setLocale} options={LANGUAGES} />
      </header>
      <iframe title="Dokument" className="grow" sandbox="" srcDoc={html} />
    </div>
  )
}

const root = document.getElementById('root')
if (root) {
  createRoot(root).render(
    <StrictMode>
      <DocumentGallery />
    </StrictMode>,
  )
}
