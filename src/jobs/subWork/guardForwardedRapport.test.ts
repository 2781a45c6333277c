/*
 * Checks that a report nobody has taken over passes without a dialog, and that a forwarded one
 * returns the user's answer.
 */
import { expect, test, vi } from 'vitest'
import * as confirm from '../../dialogs/confirm'
import { guardForwardedRapport } from './guardForwardedRapport'

test('only a report that another workshop has taken over asks first', async () => {
  const showConfirm = vi.spyOn(confirm, 'showConfirm').mockResolvedValue(false)
  expect(await guardForwardedRapport({ id: 'a', subJobOrigin: {} })).toBe(true)
  expect(showConfirm).not.toHaveBeenCalled()

  // In a plain replacement string `$&` would insert the matched placeholder, so this name shows
  // that it arrives literally.
  const subJobOrigin = { forwardedTo: { subCompany: 'Dellen $& Söhne' } }
  expect(await guardForwardedRapport({ id: 'a', subJobOrigin })).toBe(false)
  const message = expect.stringContaining('an Dellen $& Söhne weitergegeben')
  expect(showConfirm).toHaveBeenCalledWith(expect.objectContaining({ message }))
})
