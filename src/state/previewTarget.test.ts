import { expect, test, vi } from 'vitest'
import { leadToPreview, previewScreen } from './previewTarget'

test('a dialog closes once its paper stands, and also where that cannot be shown', async () => {
  const steps: string[] = []
  previewScreen.attach(async () => steps.push('loaded'))
  const close = vi.fn(() => void steps.push('closed'))
  await leadToPreview(async () => steps.push('shown'), close)
  expect(steps).toEqual(['loaded', 'shown', 'closed'])
  const failing = leadToPreview(() => Promise.reject(new Error('unreadable')), close)
  await expect(failing).rejects.toThrow('unreadable')
  expect(close).toHaveBeenCalledTimes(2)
  previewScreen.attach(null)
})
