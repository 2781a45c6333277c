/*
 * Checks how the backdrop of the confirm dialog treats clicks: by their count in `detail`, where 2
 * is ignored and 1 answers false.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { ConfirmDialog } from './ConfirmDialog'
import { showConfirm } from './confirm'

afterEach(cleanup)

test('a double click on what asks leaves the question open, and a click beside it answers no', async () => {
  render(<ConfirmDialog />)
  const answer = showConfirm({ title: 'Verwerfen', message: 'ZH 1' })
  const question = await screen.findByRole('alertdialog')
  // Only the backdrop has both classes; the card has `inset-x-3` instead of `inset-0`.
  const beside = document.querySelector('.fixed.inset-0')
  if (!beside) throw new Error('there is nothing beside it')
  fireEvent.click(beside, { detail: 2 })
  expect(question.isConnected).toBe(true)
  fireEvent.click(beside, { detail: 1 })
  expect(await answer).toBe(false)
})
