/*
 * Runs isTooLarge against the words of mail servers, to tell a refusal for size from full
 * mailboxes, blocked content and failed logins.
 */
import { expect, test } from 'vitest'
import { isTooLarge } from './mailContent'

const content = { to: '', subject: '', body: '', bodyHtml: '', attachments: [] }

test.each([
  ['552 5.3.4 Message size exceeds fixed limit', true],
  ['552 5.2.3 Message length exceeds administrative limit', true],
  ['Message size larger than allowed 10485760', true],
  ['552 message too large', true],
  ['552 5.2.2 Mailbox size limit exceeded', false],
  ['552 Requested mail action aborted: exceeded storage allocation', false],
  ['552 5.7.0 This message was blocked because its content presents a security issue', false],
  ['535 5.7.8 Authentication failed', false],
])('"%s" refuses a mail for its size: %s', (details, expected) => {
  // A reply with status 500 rules out both the 413 shortcut and the look at the encoded size, so
  // the wording alone decides.
  expect(isTooLarge(content, { status: 500, reply: { details } })).toBe(expected)
})
