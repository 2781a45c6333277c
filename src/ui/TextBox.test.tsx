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
    </>
  )
}

test('a word that a phone keyboard holds open is written in capitals once it is done', () => {
  render(<Plate />)
  const field = screen.getByLabelText<HTMLInputElement>('Plate')
  fireEvent.compositionStart(field)
  for (const value of ['z', 'zh']) {
    fireEvent.input(field, { target: { value }, isComposing: true })
    expect(field.value).toBe(value)
  }
  expect(screen.getByRole('status').textContent).toBe('ZH')
  fireEvent.compositionEnd(field)
  expect(field.value).toBe('ZH')
})
