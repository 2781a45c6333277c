/*
 * Renders both retention sections against a work folder in memory and checks what a choice in
 * their selects does to the settings. The confirm dialog is rendered beside the PDF section, since
 * its question appears there.
 */
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ConfirmDialog } from '../../../dialogs/ConfirmDialog'
import { createMemoryVaultFs } from '../../../host/testing/memoryVaultFs'
import { editSettings, useSettings } from '../../../storage/stores/settings'
import { readWorkFolderState } from '../../../vault/useWorkFolder'
import { AuditRetentionSection } from './AuditRetentionSection'
import { PdfArchiveSection } from './PdfArchiveSection'

beforeEach(async () => {
  const fs = createMemoryVaultFs()
  await fs.pickDirectory()
  vi.stubGlobal('zelvanoHost', { fs })
  // Has to follow the stub and the picked directory: it reads the folder through the host, and
  // without a folder path the PDF section leaves out its retention select.
  await readWorkFolderState()
})
afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

/**
 * Waits for the field, because the PDF section renders nothing until its statistics are read.
 * Values of a select are strings in the DOM, hence the conversion.
 */
async function choose(label: string, value: number | string) {
  fireEvent.change(await screen.findByLabelText(label), { target: { value: String(value) } })
}

test.each([
  [24, 60, false],
  [60, 24, true],
  [0, 120, true],
  [24, 0, false],
])('PDFs that are kept for %d months and then for %d ask first: %s', async (from, to, isAsked) => {
  editSettings((now) => ({ ...now, snapshotFileRetentionMonths: from }))
  render(
    <>
      <PdfArchiveSection />
      <ConfirmDialog />
    </>,
  )
  const now = () => useSettings.getState().snapshotFileRetentionMonths
  await choose('PDF-Schnappschüsse aufbewahren', to)
  if (isAsked) {
    // Until the dialog is confirmed, the old value must still be stored.
    expect(now()).toBe(from)
    fireEvent.click(await screen.findByRole('button', { name: 'Aktivieren' }))
  }
  await waitFor(() => expect(now()).toBe(to))
})

test('history that is kept for good is never archived', async () => {
  render(<AuditRetentionSection />)
  const button = () => screen.queryByRole('button', { name: 'Jetzt archivieren' })
  expect(button()).toBeTruthy()
  await choose('Aufbewahrung', 'unlimited')
  expect(useSettings.getState().auditRetentionMonths).toBeNull()
  expect(button()).toBeNull()
})
