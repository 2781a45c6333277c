/*
 * Goes through the choices of one `valueQuestion` and answers with all of them at once. Each
 * decision is kept in `decided` until none is open; the last one calls `answer` instead of
 * storing. Breaking off answers undefined, and the decisions made so far are dropped.
 */
import { useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { ValueButtons } from './ValueButtons'
import { type ChosenValue, type ValueChoice, valueQuestion } from './valueQuestion'

type Decided = {
  /** Another question may take the place of this one. */
  choices: readonly ValueChoice[]
  chosen: readonly (ChosenValue | undefined)[]
}

/** Each click or key decides one value; the last one answers. */
export function ValueQuestionDialog() {
  const { t } = useI18n()
  const request = valueQuestion.use()
  const [decided, setDecided] = useState<Decided>()
  if (!request) return null
  const { question: choices, answer } = request
  // Compared by identity: decisions made for another list of choices count as none, without an
  // effect to reset the state.
  const chosen = decided?.choices === choices ? decided.chosen : []
  // The first open place, not the one after the last click. If places 0 and 2 of 3 are decided, it
  // is 1.
  const next = choices.findIndex((_, index) => !chosen[index])

  function choose(place: number, value: ChosenValue) {
    // Builds the full length from `choices`, since `chosen` starts as an empty array. Choosing
    // 'other' at place 1 of 3 first gives [undefined, 'other', undefined]. A place that was
    // already decided is overwritten.
    const now = choices.map((_, index) => (index === place ? value : chosen[index]))
    if (now.every((one) => one !== undefined)) answer(now)
    else setDecided({ choices, chosen: now })
  }

  const breakOff = () => answer(undefined)
  return (
    <Dialog
      size="sm"
      title={t.whichValueTitle}
      onClose={breakOff}
      footer={<Button onClick={breakOff}>{t.abbrechen}</Button>}
    >
      <p className="text-ink-soft">{t.whichValueHint}</p>
      <div className="mt-4 grid gap-4">
        {choices.map((choice, index) => (
          <ValueButtons
            key={index}
            {...choice}
            ownWho={t.whichValueYours}
            otherWho={choice.who}
            chosen={chosen[index]}
            isNext={index === next}
            onChoose={(value) => choose(index, value)}
          />
        ))}
      </div>
    </Dialog>
  )
}
