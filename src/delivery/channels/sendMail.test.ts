/*
 * Exercises sendMail from the stored settings through the choice of a channel to the call of the
 * host, with one shared mock in the host's place. Before each test the window gets a fake host,
 * the mock answers with success and an SMTP account is stored; a test then changes settings,
 * answer or window as it needs. The notice is closed afterwards, since it would outlive its test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closeNotice, noticeTarget } from '../../dialogs/notice'
import { defaultSettings } from '../../records/defaultSettings'
import type { AppSettings } from '../../records/types/settings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { mailSetupQuestion } from '../setup/mailSetup'
import { chooseChannel } from './deliverEmail'
import type { Mail } from './mail'
import { sendMail } from './sendMail'

const ACCOUNT = {
  smtpEnabled: true,
  smtpHost: 'smtp.garage.ch',
  smtpUser: 'ich@garage.ch',
  smtpPass: 'geheim',
}

/**
 * Starts from the defaults, not from what is stored: a test that wants the account has to spread
 * ACCOUNT again.
 */
const use = (settings: Partial<AppSettings>) =>
  editSettings(() => ({ ...defaultSettings(), ...settings }))

const pdf = (name = 'Rapport.pdf', content = '%PDF-1') => new File([content], name)

const mail = (change: Partial<Mail> = {}): Mail => ({
  to: 'kunde@example.com',
  subject: 'Rapport',
  body: 'Guten Tag',
  files: [pdf()],
  ...change,
})

const sendNow = (written = mail()) =>
  sendMail(written, chooseChannel(useSettings.getState()) ?? 'native')

const send = vi.fn()
const answer = (status: number, body: object) => send.mockResolvedValue({ status, body })

beforeEach(() => {
  vi.stubGlobal('window', { zelvanoHost: { sendEmail: send } })
  vi.spyOn(console, 'error').mockReturnValue()
  answer(200, { success: true })
  use(ACCOUNT)
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  send.mockReset()
  closeNotice()
})

test('the request says where the mail and its copy go', async () => {
  // The blank reply address is trimmed to nothing and the empty port is left out, hence the two
  // missing properties below. The line break in the subject becomes a single space.
  use({ ...ACCOUNT, imapCopyToSent: true, smtpReplyTo: ' ', imapPort: '' })
  await sendNow(mail({ to: 'a@example.com; b@example.com', subject: 'Rapport\r\n7' }))
  expect(send.mock.lastCall?.[0]).toMatchObject({
    smtp: { port: 465, secure: true, tlsRejectUnauthorized: true },
    imap: { enabled: true, host: 'imap.garage.ch' },
    from: 'ich@garage.ch',
    to: 'a@example.com, b@example.com',
    subject: 'Rapport 7',
    attachments: [{ filename: 'Rapport.pdf', contentType: 'application/pdf' }],
  })
  expect(send.mock.lastCall?.[0]).not.toHaveProperty('replyTo')
  expect(send.mock.lastCall?.[0].imap).not.toHaveProperty('port')
})

test('Gmail keeps sent mails by itself', async () => {
  // The copy is asked for here and still comes out disabled, because keepsSentMails outweighs the
  // setting for this host.
  use({ ...ACCOUNT, imapCopyToSent: true, smtpHost: 'smtp.gmail.com' })
  await sendNow()
  expect(send.mock.lastCall?.[0].imap).toEqual({ enabled: false })
})

const PAGE = { status: 502, headers: { 'Content-Type': 'text/html' }, body: {} }
/**
 * The limit applies to the base64 text, not to the file: 4 MiB of content grows to about 5.6
 * million characters, past the 4,194,304 that isTooLarge allows.
 */
const LARGE = [pdf('Fotos.zip', 'x'.repeat(4 * 1024 * 1024))]

test.each([
  [
    'a refused login',
    { status: 500, body: { error: 'Passwort falsch.', details: '535 5.7.8' } },
    'Passwort falsch.\n\nTechnische Angabe: 535 5.7.8',
  ],
  [
    'a lost connection',
    { status: 500, body: { error: 'x', errorCode: 'CONN_RESET' } },
    'Die Verbindung wurde während der Übertragung abgebrochen.',
  ],
  ['the page of a strange server', PAGE, 'API-Server nicht erreichbar.'],
  ['a mail that is too large', { status: 413, body: { error: 'x' } }, 'Anhänge zu gross'],
])('%s is told and nothing counts as sent', async (_, reply, text) => {
  send.mockResolvedValue(reply)
  await expect(sendNow()).rejects.toThrow(`E-Mail-Versand fehlgeschlagen\n\n${text}`)
})

