/*
 * Sends an estimate by e-mail from an emulated phone and checks what the mail app is given. The
 * job is stored first, the button in its row starts the sending, and the phone's mail app writes
 * its draft to `mail.json`, where recipient, subject and attachment are read back.
 */
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { closePdfBrowser } from '../server/pdf/renderPdf'
import type { EstimateRecord } from '../src/records/types/estimate'
import { becomePhone } from './becomePhone'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, openApplication, startApplication, storeBefore, test } from './test'

/**
 * What the test expects comes from these fields: the recipient from `customerSnapshot`, the
 * subject from number and vehicle, the file name from date, vehicle and plate.
 */
const JOB = {
  id: 'kva',
  reportNumber: 'KOST-001',
  status: 'Entwurf',
  customerName: 'Anna Müller',
  customerSnapshot: { firstName: 'Anna', surname: 'Müller', email: 'anna@example.com' },
  estimatePayload: {
    documentType: 'kostenvoranschlag',
    jobType: 'HAGEL',
    documentDate: '2025-05-02',
    vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
  },
} satisfies EstimateRecord

test("a phone hands a document over to the user's mail app", async ({ page, folder }) => {
  test.slow()
  await becomePhone(page, folder)
  // Whose papers name nobody reads so before they go out.
  await storeBefore(page, { xqb_pdr_settings: { region: 'CH', company: 'Beulen AG' } }, true)
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate((job) => window.records.estimateRepo.save(job), JOB)
  await openApplication(page)
  const row = rowOf(page, 'KOST-001')
  await row.hover()
  await row.getByRole('button', { name: 'E-Mail senden' }).click()
  // The first document waits for its browser.
  await expect(page.getByText('E-Mail an Gmail übergeben')).toBeVisible({ timeout: 120_000 })

  const mail = JSON.parse(await readFile(join(folder, 'mail.json'), 'utf8'))
  expect(mail).toMatchObject({
    to: ['anna@example.com'],
    subject: 'Kostenvoranschlag KOST-001 – VW Golf',
    attachments: [{ type: 'absolute', name: '2025-05-02 [ VW Golf ] ZH 1.pdf' }],
  })
  // `latin1` gives one character per byte, so these five are the first bytes of the file.
  expect((await readFile(mail.attachments[0].path, 'latin1')).slice(0, 5)).toBe('%PDF-')
  await closePdfBrowser()
})
