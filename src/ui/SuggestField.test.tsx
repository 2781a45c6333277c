import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, test } from 'vitest'
import { SuggestField } from './SuggestField'

afterEach(cleanup)

const KNOWN = [
  { key: 1, label: 'Garage Hofer', town: 'Zürich' },
  { key: 2, label: 'Hofmann AG', town: 'Bern' },
]

/** As an address that a picked name fills in, and a typed one empties. */
function Sample() {
  const [address, setAddress] = useState({ name: '', town: '' })
  return (
    <>
      <SuggestField
        label="Firma"
        value={address.name}
        onChange={(name) => setAddress({ name, town: '' })}
        suggestions={KNOWN}
        onPick={({ label, town }) => setAddress({ name: label, town })}
      />
      <output>{address.town}</output>
    </>
  )
}

async function search(text: string) {
  render(<Sample />)
  const field = screen.getByLabelText<HTMLInputElement>('Firma')
  fireEvent.mouseDown(field)
  fireEvent.click(field)
  fireEvent.change(field, { target: { value: text } })
  await waitFor(() => expect(screen.queryAllByRole('option').length).toBeGreaterThan(0))
  return field
}

const town = () => screen.getByRole('status').textContent

test('what is picked fills in more than its name', async () => {
  const field = await search('garage')
  fireEvent.click(screen.getByRole('option'))
  await waitFor(() => expect(town()).toBe('Zürich'))
  expect(field.value).toBe('Garage Hofer')
})

test.each([
  { text: 'garage', takes: 'Zürich' },
  { text: 'hof', takes: '' },
])('Enter never sends a form with hits for "$text" on screen', async ({ text, takes }) => {
  const field = await search(text)
  const isSent = () => fireEvent.keyDown(field, { key: 'Enter' })
  expect(isSent()).toBe(false)
  await waitFor(() => expect(screen.queryByRole('option')).toBeNull())
  expect(town()).toBe(takes)
  expect(isSent()).toBe(true)
})

test('Escape closes the list, and never takes what was typed', async () => {
  const field = await search('hof')
  for (let press = 0; press < 3; press++) {
    fireEvent.keyDown(field, { key: 'Escape' })
    await waitFor(() => expect(screen.queryByRole('option')).toBeNull())
  }
  expect(field.value).toBe('hof')
})
