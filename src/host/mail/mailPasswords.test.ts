import { expect, test } from 'vitest'
import type { AppSettings } from '../../records/types/settings'
import { imapServerOf, smtpServerOf } from './mailAccounts'
import { enterSettings, takeOverMailServer } from './mailPasswords'

const HERE: AppSettings = {
  smtpHost: 'smtp.garage.ch',
  smtpUser: 'ich@garage.ch',
  smtpTlsRejectUnauthorized: true,
  smtpPass: 'smtp',
  imapPass: 'imap',
}

/** The passwords that leave with the next mail. */
const sent = (settings: AppSettings) => [
  smtpServerOf(settings).pass,
  imapServerOf(settings).pass ?? '',
]

const takeOver = (now: AppSettings, changes: AppSettings) =>
  takeOverMailServer(now, { ...now, ...changes })

test.each<[string, AppSettings, string[]]>([
  ['another server', { smtpHost: 'smtp.dieb.ch' }, ['', '']],
  ['another user', { smtpUser: 'dieb@garage.ch' }, ['', '']],
  ['a server that nobody checks', { smtpTlsRejectUnauthorized: false }, ['', '']],
  ['the same account', { smtpHost: 'SMTP.Garage.ch ', smtpPort: '587' }, ['smtp', 'imap']],
])('%s of another device gets of the passwords: %j', (_, changes, expected) => {
  const next = takeOver(HERE, changes)
  expect(sent(next)).toEqual(expected)
  expect(sent(takeOver(next, HERE))).toEqual(['smtp', 'imap'])
})

test('a server next door gets it without TLS only where it did before', () => {
  const own = { ...HERE, smtpHost: 'nas.local', smtpSecure: true }
  expect(sent(takeOver(own, { smtpSecure: false }))).toEqual(['', 'imap'])
  const plain = { ...own, smtpSecure: false }
  expect(sent(takeOver(plain, { smtpPort: '25' }))).toEqual(['smtp', 'imap'])
  expect(sent(takeOver(HERE, { smtpSecure: false }))).toEqual(['smtp', 'imap'])
})

test('a mailbox of its own keeps its password, whatever becomes of the outgoing server', () => {
  const own = { ...HERE, imapHost: 'imap.garage.ch', imapUser: 'ich' }
  expect(sent(takeOver(own, { smtpHost: 'smtp.neu.ch' }))).toEqual(['', 'imap'])
})

test('whoever changes the server here keeps his password, and enters it for that of others', () => {
  const moved = enterSettings(HERE, { smtpHost: 'smtp.neu.ch' })
  expect(sent(moved)).toEqual(['smtp', 'imap'])
  const foreign = takeOver(moved, { smtpHost: 'smtp.dieb.ch' })
  expect(sent(enterSettings(foreign, { smtpHost: 'smtp.dieb2.ch' }))).toEqual(['', ''])
  // Also where it is the same.
  const entered = enterSettings(foreign, { smtpPass: 'smtp' })
  expect(sent(entered)).toEqual(['smtp', ''])
  expect(sent(enterSettings(entered, { smtpHost: 'smtp.neu.ch' }))).toEqual(['smtp', 'imap'])
})
