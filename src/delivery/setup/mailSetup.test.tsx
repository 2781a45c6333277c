/*
 * Plays a mail that finds no usable account from end to end: `sendDraft` asks, the modal is filled
 * in by its German labels, and an SMTP server started here receives the mail. Calls to the host
 * object run the real route handlers in the same process. `sendDraft` is started without `await`
 * in each test, because it settles only after the dialog is answered.
 */
import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { allowOwnNetwork } from '../../../server/network/ownNetwork'
import { HANDLERS } from '../../../server/routes/mountRoutes'
import { startSmtpServer } from '../../../server/testing/smtpServer'
import { getSmtpPassword } from '../../host/secrets/credentials'
import { defaultSettings } from '../../records/defaultSettings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import type { MailDraft } from '../mailDraft'
import { sendDraft } from '../sendDraft'
import { SmtpSetupModal } from './SmtpSetupModal'

/** The desktop's password store; it stands before the modules that ask for it. */
const keyring = vi.hoisted(() => {
  // `status` is read on each call, so a test can let the password store fail and recover while the
  // dialog is open.
  const store = { status: 200, set: async () => ({ status: store.status, body: {} }) }
  const get = async () => ({ status: 200, body: { value: '' } })
  Object.assign(window, { zelvanoHost: { cred: { get, set: store.set } } })
  return store
})

const HOST = (window as unknown as { zelvanoHost: typeof HANDLERS }).zelvanoHost

let server: Awaited<ReturnType<typeof startSmtpServer>>

beforeAll(async () => {
  allowOwnNetwork()
  // Added to the existing object, not put in its place, so a module that already holds it sees the
  // handlers too.
  Object.assign(HOST, HANDLERS)
  server = await startSmtpServer({ secure: true })
})
afterAll(() => server.stop())

beforeEach(() => {
  // An address but no server: `startAccount` takes it as the user, which leaves password and
  // server to be typed.
  editSettings(() => ({ ...defaultSettings(), email: 'ich@garage.ch' }))
  vi.spyOn(console, 'error').mockReturnValue()
  render(<SmtpSetupModal />)
})
afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

/**
 * One of the two recipients is turned down by the test server, and the mail still counts as sent.
 * `documents` is set, with no ids, so the path that notes the mail is taken as well.
 */
const mail: MailDraft = {
  to: 'kunde@example.com; unbekannt@example.com',
  availableEmails: [],
  subject: 'Rapport',
  body: 'Guten Tag',
  attachments: [],
  allowNoAttachments: true,
  documents: { kind: 'jobs', ids: [] },
}

const type = (label: string | RegExp, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } })

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

test('the mail waits for an account that is proven to work, and then goes out', async () => {
  const sending = sendDraft(mail)
  await screen.findByRole('dialog')
  type(/^Passwort \*/, 'geheim')
  type('SMTP-Server', '127.0.0.1')
  type('Port', String(server.port))
  await press('Verbindung testen')
  // The refused certificate also brings up the box that is clicked next; before this it isn't on
  // the page.
  expect((await screen.findByRole('alert')).textContent).toMatch(/^Das Zertifikat/)

  fireEvent.click(screen.getByLabelText(/^Zertifikatsprüfung deaktivieren/))
  // Turned off on purpose: the server speaks SSL/TLS, so the test has to find the right mode and
  // say so. Had everything been typed correctly, the text awaited below would be empty.
  fireEvent.click(screen.getByLabelText(/^SSL\/TLS/))
  await press('Verbindung testen')
  await screen.findByText(/antwortet auf Port \d+ \(SSL\/TLS\)/, {}, { timeout: 10_000 })
  // Proven, but not stored yet.
  expect(useSettings.getState().smtpHost).toBeUndefined()

  // When the password can't be kept, the rest of the account must not be stored either, and the
  // mail goes on waiting in the open dialog.
  keyring.status = 500
  await press('Speichern & Senden')
  expect((await screen.findByRole('alert')).textContent).toMatch(/^Der Passwortspeicher/)
  expect(useSettings.getState().smtpHost).toBeUndefined()

  keyring.status = 200
  await press('Speichern & Senden')
  expect(await sending).toBe(true)
  expect(server.mails[0]?.recipients).toEqual(['kunde@example.com'])
  expect(useSettings.getState()).toMatchObject({ smtpEnabled: true, smtpSecure: true })
  expect(getSmtpPassword()).toBe('geheim')
  expect(screen.queryByRole('dialog')).toBeNull()
})

test('in a new tab only the password is asked for, and Enter sends the mail', async () => {
  // Though somebody else would send it, under another address.
  const hosted = vi.spyOn(HOST, 'sendHostedEmail')
  // All but the password, so `Setup` shows the short dialog. The certificate check is off, or the
  // login would fail as in the test above.
  editSettings((settings) => ({
    ...settings,
    smtpEnabled: true,
    smtpHost: '127.0.0.1',
    smtpPort: String(server.port),
    smtpUser: 'ich@garage.ch',
    smtpTlsRejectUnauthorized: false,
  }))
  // The server is shared by all tests here, so mails are counted from this point.
  const before = server.mails.length
  const sending = sendDraft(mail)
  const field = await screen.findByLabelText(/^Passwort von ich@garage.ch/)
  // The field must have the focus by itself, or Enter wouldn't work without a click.
  await waitFor(() => expect(document.activeElement).toBe(field))
  fireEvent.change(field, { target: { value: 'geheim' } })
  // Stands for Enter; the event bubbles from the field up to the form.
  fireEvent.submit(field)
  expect(await sending).toBe(true)
  expect(server.mails).toHaveLength(before + 1)
  expect(hosted).not.toHaveBeenCalled()
})

test('putting the set-up off sends nothing and stores nothing', async () => {
  const sending = sendDraft(mail)
  // Answers the question with false, so `sendDraft` ends before it makes any file.
  await press('Später einrichten')
  expect(await sending).toBe(false)
  expect(useSettings.getState().smtpEnabled).toBeUndefined()
})
