/*
 * Compares one business with others that share its name, VAT digits, account or nothing, despite
 * different spelling. Each pair is checked both ways round, since the answer must not depend on
 * which side is the own one.
 */
import { expect, test } from 'vitest'
import { isOtherBusiness } from './otherBusiness'

const OWN = {
  company: 'Dellen Meier AG',
  vatNumber: 'CHE-123.456.789 MWST',
  iban: 'CH93 0076 2011',
}

test.each([
  [{ company: 'dellen  meier GmbH' }, false],
  [{ company: 'Beulendoktor', uidNumber: 'CHE123456789' }, false],
  [{ company: 'Beulendoktor', iban: 'CH9300762011' }, false],
  [{ company: 'Beulendoktor', iban: 'CH01' }, true],
  // Nobody can tell whose they are.
  [{ hourlyRate: 190 }, false],
])('%o is another business than the own one: %s', (other, isOther) => {
  expect(isOtherBusiness(OWN, other)).toBe(isOther)
  expect(isOtherBusiness(other, OWN)).toBe(isOther)
})
