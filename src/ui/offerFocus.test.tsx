import { expect, test, vi } from 'vitest'
import { offerFocus } from './offerFocus'

test('a dialog that is awaited and has nothing to ask only delays the focus', async () => {
  document.body.innerHTML = '<input id="first"><i data-dialog-loading></i>'
  const field = document.getElementById('first')
  offerFocus(field)
  expect(document.activeElement).not.toBe(field)
  document.querySelector('i')?.remove()
  await vi.waitFor(() => expect(document.activeElement).toBe(field))
})
