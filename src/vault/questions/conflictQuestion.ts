import type { ChosenValue } from '../../dialogs/valueQuestion'
import { createQuestion } from '../../state/createQuestion'
import type { VaultConflict } from './vaultConflict'

/** By the key of the conflict. */
export type ConflictChoices = { readonly [key: string]: ChosenValue | undefined }

/** Without an answer they all wait until the next start. */
export const conflictQuestion = createQuestion<
  readonly VaultConflict[],
  ConflictChoices | undefined
>(undefined)
