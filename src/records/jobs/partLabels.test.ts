/*
 * Checks that stored part labels are translated for print while free text passes through
 * unchanged.
 */
import { expect, test } from 'vitest'
import { UI_TEXTS } from '../../locales/uiTexts'
import { translateDemontageParts, translateTeileLabel } from './partLabels'

const { de, fr } = UI_TEXTS

test('parts print in the language of the document, and typed ones as typed', () => {
  // A sided label is the part, a space and the side; both halves must be translated.
  const left = `${de.partMirror} ${de.partSideLeft}`
  expect(translateTeileLabel(left, fr)).toBe(`${fr.partMirror} ${fr.partSideLeft}`)
  expect(translateTeileLabel('Spoiler <GTI>', fr)).toBe('Spoiler <GTI>')

  // The empty line vanishes instead of leaving a stray comma.
  const parts = translateDemontageParts(`${de.demontagePartAntenna}\n\nSpoiler`, fr)
  expect(parts).toBe(`${fr.demontagePartAntenna}, Spoiler`)
})
