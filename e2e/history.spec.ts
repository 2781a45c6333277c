import type { Page } from '@playwright/test'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, test } from './test'

/** One of two jobs on an invoice that is overdue. */
async function storeBilledJob(page: Page) {
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async () => {
    const { auditService, buildUserActor, estimateRepo } = window.records
    const job = { customerSnapshot: { id: 'c', company: 'Garage Huber AG' }, invoiceId: 're' }
    await estimateRepo.save({ ...job, id: 'a', reportNumber: 'KOST-001' })
    await estimateRepo.save({ ...job, id: 'b', reportNumber: 'KOST-002' })
    await estimateRepo.saveInvoice({ id: 're', invoiceNumber: 'RE-017', jobIds: ['a', 'b'] })
    const system = { actorId: 'system', actorName: 'System', actorType: 'system' }
    for (const [entityType, entityId, eventName, to] of [
      ['estimate', 'a', 'document.created'],
      ['estimate', 'a', 'status.changed', 'Erledigt'],
      ['invoice', 're', 'invoice.created'],
      ['invoice', 're', 'status.changed', 'Rechnung mahnen'],
      ['estimate', 'a', 'vault.mirror_failed'],
      ['estimate', 'a', 'vault.mirror_failed'],
    ] as const) {
      await auditService.logActivity({
        ...(eventName === 'vault.mirror_failed' ? system : buildUserActor('Beulendoktor')),
        entityType,
        entityId,
        eventCategory: 'document',
        eventName,
        region: 'CH',
        severity: 'info',
        summary: to ?? eventName,
        metadata: { to },
      })
    }
  })
}

test('by keyboard alone: the history of a job, and a note that waits until it is saved', async ({
  page,
}) => {
  test.slow()
  await openApplication(page)
  await storeBilledJob(page)
  await openApplication(page)
  const row = rowOf(page, 'KOST-001')
  const openHistory = async () => {
    await row.getByRole('button', { name: 'Aktionen' }).press('Enter')
    await page.getByRole('menuitem', { name: 'Verlauf' }).press('Enter')
  }
  await row.getByRole('button').first().focus()
  await openHistory()
  const sidebar = page.getByRole('dialog')
  await expect(sidebar.getByText('Garage Huber AG · KOST-001 · mit Rechnung')).toBeVisible()
  await expect(sidebar.getByRole('listitem')).toHaveCount(4)
  await expect(sidebar.getByRole('tab', { name: 'Übersicht' })).toBeFocused()
  await expectAccessible(page)

  const note = page.getByRole('textbox', { name: 'Notiz hinzufügen' })
  await note.focus()
  await page.keyboard.type('Kunde holt am Freitag ab')
  await page.keyboard.press('Escape')
  await expect(note).toHaveCount(0)
  await expect(row.getByRole('button').first()).toBeFocused()
  await openHistory()
  await expect(note).toHaveValue('Kunde holt am Freitag ab')
  await page.getByRole('button', { name: 'Speichern' }).press('Enter')
  await expect(note).toHaveValue('')
  await expect(sidebar.getByRole('listitem').first()).toContainText('Kunde holt am Freitag ab')

  await page.setViewportSize({ width: 390, height: 844 })
  await page.getByRole('tab', { name: 'Details' }).click()
  await expect(sidebar.getByText('2×')).toBeVisible()
  await expectAccessible(page)
})
