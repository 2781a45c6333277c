import type { Page } from '@playwright/test'
import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, openApplication, test } from './test'

/** A job that was sent, changed and billed together with another one. */
async function storeBilledJob(page: Page) {
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async () => {
    const { auditService, buildUserActor, estimateRepo } = window.records
    const customerSnapshot = { id: 'c', company: 'Garage Huber AG' }
    const job = { customerSnapshot, invoiceId: 're' }
    const vehicle = { make: 'VW', model: 'Golf' }
    await estimateRepo.save({
      ...job,
      id: 'a',
      reportNumber: 'KOST-001',
      status: 'Erledigt',
      currentVersion: 2,
      estimatePayload: { vehicle },
    })
    await estimateRepo.save({ ...job, id: 'b', reportNumber: 'KOST-002', status: 'Erledigt' })
    await estimateRepo.saveInvoice({ id: 're', invoiceNumber: 'RE-017', jobIds: ['a', 'b'] })
    const kept = await auditService.createVersion('estimate', 'a', 'pre_send', { id: 'a' })
    await auditService.addPdfSnapshot({
      entityType: 'estimate',
      entityId: 'a',
      variant: 'mit',
      versionId: kept.id,
      filename: 'KOST-001.pdf',
      mimeType: 'application/pdf',
      sizeBytes: 80_000,
      filePath: '_snapshots/a.pdf',
      hash: '',
    })
    const actor = buildUserActor('Beulendoktor')
    const mail = {
      ...actor,
      entityType: 'estimate',
      entityId: 'a',
      channel: 'smtp',
      recipients: { to: ['info@huber.ch'] },
      subject: 'Kostenvoranschlag KOST-001',
      bodyPreview: '',
      attachments: [{ filename: 'KOST-001.pdf', mimeType: 'application/pdf', sizeBytes: 80_000 }],
      deliveryResult: 'success',
    }
    await auditService.logEmail(mail)
    const lines = [
      ['estimate', 'a', 'document', 'document.created', 'KOST-001 erstellt | CHF 0.00', {}],
      ['estimate', 'a', 'status', 'status.changed', 'Neu → In Arbeit', { to: 'In Arbeit' }],
      ['estimate', 'a', 'status', 'status.changed', 'In Arbeit → Erledigt', { to: 'Erledigt' }],
      [
        'estimate',
        'a',
        'email',
        'email.sent',
        'An info@huber.ch gesendet',
        { attachments: ['KOST-001.pdf'] },
      ],
      ['invoice', 're', 'document', 'invoice.created', 'RE-017 erstellt | CHF 1’240.00', {}],
      ['invoice', 're', 'status', 'status.changed', '1. Mahnung', { to: 'Rechnung mahnen' }],
    ] as const
    for (const [entityType, entityId, eventCategory, eventName, summary, metadata] of lines) {
      const event = { entityType, entityId, eventCategory, eventName, summary, metadata }
      await auditService.logActivity({ ...actor, ...event, region: 'CH', severity: 'info' })
    }
    for (let attempt = 1; attempt <= 30; attempt += 1) {
      await auditService.logActivity({
        actorId: 'system',
        actorName: 'System',
        actorType: 'system',
        entityType: 'estimate',
        entityId: 'a',
        eventCategory: 'system',
        eventName: 'vault.mirror_failed',
        summary: `Arbeitsordner nicht erreichbar (Versuch ${attempt})`,
        region: 'CH',
        severity: 'warning',
      })
    }
  })
}

test('by keyboard alone: the history of a job, and a note that waits until it is saved', async ({
  page,
}) => {
  await openApplication(page)
  await storeBilledJob(page)
  await openApplication(page)
  const row = page.getByRole('row').filter({ hasText: 'KOST-001' }).last()
  const openHistory = async () => {
    await row.getByRole('button', { name: 'Aktionen' }).press('Enter')
    await page.getByRole('menuitem', { name: 'Verlauf' }).press('Enter')
  }
  await row.getByRole('button').first().focus()
  await openHistory()
  const sidebar = page.getByRole('dialog', { name: 'Garage Huber AG · KOST-001 · mit Rechnung' })
  await expect(sidebar.getByRole('listitem')).toHaveCount(6)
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
  await expect(sidebar.getByText('30×')).toBeVisible()
  await expectAccessible(page)
})
