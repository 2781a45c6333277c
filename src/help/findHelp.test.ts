/*
 * Checks findHelp against two small sections with the real German text table. The rows cover blank
 * queries, spelling variants, a hit in a section title alone and a word found nowhere. Only ids
 * are compared, so icons and content merely have to satisfy the type.
 */
import { Book } from 'lucide-react'
import { createElement } from 'react'
import { expect, it } from 'vitest'
import { de } from '../locales/de'
import { findHelp } from './findHelp'
import type { HelpSection } from './helpContent'

/**
 * The content is an empty paragraph because findHelp looks at title and searchText alone.
 */
const article = (id: string, title: string, searchText: string) => ({
  id,
  title,
  searchText,
  content: createElement('p'),
})

const SECTIONS: HelpSection[] = [
  {
    id: 'start',
    icon: Book,
    title: 'Erste Schritte',
    subsections: [article('start-demo', 'Üben', 'demodaten')],
  },
  {
    id: 'documents',
    icon: Book,
    title: 'Dokumente',
    subsections: [
      article('documents-icons', 'Zeichen einer Zeile', 'stift auge'),
      article('documents-batch', 'Mehrere auf einmal', 'auswählen löschen'),
    ],
  },
]

/**
 * An empty query keeps the sections in order and leaves articleIds undefined, which differs from
 * an empty list.
 */
const ALL = [
  ['start', undefined],
  ['documents', undefined],
]

// "LÖSCHEN" and "loeschen" must both reach "löschen", so case and the spelled-out umlaut may not
// matter. "Dokumente" stands in no article, only in the section title, and therefore brings both
// articles of that section. "Steuerberater" yields no section at all, not sections with empty
// lists.
it.each([
  ['', ALL],
  ['   ', ALL],
  ['LÖSCHEN', [['documents', ['documents-batch']]]],
  ['loeschen', [['documents', ['documents-batch']]]],
  ['Dokumente', [['documents', ['documents-icons', 'documents-batch']]]],
  ['Steuerberater', []],
])('finds "%s"', (query, expected) => {
  const hits = findHelp(SECTIONS, query, de.t)
  // Reduced to pairs of section id and article ids, so a failure shows the ids and not whole
  // sections with their React elements.
  expect(hits.map(({ section, articleIds }) => [section.id, articleIds])).toEqual(expected)
})
