/*
 * Attaches photos and a document to a job and checks that they survive saving, reopening, editing
 * and a full disk. The files are made here: a painted JPEG used under several names and a block of
 * bytes posing as a PDF. The tests save through the editor and wait for the job's row in the list
 * before they open the application anew, so no write is cut off. The last test stays in one page,
 * because its simulated full disk lives there.
 */
import type { Page } from '@playwright/test'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, startApplication, test } from './test'

/**
 * Since 7 and 256 have no common factor, each run of 256 bytes holds every value once. A byte lost
 * or changed on the way therefore shows in the comparison.
 */
const PDF = Buffer.from(Array.from({ length: 70_000 }, (_, index) => (index * 7) % 256))

/** Noise, which no encoder makes small. */
async function paintPhoto(page: Page) {
  const base64 = await page.evaluate(() => {
    const canvas = document.createElement('canvas')
    Object.assign(canvas, { width: 800, height: 600 })
    const context = canvas.getContext('2d')
    const pixels = context?.createImageData(800, 600)
    // Four values make a pixel. The fourth is its opacity and stays at 255, as at index 3, while
    // the three colours are random.
    pixels?.data.forEach((_, index, values) => {
      values[index] = index % 4 === 3 ? 255 : Math.random() * 256
    })
    if (pixels) context?.putImageData(pixels, 0, 0)
    // Only the part after the comma is base64; what stands before it names the type.
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? ''
  })
  return Buffer.from(base64, 'base64')
}

/**
 * All the files have the same bytes and differ in name alone, so equal pictures must still be kept
 * as separate photos.
 */
async function attachPhotos(page: Page, count: number) {
  const buffer = await paintPhoto(page)
  const files = Array.from({ length: count }, (_, index) => ({
    name: `Foto ${index + 1}.jpg`,
    mimeType: 'image/jpeg',
    buffer,
  }))
  await page.locator('input[accept="image/*"][multiple]').setInputFiles(files)
}

const attachPdf = (page: Page) =>
  page
    .locator('input[accept=".pdf"]')
    .setInputFiles({ name: 'Gutachten.pdf', mimeType: 'application/pdf', buffer: PDF })

/** In the list, where the editor leads once all is stored. */

const photos = (page: Page) => page.getByRole('img', { name: /^Foto \d/ })

/** What the user gets to see with a click on the document. */
async function openPdf(page: Page) {
  await page.getByRole('button', { name: 'Gutachten.pdf' }).click()
  const shown = page.getByRole('dialog').locator('iframe')
  // The address is fetched inside the page that shows it, and the bytes travel back as plain
  // numbers to become a Buffer here.
  const bytes = await shown.evaluate(async (frame: HTMLIFrameElement) => {
    const answer = await fetch(frame.src)
    return [...new Uint8Array(await answer.arrayBuffer())]
  })
  // The dialog is closed so that the next steps reach the editor behind it.
  await page.keyboard.press('Escape')
  return Buffer.from(bytes)
}

test('photos and a document saved at once are there after a reload, and what is removed is gone', async ({
  page,
}) => {
  await openApplication(page)
  await hailEditor(page).start()
  await attachPhotos(page, 3)
  await attachPdf(page)
  await hailEditor(page).save()
  await expect(rowOf(page, 'KOST-001')).toBeVisible()

  await openApplication(page)
  await page.getByTitle('1 Dokument').click()
  await expect(photos(page)).toHaveCount(3)
  expect(PDF.equals(await openPdf(page))).toBe(true)
  await expectAccessible(page)
  // Counting starts at zero, so this removes "Foto 2.jpg", whose absence is checked after the
  // reload.
  await page.getByRole('button', { name: 'Foto entfernen' }).nth(1).click()
  await hailEditor(page).save()
  await expect(rowOf(page, 'KOST-001')).toBeVisible()

  await openApplication(page)
  await openJob(page, 'KOST-001')
  await expect(photos(page)).toHaveCount(2)
  await expect(page.getByRole('img', { name: 'Foto 2.jpg' })).toHaveCount(0)
})

