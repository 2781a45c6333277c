import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, test } from 'vitest'
import { SuggestField } from './SuggestField'

afterEach(cleanup)

const GARAGE = { key: 1, label: 'Garage Hofer', town: 'Zürich' }

/** As an address that a picked name fills in, and a typed one empties. */
function Sample() {
  const [address, setAddress] = useState({ name: '', town: '' })
  return (
    <>
      <SuggestField
        label="Firma"
        value={address.name}
        onChange={(name) => setAddress({ name, town: '' })}
        suggestions={[GARAGE]}
        onPick={({ label, town }) => setAddress({ name: label, town })}
      />
      <output>{address.town}</output>
    </>
  )
}

test('what is picked fills in more than its name', async () => {
  render(<Sample />)
  const field = screen.getByLabelText<HTMLInputElement>('Firma')
  fireEvent.mouseDown(field)
  fireEvent.click(field)
  fireEvent.change(field, { target: { value: 'hof' } })
  fireEvent.click(await screen.findByRole('option'))
  await waitFor(() => expect(screen.getByRole('status').textContent).toBe('Zürich'))
  expect(field.value).toBe('Garage Hofer')
})
