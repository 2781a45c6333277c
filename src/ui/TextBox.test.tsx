import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, test } from 'vitest'
import { TextField } from './TextField'

afterEach(cleanup)

function Plate() {
  const [plate, setPlate] = useState('')
  return (
    <>
      <TextField label="Plate" value={plate} onChange={(text) => setPlate(text.toUpperCase())} />
      <output>{plate}</output>
      <button type="button" onClick={() => setPlate('BE 7')}>
        Last
      </button>
    </>
  )
}

const typeOpen = (field: HTMLInputElement, value: string) =>
  fireEvent.input(field, { target: { value }, isComposing: true })

test('a word that a phone keyboard holds open is written in capitals once it is done', () => {
  render(<Plate />)
  const field = screen.getByLabelText<HTMLInputElement>('Plate')
  fireEvent.compositionStart(field)
  for (const value of ['z', 'zh']) {
    typeOpen(field, value)
    expect(field.value).toBe(value)
  }
  expect(screen.getByRole('status').textContent).toBe('ZH')
  fireEvent.compositionEnd(field)
  expect(field.value).toBe('ZH')
})

test('what is picked takes the place of a word that is still open', () => {
  render(<Plate />)
  const field = screen.getByLabelText<HTMLInputElement>('Plate')
  typeOpen(field, 'zh')
  fireEvent.click(screen.getByRole('button'))
  expect(field.value).toBe('BE 7')
})
