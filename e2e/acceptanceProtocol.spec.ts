/*
 * Takes a finished job through its acceptance protocol, once with the keyboard and once with touch
 * on a narrow screen. Both tests start from openReports, which stores a single job under the id
 * 'a' and reloads the page. The same id then serves as the row selector and as the key with which
 * readProtocol fetches the stored result. The touch test also measures the stored signature image,
 * so it covers what is kept as well as what is shown.
 */
import type { Page } from '@playwright/test'
import { buildPageScript } from './buildPageScript'
import { createFinger } from './pages/finger'
import { expect, expectAccessible, startApplication, test } from './test'

/** With a job whose car is ready to be collected. */
async function openReports(page: Page) {
  await startApplication(page)
  // The script has to run first, because window.records exists in the page only after it.
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(() =>
    window.records.estimateRepo.save({
      id: 'a',
      reportNumber: 'ARB-1',
      status: 'Erledigt',
      customerSnapshot: { firstName: 'Anna', surname: 'Müller', email: 'anna@example.com' },
      estimatePayload: { documentType: 'arbeitsrapport', vehicle: { make: 'Skoda' } },
    }),
  )
  // The job was written past the interface, so the application starts again and meets it as stored
  // data.
  await page.reload()
  await page.getByRole('button', { name: 'Arbeitsrapport' }).click()
}

async function readProtocol(page: Page) {
  // The reload in openReports threw away everything set on window, hence the second injection.
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  return page.evaluate(async () => (await window.records.estimateRepo.get('a'))?.abnahmeProtokoll)
}

test('a protocol is signed and mailed by keyboard alone', async ({ page }) => {
  await openReports(page)
  await page.locator('[data-row=a]').focus()
  await page.keyboard.press('.')
  await page.getByRole('menuitem', { name: 'Abnahmeprotokoll erstellen' }).press('Enter')
  const dialog = page.getByRole('dialog', { name: 'Abnahmeprotokoll erstellen' })
  // Typing goes to whatever holds the focus, so this has to hold before the number is typed.
  await expect(dialog.getByLabel('Kilometerstand')).toBeFocused()
  await page.keyboard.type('84210')
  await expectAccessible(page)
  await dialog.getByRole('radio', { name: 'Name eingeben' }).press('Space')
  await dialog.getByRole('textbox', { name: 'Name eingeben' }).fill('Anna Müller')
  await dialog.getByLabel(/rechtsgültige Unterschrift/).press('Space')
  await page.keyboard.press('Enter')

  await expect(page.getByRole('dialog', { name: 'Abnahmeprotokoll ARB-1' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.locator('[data-row=a]')).toBeVisible()
  await page.locator('[data-row=a]').focus()
  await page.keyboard.press('m')
  await expect(page.getByRole('menuitem', { name: 'Rapport' })).toBeFocused()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  // One step down from "Rapport" must have picked the protocol; the subject line proves which
  // document is being mailed.
  await expect(page.getByLabel('Betreff')).toHaveValue('Ihr Abnahmeprotokoll ARB-1')
})

test.describe('on the phone', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true })

  test('the customer signs with a finger, and may turn the phone', async ({ page }) => {
    await openReports(page)
    const finger = await createFinger(page)
    await finger.chooseForRow('ARB-1', 'Abnahmeprotokoll erstellen')
    await page.getByRole('button', { name: 'Kunde unterschreiben lassen' }).tap()
    await finger.sign(page.getByRole('img', { name: 'Unterschrift' }))
    const erase = page.getByRole('button', { name: 'Unterschrift löschen' })
    await expect(erase).toBeVisible()
    await expectAccessible(page)
    await page.setViewportSize({ width: 844, height: 390 })
    // A count of zero means the field has left the page, not merely the view. The erase button
    // still standing shows that the drawn signature outlived the turn.
    await expect(page.getByLabel('Kilometerstand')).toHaveCount(0)
    await expect(erase).toBeVisible()
    await page.getByRole('button', { name: 'Abnahme bestätigen' }).tap()

    await expect(page.getByRole('dialog', { name: 'Abnahmeprotokoll ARB-1' })).toBeVisible()
    const protocol = await readProtocol(page)
    expect(protocol).toMatchObject({ signatureType: 'canvas', signedBy: 'Anna Müller' })
    // Only the lines are kept: many signatures share one file of the work folder.
    const size = await page.evaluate(async (signature) => {
      const image = new Image()
      image.src = signature
      // The width is known only once the image is decoded. The second figure counts characters of
      // the data URL, not bytes of the picture.
      await image.decode()
      return [image.width, signature.length]
    }, protocol?.signature ?? '')
    expect(size[0]).toBeGreaterThan(50)
    expect(size[0]).toBeLessThan(150)
    expect(size[1]).toBeLessThan(1500)
  })
})
