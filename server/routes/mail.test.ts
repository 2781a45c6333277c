import { once } from 'node:events'
import { type AddressInfo, createServer } from 'node:net'
import { inspect } from 'node:util'
import { afterAll, afterEach, beforeAll, describe, expect, test, vi } from 'vitest'
import { copyToSentFolder, findSentFolder } from '../mail/sentFolder'
import { allowOwnNetwork } from '../network/ownNetwork'
import { dovecotMissing, startDovecot } from '../testing/dovecot'
import { startSmtpServer } from '../testing/smtpServer'
import { type SentCopy, sendEmail, sentCopiesDone, setSentCopyListener } from './sendEmail'
import { sendHostedEmail } from './sendHostedEmail'
import { testImap } from './testImap'
import { testSmtp } from './testSmtp'

/** In a strange network the name server can lead anywhere. */
const SPOOFED = 'mail.garage.example'
vi.mock('node:dns/promises', async (load) => {
  const original = await load<typeof import('node:dns/promises')>()
  const lookup = (host: string) => original.lookup(host === SPOOFED ? '127.0.0.1' : host)
  return { ...original, lookup }
})

const cleanups: (() => Promise<unknown>)[] = []
afterEach(async () => {
  for (const cleanUp of cleanups.splice(0)) await cleanUp()
})

async function openSmtp(options: Parameters<typeof startSmtpServer>[0] = {}) {
  const server = await startSmtpServer(options)
  cleanups.push(server.stop)
  const login = { user: 'ich@example.com', pass: 'geheim', tlsRejectUnauthorized: false }
  return { ...server, smtp: { host: '127.0.0.1', port: server.port, secure: false, ...login } }
}

const base64 = (text: string) => Buffer.from(text).toString('base64')

const letter = {
  from: 'Dellen-Klinik Müller <ich@example.com>',
  to: 'a@example.com, "Meier, Eva" <b@example.com>',
  cc: 'c@example.com',
  subject: 'Rechnung\r\nBcc: dieb@example.com',
  body: 'Grüezi\nanbei die Rechnung',
  bodyHtml: '<p>Grüezi</p><img src="cid:logo@zelvano">',
  attachments: [
    { filename: 'Rechnung Ä.pdf', content: base64('%PDF-1'), contentType: 'application/pdf' },
    {
      filename: 'logo.png',
      content: base64('bild'),
      contentType: 'image/png',
      inline: true,
      cid: 'logo@zelvano',
    },
  ],
}

vi.setConfig({ testTimeout: 20_000 })

/** Our own test servers are on loopback. */
beforeAll(allowOwnNetwork)

