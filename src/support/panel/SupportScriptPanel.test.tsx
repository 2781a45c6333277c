/*
 * Drives the support script panel as a user would, by its German labels, with scripts that are
 * really signed. A key pair made for this run signs them, and its public half goes into the
 * environment before the panel is loaded. The confirm dialog is the one module mocked, so
 * checking, preview and run go through the real code down to the settings.
 */
import { generateKeyPairSync, sign } from 'node:crypto'
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { noticeTarget } from '../../dialogs/notice'
import { useSettings } from '../../storage/stores/settings'
import { canonicalSignatureJson } from '../../utils/signatures/canonicalSignatureJson'

// Vitest lifts this call above the imports, so the panel and the test share the same mock. Each
// click on 'Ausführen' is answered by what the mock was last told.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

const { publicKey, privateKey } = generateKeyPairSync('ed25519')
vi.stubEnv(
  'VITE_SIGNATURE_PUBLIC_KEY',
  publicKey.export({ type: 'spki', format: 'der' }).toString('base64'),
)
/**
 * Loaded at this point and not by a static import, which would run ahead of stubEnv and could read
 * the key before it is set.
 */
const { SupportScriptPanel } = await import('./SupportScriptPanel')

// Without this the panel of the first test would still be there in the second, and getByRole fails
// when it finds two buttons of one name.
afterEach(cleanup)

/**
 * Signs the canonical JSON of the script without its signature and adds that afterwards. The
 * algorithm is null because Ed25519 brings its own hashing.
 */
function signed(scriptId: string, operations: object[]) {
  const facts = { issuedAt: '', issuedBy: 'Support', description: 'Nummer neu' }
  const script = { schemaVersion: 1, scriptId, ...facts, operations }
  const message = Buffer.from(canonicalSignatureJson(script))
  return JSON.stringify({
    ...script,
    signature: sign(null, message, privateKey).toString('base64'),
  })
}

const click = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

function check(text: string) {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } })
  click('Prüfen')
}

test('a changed script does nothing; a signed one runs once it was seen and confirmed', async () => {
  render(<SupportScriptPanel />)
  click('Wartungsskript')
  const script = signed('number', [{ op: 'setInvoiceNextNumber', value: 42 }])
  // replace changes the first '42', which is the value of the operation, as the signature stands
  // at the end of the text. The signature itself remains that of the unchanged script.
  check(script.replace('42', '99'))
  await screen.findByText('Signatur ungültig — das Skript wird nicht ausgeführt.')
  expect(screen.queryByRole('button', { name: 'Ausführen' })).toBeNull()

  check(script)
  await screen.findByText('Rechnungsnummer setzen · 042')
  expect(screen.queryByRole('alert')).toBeNull()
  // Declines once. The script must not run, and its button must remain for the second click below.
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  click('Ausführen')
  await vi.waitFor(() => expect(showConfirm).toHaveBeenCalledOnce())
  expect(useSettings.getState().invoiceNextNumber).not.toBe(42)

  // Unlike the answer above, this one stays, and the next test relies on it: it confirms without
  // setting an answer of its own.
  vi.mocked(showConfirm).mockResolvedValue(true)
  click('Ausführen')
  await screen.findByText('gesetzt (1)')
  expect(vi.mocked(showConfirm).mock.lastCall?.[0].variant).toBe('danger')
  expect(useSettings.getState().invoiceNextNumber).toBe(42)
  expect(noticeTarget.get()?.text).toBe('1 angewendet · 0 ohne Treffer · 0 Fehler.')
  expect(screen.queryByRole('button', { name: 'Ausführen' })).toBeNull()
})

test('a script that only reads asks gently, and its report can be copied', async () => {
  render(<SupportScriptPanel />)
  click('Wartungsskript')
  check(signed('look', [{ op: 'collectReport', sections: ['tableCounts'] }]))
  await screen.findByText('Bericht erstellen · tableCounts')
  click('Ausführen')
  await screen.findByText('Bericht erstellt')
  expect(vi.mocked(showConfirm).mock.lastCall?.[0].variant).toBe('info')
  click('Bericht kopieren')
  const report = await screen.findByDisplayValue(/^Zelvano — Support-Wartungsskript — Bericht/)
  const { value: text } = report as HTMLTextAreaElement
  expect(text).toContain(`Status:      AUSGEFÜHRT

Aktionen:
  [0] collectReport · tableCounts · 0 gefunden → noop [tableCounts]

Report — collectReport (#0):
### tableCounts
  estimates: 0
`)
  // Without the m flag, $ stands for the end of the text, so this line has to be the last of the
  // report.
  expect(text).toMatch(/\n {2}\(keine sub_assignments vorhanden\)$/)
})
