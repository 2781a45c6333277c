/*
 * Puts the fixed phrase into the translated prompt, so only the words around it differ by
 * language.
 */
import type { TextTable } from '../../../locales/types'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'

/** The same in every language. */
export const RESET_ALL_DATA_PHRASE = 'DELETE ALL DATA'

export const promptForPhrase = (t: TextTable) =>
  fillPlaceholders(t.resetDataConfirmPrompt, { phrase: RESET_ALL_DATA_PHRASE })
