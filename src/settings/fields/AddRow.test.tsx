/*
 * Renders the row with `addsWhenLeft` and checks which ways of leaving the field hand its trimmed
 * text to `onAdd`, and that no text is handed over twice.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { AddRow } from './AddRow'

afterEach(cleanup)

test('a name that was typed and not added joins the list when its field is left, and only once', () => {
  const onAdd = vi.fn()
  render(<AddRow addsWhenLeft placeholder="Name" buttonLabel="Hinzufügen" onAdd={onAdd} />)
  const field = screen.getByLabelText('Name')
  const button = screen.getByRole('button')
  const type = (value: string) => fireEvent.change(field, { target: { value } })
  type(' Anna ')
  // The focus stays inside the row here, so only the click adds.
  fireEvent.blur(field, { relatedTarget: button })
  expect(onAdd).not.toHaveBeenCalled()
  fireEvent.click(button)
  type('Beat')
  fireEvent.blur(field)
  fireEvent.blur(field)
  expect(onAdd.mock.calls).toEqual([['Anna'], ['Beat']])
})
