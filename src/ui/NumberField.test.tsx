/*
 * Types into a `NumberField` whose value is held by a small parent component, and compares three
 * things: the number the parent has stored, the text in the field and the message shown. Most
 * expectations come in pairs, before and after blur, because the text is left alone while typing
 * and is tidied or faulted only on leaving the field.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, test } from 'vitest'
import { NumberField } from './NumberField'
import { RegionContext } from './region'

afterEach(cleanup)

type Props = {
  start?: number
  region?: string
  decimals?: number
  min?: number
  max?: number
  beyondMax?: 'cut'
  emptyIsZero?: boolean
}

/**
 * Written by `Sample` on each render, so that a test can read the parent's state from outside.
 */
let stored: number | undefined

/**
 * `emptyIsZero` imitates a parent that turns an emptied field into 0 and hands that back as the
 * value.
 */
function Sample({ start, region = 'DE', emptyIsZero, ...rules }: Props) {
  const [value, setValue] = useState<number | undefined>(start)
  stored = value
  return (
    <RegionContext value={region}>
      <NumberField
        label="Betrag"
        value={value}
        onChange={(next) => setValue(emptyIsZero ? (next ?? 0) : next)}
        {...rules}
      />
      <button type="button" onClick={() => setValue(99)}>
        anderer Auftrag
      </button>
    </RegionContext>
  )
}

const field = () => screen.getByLabelText<HTMLInputElement>('Betrag')

/** One event a key, as the keyboard sends them. */
function type(text: string) {
  // Emptying comes first, as a user would clear the former number; the parent hears of this state
  // too.
  fireEvent.change(field(), { target: { value: '' } })
  for (let end = 1; end <= text.length; end++) {
    fireEvent.change(field(), { target: { value: text.slice(0, end) } })
    // The text must stay exactly as typed after each key, even when the number handed back would
    // be written differently.
    expect(field().value).toBe(text.slice(0, end))
  }
}

// Grouping dots are dropped on blur, and "12,5" turns into "12.5" for CH. In the last row clearing
// stores 0, which must not get into the text: typing 7 ends as "7".
test.each([
  { text: '12,5', number: 12.5, shown: '12,5' },
  { text: '1.234,50', number: 1234.5, shown: '1234,5' },
  { text: '12,5', number: 12.5, shown: '12.5', region: 'CH' },
  { text: '7', number: 7, shown: '7', emptyIsZero: true, start: 5 },
])('$text counts as $number and is shown as $shown', ({ text, number, shown, ...props }) => {
  render(<Sample {...props} />)
  type(text)
  expect(stored).toBe(number)
  fireEvent.blur(field())
  expect(field().value).toBe(shown)
})

test.each([
  { why: 'no number', text: '12a', says: 'Zahl, zum Beispiel 12,5' },
  { why: 'no number of the range', text: '1o', min: 0, max: 100, says: 'Zahl zwischen 0 und 100' },
  {
    why: 'thousands that would turn into three decimals',
    text: '1.234',
    says: 'Höchstens 2 Nachkommastellen',
  },
  { why: 'more than allowed', text: '250', max: 100, says: 'Höchstens 100' },
  {
    why: 'a fraction where pieces are counted',
    text: '2,5',
    decimals: 0,
    says: 'Ganze Zahl ohne Nachkommastellen',
  },
])('keeps the former number for $why and says so', ({ text, why, says, ...rules }) => {
  render(<Sample start={3} {...rules} />)
  type(text)
  // The former number is the one from before the typing: "12a" passes through 1 and 12, yet 3 is
  // stored again.
  expect(stored).toBe(3)
  expect(field().getAttribute('aria-invalid')).toBeNull()
  fireEvent.blur(field())
  expect(field().value).toBe(text)
  expect(field().getAttribute('aria-invalid')).toBe('true')
  screen.getByText(says)
})

test('a number that is cut says why, also after the field is left', () => {
  render(<Sample start={145} max={200} beyondMax="cut" />)
  type('250')
  // The stored number is cut at once, while the field goes on showing "250" until blur.
  expect(stored).toBe(200)
  fireEvent.blur(field())
  expect(field().value).toBe('200')
  screen.getByText('Höchstens 200')
  type('180')
  expect(screen.queryByText('Höchstens 200')).toBeNull()
})

test('a number from outside replaces the text that was being typed', () => {
  render(<Sample start={3} />)
  type('12,')
  // `fireEvent.click` doesn't blur the field, so the new value alone must replace the unfinished
  // "12,".
  fireEvent.click(screen.getByText('anderer Auftrag'))
  expect(field().value).toBe('99')
})
