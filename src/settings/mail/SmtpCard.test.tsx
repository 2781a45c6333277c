/*
 * Runs the SMTP card against the real server handlers, put in place as the host, and checks what
 * ends up in the settings store. The first test fills in a provider's servers, the second talks to
 * a Dovecot mailbox started for it. Each test begins with default settings and a freshly rendered
 * card.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { allowOwnNetwork } from '../../../server/network/ownNetwork'
import { HANDLERS } from '../../../server/routes/mountRoutes'
import { dovecotMissing, startDovecot } from '../../../server/testing/dovecot'
import { ConfirmDialog } from '../../dialogs/ConfirmDialog'
import { defaultSettings } from '../../records/defaultSettings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { SmtpCard } from './SmtpCard'

beforeEach(() => {
  vi.stubGlobal('zelvanoHost', HANDLERS)
  // The account fields are rendered only while smtpEnabled is true, so it is set before the card
  // is.
  editSettings(() => ({ ...defaultSettings(), smtpEnabled: true }))
  // ConfirmDialog stands beside the card because the connection test asks there before it takes
  // over a corrected port.
  render(
    <>
      <SmtpCard />
      <ConfirmDialog />
    </>,
  )
})
// The card is unmounted first, so it is gone before its host is taken away.
afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

const type = (label: string | RegExp, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } })

test('one click enters the server of the provider in place of another one', () => {
  type('SMTP-Server', 'mail.garage.ch')
  type(/^Benutzername/, 'info@bluewin.ch')
  fireEvent.click(screen.getByRole('button', { name: 'Auto-Setup' }))
  expect(useSettings.getState()).toMatchObject({
    smtpHost: 'smtpauths.bluewin.ch',
    smtpPort: '465',
    imapHost: 'imaps.bluewin.ch',
  })
  // The offer goes once the settings match the provider's, and is back below after the port is
  // changed.
  expect(screen.queryByRole('button', { name: 'Auto-Setup' })).toBeNull()
  type('Port', '587')
  // Port 587 alone turned smtpSecure off; nothing else was clicked.
  expect(useSettings.getState().smtpSecure).toBe(false)
  expect(screen.getByRole('button', { name: 'Auto-Setup' })).toBeTruthy()
})

// Where Dovecot cannot run, the group is skipped and its title carries the reason.
describe.skipIf(dovecotMissing)(`a mailbox ${dovecotMissing && `(${dovecotMissing})`}`, () => {
  let dovecot: Awaited<ReturnType<typeof startDovecot>>
  beforeAll(async () => {
    allowOwnNetwork()
    dovecot = await startDovecot(['Gesendete Objekte'])
  })
  afterAll(() => dovecot.stop())

  test('that answers is kept, with the settings under which it does', async () => {
    // The entries are wrong on purpose: the TLS port is paired with imapSecure false, and no
    // imapHost or IMAP password is given. The host must then be derived from smtpHost.
    editSettings((now) => ({
      ...now,
      smtpHost: '127.0.0.1',
      smtpUser: 'ich@garage.ch',
      smtpPass: 'geheim',
      smtpTlsRejectUnauthorized: false,
      imapCopyToSent: true,
      imapPort: String(dovecot.tlsPort),
      imapSecure: false,
    }))
    fireEvent.click(await screen.findByRole('button', { name: 'IMAP testen' }))
    // The dialog appears after the server has been tried, hence the longer wait.
    fireEvent.click(await screen.findByRole('button', { name: 'Ja' }, { timeout: 10_000 }))
    await screen.findByText(/Gesendet-Ordner: Gesendete Objekte$/)
    // Accepting the correction turned imapSecure on, and the derived host was stored after the
    // answer.
    expect(useSettings.getState()).toMatchObject({ imapHost: '127.0.0.1', imapSecure: true })
  })
})
