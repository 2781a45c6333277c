import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../src/data/records/estimate'
import type { AppSettings } from '../src/data/records/settings'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, test } from './test'

const SETTINGS: AppSettings = {
  region: 'CH',
  vatRate: 8.1,
  mietfahrzeug: {
    enabled: true,
    vehicles: [{ id: 'polo', make: 'VW', model: 'Polo', plate: 'ZH 1', dailyRateGross: 80 }],
  },
}

const JOB: EstimateRecord = {
  id: 'job',
  reportNumber: 'KV-1',
  customerSnapshot: { firstName: 'Eva', surname: 'Muster' },
  estimatePayload: { documentType: 'kostenvoranschlag', jobType: 'HAGEL' },
}

async function openLending(page: Page) {
  await page.clock.setFixedTime('2026-03-10T09:00:00')
  await page.addInitScript((settings) => {
    localStorage.setItem('xqb_pdr_settings', settings)
  }, JSON.stringify(SETTINGS))
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate((job) => window.records.estimateRepo.save(job), JOB)
  await rowOf(page, 'KV-1').hover()
  await rowOf(page, 'KV-1').getByRole('button', { name: 'Aktionen' }).click()
  await page.getByRole('menuitem', { name: 'Mietvertrag erstellen' }).click()
  return page.getByRole('dialog', { name: 'Mietvertrag Ersatzwagen' })
}

test('a car is lent by keyboard, and the contract is signed on the phone', async ({ page }) => {
  const dialog = await openLending(page)
  await expect(dialog.getByLabel(/^Bis/)).toBeFocused()
  await expectAccessible(page)
  await dialog.getByRole('button', { name: 'Dienstag, 10. März' }).focus()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Space')
  await expect(dialog.getByText('CHF 240.00')).toBeVisible()

  await page.setViewportSize({ width: 390, height: 844 })
  await dialog.getByRole('button', { name: 'Kunde unterschreiben lassen' }).click()
  await expect(dialog.getByText('10.03.2026 – 12.03.2026 (3 Tage)')).toBeVisible()
  await expectAccessible(page)
  const area = dialog.getByRole('img', { name: 'Unterschrift' })
  await area.scrollIntoViewIfNeeded()
  const { x, y } = (await area.boundingBox()) ?? { x: 0, y: 0 }
  await page.mouse.move(x + 40, y + 90)
  await page.mouse.down()
  await page.mouse.move(x + 200, y + 40, { steps: 8 })
  await page.mouse.up()
  await dialog.getByRole('button', { name: 'Mietvertrag erstellen' }).click()
  await expect(page.getByText('MV-001')).toBeVisible()
  const [rental] = await page.evaluate(() => window.records.estimateRepo.listRentals())
  expect(rental).toMatchObject({ signatureType: 'canvas', signedBy: 'Eva Muster', days: 3 })
})
