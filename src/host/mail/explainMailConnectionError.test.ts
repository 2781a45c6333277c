import { expect, test } from 'vitest'
import { explainMailConnectionError, type MailContext } from './explainMailConnectionError'
import type { MailError } from './mailErrors'
import { findMailProviderHint } from './mailProviders'

const smtp: MailContext = { kind: 'smtp', host: 'Mail.Garage.ch', port: 465, secure: true }

const CASES: [string, MailError, Partial<MailContext>, RegExp][] = [
  ['a wrong password', { responseCode: 535 }, {}, /^SMTP-Auth.* falsch\.$/],
  [
    'a provider that wants an app password',
    { code: 'EAUTH' },
    { kind: 'imap', host: 'imap.GMX.net' },
    /^IMAP-Auth.* falsch\.\n\nHinweis \(GMX\): Bei GMX/,
  ],
  ['a certificate', { message: 'self signed' }, {}, /^Das Zertifikat von Mail\.Garage\.ch:465 /],
  [
    'silence of a TLS port',
    { message: 'Greeting never received' },
    { secure: false },
    /TLS-Einstellung\? Port 465\/993 erwartet SSL/,
  ],
  [
    'silence of another port',
    { message: 'Greeting never received' },
    { secure: false, port: 587 },
    /^Zeitüberschreitung/,
  ],
  [
    'TLS on a plain port',
    { message: 'SSL routines:wrong version number' },
    { port: 587 },
    /Port 587\/143 erwartet STARTTLS/,
  ],
  [
    'a server without TLS',
    { code: 'ETLS', message: 'Error upgrading connection with STARTTLS' },
    { port: 587, secure: false },
    /nicht gesendet.* Adresse in Ziffern/,
  ],
  [
    'a time-out that mentions a refusal',
    { code: 'ETIMEDOUT', message: 'ECONNREFUSED' },
    {},
    /^Zeitüberschreitung/,
  ],
  [
    'the host of the other protocol',
    { code: 'ECONNREFUSED' },
    { kind: 'imap', host: 'smtp.garage.ch' },
    /verweigert\.\n\nHinweis: IMAP-Server .* "imap\." statt "smtp\." — vermutlich/,
  ],
  ['a drop while sending', { message: 'write EPIPE' }, {}, /kleineren Portionen\.$/],
  ['a drop while copying', { message: 'write EPIPE' }, { kind: 'imap' }, /Netzausfall\.$/],
  ['anything else', {}, {}, /^SMTP-Verbindung fehlgeschlagen: Unbekannter Fehler$/],
]

test.each(CASES)('explains %s', (_cause, error, context, expected) => {
  expect(explainMailConnectionError(error, { ...smtp, ...context })).toMatch(expected)
})

test.each([
  ['smtp.mail.me.com', 'iCloud'],
  ['gmail.com', 'Gmail'],
  ['notgmail.com', undefined],
  ['gmail.com.garage.ch', undefined],
  ['', undefined],
])('the provider of «%s» is %s', (host, label) => {
  expect(findMailProviderHint(host)?.label).toBe(label)
})
