/*
 * Draws a right-aligned text box for a number. `useNumberText` stands between the two: it turns
 * typed text into calls of `onChange` and gives back the text to show, along with a problem or
 * warning to word in the user's language. Each change of the text goes to `change`, while blur and
 * Enter call `settle`, which ends the typing.
 */
import type { ComponentProps } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { type FieldProps, inField } from './Field'
import { type NumberRules, writeDecimalSign } from './numberText'
import { useRegion } from './region'
import { type BoxLook, TextBox } from './TextBox'
import { Unit } from './TextField'
import { useNumberText } from './useNumberText'

type Props = FieldProps &
  Omit<
    ComponentProps<'input'>,
    'value' | 'onChange' | 'size' | 'className' | 'min' | 'max' | 'type' | 'step'
  > & {
    value: number | undefined
    /** Called with every readable state of the text; `undefined` when the field is emptied. */
    onChange: (value: number | undefined) => void
    min?: number
    max?: number
    /**
     * With "cut" and a `max` of 200, a typed 250 is stored as 200 with a warning; without it, the
     * former number is kept and a problem shown.
     */
    beyondMax?: NumberRules['beyondMax']
    /** Called in place of `onChange` when a text that can't be read gives the former number back. */
    onFallBack?: (before: number | undefined) => void
    /** Most decimals; 0 for counts. */
    decimals?: number
    /** Always writes all decimals, as for money. */
    fixed?: boolean
    look?: BoxLook
    unit?: string
  }

export function NumberField({
  label,
  hint,
  error,
  hideLabel,
  required,
  className,
  value,
  onChange,
  min,
  max,
  beyondMax,
  onFallBack,
  decimals = 2,
  fixed = false,
  unit,
  ...input
}: Props) {
  const region = useRegion()
  const { t } = useI18n()
  const rules = { region, min, max, beyondMax, decimals }
  const number = useNumberText({ ...rules, value, onChange, onFallBack, fixed })
  // An error from the caller goes before the one found in the text; an empty string counts as
  // none.
  const problem = error || number.problem?.(t)
  const warning = number.warning?.(t)
  // `look` isn't taken out of `input`, so it reaches the box as well as deciding here about the
  // field around it.
  const isTile = input.look === 'tile'
  return inField(
    { label, hint, error: problem, warning, hideLabel, required, className, isTile },
    <TextBox
      align="right"
      {...input}
      placeholder={input.placeholder && writeDecimalSign(input.placeholder, region)}
      type="text"
      inputMode={decimals === 0 ? 'numeric' : 'decimal'}
      value={number.text}
      isInvalid={Boolean(problem)}
      remark={label === undefined && (problem || warning)}
      data-unreadable={number.isUnreadable || undefined}
      onChange={(event) => number.change(event.target.value)}
      onBlur={(event) => {
        // Settled first, so that the caller's own handler runs after the typing has ended.
        number.settle()
        input.onBlur?.(event)
      }}
      onKeyDown={(event) => {
        // Enter leaves the focus where it is, so no blur would settle the text before the caller
        // acts on the key.
        if (event.key === 'Enter') number.settle()
        input.onKeyDown?.(event)
      }}
      after={unit && <Unit text={unit} />}
      className={label === undefined ? className : undefined}
    />,
  )
}
