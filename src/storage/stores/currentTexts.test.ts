/*
 * Checks the two forms of a history sentence: `summary` as it reads here, and `told` with marks
 * that can be turned into another language. The marked form is kept only if reading it back gives
 * exactly the summary, so most cases here provoke a mismatch and expect the summary alone.
 */
import { expect, test } from 'vitest'
import { loadLanguage } from '../../locales/loadLanguage'
import { tellMarked } from '../../locales/markedTexts'
import { writeCount } from '../../locales/writeCount'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { currentTexts, writeForAll } from './currentTexts'

/**
 * Returns a function because `writeForAll` runs it twice, and `currentTexts()` must be asked anew
 * in each run to give the marked texts once and the plain ones once.
 */
const exported = (nr: string) => () => {
  const t = currentTexts()
  return fillPlaceholders(t.auditPackageExported, {
    nr,
    pdfs: writeCount(t, 'auditPackagePdfs', 2),
    photos: writeCount(t, 'backupPhotos', 1),
    documents: fillPlaceholders(t.auditPackageDocuments, { n: '1/2' }),
  })
}

test('a sentence of the history is stored as it reads here, and told in any language', async () => {
  const { t } = await loadLanguage('en')
  // '¦' also separates the parts of a mark, so this number spoils the reading back and `told` is
  // dropped. '{n}' and '$&' must come through literally, neither filled in nor taken as a
  // replacement pattern.
  const { summary, told = '' } = writeForAll(exported('ARB-1 = {n} ¦ $&'))
  expect(summary).toMatch(/^Job-Paket exportiert \(ARB-1 = \{n\} ¦ \$&\): 2 PDFs, 1 Foto, 1\/2/)
  expect(told).toBe('')
  const usual = writeForAll(exported('ARB-1 = {n} $&'))
  expect(tellMarked(usual.told ?? '', t)).toBe(
    'Job package exported (ARB-1 = {n} $&): 2 PDFs, 1 photo, 1/2 attachment(s)',
  )
})

// In turn: both forms are equal, a typed mark would be read as a text, and upper case damages the
// mark itself.
test.each<[string, () => string]>([
  ['names no text of the application', () => 'ARB-1 → ARB-2'],
  ['holds what its user typed as a mark', () => `${currentTexts().auditCancelled}: ⟦auditEdited⟧`],
  ['has changed a text', () => currentTexts().auditCancelled.toUpperCase()],
])('a sentence that %s is told as it stands', (_, write) => {
  expect(writeForAll(write)).toEqual({ summary: write() })
})

test('a text of a later release, or one within another without end, is not told', () => {
  const t = currentTexts()
  expect(tellMarked('ARB-1 ⟦auditOfTomorrow⟧', t)).toBeUndefined()
  // Wraps the mark nine times into itself, deeper than `tellMarked` follows.
  const nested = Array.from({ length: 9 }).reduce<string>(
    (inner) => `⟦backupPhotos¦n=${inner}⟧`,
    '1',
  )
  expect(tellMarked(nested, t)).toBeUndefined()
})
