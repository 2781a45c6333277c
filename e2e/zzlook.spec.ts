import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, openApplication, test } from './test'

test.use({ actionTimeout: 8000 })
const SIZES = [[1440, 900], [1024, 768], [390, 844]] as const
test('look', async ({ page }) => {
  test.setTimeout(200_000)
  await page.addInitScript(() => {
    if (window !== top) return
    localStorage.setItem('xqb_pdr_settings', JSON.stringify({ region: 'CH', company: 'Dellenwerk Muster', iban: 'CH93 0076 2011 6238 5295 7', street: 'Hauptstrasse 1', postalCode: '8000', city: 'Zürich', vatNumber: 'CHE-123.456.789', mietfahrzeug: { enabled: true } }))
  })
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async () => {
    const { estimateRepo } = window.records
    await estimateRepo.save({
      id: 'a', reportNumber: 'ARB-007', region: 'CH', status: 'In Arbeit', totalCHF: 1081, rego: 'ZH 123456',
      customerSnapshot: { customerType: 'company', company: 'Transport Huber AG', firstName: 'Anna', surname: 'Müller', email: 'anna@example.com', billingAddress: { street: 'Seestr. 1', postalCode: '8000', city: 'Zürich' } },
      estimatePayload: { documentType: 'arbeitsrapport', profileId: 'tariff-2040', jobType: 'HAGEL', vehicle: { make: 'VW', model: 'Golf', insurance: 'Allianz Suisse', schadenNr: 'S-4711', licensePlate: 'ZH 123456' } },
    })
    await estimateRepo.saveRental({ id: 'car', rentalNumber: 'MV-001', rapportId: 'a', status: 'active', startDate: '2026-12-01', endDate: '2026-12-03', days: 3, currency: 'CHF', vatRate: 8.1, netTotal: 300, vatAmount: 24.3, grossTotal: 324.3, paymentMethod: 'invoice_insurance', vehicleSnapshot: { make: 'Fiat', model: 'Panda' } } as never)
  })
  const shoot = async (name: string) => {
    for (const [width, height] of SIZES) {
      await page.setViewportSize({ width, height })
      await page.waitForTimeout(300)
      await page.screenshot({ path: `/tmp/zel/case-tmp/${name}-${width}.png` })
      if (width === 390) {
        await page.getByRole('dialog').last().evaluate((dialog) => { const body = dialog.querySelector('.overflow-y-auto'); if (body) body.scrollTop = 700 })
        await page.waitForTimeout(100)
        await page.screenshot({ path: `/tmp/zel/case-tmp/${name}-390b.png` })
      }
      await expectAccessible(page).catch((e) => console.log(name, width, String(e).slice(0, 1500)))
    }
    await page.setViewportSize({ width: 1440, height: 900 })
  }
  await page.setViewportSize({ width: 1440, height: 900 })
  await page.getByRole('button', { name: /^Arbeitsrapport/ }).click()
  await page.getByText('ARB-007').first().hover()
  await page.getByRole('button', { name: 'Aktionen' }).first().click()
  await page.getByRole('menuitem', { name: 'Direkt-Versicherung' }).click()
  const dialog = page.getByRole('dialog', { name: /Direkt/ })
  await expect(dialog).toBeVisible()
  await shoot('open')
  await dialog.getByRole('textbox', { name: 'Selbstbehalt' }).fill('200')
  await dialog.getByRole('radio', { name: /teilweise/ }).click()
  await dialog.getByRole('textbox', { name: 'Festbetrag' }).fill('50')
  await shoot('chosen')
  await dialog.getByRole('textbox', { name: 'Selbstbehalt' }).fill('1050')
  await shoot('toohigh')
  await dialog.getByRole('textbox', { name: 'Selbstbehalt' }).fill('200')
  await dialog.getByRole('button', { name: 'Split-Rechnung erstellen' }).click()
  await expect(dialog.getByText('RE-001A').first()).toBeVisible()
  await shoot('billed')
  await dialog.getByRole('button', { name: 'An Versicherung senden' }).click()
  await expect(page.getByRole('button', { name: 'Jetzt senden' })).toBeVisible()
  await shoot('mail')
})
