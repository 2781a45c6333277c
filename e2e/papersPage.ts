/*
 * Runs inside the page and puts `window.papers` there, through which a test gets the samples as
 * HTML, each named after sample and language.
 */
import { JOB_SAMPLES } from '../src/documents/samples/jobSamples'
import { TARIFF_SAMPLES } from '../src/documents/samples/tariffSamples'
import { LANGUAGES } from '../src/locales/languages'
import { loadLanguage } from '../src/locales/loadLanguage'

const { hail, bvat, upex } = { ...JOB_SAMPLES, ...TARIFF_SAMPLES }

/** The reports with the most columns, in each language. */
async function renderWide() {
  const papers: { name: string; html: string }[] = []
  for (const locale of LANGUAGES) {
    const texts = { ...(await loadLanguage(locale)), locale }
    for (const [name, sample] of Object.entries({ hail, bvat, upex })) {
      // A missing sample becomes an empty page, where the measuring test finds no table and fails.
      papers.push({ name: `${name} ${locale}`, html: sample?.render(texts) ?? '' })
    }
  }
  return papers
}

export const papers = { renderWide }

declare global {
  interface Window {
    papers: typeof papers
  }
}

window.papers = papers
