/*
 * Checks the greeting line that buildEmailSalutation returns with the German texts. The formal
 * cases vary title, surname and customer type, the informal ones first name, own template and
 * region. Where a name is missing, a complete greeting is still expected.
 */
import { expect, test } from 'vitest'
import { germanTexts } from '../../locales/de'
import type { CustomerRecord } from '../types/customer'
import { buildEmailSalutation } from './mailSalutation'

test.each<[CustomerRecord, string]>([
  [{ salutation: 'mrs', surname: ' {Meier} ' }, 'Sehr geehrte Frau Meier'],
  [{ salutation: 'mr', surname: 'Meier' }, 'Sehr geehrter Herr Meier'],
  [{ surname: 'Meier' }, 'Sehr geehrte Damen und Herren'],
  [{ salutation: 'mr' }, 'Sehr geehrte Damen und Herren'],
  [
    { customerType: 'company', salutation: 'mr', surname: 'Meier' },
    'Sehr geehrte Damen und Herren',
  ],
])('greets %o formally', (customer, greeting) => {
  expect(buildEmailSalutation(customer, 'formal', germanTexts)).toBe(greeting)
})

// An empty second column means no own template, so the usual greeting is expected. " {Vorname} , "
// without a name shrinks to a comma and then to nothing, hence "Hoi". The name "$&" must come out
// unchanged, not as a replacement pattern.
test.each([
  ['Eva Maria', '', 'Hoi Eva'],
  ['', '', 'Hoi'],
  ['Eva', 'Sali {VORNAME}!', 'Sali Eva!'],
  ['', 'Sali {Vorname} !', 'Sali!'],
  ['', '{Vorname}, sali {zäme}', 'sali zäme'],
  ['', ' {Vorname} , ', 'Hoi'],
  ['$&', 'Hallo {Vorname}', 'Hallo $&'],
])('greets "%s" with "%s" as "%s"', (firstName, emailAnredeDu, greeting) => {
  const settings = { emailAnredeDu }
  expect(buildEmailSalutation({ firstName }, 'informal', germanTexts, settings)).toBe(greeting)
})

test('only the Swiss say "Hoi"', () => {
  const greet = (region: string, firstName: string) =>
    buildEmailSalutation({ firstName }, 'informal', germanTexts, { region })
  expect([greet('CH', 'Eva'), greet('DE', 'Eva'), greet('AT', '')]).toEqual([
    'Hoi Eva',
    'Hallo Eva',
    'Hallo',
  ])
})
