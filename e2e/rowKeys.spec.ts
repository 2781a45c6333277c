import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, startApplication, test } from './test'

async function openReports(page: Page) {
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async () => {
    for (const name of ['Anna', 'Beat', 'Clara']) {
      const estimatePayload: EstimateRecord['estimatePayload'] = { documentType: 'arbeitsrapport' }
      await window.records.estimateRepo.save({
        id: name,
        reportNumber: `ARB-${name}`,
        customerName: name,
        status: 'Neu',
        estimatePayload,
      })
    }
  })
  await page.reload()
  await page.getByRole('button', { name: 'Arbeitsrapport' }).click()
}

test('a job is found, looked at and opened by keyboard alone', async ({ page }) => {
  await openReports(page)
  const row = (name: string) => page.getByRole('button', { name, exact: true })
  await expect(row('Clara')).toBeVisible()
  await expect(page.getByRole('searchbox').first()).toBeFocused()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('j')
  await expect(row('Beat')).toBeFocused()

  await page.keyboard.press('?')
  await expect(page.getByRole('dialog', { name: 'Tasten' }).getByText('Verlauf')).toBeVisible()
  await expectAccessible(page)
  await page.keyboard.press('Escape')
  await expect(row('Beat')).toBeFocused()

  await page.keyboard.press('.')
  await expect(page.getByRole('menuitem', { name: 'Verlauf' })).toBeFocused()
  await page.keyboard.press('Escape')
  // Until it has left, all keys are for the menu.
  await expect(page.getByRole('menu')).toHaveCount(0)
  await expect(page.locator('tr :focus')).toHaveCount(1)
  await page.keyboard.press('h')
  await expect(page.getByRole('dialog', { name: /ARB-Beat/ })).toBeVisible()
  await page.keyboard.press('Escape')
  const controls = ['Auswählen: ARB-Beat', 'Status: ARB-Beat', 'Vorschau', 'E-Mail senden']
  for (const control of [...controls, 'Arbeit beginnen', 'Aktionen']) {
    await page.keyboard.press('Tab')
    await expect(page.locator('tr :focus')).toHaveAccessibleName(control)
  }
  await page.keyboard.press('Tab')
  await expect(page.locator('tr :focus')).toHaveCount(0)
})

test.describe('with a finger', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true })

  test('a long press on a job brings up its own actions', async ({ page }) => {
    await openReports(page)
    const place = await page.getByText('ARB-Beat').boundingBox()
    const finger = await page.context().newCDPSession(page)
    const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints })
    await touch('touchStart', [{ x: place?.x ?? 0, y: place?.y ?? 0 }])
    const bar = page.getByRole('region', { name: 'Auswahl' })
    await expect(bar.getByText('1 ausgewählt')).toBeVisible()
    await touch('touchEnd', [])
    await expectAccessible(page)

    await bar.getByRole('button', { name: 'Aktionen' }).tap()
    await page.getByRole('menuitem', { name: 'Als verrechnet markieren' }).tap()
    await expect(page.getByRole('dialog', { name: /ARB-Beat/ })).toBeVisible()
  })
})
