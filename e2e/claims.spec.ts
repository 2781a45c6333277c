import { buildPageScript } from './buildPageScript'
import { createFinger } from './pages/finger'
import { expect, expectAccessible, openApplication, storeBefore, test } from './test'

test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true })

test('beside the car the customer orders the repair and assigns his claim', async ({ page }) => {
  await storeBefore(page, { xqb_pdr_settings: { region: 'CH', company: 'Huber' } })
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(() =>
    window.records.estimateRepo.save({
      id: 'a',
      reportNumber: 'KV-7',
      region: 'CH',
      totalCHF: 1243.4,
      customerSnapshot: { firstName: 'Anna', surname: 'Müller', email: 'anna@example.com' },
      estimatePayload: { documentType: 'kostenvoranschlag', vehicle: { insurance: 'Alpina' } },
    }),
  )
  const finger = await createFinger(page)
  const pad = page.getByRole('img', { name: 'Unterschrift' })
  const erase = page.getByRole('button', { name: 'Unterschrift löschen' })

  await finger.chooseForRow('KV-7', 'Kunde unterschreiben lassen')
  await expect(page.getByRole('dialog').getByText("CHF 1'243.40")).toBeVisible()
  await finger.sign(pad)
  await expect(erase).toBeVisible()
  await page.setViewportSize({ width: 844, height: 390 })
  await expect(erase).toBeVisible()
  await expectAccessible(page)
  await page.getByRole('button', { name: 'Bestätigen' }).tap()
  // The list below has a button of that name too.
  const signed = page.getByRole('dialog', { name: 'Kundenbestätigung KV-7' })
  await signed.getByRole('button', { name: 'E-Mail senden' }).tap()
  await expect(page.getByRole('checkbox', { name: /Kundenbestätigung/ })).toBeChecked()
  await page.getByRole('button', { name: 'Schliessen' }).tap()

  await page.setViewportSize({ width: 390, height: 844 })
  await page.getByRole('button', { name: 'Aktionen' }).tap()
  await page.getByRole('menuitem', { name: 'Abtretungserklärung erstellen' }).tap()
  await expectAccessible(page)
  await finger.sign(pad)
  // Who has signed taps at once.
  await page.getByRole('button', { name: 'Erstellen & Unterschreiben' }).tap()
  await expect(page.getByRole('dialog', { name: 'Abtretungserklärung ABT-001' })).toBeVisible()
  const job = await page.evaluate(() => window.records.estimateRepo.get('a'))
  expect(job).toMatchObject({
    customerApprovedBy: 'Anna Müller',
    customerApprovalSignature: expect.stringMatching(/^data:image\/png/),
  })
})
