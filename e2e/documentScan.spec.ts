/*
 * Takes a painted registration document through the vehicle scanner, first by camera and then as a
 * photo lying on its side. The camera is a film file that a small launcher script hands to the
 * browser, so both must exist before the desktop is opened. A scan provider started by the test
 * keeps what it could read, which shows that the plate reaches it and the name of the holder does
 * not. The last part uses the same camera for damage photos and checks that they survive Escape
 * and a reload.
 */
import { chmod, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'
import { test } from './openDesktop'
import { hailEditor } from './pages/hailEditor'
import { canReadPictures, startScanProvider } from './scanProvider'
import { expect, expectAccessible } from './test'

/**
 * Painted on the document, but must not turn up in anything the provider reads.
 */
const HOLDER = 'Bernasconi'
/**
 * Painted on the document and later expected in the form, character for character.
 */
const VIN = 'WVWZZZ1JZKW004711'

/**
 * Each entry is x, y of the baseline and the text. A gap of 230 pixels separates the lines about
 * the holder from those about the vehicle.
 */
const LINES: [number, number, string][] = [
  [90, 120, HOLDER],
  [90, 190, 'Seestrasse 12'],
  [90, 420, 'Marke: VW'],
  [90, 520, 'Schild: ZH 123456'],
  [90, 620, `Fahrgestell: ${VIN}`],
  [90, 720, 'Versicherer: Zurich Versicherung'],
]

/** A registration document as a phone would take it, also lying on its side. */
async function paintDocument(page: Page, isOnSide = false) {
  const base64 = await page.evaluate(
    ({ lines, isOnSide }) => {
      const canvas = document.createElement('canvas')
      Object.assign(
        canvas,
        isOnSide ? { width: 1080, height: 1920 } : { width: 1920, height: 1080 },
      )
      const context = canvas.getContext('2d')
      if (!context) return ''
      context.fillStyle = 'white'
      // The square covers both formats, and what lies outside the canvas is cut off. Without it
      // the background would turn black, as JPEG has no transparency.
      context.fillRect(0, 0, 1920, 1920)
      if (isOnSide) {
        // Moves the origin to the lower left corner and turns a quarter counterclockwise, so a
        // point (x, y) lands at (y, 1920 - x). The name of the holder goes from (90, 120) to (120,
        // 1830) and runs upwards.
        context.translate(0, 1920)
        context.rotate(-Math.PI / 2)
      }
      context.fillStyle = 'black'
      context.font = '52px monospace'
      for (const [x, y, text] of lines) context.fillText(text, x, y)
      // A data URL has its base64 content after the comma, and only that part is returned.
      return canvas.toDataURL('image/jpeg', 0.95).split(',')[1] ?? ''
    },
    { lines: LINES, isOnSide },
  )
  return Buffer.from(base64, 'base64')
}

/** A browser whose camera sees this picture. */
async function putBeforeCamera(folder: string, picture: Buffer) {
  const [film, program] = [join(folder, 'film.mjpeg'), join(folder, 'chromium')]
  // Motion JPEG is simply one JPEG after another, so five copies of the picture make a film that
  // stands still.
  await writeFile(film, Buffer.concat(Array.from({ length: 5 }, () => picture)))
  // The first switch answers the question for camera access, the second replaces the real camera,
  // and the third names the film it shows.
  const switches = [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  ]
  // exec puts the browser in the place of the shell, so whoever starts the script deals with the
  // browser process itself. "$@" passes on the arguments given by the caller.
  await writeFile(program, `#!/bin/sh\nexec "${findChromium()}" ${switches.join(' ')} "$@"\n`)
  // Without the right to execute, the script could not be started as a program.
  await chmod(program, 0o755)
  return program
}

/** Everything that has to be agreed to, and a key that works. */
async function switchScannerOn(page: Page) {
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  const settings = page.getByRole('dialog', { name: 'Einstellungen' })
  await settings.getByRole('tab', { name: 'Anwendung' }).click()
  await settings.getByRole('switch', { name: 'Fahrzeug-Scanner aktivieren' }).click()
  const accept = settings.getByRole('button', { name: 'Verstanden und akzeptieren' })
  // Agreement is asked for twice, once for the scanner and once after the provider has been
  // chosen. The locator is looked up anew at each click, so it serves for both.
  await accept.click()
  await settings.getByLabel('KI-Anbieter').selectOption('openai')
  await accept.click()
  await settings.getByLabel('API-Schlüssel').fill('sk-right')
  await settings.getByRole('button', { name: 'Schlüssel testen' }).click()
  await expect(settings.getByText('Verbindung und Auslesen erfolgreich')).toBeVisible()
  const list = settings.getByRole('group', { name: 'Datenschutz-Checkliste' })
  // all() takes the boxes that are there at this moment and does not wait for more. The scanner
  // has to report itself active once they are ticked.
  for (const item of await list.getByRole('checkbox').all()) await item.check()
  await expect(settings.getByText('Scanner aktiv.')).toBeVisible()
  await settings.getByRole('button', { name: 'Speichern' }).click()
}

test('a document before the camera fills the vehicle, and its holder stays in the house', async ({
  page: painter,
  folder,
  openDesktop,
}) => {
  test.skip(!canReadPictures, 'needs a program that reads pictures')
  process.env.ZELVANO_CHROMIUM = await putBeforeCamera(folder, await paintDocument(painter))
  const provider = await startScanProvider()
  try {
    const { page } = await openDesktop()
    await page.setViewportSize({ width: 1280, height: 900 })
    await switchScannerOn(page)
    await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
    await hailEditor(page).start()
    // A plate that is already there lets the test see the old value beside the scanned one, and
    // get it back by undoing.
    await page.getByRole('textbox', { name: 'Kennzeichen' }).fill('BE 1')

    await page.getByRole('button', { name: 'Fahrzeugausweis scannen' }).click()
    await page.getByRole('dialog').getByRole('button', { name: 'Kamera' }).click()
    await page.getByRole('button', { name: 'Auslösen' }).click()
    await page.getByRole('button', { name: 'Fertig (1)' }).click()
    await expectAccessible(page)
    await page.getByRole('button', { name: 'Scannen', exact: true }).click()
    const dialog = page.getByRole('dialog')
    await expect(dialog.getByRole('textbox', { name: 'Chassis-Nr.' })).toHaveValue(VIN)
    await expect(dialog.getByText('Jetzt im Auftrag: BE 1')).toBeVisible()
    await expectAccessible(page)
    // Finding the plate proves that the provider could read the picture, which gives the missing
    // name its meaning.
    expect(provider.read.join()).toContain('ZH 123456')
    expect(provider.read.join()).not.toContain(HOLDER)
    await page.keyboard.press('Enter')

    const plate = page.getByRole('textbox', { name: 'Kennzeichen' })
    await expect(plate).toHaveValue('ZH 123456')
    // The tariff follows the insurer on the document, and a single undo takes back both the plate
    // and the tariff.
    const tariff = page.getByLabel('Tariftabelle')
    await expect(tariff).toHaveValue('zurich-2024')
    await page.getByRole('button', { name: 'Rückgängig' }).click()
    await expect(plate).toHaveValue('BE 1')
    await expect(tariff).toHaveValue('vffs-2025')

    // A photo that was taken upright, with the document on its side.
    await page.getByRole('button', { name: 'Fahrzeugausweis scannen' }).click()
    const buffer = await paintDocument(painter, true)
    const file = { name: 'Ausweis.jpg', mimeType: 'image/jpeg', buffer }
    await dialog.locator('input[type=file]').setInputFiles(file)
    const send = page.getByRole('button', { name: 'Scannen', exact: true })
    // The first Enter only brings up the question about the red bar and moves the focus to the
    // button. It takes the second one to send the picture.
    await expect(send).toBeDisabled()
    await page.keyboard.press('Enter')
    await expect(dialog.getByText('liegt der rote Balken noch')).toBeVisible()
    await expect(send).toBeFocused()
    await page.keyboard.press('Enter')
    await expect(dialog.getByRole('textbox', { name: 'Kennzeichen' })).toHaveValue('ZH 123456')
    expect(provider.read.join()).not.toContain(HOLDER)
    await page.keyboard.press('Escape')

    // Photos of the damage, and a slip of the finger.
    await page.getByRole('button', { name: 'Kamera', exact: true }).click()
    // Space presses whatever has the focus, so the shutter must have it before the two photos are
    // taken.
    await expect(page.getByRole('button', { name: 'Auslösen' })).toBeFocused()
    await page.keyboard.press('Space')
    await page.keyboard.press('Space')
    await expect(page.getByRole('button', { name: 'Fertig (2)' })).toBeVisible()
    // Escape is the slip here: both photos can still be taken over afterwards and count as 2 of
    // 30.
    await page.keyboard.press('Escape')
    await page.getByRole('button', { name: 'Übernehmen' }).click()
    await expect(page.getByText('2/30')).toBeVisible()

    // A call ends the page while the camera is still open.
    await page.getByRole('button', { name: 'Kamera', exact: true }).click()
    await page.getByRole('button', { name: 'Auslösen' }).click()
    await expect(page.getByRole('button', { name: 'Fertig (1)' })).toBeVisible()
    // Has to be registered before the reload, so that a question about leaving the page is
    // accepted at once.
    page.on('dialog', (question) => void question.accept())
    await page.reload()
    await page.getByRole('button', { name: /^Weiter an/ }).click()
    // Two photos were taken over earlier, and the one still in the open camera makes three.
    await expect(page.getByText('3/30')).toBeVisible()
  } finally {
    // Runs after a failed expectation too. The variable belongs to the whole test process and
    // would otherwise reach later tests in the same worker.
    provider.stop()
    delete process.env.ZELVANO_CHROMIUM
  }
})
