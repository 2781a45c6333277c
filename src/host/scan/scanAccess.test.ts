import { expect, test } from 'vitest'
import type { AppSettings } from '../../records/types/settings'
import { getScanAccess, isScanReady, markScanKey } from './scanAccess'

const consent = { dpa: true, training: true, retention: true }
const READY: AppSettings = {
  region: 'CH',
  docScanEnabled: true,
  docScanProvider: 'mistral',
  docScanApiKey: 'key',
  docScanComplianceAck: { mistral: consent, infomaniak: consent },
}

test('a key goes to nobody but the provider that it was entered for', () => {
  const marked = markScanKey(READY)
  expect(getScanAccess(marked).apiKey).toBe('key')
  const chosenElsewhere = {
    ...marked,
    docScanProvider: 'infomaniak',
    docScanProviderAccountId: '1',
  }
  expect(getScanAccess(chosenElsewhere)).toMatchObject({ apiKey: '', canAsk: false })
  expect(markScanKey(chosenElsewhere)).toBe(chosenElsewhere)
})

test.each<[string, boolean, AppSettings]>([
  ['everything is there', true, {}],
  ['it is switched off', false, { docScanEnabled: false }],
  ['the key is missing', false, { docScanApiKey: ' ' }],
  ['the account is missing', false, { docScanProvider: 'infomaniak' }],
  ['the terms are not confirmed', false, { docScanProvider: 'anthropic' }],
])('the scan is offered where it can work: %s', (_, isReady, change) => {
  expect(isScanReady({ ...READY, ...change })).toBe(isReady)
})
