/*
 * Checks that an address cannot add further mail fields: "?", "=" and "&" are encoded, "@" stays.
 */
import { expect, test } from 'vitest'
import { mailLink } from './contactLinks'

test.each([
  ['o+x@garage.ch', 'mailto:o%2Bx@garage.ch'],
  [
    'a@garage.ch?bcc=dieb@example.com&body=x',
    'mailto:a@garage.ch%3Fbcc%3Ddieb@example.com%26body%3Dx',
  ],
])('%s opens a mail to nobody else', (address, link) => {
  expect(mailLink(address)).toBe(link)
})
