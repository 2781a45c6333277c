/*
 * Checks that a signature is trimmed, loses its blank lines and falls back to the contact when no
 * company is given, and that one empty line parts it from the mail.
 */
import { expect, test } from 'vitest'
import { appendSignature, buildSubEmailSignature } from './subMailTexts'

const SIGNATURE = {
  regards: ' Freundliche Grüsse ',
  contactName: 'Anna Muster',
  onBehalfTemplate: 'im Auftrag von {AuftraggeberCompany}',
}

// The `$&` in the company name must come out as typed; a plain replacement string would put the
// placeholder there.
test.each([
  [
    { auftraggeberCompany: 'Garage $& AG', auftraggeberContact: 'Beat' },
    'Freundliche Grüsse\nAnna Muster\nim Auftrag von Garage $& AG',
  ],
  [{ auftraggeberContact: 'Beat', regards: '' }, 'Anna Muster\nim Auftrag von Beat'],
  [{ auftraggeberCompany: ' ' }, 'Freundliche Grüsse\nAnna Muster'],
])('a mail for a principal with %o is signed in his name', (given, expected) => {
  const signature = buildSubEmailSignature({ ...SIGNATURE, ...given })
  expect(appendSignature('Guten Tag\n', signature)).toBe(`Guten Tag\n\n${expected}`)
})
