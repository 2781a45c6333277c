import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { NumberField } from '../ui/NumberField'
import { showToast } from '../ui/toasts'
import { tellUnreadEntries } from './tellUnreadEntries'

vi.mock('../ui/toasts', () => ({ showToast: vi.fn() }))
afterEach(cleanup)

test('whoever leaves a job is told of a number that could not be read', () => {
  const { unmount } = render(
    <main ref={tellUnreadEntries}>
      <NumberField label="Rabatt" value={5} onChange={() => undefined} />
    </main>,
  )
  fireEvent.change(screen.getByLabelText('Rabatt'), { target: { value: '1o' } })
  unmount()
  const text = 'Nicht übernommen, da nicht lesbar: Rabatt «1o»'
  expect(showToast).toHaveBeenCalledWith({ text, tone: 'warning' })
})
