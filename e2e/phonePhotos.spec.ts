/*
 * Sends photos from a second browser, which plays the phones, to a job that is open in the
 * application. The address travels as a QR code: `scanCode` reads it from the dialog, `openPhone`
 * goes there, and `takePhotos` makes the files to send. In one test the desktop host receives
 * them, in the other the phone services of this machine, and both follow the counter from the
 * dialog into the job.
 */
import { readdir } from 'node:fs/promises'
import { join } from 'node:path'
import { type Browser, chromium, type Page } from '@playwright/test'
import jsQR from 'jsqr'
import { findChromium } from '../scripts/chromium.mjs'
import { becomePhone } from './becomePhone'
import { test } from './openDesktop'
import { hailEditor } from './pages/hailEditor'
import { expect, expectAccessible, openApplication } from './test'

/** What a phone reads from the screen. */
async function scanCode(page: Page) {
  const pixels = await page
    .getByRole('dialog')
    .getByRole('img')
    .evaluate(async (code) => {
      // A canvas can't draw an SVG element of the page directly, so it is turned into an image
      // first, at 400 by 400 whatever its size in the dialog.
      const image = new Image(400, 400)
      image.src = `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(code))}`
      await image.decode()
      const context = new OffscreenCanvas(400, 400).getContext('2d')
      if (!context) return []
      // Transparent pixels would be read as black (0, 0, 0, 0), so the ground is painted white to
      // keep the contrast of the code.
      context.fillStyle = 'white'
      context.fillRect(0, 0, 400, 400)
      context.drawImage(image, 0, 0, 400, 400)
      // Copied into a plain array for the way out of the page: 400 × 400 pixels of four bytes are
      // 640,000 numbers.
      return Array.from(context.getImageData(0, 0, 400, 400).data)
    })
  return jsQR(new Uint8ClampedArray(pixels), 400, 400)?.data ?? ''
}

/** A phone comes to the page through the warning of its browser. */
async function openPhone(browser: Browser, address: string) {
  const phone = await browser.newPage({ viewport: { width: 390, height: 800 } })
  // The browser doesn't know the certificate, so `goto` rejects. Its warning is on the screen all
  // the same, and the two clicks lead past it.
  await phone.goto(address).catch(() => {})
  await phone.locator('#details-button').click()
  await phone.locator('#proceed-link').click()
  await expect(phone.getByText('Foto aufnehmen', { exact: true })).toBeVisible()
  return phone
}

async function takePhotos(phone: Page, count: number) {
  // The canvas gives a real JPEG of 3000 × 4000 pixels; `split` cuts off the `data:` prefix before
  // the base64 text.
  const base64 = await phone.evaluate(() => {
    const canvas = document.createElement('canvas')
    Object.assign(canvas, { width: 3000, height: 4000 })
    canvas.getContext('2d')?.fillRect(500, 500, 900, 900)
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? ''
  })
  const buffer = Buffer.from(base64, 'base64')
  // All files have the same bytes and differ only by name, so equal pictures have to be counted
  // one by one: three from one phone and one more from the other make 4.
  return Array.from({ length: count }, (_, index) => ({
    name: `IMG_${index}.jpg`,
    mimeType: 'image/jpeg',
    buffer,
  }))
}

test('what phones photograph stands in the job that they were asked for', async ({
  openDesktop,
}) => {
  const { page } = await openDesktop()
  const browser = await chromium.launch({ executablePath: findChromium() ?? '' })
  try {
    await page.setViewportSize({ width: 1280, height: 900 })
    await hailEditor(page).start()
    await page.getByRole('textbox', { name: 'Kennzeichen' }).fill('ZH 1')
    await page.getByRole('button', { name: 'Fotos vom Handy' }).click()
    const dialog = page.getByRole('dialog')
    await expect(dialog.getByText('0 / 30')).toBeVisible()
    await expectAccessible(page)
    const address = await scanCode(page)
    expect(address).toMatch(/^https:\/\/127\.0\.0\.1:\d+\/j\/[0-9a-f]{32}$/)

    const [phone, other] = await Promise.all([
      openPhone(browser, address),
      openPhone(browser, address),
    ])
    const photos = await takePhotos(phone, 3)
    await phone.locator('#gallery').setInputFiles(photos)
    await other.locator('#camera').setInputFiles(photos.slice(0, 1))
    await expect(phone.getByText('gesendet', { exact: true })).toHaveCount(3)
    await expect(other.getByText('gesendet', { exact: true })).toHaveCount(1)
    await expect(dialog.getByText('4 / 30')).toBeVisible()
    await expectAccessible(phone)

    // Name and type say JPEG, but the bytes are none. The expected 415 shows that the content is
    // looked at.
    const broken = { name: 'Scan.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('no photo') }
    await phone.locator('#gallery').setInputFiles(broken)
    await expect(phone.getByText('Fehler 415')).toBeVisible()

    // The phones were told that their photos have arrived, so nothing may take them away any more.
    page.on('dialog', (question) => void question.accept())
    // The job was not saved before this, so the draft has to bring back all four photos.
    await page.reload()
    await page.getByRole('button', { name: 'Weiter an: ZH 1' }).click()
    await expect(page.getByText('4/30')).toBeVisible()
    // After the reload nobody takes photos under the old code any more. The phone has to say so
    // and offer to send again.
    await phone.locator('#camera').setInputFiles(photos.slice(0, 1))
    await expect(phone.getByText('Netzwerkfehler')).toBeVisible()
    await expect(phone.getByRole('button', { name: 'Erneut senden' })).toBeVisible()
  } finally {
    await browser.close()
  }
})

test('a tablet takes the photos of phones itself', async ({ page, folder }) => {
  const browser = await chromium.launch({ executablePath: findChromium() ?? '' })
  try {
    await becomePhone(page, folder)
    await openApplication(page)
    await hailEditor(page).start()
    await page.getByRole('button', { name: 'Fotos vom Handy' }).click()
    const dialog = page.getByRole('dialog')
    await expect(dialog.getByText('0 / 30')).toBeVisible()
    const phone = await openPhone(browser, await scanCode(page))
    await expect(phone.getByText('sie erscheinen live am Tablet')).toBeVisible()
    await phone.locator('#gallery').setInputFiles(await takePhotos(phone, 2))
    await expect(phone.getByText('gesendet', { exact: true })).toHaveCount(2)
    await expect(dialog.getByText('2 / 30')).toBeVisible()
    await dialog.getByRole('button', { name: 'Fertig' }).click()
    await expect(page.getByText('2/30')).toBeVisible()
    // Each photo passed through a file in `CACHE`, and none may be left once the job has them.
    expect(await readdir(join(folder, 'CACHE'))).toEqual([])
  } finally {
    await browser.close()
  }
})
