import { render, screen } from '@testing-library/react'
import { expect, it } from 'vitest'
import { de } from '../locales/de'
import { writeSection } from './articleTexts'
import { findHelp } from './findHelp'
import { buildHelpContent } from './helpContent'

const SECTIONS = buildHelpContent({
  documents: writeSection({
    title: 'Dokumente',
    articles: {
      'documents-icons': { title: 'Zeichen einer Zeile', search: 'stift auge', content: [] },
      'documents-batch': { title: 'Mehrere auf einmal', search: 'auswählen löschen', content: [] },
    },
  }),
  start: writeSection({
    title: 'Erste Schritte',
    articles: {
      'start-demo': {
        title: 'Üben',
        search: 'demodaten',
        content: [{ text: 'Siehe «{section:documents}», «{article:documents-icons}».' }],
      },
    },
  }),
})

it.each([
  [
    '',
    [
      ['start', undefined],
      ['documents', undefined],
    ],
  ],
  [
    '   ',
    [
      ['start', undefined],
      ['documents', undefined],
    ],
  ],
  ['LÖSCHEN', [['documents', ['documents-batch']]]],
  ['loeschen', [['documents', ['documents-batch']]]],
  ['Dokumente', [['documents', ['documents-icons', 'documents-batch']]]],
  ['Steuerberater', []],
])('finds "%s"', (query, expected) => {
  const hits = findHelp(SECTIONS, query, de.t)
  expect(hits.map(({ section, articleIds }) => [section.id, articleIds])).toEqual(expected)
})

it('names others by their titles', () => {
  render(SECTIONS[0]?.subsections[0]?.content)
  expect(screen.getByText('Siehe «Dokumente», «Zeichen einer Zeile».')).toBeTruthy()
})
