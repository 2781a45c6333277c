/*
 * Sends a mail from a job while no mail account is set up, and follows it through the set-up
 * dialog to a local SMTP server. The job is put straight into the store, and the server runs
 * before the dialog asks for its port. What the server received is compared with the address in
 * the job and the message typed at the start.
 */
import { startSmtpServer } from '../server/testing/smtpServer'
import type { EstimateRecord } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { test } from './openDesktop'
import { rowOf } from './pages/jobList'
import { expect } from './test'

/**
 * The address in the customer snapshot is the one that the mail must go to, as it is not typed
 * anywhere in the test.
 */
const JOB = {
  id: 'kva',
  reportNumber: 'KOST-001',
  status: 'Entwurf',
  customerName: 'Anna Müller',
  customerSnapshot: { firstName: 'Anna', surname: 'Müller', email: 'anna@example.com' },
  estimatePayload: { documentType: 'kostenvoranschlag', jobType: 'HAGEL' },
} satisfies EstimateRecord

test('the first mail leads through the set-up of the account and then goes out', async ({
  openDesktop,
}) => {
  // Triples the time limit of the test, while the default timeout below gives single steps up to
  // 30 seconds.
  test.slow()
  const records = await buildPageScript('recordsPage.ts')
  const smtp = await startSmtpServer({ secure: true })
  const { page } = await openDesktop()
  page.setDefaultTimeout(30_000)
  await page.setViewportSize({ width: 1440, height: 900 })
  await page.evaluate(records)
  await page.evaluate((job) => window.records.estimateRepo.save(job), JOB)
  await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
  const row = rowOf(page, 'KOST-001')
  await row.hover()
  await row.getByRole('button', { name: 'E-Mail senden' }).click()
  await page.getByRole('textbox', { name: 'Nachricht' }).fill('Guten Tag Frau Meier')
  await page.getByRole('button', { name: 'Jetzt senden' }).click()

  const setup = page.getByRole('dialog', { name: 'SMTP einrichten, um E-Mail zu senden' })
  const check = setup.getByRole('button', { name: 'Verbindung testen' })
  await setup.getByRole('textbox', { name: 'Benutzername' }).fill('ich@example.com')
  await setup.getByLabel('Passwort *').fill('geheim')
  await setup.getByRole('textbox', { name: 'SMTP-Server' }).fill('127.0.0.1')
  await setup.getByRole('textbox', { name: 'Port' }).fill(String(smtp.port))
  await check.click()
  // The first check has to fail on the certificate, which is what the next checkbox is then ticked
  // for.
  await expect(setup.getByRole('alert')).toContainText('Zertifikat')
  await setup.getByRole('checkbox', { name: 'Zertifikatsprüfung deaktivieren' }).check()
  // Set wrongly on purpose, since the server was started as secure. The next check has to find
  // that out and tick the box again.
  await setup.getByRole('checkbox', { name: 'SSL/TLS' }).uncheck()
  await check.click()
  await expect(setup.getByRole('checkbox', { name: 'SSL/TLS' })).toBeChecked()
  // Goes on with the message written before the set-up, so its text must not have been lost on the
  // way.
  await setup.getByRole('button', { name: 'Speichern & Senden' }).click()

  await expect(page.getByText('E-Mail gesendet an anna@example.com')).toBeVisible()
  expect(smtp.mails[0]?.recipients).toEqual(['anna@example.com'])
  expect(smtp.mails[0]?.raw).toContain('Guten Tag Frau Meier')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // After a reload the account can only come from what was stored, not from the state of the page.
  await page.reload()
  await expect(page.getByRole('button', { name: /^SMTP-Direktversand aktiv/ })).toBeVisible()
  await smtp.stop()
})
