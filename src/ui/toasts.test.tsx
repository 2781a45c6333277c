import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Toasts } from './Toasts'
import { showToast } from './toasts'

test('what is told before the messages have their place on the page is not lost', async () => {
  showToast({ text: 'wird gespeichert', isPassing: true })
  showToast({ text: 'Speicher voll', tone: 'error' })
  render(<Toasts />)
  // Screen readers get it once more.
  expect(await screen.findAllByText('Speicher voll')).not.toHaveLength(0)
  expect(screen.queryAllByText('wird gespeichert')).toHaveLength(0)
})
