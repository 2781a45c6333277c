/*
 * Checks that Germany's first steps show the AW rate of 135 EUR; the hourly rate is 150, so that a
 * mix-up of the two would fail.
 */
import { cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { changeRegion } from '../storage/stores/changeRegion'
import { editSettings } from '../storage/stores/settings'
import { FirstSteps } from './FirstSteps'

afterEach(cleanup)

test('names the rate that the first estimate will count with', () => {
  editSettings((now) => ({ ...changeRegion(now, 'DE'), hourlyRate: 150, bvatAwRate: 135 }))
  render(<FirstSteps />)
  expect(screen.getByRole('button', { name: /^AW-Ansatz/ }).textContent).toContain('135 EUR')
})
