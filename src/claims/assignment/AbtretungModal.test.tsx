import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { AbtretungModal } from './AbtretungModal'
import { assignmentTarget } from './assignmentTarget'

/** It draws on a canvas, which only a browser has. */
vi.mock('signature_pad', () => ({
  default: class {
    on() {}
    off() {}
    clear() {}
    addEventListener() {}
  },
}))

afterEach(() => {
  cleanup()
  assignmentTarget.close()
})

test('what is changed after the customer has signed needs his signature again', () => {
  assignmentTarget.open({ job: { id: 'a' } })
  render(<AbtretungModal />)
  fireEvent.click(screen.getByRole('radio', { name: 'Name eingeben' }))
  const signature = screen.getByRole('textbox', { name: 'Name eingeben' })
  fireEvent.change(signature, { target: { value: 'Anna' } })
  expect(signature).toHaveProperty('value', 'Anna')

  fireEvent.change(screen.getByLabelText('Schaden-Nr.'), { target: { value: 'S-2' } })
  expect(signature).toHaveProperty('value', '')
})