describe('sendEmail', () => {
  test('sends to everybody, and a line break in a field adds no header', async () => {
    const { smtp, mails } = await openSmtp()
    const reply = await sendEmail({ ...letter, smtp, imap: { enabled: false } })
    expect(reply).toEqual({
      status: 200,
      body: { success: true, messageId: expect.stringMatching(/^<.+@example.com>$/), refused: [] },
    })
    const [mail] = mails
    expect(mail?.recipients).toEqual(['a@example.com', 'b@example.com', 'c@example.com'])
    expect(mail?.raw).toMatch(/^Subject: Rechnung Bcc: dieb@example.com\r$/m)
    expect(mail?.raw).toContain(base64('%PDF-1'))
    expect(mail?.raw).toMatch(/Content-Id: <logo@zelvano>/i)
  })

  test('never reads a file or an address that an attachment names', async () => {
    const { smtp, mails } = await openSmtp()
    const attachment = { filename: 'a.txt', content: '', path: '/etc/hostname', href: 'http://x' }
    await sendEmail({ ...letter, smtp, attachments: [attachment] })
    expect(mails[0]?.raw).not.toContain('Content-Type: text/html; name')
    expect(mails[0]?.raw.split('filename=a.txt')[1]?.trim()).toMatch(/^--/)
  })

  test('invisible signs that were copied with an address do not keep the mail from it', async () => {
    const { smtp, mails } = await openSmtp()
    const to = '\u202aa@example.com\u202c, Eva <b@example.com\u200b>'
    expect(await sendEmail({ ...letter, smtp, to, cc: '' })).toMatchObject({ status: 200 })
    expect(mails[0]?.recipients).toEqual(['a@example.com', 'b@example.com'])
  })

  test('is done when anybody got the mail, and names those whom the server refused', async () => {
    const { smtp, mails } = await openSmtp()
    const reply = await sendEmail({ ...letter, smtp, to: 'unbekannt@example.com, a@example.com' })
    expect(reply.status).toBe(200)
    expect(reply.body).toMatchObject({ success: true, refused: ['unbekannt@example.com'] })
    expect(mails).toHaveLength(1)
    const alone = await sendEmail({ ...letter, smtp, to: 'unbekannt@example.com', cc: '' })
    expect(alone.body).toMatchObject({
      error: 'Der Mailserver hat unbekannt@example.com abgelehnt. Es wurde nichts versendet.',
    })
  })

  test.each([
    ['a@example.com, evaexample.com', 'evaexample.com'],
    ['evaexample.com, Max <a@example.com>', 'evaexample.com'],
    ['Max <a@example.com> Eva <eva@example.com>', 'Max <a@example.com> Eva <eva@example.com>'],
    ['a@example.com\r\nBcc: eva@example.com', 'a@example.com Bcc: eva@example.com'],
    ['a@example.comBcc: eva@example.com', 'a@example.comBcc: eva@example.com'],
    ['Team: a@example.com, b@example.com;', 'Team: a@example.com'],
  ])('sends to nobody when it cannot send to everybody in "%s"', async (recipients, entry) => {
    const { smtp, mails } = await openSmtp()
    for (const fields of [{ to: recipients }, { cc: recipients }]) {
      const { status, body } = await sendEmail({ ...letter, ...fields, smtp })
      expect(status).toBe(500)
      expect(body).toMatchObject({ error: expect.stringMatching(/^«.*» ist keine E-Mail-Adresse/) })
      expect(body).toMatchObject({ error: expect.stringContaining(`«${entry}»`) })
    }
    expect(mails).toEqual([])
  })

  test('reads addresses as people write them', async () => {
    const { smtp, mails } = await openSmtp()
    const to = ' a@example.com; "Meier, Eva" <b@example.com>,, c@example.com (Büro),\n'
    const fields = { from: 'Müller, Dellen: weg <ich@example.com>', to, cc: 'd@x.ch <d@x.ch>' }
    expect(await sendEmail({ ...letter, ...fields, smtp })).toMatchObject({ status: 200 })
    expect(mails[0]?.recipients.map((address) => address[0])).toEqual(['a', 'b', 'c', 'd'])
    expect(mails[0]?.raw).toMatch(/^From: .*<ich@example\.com>\r$/m)
  })

  test.each([
    ['a wrong password', { pass: 'falsch' }, 'EAUTH', /Benutzername oder Passwort falsch/],
    [
      'a certificate that nobody vouches for',
      { tlsRejectUnauthorized: true },
      'TLS_CERT',
      /Zertifikat/,
    ],
    ['the wrong TLS mode', { secure: true }, undefined, /Falscher Port oder TLS/],
    ['a closed port', { port: 1 }, undefined, /verweigert/],
  ])('explains %s', async (_, change, errorCode, error) => {
    const { smtp } = await openSmtp()
    const { status, body } = await sendEmail({ ...letter, smtp: { ...smtp, ...change } })
    expect(status).toBe(500)
    expect(body).toMatchObject({ error: expect.stringMatching(error) })
    if (errorCode) expect(body).toMatchObject({ errorCode })
  })
})

test('the hosted account sends under its own name', async () => {
  const { port, mails } = await openSmtp({ hideSTARTTLS: true, allowInsecureAuth: true })
  vi.stubEnv('ZELVANO_HOSTED_MAIL', `smtp://dienst%40example.com:geheim@127.0.0.1:${port}`)
  vi.stubEnv('ZELVANO_HOSTED_MAIL_FROM', 'Dienst <dienst@example.com>')
  cleanups.push(async () => vi.unstubAllEnvs())
  const { status } = await sendHostedEmail({ ...letter, replyTo: 'ich@example.com' })
  expect([status, mails[0]?.raw]).toEqual([200, expect.stringMatching(/^From: Dienst </m)])
})

test('a misspelt address of the hosted account never shows its password', async () => {
  vi.stubEnv('ZELVANO_HOSTED_MAIL', 'smtps://dienst:geh/eim@mail.example.com:465')
  vi.stubEnv('ZELVANO_HOSTED_MAIL_FROM', 'dienst@example.com')
  cleanups.push(async () => vi.unstubAllEnvs())
  const failure = await sendHostedEmail(letter).catch(inspect)
  expect(failure).toContain('ZELVANO_HOSTED_MAIL')
  expect(failure).not.toContain('eim@')
})

test('testSmtp finds the TLS mode that the port speaks', async () => {
  const { smtp } = await openSmtp({ secure: true })
  expect((await testSmtp({ smtp })).body).toEqual({
    success: true,
    correctedPort: smtp.port,
    correctedSecure: true,
  })
  const wrong = { ...smtp, secure: true, pass: 'falsch' }
  expect((await testSmtp({ smtp: wrong })).body).toMatchObject({ errorCode: 'EAUTH' })
})

