/*
 * Runs raw updater messages through explainUpdaterError with the German texts and checks title and
 * subtitle together. The state of the network is faked for each call, since the explanation
 * depends on it as well as on the message.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { de } from '../locales/de'
import { explainUpdaterError } from './explainUpdaterError'

afterEach(() => vi.unstubAllGlobals())

/**
 * Replaces the whole navigator object, so nothing but onLine exists on it during a test; the hook
 * above puts the real one back.
 */
const explain = (message?: string, onLine = true) => {
  vi.stubGlobal('navigator', { onLine })
  const { title, subtitle } = explainUpdaterError(message, de.t)
  return `${title} | ${subtitle}`
}

// The message with 4.500 also contains the sign "500", and gets the right text because refusal
// codes are tried before the signs. HTTP 403 matches no sign, so the message itself becomes the
// subtitle.
test.each([
  ['GitHub API returned HTTP 404', /^Update-Server antwortet nicht wie erwartet \|/],
  ['GitHub API returned HTTP 503', /^Update-Server vorübergehend nicht erreichbar \|/],
  [
    'GitHub API returned HTTP 403',
    /^Update-Prüfung fehlgeschlagen \| GitHub API returned HTTP 403$/,
  ],
  ['Got <HTML><p>Proxy', /^Update-Prüfung fehlgeschlagen \| Bitte später/],
  ['getaddrinfo ENOTFOUND updates.example', /^Keine Internetverbindung \|/],
  ['ENOSPC: no space left on device, write', /^Zu wenig Speicherplatz/],
  ["EACCES: permission denied, mkdir '/opt/zelvano/versions'", /\| Keine Schreibberechtigung/],
  ['UPDATE_REJECTED: checksum', /^Das Update wurde verworfen \| Es ist beschädigt/],
  ['UPDATE_NOT_STARTED: 4.500', /^Die neue Version ist nicht gestartet \| Ihre bisherige/],
  [undefined, /^Update-Prüfung fehlgeschlagen \| $/],
])('%s', (message, expected) => {
  expect(explain(message)).toMatch(expected)
})

test('without a network nothing else is to blame', () => {
  expect(explain('HTTP 404', false)).toMatch(/^Keine Internetverbindung/)
})
