import { createQuestion } from '../../app/state/createQuestion'

/** Answers whether a working mail account was stored. */
export const mailSetupQuestion = createQuestion<{ isMailWaiting: boolean }, boolean>(false)