test('without TLS a password goes only to a server that is called by an address or name next door', async () => {
  const onAuth = vi.fn((_login, _session, done) => done(null, { user: 'ich' }))
  const disabledCommands = ['STARTTLS']
  const { smtp, mails } = await openSmtp({ disabledCommands, allowInsecureAuth: true, onAuth })
  // Nor does the search for a port give it away.
  expect((await testSmtp({ smtp: { ...smtp, secure: true } })).status).toBe(500)
  const { body } = await sendEmail({ ...letter, smtp: { ...smtp, host: SPOOFED } })
  expect(body).toMatchObject({ error: expect.stringMatching(/Passwort .* nicht gesendet/) })
  expect(onAuth).not.toHaveBeenCalled()
  for (const host of ['127.0.0.1', 'localhost']) {
    expect(await sendEmail({ ...letter, smtp: { ...smtp, host } })).toMatchObject({ status: 200 })
  }
  expect(mails).toHaveLength(2)
})

test('a mailbox without TLS gets no password by a public name', async () => {
  const said: string[] = []
  const server = createServer((socket) => {
    socket.write('* OK [CAPABILITY IMAP4rev1 AUTH=PLAIN] ready\r\n')
    socket.on('error', () => {})
    socket.on('data', (data) => {
      said.push(String(data))
      socket.write(`${String(data).split(' ')[0]} OK\r\n`)
    })
  }).listen(0, '127.0.0.1')
  await once(server, 'listening')
  cleanups.push(async () => server.close())
  const { port } = server.address() as AddressInfo
  const mailbox = { host: SPOOFED, port, secure: false, user: 'ich', pass: 'geheim' }
  await expect(findSentFolder(mailbox)).rejects.toThrow()
  expect(said.join('')).not.toMatch(/LOGIN|AUTHENTICATE/)
})

describe.skipIf(dovecotMissing)(`a mailbox ${dovecotMissing && `(${dovecotMissing})`}`, () => {
  let dovecot: Awaited<ReturnType<typeof startDovecot>>
  beforeAll(async () => {
    dovecot = await startDovecot(['Gesendete Objekte', 'Ablage'])
  })
  afterAll(() => dovecot.stop())

  const mailbox = () => ({
    host: '127.0.0.1',
    port: dovecot.port,
    secure: false,
    tlsRejectUnauthorized: false,
  })
  const login = { user: 'ich@example.com', pass: 'geheim' }

  test('keeps the very mail that left, with the login of the outgoing server', async () => {
    const { smtp, mails } = await openSmtp()
    const reply = await sendEmail({ ...letter, smtp, imap: { enabled: true, ...mailbox() } })
    expect(reply.body).toMatchObject({
      success: true,
      imapAppend: { success: true, deferred: false, sentFolder: 'Gesendete Objekte' },
    })
    expect(dovecot.mailsIn('Gesendete Objekte')).toEqual([mails[0]?.raw])
  })

  test('a mail that left is a success even when its copy fails', async () => {
    const { smtp } = await openSmtp()
    const imap = { enabled: true, ...mailbox(), sentFolder: 'Nirgends' }
    expect((await sendEmail({ ...letter, smtp, imap })).body).toMatchObject({
      success: true,
      imapAppend: { success: false, error: expect.stringContaining('Nirgends') },
    })
  })

  test('answers before the copy is there when somebody waits for its outcome', async () => {
    const copies: SentCopy[] = []
    setSentCopyListener((copy) => copies.push(copy))
    cleanups.push(async () => setSentCopyListener(undefined))
    const { smtp } = await openSmtp()
    const imap = { enabled: true, ...mailbox(), sentFolder: 'Ablage' }
    const { body } = await sendEmail({ ...letter, smtp, imap })
    expect(body).toMatchObject({ success: true, imapAppend: { deferred: true } })
    expect(copies).toEqual([])
    await sentCopiesDone()
    expect(copies).toEqual([{ success: true, sentFolder: 'Ablage' }])
    expect(dovecot.mailsIn('Ablage')).toHaveLength(1)
  })

  test('a large mail arrives whole', async () => {
    const raw = Buffer.from(`Subject: x\r\n\r\n${'0123456789\r\n'.repeat(500_000)}`)
    await copyToSentFolder(raw, { ...mailbox(), ...login, sentFolder: 'Ablage' })
    expect(dovecot.mailsIn('Ablage').map((mail) => mail.length)).toContain(raw.length)
  })

  test('testImap answers the folder, and the TLS mode that the port speaks', async () => {
    const imap = { ...mailbox(), ...login, port: dovecot.tlsPort }
    expect((await testImap({ imap })).body).toEqual({
      success: true,
      sentFolder: 'Gesendete Objekte',
      correctedPort: dovecot.tlsPort,
      correctedSecure: true,
    })
    const wrong = { ...imap, secure: true, pass: 'falsch' }
    expect((await testImap({ imap: wrong })).body).toMatchObject({ errorCode: 'EAUTH' })
  })
})
