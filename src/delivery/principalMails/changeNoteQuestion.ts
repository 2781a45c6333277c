import { createQuestion } from '../../app/state/createQuestion'

/** What was changed in a job, for its principal. Nothing when the user gave up. */
export const changeNoteQuestion = createQuestion<{ reportNumber: string }, string | undefined>(
  undefined,
)