test('a web server that cannot take the attachments answers with a page of its own', async () => {
  // The same answer as that of the strange server above; only the size of the attachments changes
  // what is told.
  send.mockResolvedValue(PAGE)
  await expect(sendNow(mail({ files: LARGE }))).rejects.toThrow('Anhänge zu gross')
})

test('a host that breaks off is told too', async () => {
  send.mockRejectedValue(new Error('write EPIPE'))
  await expect(sendNow()).rejects.toThrow('Häufige Ursachen: Virenscanner')
})

test('who lacks a mail that others got has to be read, and a missing copy', async () => {
  // A success with gaps: sendMail resolves, and one notice names both the refused address and the
  // failed copy.
  answer(200, {
    success: true,
    refused: ['x@example.com'],
    imapAppend: { success: false, error: 'Ordner fehlt' },
  })
  expect(await sendNow()).toMatchObject({ refused: ['x@example.com'] })
  expect(noticeTarget.get()?.text).toMatch(
    /^Nicht zugestellt an x@example.com\..*Kopie in Gesendet.*Ordner fehlt$/s,
  )
  // The first notice has to go, or the check for null below would find it. A deferred copy has not
  // failed yet, so nothing is told.
  closeNotice()
  answer(200, { success: true, refused: [], imapAppend: { success: false, deferred: true } })
  await sendNow()
  expect(noticeTarget.get()).toBeNull()
})

test.each([
  ['without a file', { files: [] }, 'Mindestens ein Anhang'],
  ['to half an address', { to: 'a@example.com, b@' }, '«b@» ist keine E-Mail-Adresse'],
])('nothing is sent %s', async (_, change, text) => {
  // Both refusals come before the channel is called: the count of files in sendMail, the addresses
  // in withReadRecipients.
  await expect(sendNow(mail(change))).rejects.toThrow(text)
  expect(send).not.toHaveBeenCalled()
})

test('without an account of its own the business sends through the hosted service', async () => {
  use({ email: 'info@garage.ch' })
  vi.stubGlobal('window', { zelvanoHost: { sendHostedEmail: send } })
  await sendNow()
  expect(send.mock.lastCall?.[0]).toMatchObject({ replyTo: 'info@garage.ch' })
  // The setup is offered only after a hosted sending that went through.
  expect(mailSetupQuestion.isOpen()).toBe(true)
})

const openPhone = (open: (request: object) => Promise<unknown>) => {
  const files = {
    writeFile: vi.fn(),
    getUri: async ({ path }: { path: string }) => ({ uri: `file:///cache/${path}` }),
  }
  const Plugins = { EmailComposer: { open }, Filesystem: files }
  const phone = { isNativePlatform: () => true, getPlatform: () => 'android', Plugins }
  vi.stubGlobal('window', { Capacitor: phone })
}

test("the phone's mail app gets every file, also two of the same name", async () => {
  const open = vi.fn(async () => undefined)
  openPhone(open)
  // The slash becomes an underscore and the second file gets " (2)", so the two have different
  // paths in the cache.
  const files = [pdf('1/2.pdf'), pdf('1/2.pdf')]
  await sendNow(mail({ files }))
  expect(open).toHaveBeenCalledWith({
    to: ['kunde@example.com'],
    cc: [],
    subject: 'Rapport',
    body: 'Guten Tag',
    isHtml: false,
    attachments: [
      { type: 'absolute', path: '/cache/1_2.pdf', name: '1_2.pdf' },
      { type: 'absolute', path: '/cache/1_2 (2).pdf', name: '1_2 (2).pdf' },
    ],
  })
  // A composer that fails has to reach the caller as an error, not count as sent.
  openPhone(() => Promise.reject(new Error('No mail app')))
  await expect(sendNow()).rejects.toThrow('No mail app')
})

test('a phone that is to send by itself needs an account', () => {
  openPhone(async () => undefined)
  // Null and not 'resend': on Android the hosted service does not step in for a missing account.
  expect(chooseChannel({ androidEmailMode: 'smtp' })).toBeNull()
  expect(chooseChannel({ ...ACCOUNT, androidEmailMode: 'smtp' })).toBe('smtp')
  expect(chooseChannel({})).toBe('native')
})
