import { type KeyboardEvent, useEffect, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Dialog } from '../../ui/Dialog'
import { Kbd } from '../../ui/Kbd'
import { type ChosenValue, type ValueChoice, valueQuestion } from './valueQuestion'

const KEYS: { readonly [key: string]: ChosenValue | undefined } = { 1: 'own', 2: 'other' }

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
  const chosen = decided?.choices === choices ? decided.chosen : []
  const next = choices.findIndex((_, index) => !chosen[index])

  function choose(place: number, value: ChosenValue) {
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
          <Choice
            key={index}
            choice={choice}
            chosen={chosen[index]}
            isNext={index === next}
            onChoose={(value) => choose(index, value)}
          />
        ))}
      </div>
    </Dialog>
  )
}

type ChoiceProps = {
  choice: ValueChoice
  chosen: ChosenValue | undefined
  isNext: boolean
  onChoose: (value: ChosenValue) => void
}

function Choice({ choice, chosen, isNext, onChoose }: ChoiceProps) {
  const { t } = useI18n()
  const first = useRef<HTMLButtonElement>(null)
  useEffect(() => {
    if (isNext) first.current?.focus()
  }, [isNext])
  function chooseByKey(event: KeyboardEvent) {
    const value = KEYS[event.key]
    if (value) onChoose(value)
  }
  const values = [
    ['own', choice.own, t.whichValueYours],
    ['other', choice.other, choice.who],
  ] as const
  return (
    <fieldset className="min-w-0">
      <legend className="text-ink-soft mb-1 text-xs font-medium">{choice.label}</legend>
      <div className="grid grid-cols-2 gap-2">
        {values.map(([value, text, who], index) => (
          <button
            key={value}
            ref={index === 0 ? first : undefined}
            type="button"
            aria-pressed={chosen === value}
            onClick={() => onChoose(value)}
            onKeyDown={chooseByKey}
            className={cx(
              'hover:bg-quiet focus:border-accent flex min-w-0 items-start gap-2 rounded-md border p-3 text-left',
              chosen === value ? 'border-accent bg-accent-soft' : 'border-rule-strong',
            )}
          >
            <span className="min-w-0 flex-1">
              <span className="line-clamp-6 font-medium wrap-anywhere whitespace-pre-line">
                {text}
              </span>
              <span className="text-ink-soft text-xs">{who}</span>
            </span>
            {isNext && (
              <span aria-hidden className="coarse:hidden">
                <Kbd>{index + 1}</Kbd>
              </span>
            )}
          </button>
        ))}
      </div>
    </fieldset>
  )
}
