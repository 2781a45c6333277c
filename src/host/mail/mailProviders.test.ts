import { expect, test } from 'vitest'
import {
  deriveImapHostFromSmtp,
  detectProviderFromEmail,
  detectProviderFromHost,
} from './mailProviders'

test.each([
  ['Info@GMX.ch ', 'gmx'],
  ['info@garage.ch', undefined],
  ['gmx.ch', undefined],
])('the provider of the address "%s" is %s', (address, id) => {
  expect(detectProviderFromEmail(address)?.id).toBe(id)
})

test.each([
  ['smtp.office365.com', 'office365'],
  ['garage.mail.office365.com', 'office365'],
  ['outlook.office365.com', 'outlook'],
  ['imaps.bluewin.ch', 'bluewin'],
  ['smtp.acme.com', undefined],
  ['', undefined],
])('the provider of the server "%s" is %s', (host, id) => {
  expect(detectProviderFromHost(host)?.id).toBe(id)
})

test.each([
  [' SMTP.Garage.ch ', 'imap.garage.ch'],
  ['smtpauths.garage.ch', 'imap.garage.ch'],
  ['securesmtp.garage.ch', 'secureimap.garage.ch'],
  ['mail.garage.ch', 'imap.garage.ch'],
  ['mx.garage.ch', 'mx.garage.ch'],
  ['smtp.acme.com', 'imap.acme.com'],
  ['smtpauths.bluewin.ch', 'imaps.bluewin.ch'],
  [undefined, ''],
])('the mailbox of "%s" is at "%s"', (smtpHost, imapHost) => {
  expect(deriveImapHostFromSmtp(smtpHost)).toBe(imapHost)
})
