import { createQuestion } from '../state/createQuestion'

/** Two people have changed the same thing, each to something else. */
export type ValueChoice = {
  /** What it is, in the words of the screen. */
  label: string
  own: string
  other: string
  /** From where the other value comes. */
  who: string
}

export type ChosenValue = 'own' | 'other'

export const valueQuestion = createQuestion<
  readonly ValueChoice[],
  readonly ChosenValue[] | undefined
>(undefined)

/** One answer for each choice, in their order; none when the user breaks off. */
export const askWhichValues = valueQuestion.ask