test('photos turned, sorted and captioned by hand and a renamed document are stored that way', async ({
  page,
}) => {
  await openApplication(page)
  await hailEditor(page).start()
  await attachPhotos(page, 3)
  await attachPdf(page)
  await page.getByRole('button', { name: 'Foto drehen' }).first().click()
  // The caption becomes the alt text. It still begins with "Foto 1", or photos() would no longer
  // find this picture.
  await page.getByRole('textbox', { name: 'Bildlegende' }).first().fill('Foto 1 Motorhaube')
  await page.getByRole('button', { name: 'Ziehen zum Sortieren' }).first().hover()
  await page.mouse.down()
  // The dragged photo may lie under the pointer, hence the force, which skips the check that the
  // target is uncovered. The pointer passes the second place before it reaches the third.
  for (const place of [1, 2]) await photos(page).nth(place).hover({ force: true })
  // Whoever drops it sees first where it will stand.
  await expect(page.getByText('Platz 3 von 3')).toBeAttached()
  await page.mouse.up()
  const order = () => photos(page).evaluateAll((all) => all.map((one) => one.getAttribute('alt')))
  const sorted = ['Foto 2.jpg', 'Foto 3.jpg', 'Foto 1 Motorhaube']
  await expect.poll(order).toEqual(sorted)
  await page.getByRole('button', { name: 'Umbenennen' }).click()
  // The dots of the date must not be taken for a file ending: the document comes back under this
  // name with .pdf added.
  await page.getByRole('textbox', { name: 'Umbenennen' }).fill('Brief vom 12.03.2026')
  await page.keyboard.press('Enter')
  await hailEditor(page).save()
  await expect(rowOf(page, 'KOST-001')).toBeVisible()

  await openApplication(page)
  await page.getByTitle('1 Dokument').click()
  await expect(page.getByRole('button', { name: 'Brief vom 12.03.2026.pdf' })).toBeVisible()
  await expect.poll(order).toEqual(sorted)
  // The last picture is the one that was turned before it was moved. A quarter turn makes 600 by
  // 800 out of 800 by 600.
  const sides = await photos(page)
    .last()
    .evaluate((picture: HTMLImageElement) => [picture.naturalWidth, picture.naturalHeight])
  expect(sides).toEqual([600, 800])
})

/** The browser refuses what is too large, while a small record still finds room. */
const fillDisk = (page: Page) =>
  page.evaluate(() => {
    // The real methods are kept so that makeRoom can put them back.
    const { put, add } = IDBObjectStore.prototype
    // An ordinary function is needed here, since an arrow function would not receive the object
    // store as its "this".
    const refusing = (write: typeof put) =>
      function (this: IDBObjectStore, ...row: Parameters<typeof put>) {
        // Only these two stores refuse, so the job itself can be saved while its attachments
        // cannot.
        if (['photos', 'documents'].includes(this.name))
          throw new DOMException('No room', 'QuotaExceededError')
        return write.apply(this, row)
      }
    Object.assign(IDBObjectStore.prototype, { put: refusing(put), add: refusing(add) })
    Object.assign(window, {
      makeRoom: () => Object.assign(IDBObjectStore.prototype, { put, add }),
    })
  })

test('what a full disk has no room for is named and stays, to be saved later', async ({ page }) => {
  await startApplication(page)
  await hailEditor(page).start()
  await attachPhotos(page, 3)
  await attachPdf(page)
  await fillDisk(page)
  await hailEditor(page).save()
  await expect(page.getByText('noch nicht seine Fotos und Dokumente: Foto 1.jpg')).toBeVisible()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  // The photos that found no room are still in the editor, which is what the second attempt saves.
  await expect(photos(page)).toHaveCount(3)

  // Passed as text, because the type of window knows nothing of makeRoom.
  await page.evaluate('makeRoom()')
  await hailEditor(page).save()
  await expect(rowOf(page, 'KOST-001')).toBeVisible()
  await openJob(page, 'KOST-001')
  await expect(photos(page)).toHaveCount(3)
})
