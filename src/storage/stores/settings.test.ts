/*
 * Checks that secrets reach the settings in memory but not the stored text, whichever change is
 * stored later.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { editSettings, SETTINGS_STORAGE_KEY, storeSettings, useSettings } from './settings'

afterEach(() => vi.unstubAllGlobals())

test('the secrets stay in memory', () => {
  const stored = new Map<string, string>()
  // There is no `getItem`, so reading fails, counts as nothing stored, and the change is made on
  // the default settings. That is where region 'CH' comes from.
  vi.stubGlobal('localStorage', {
    setItem: (key: string, value: string) => stored.set(key, value),
  })
  editSettings((now) => ({ ...now, smtpPass: 'a', imapPass: 'b', docScanApiKey: 'c' }))
  expect(stored.size).toBe(0)
  expect(storeSettings((now) => ({ ...now, company: 'Garage', smtpUser: 'me' }))).toBe(true)

  const text = stored.get(SETTINGS_STORAGE_KEY) ?? ''
  expect(JSON.parse(text)).toMatchObject({ company: 'Garage', smtpUser: 'me', region: 'CH' })
  expect(text).not.toMatch(/smtpPass|imapPass|docScanApiKey/)
  expect(useSettings.getState().smtpPass).toBe('a')
})
