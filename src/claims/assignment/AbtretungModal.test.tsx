/*
 * Checks two rules of the signing dialog: a later change of the form empties the signature, and
 * the declaration follows the document language while the workshop's fields follow that of the
 * screens. Both tests fill the shared target before they render, as the dialog shows nothing
 * without one.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { loadLanguage } from '../../locales/loadLanguage'
import { useSettings } from '../../storage/stores/settings'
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

// The target lives outside React, so unmounting alone would leave its job open for the next test.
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

test('what the customer signs is in the language of his papers, not in that of the screens', async () => {
  useSettings.setState({ language: 'de', documentLanguage: 'fr' })
  const { t } = await loadLanguage('fr')
  assignmentTarget.open({ job: { id: 'a' } })
  render(<AbtretungModal />)
  screen.getByText(t.abtretungConsentPara1)
  screen.getByRole('radio', { name: t.nameEingeben })
  screen.getByLabelText('Schaden-Nr.')
  // With true the initial state replaces the current one instead of being merged into it, so
  // neither language carries over.
  useSettings.setState(useSettings.getInitialState(), true)
})
