import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, test } from 'vitest'
import { DateField } from './DateField'
import { DaySignContext } from './region'

afterEach(cleanup)

let stored: string | undefined

function Sample({ sign = '.' }: { sign?: string }) {
  const [day, setDay] = useState<string | undefined>('2026-12-22')
  stored = day
  return (
    <DaySignContext value={sign}>
      <DateField label="Datum" value={day} onChange={setDay} />
    </DaySignContext>
  )
}

const field = () => screen.getByLabelText<HTMLInputElement>('Datum')
const type = (text: string) => fireEvent.change(field(), { target: { value: text } })

test.each([
  { typed: '1.2.2027', day: '2027-02-01', shown: '01.02.2027' },
  { typed: '1/2/27', day: '2027-02-01', shown: '01/02/2027', sign: '/' },
  { typed: '1.2.27', day: '2027-02-01', shown: '01-02-2027', sign: '-' },
  { typed: '29.02.2028', day: '2028-02-29', shown: '29.02.2028' },
  { typed: '5.6.71', day: '1971-06-05', shown: '05.06.1971' },
  { typed: '', day: undefined, shown: '' },
])('$typed becomes $day', ({ typed, day, shown, sign }) => {
  render(<Sample sign={sign} />)
  type(typed)
  fireEvent.blur(field())
  expect(stored).toBe(day)
  expect(field().value).toBe(shown)
})

test.each(['31.02.2025', '29.02.2027', '12.13.2026', '12.08.0206', 'morgen'])(
  '%s is framed red and the former day stays',
  (typed) => {
    render(<Sample />)
    type(typed)
    fireEvent.keyDown(field(), { key: 'Enter' })
    expect(field().getAttribute('aria-invalid')).toBe('true')
    expect(field().value).toBe(typed)
    expect(stored).toBe('2026-12-22')
  },
)

test('a mistyped day gives back the one from before, not one that came up on the way', () => {
  render(<Sample />)
  type('3.11.2026')
  expect(stored).toBe('2026-11-03')
  type('31.11.2026')
  expect(stored).toBe('2026-12-22')
})

test('a whole date counts before the field is left', () => {
  render(<Sample />)
  type('24.12.2026')
  expect(stored).toBe('2026-12-24')
})
