/*
 * Checks which details listIssuerSteps finds missing for different kinds of business, by the
 * labels of the steps without a value and in their order.
 */
import { expect, test } from 'vitest'
import type { AppSettings } from '../records/types/settings'
import { listIssuerSteps } from './issuerSteps'

test.each<[string, AppSettings, string[]]>([
  ['a new business', {}, ['company', 'iban', 'field.mwstNr']],
  ['who charges no VAT', { mwstPflichtig: false, company: 'Dellen AG' }, ['iban']],
  ['who works alone', { mwstPflichtig: false, surname: 'Beuler' }, ['iban']],
  ['a QR account and no other', { qrIban: 'CH44', vatNumber: 'CHE-1' }, ['company']],
  ['a German tax number', { region: 'DE', steuernummer: '12/3' }, ['company', 'iban']],
  [
    'an Australian business',
    { region: 'AU', company: 'Dents', iban: 'CH93' },
    ['accountNumberLabel', 'field.abn'],
  ],
])('%s: what its invoices lack', (_, settings, missing) => {
  // Only a missing value counts, isOpen is not looked at: 'CH44' passes as an account, however
  // short it is.
  const steps = listIssuerSteps(settings).filter(({ value }) => !value)
  expect(steps.map(({ label }) => label)).toEqual(missing)
})
