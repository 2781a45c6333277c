/*
 * Shows a PhraseForm while `phraseQuestion` has a request, and nothing otherwise.
 */
import { PhraseForm } from './PhraseForm'
import { phraseQuestion } from './phrase'

export function PhraseDialog() {
  const request = phraseQuestion.use()
  return request && <PhraseForm {...request.question} answer={request.answer} />
}
