/*
 * Checks which language the notes come in: German reads the original, French its translation,
 * Dutch the English one, and without translations the original serves everyone.
 */
import { expect, test } from 'vitest'
import { readReleaseNotes } from './readReleaseNotes'

const translatedNotes = { en: '- New: A', fr: '- Nouveau : A' }

test.each([
  ['de', '– Neu: A'],
  ['fr', '– Nouveau : A'],
  ['nl', '– New: A'],
])('whoever reads %s gets "%s"', (language, expected) => {
  const notes = { releaseNotes: '## **Neu**\r\n- Neu: A', translatedNotes }
  expect(readReleaseNotes(notes, language).split('\n').at(-1)).toBe(expected)
  expect(readReleaseNotes({ releaseNotes: '- Neu: A' }, language)).toBe('– Neu: A')
})
