import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { editSettings, storeSettings, useSettings } from './settings'
import { takeOverStored } from './takeOverStored'

const stored = new Map<string, string>()

beforeEach(() => {
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  })
})
afterEach(() => {
  stored.clear()
  vi.unstubAllGlobals()
})

const readStored = (key: string) => JSON.parse(stored.get(key) ?? 'null')

function storeElsewhere(key: string, value: unknown) {
  const oldValue = stored.get(key) ?? null
  const newValue = JSON.stringify(value)
  stored.set(key, newValue)
  takeOverStored({ key, oldValue, newValue })
}

test('of the settings, what another window has changed counts, and what is typed here stays', () => {
  const key = 'xqb_pdr_settings'
  storeSettings((now) => ({
    ...now,
    company: 'Garage',
    phone: '1',
    reportCounters: { quittung: 4 },
  }))
  editSettings((now) => ({ ...now, company: 'Garage Muster', smtpPass: 'secret' }))
  const { phone: _removed, ...others } = readStored(key)
  storeElsewhere(key, { ...others, reportCounters: { quittung: 5 } })
  expect(useSettings.getState()).toMatchObject({ company: 'Garage Muster', smtpPass: 'secret' })
  storeSettings((now) => ({ ...now, city: 'Zug' }))
  expect(readStored(key)).toMatchObject({ city: 'Zug', reportCounters: { quittung: 5 } })
  expect(readStored(key)).not.toHaveProperty('phone')
})

test('the first settings that another window stores leave what is typed here', () => {
  const first = useSettings.getInitialState()
  editSettings(() => ({ ...first, company: 'Garage M' }))
  storeElsewhere('xqb_pdr_settings', { ...first, reportCounters: { quittung: 2 } })
  expect(useSettings.getState()).toMatchObject({
    company: 'Garage M',
    reportCounters: { quittung: 2 },
  })
})

test('settings that were emptied or broken elsewhere take nothing from this window', () => {
  storeSettings((now) => ({ ...now, company: 'Garage' }))
  const oldValue = stored.get('xqb_pdr_settings') ?? null
  for (const newValue of [null, '{broken']) {
    takeOverStored({ key: 'xqb_pdr_settings', oldValue, newValue })
  }
  takeOverStored({ key: null, oldValue: null, newValue: null })
  expect(useSettings.getState().company).toBe('Garage')
})
