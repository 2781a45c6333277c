import { createQuestion } from '../state/createQuestion'

export type PhraseOptions = {
  title: string
  message: string
  confirmLabel: string
  /** Only who types it exactly says yes. */
  phrase: string
}

export const phraseQuestion = createQuestion<PhraseOptions, boolean>(false)

/** For what can't be taken back: `if (!(await askForPhrase({...}))) return` */
export const askForPhrase = phraseQuestion.ask
