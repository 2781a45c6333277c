/*
 * Checks how an address or a port fills in the other fields of a mail account; no server is
 * needed.
 */
import { expect, test } from 'vitest'
import { type MailAccount, possibleHosts, startAccount, withPort, withUser } from './mailAccount'

const empty = startAccount({})

test('the address tells the server of a well-known provider, until the user names another', () => {
  const gmx = withUser(empty, 'info@gmx.ch')
  expect(gmx).toMatchObject({ smtpHost: 'mail.gmx.net', smtpPort: '587', smtpSecure: false })
  expect(withUser(gmx, 'info@gmail.com')).toMatchObject({ smtpPort: '465', smtpSecure: true })
  // The old server came from the old address, so it is cleared rather than kept for a domain it
  // doesn't belong to.
  expect(withUser(gmx, 'info@garage.ch').smtpHost).toBe('')
  const own = { ...gmx, smtpHost: 'mail.garage.ch' }
  expect(withUser(own, 'info@gmail.com').smtpHost).toBe('mail.garage.ch')
})

test('the usual ports set how they speak, others leave it', () => {
  const secureOf = (account: MailAccount) => account.smtpSecure
  // All start out secure: 587 turns it off, 25 isn't in the table and keeps true, 465 sets true.
  expect(
    ['587', '25', '465'].map((port) => secureOf(withPort({ ...empty, smtpSecure: true }, port))),
  ).toEqual([false, true, true])
})

test('an unknown domain has its server under a usual name', () => {
  expect(possibleHosts(withUser(empty, 'info@garage.ch'))).toEqual([
    'smtp.garage.ch',
    'mail.garage.ch',
  ])
})
