import { afterEach, expect, test, vi } from 'vitest'
import { defaultSettings } from '../records/defaultSettings'
import { resolveDocumentLanguage } from '../storage/documentLanguage'
import { changeRegion } from '../storage/stores/changeRegion'
import { editSettings, useSettings } from '../storage/stores/settings'
import { chooseFirstLanguage, chooseFirstRegion } from './firstSettings'

afterEach(() => vi.unstubAllGlobals())

test.each([
  ['it', 'IT', 'it'],
  ['fr', 'BE', 'fr'],
  ['nl', 'BE', 'nl'],
  ['de', 'BE', 'nl'],
  ['fr', 'CH', 'de'],
  ['en', 'DE', 'de'],
  ['en', 'AU', 'en'],
] as const)('who reads %s in region %s writes to customers in %s', (language, region, expected) => {
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })
  editSettings(defaultSettings)
  chooseFirstLanguage(language)
  chooseFirstRegion(region)
  expect(resolveDocumentLanguage(useSettings.getState())).toBe(expected)
})

test('the language that somebody chooses for his documents stays when the region changes', () => {
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })
  editSettings(defaultSettings)
  chooseFirstLanguage('fr')
  chooseFirstRegion('CH', 'fr')
  editSettings((now) => changeRegion(now, 'DE'))
  expect(resolveDocumentLanguage(useSettings.getState())).toBe('fr')
})

test('who keeps the region that he has keeps his rates', () => {
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })
  editSettings(() => ({ ...defaultSettings(), hourlyRate: 190 }))
  chooseFirstRegion('CH')
  expect(useSettings.getState()).toMatchObject({ hourlyRate: 190, regionConfirmed: true })
})
