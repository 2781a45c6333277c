import { expect, test } from 'vitest'
import { isNearbyHost } from './nearbyHost'

test.each([
  ['192.168.1.10', true],
  ['10.0.0.5', true],
  ['172.32.0.1', false],
  ['8.8.8.8', false],
  ['134744072', false],
  ['[fd00::5]', true],
  ['2606:4700::1111', false],
  ['nas', true],
  ['Mail.Fritz.Box.', true],
  ['mail.home.arpa', true],
  ['mail.garage.ch', false],
  ['fritz.box.dieb.ch', false],
  ['mylocal.ch', false],
  ['dieb.notlocal', false],
])('«%s» stands next door: %s', (host, expected) => {
  expect(isNearbyHost(host)).toBe(expected)
})
