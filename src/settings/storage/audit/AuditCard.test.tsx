/*
 * Drives the audit card as a user would, with the dialog and the toasts it speaks through, on a
 * database that fake-indexeddb keeps in memory. That import stands first so that the fake is in
 * place before the database module loads.
 */
import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { ConfirmDialog } from '../../../dialogs/ConfirmDialog'
import { auditService } from '../../../storage/audit/auditService'
import { db } from '../../../storage/database'
import { editSettings } from '../../../storage/stores/settings'
import { Toasts } from '../../../ui/Toasts'
import { AuditCard } from './AuditCard'

afterEach(async () => {
  cleanup()
  vi.restoreAllMocks()
  // The log outlives the rendered card: events left in it would add to the breaks that another
  // test counts.
  await db.activity_logs.clear()
})

const open = () =>
  render(
    <>
      <AuditCard />
      <ConfirmDialog />
      <Toasts />
    </>,
  )

const click = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

test('breaks are accepted under the name of the business, and the check then finds none', async () => {
  editSettings((now) => ({ ...now, company: 'Garage Muster' }))
  // Each event says that 'none' came before it, which can hold for the first alone: three events
  // give two breaks.
  for (const day of [1, 2, 3]) {
    const timestamp = `2026-01-0${day}T10:00:00.000Z`
    const event = { id: timestamp, timestamp, eventName: 'document.edited', prevHash: 'none' }
    await db.table('activity_logs').add(event)
  }
  open()
  await click('Audit-Kette prüfen')
  await screen.findByText('2 unerklärte Brüche gefunden')
  await click('Audit-Kette versiegeln')
  await screen.findByText('Audit-Kette versiegeln?')
  // The button that confirms the question bears the same text as the one that asks it, hence the
  // same click twice.
  await click('Audit-Kette versiegeln')
  await screen.findByText('Audit-Kette intakt')
  expect(screen.getByText(/Manuell versiegelt · Garage Muster$/)).toBeTruthy()
})

test('an export that fails says why', async () => {
  vi.spyOn(auditService, 'exportAuditData').mockRejectedValue(new Error('Kein Platz'))
  open()
  await click('Audit-Export (JSON)')
  expect((await screen.findByRole('alert')).textContent).toBe('Export fehlgeschlagen: Kein Platz')
})
