/*
 * Opens the dialog for a Dutch reader and expects the English privacy text, then the imprint
 * without a publisher.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, it } from 'vitest'
import { LocaleProvider } from '../../locales/LocaleProvider'
import { LegalModal } from './LegalModal'
import { legalTarget } from './legalTarget'

it('opens at the text that was asked for, in English for whoever has no own one', () => {
  // Has to come before render, because LegalModal reads the target once, when it mounts.
  legalTarget.open('datenschutz')
  render(
    <LocaleProvider locale="nl">
      <LegalModal />
    </LocaleProvider>,
  )
  expect(screen.getByText(/photos stay on your device/)).toBeTruthy()
  // The first tab is the imprint.
  fireEvent.click(screen.getAllByRole('tab')[0] as HTMLElement)
  // Nothing is invented where nobody has named the publisher.
  expect(screen.getByText(/No publisher has been entered/)).toBeTruthy()
})
