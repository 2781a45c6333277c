/*
 * Drives the document import of the hail editor through the real window. Each test opens the
 * desktop, switches the import on in the settings, starts a job and then drops PDF files on it.
 * The files are either printed from job data, or put together by hand to strain the reader. The
 * total of the editor is read before anything is dropped, because undoing an import and refusing a
 * file both have to leave exactly that total behind.
 */
import type { Page } from '@playwright/test'
import { closePdfBrowser, renderPdf } from '../server/pdf/renderPdf'
import { damagedCar, dentedCar } from '../src/capture/docImport/testing/hailJob'
import { priceOf } from '../src/capture/docImport/testing/importDocument'
import { printDentProtocol } from '../src/capture/docImport/testing/printDentProtocol'
import { printSilverdat } from '../src/capture/docImport/testing/printSilverdat'
import { drawTexts, rawPdf } from '../src/capture/docImport/testing/rawPdf'
import { CURRENCY_FORMAT_CHF } from '../src/engine/currencies'
import { formatNumber } from '../src/engine/format'
import { test } from './openDesktop'
import { hailEditor } from './pages/hailEditor'
import { expect, expectAccessible } from './test'

// Runs once per worker, after its last test, because both tests print through renderPdf.
test.afterAll(closePdfBrowser)

/**
 * The import is offered only once its switch has been saved in the settings, so this comes before
 * the job is started. The switch is clicked and not set to a state, so it has to be off on entry.
 */
async function openImportingJob(page: Page) {
  await page.setViewportSize({ width: 1280, height: 900 })
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  const settings = page.getByRole('dialog', { name: 'Einstellungen' })
  await settings.getByRole('tab', { name: 'Hagelschaden' }).click()
  await settings.getByRole('switch', { name: 'Dokumentimport im Hagel-Editor anbieten' }).click()
  await settings.getByRole('button', { name: 'Speichern' }).click()
  await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
  await hailEditor(page).start()
}

/** As if it came from the desktop, anywhere on the window. */
async function dropFile(page: Page, name: string, content: Uint8Array) {
  // Arguments of evaluate are serialised on their way into the page, so the file travels as base64
  // text and is turned back into bytes there.
  await page.evaluate(
    ({ name, base64 }) => {
      // atob returns one character per byte, with codes from 0 to 255, so the code of each
      // character is the byte itself: "SkZJRg==" becomes "JFIF" and then 74, 70, 73, 70.
      const bytes = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0))
      const dataTransfer = new DataTransfer()
      // The type says PDF whatever the content is, so a file that is none has to be recognised by
      // its bytes.
      dataTransfer.items.add(new File([bytes], name, { type: 'application/pdf' }))
      const options = { bubbles: true, cancelable: true, dataTransfer }
      // The event starts at the main element and bubbles, so a listener as far up as the window
      // receives it. It is cancelable so that a handler can keep the browser from opening the file
      // itself.
      document.querySelector('main')?.dispatchEvent(new DragEvent('drop', options))
    },
    { name, base64: Buffer.from(content).toString('base64') },
  )
}

test('a dropped calculation fills the job with one click, and goes again with another', async ({
  openDesktop,
}) => {
  // The same job is printed and priced, so the expected total further down follows from the data
  // and is not written out by hand.
  const job = damagedCar()
  const pdf = await renderPdf(printSilverdat(job))
  const { page } = await openDesktop()
  await openImportingJob(page)
  const editor = hailEditor(page)
  // Puts 12 dents on the hood so that the import meets an entry it would overwrite.
  await editor.countDents('Motorhaube', 'klein', 12)
  const before = await editor.total().textContent()

  await dropFile(page, 'Kalkulation.PDF', pdf)
  const dialog = page.getByRole('dialog', { name: 'Dokument importieren' })
  await expect(dialog.getByText('11 von 11 durchgeführten Prüfungen bestanden')).toBeVisible()
  await expectAccessible(page)
  // The hood has dents already, so it asks first.
  await dialog.getByRole('button', { name: '24 / 3 / 0' }).click()
  await dialog.getByRole('button', { name: 'Übernehmen' }).click()
  await expect(editor.total()).toContainText(formatNumber(priceOf(job) ?? 0, CURRENCY_FORMAT_CHF))
  await expect(page.getByRole('textbox', { name: 'Kennzeichen' })).toHaveValue('ZH 482913')

  // Changed after the import, so undoing must leave it alone: the colour stays "Rot" while the
  // total and the plate go back to what they were.
  await page.getByRole('textbox', { name: 'Farbe' }).fill('Rot')
  await page.getByRole('button', { name: 'Import rückgängig' }).click()
  await expect(editor.total()).toHaveText(before ?? '')
  await expect(page.getByRole('textbox', { name: 'Farbe' })).toHaveValue('Rot')
  await expect(page.getByRole('textbox', { name: 'Kennzeichen' })).toHaveValue('')
})

test('a file that is no use says why, and the next one is read in its place', async ({
  openDesktop,
}) => {
  const { page } = await openDesktop()
  await openImportingJob(page)
  const before = await hailEditor(page).total().textContent()
  await page.getByRole('button', { name: 'Dokument importieren' }).click()
  const dialog = page.getByRole('dialog', { name: 'Dokument importieren' })
  // Each round shows two letters, so 500,000 rounds make a million pieces of text. The second move
  // takes back the first (9 - 9 and 700 - 700), so the position never drifts off.
  const million = `BT /F 1 Tf ${'9 700 Td(a)Tj -9 -700 Td(b)Tj '.repeat(500_000)} ET`
  // One short text followed by 209,715,200 spaces, which pack down to very little and only grow
  // large when they are unpacked.
  const bomb = `${drawTexts([[100, 700, 'Dach']])}${' '.repeat(200 * 1024 * 1024)}`
  // Writes one line per font, 20 units apart. With 40 fonts the last line is "Tuer 39" at height
  // 780, so finding it shows that the reader got through them all.
  const sayIn = (fonts: number) =>
    `BT ${Array.from({ length: fonts }, (_, font) => `/F${font} 9 Tf 1 0 0 1 50 ${20 * font} Tm (Tuer ${font}) Tj`).join(' ')} ET`
  // A single short range that spans 16,777,215 codes.
  const millions = ['<000000> <fffffe> <0000>']
  // Forty full ranges of 65,536 codes each, 2,621,440 in all. Unlike the range above, this file
  // still has to be read.
  const fullTables = Array<string>(40).fill('<0000> <ffff> <0000>')
  // The width entry gives one width to the codes 0 to 99999999, so three numbers stand for a
  // hundred million widths.
  const wide =
    '/Subtype /Type0 /Encoding /Identity-H /DescendantFonts [<< /Subtype /CIDFontType2 /FontDescriptor << /FontName /A >> /W [0 99999999 500] >>]'
  const files = [
    { content: rawPdf([sayIn(1)], { letters: millions }), says: 'konnte nicht gelesen werden' },
    {
      content: rawPdf(['BT /F 9 Tf (ab) Tj ET'], { font: wide }),
      says: 'konnte nicht gelesen werden',
    },
    { content: rawPdf([sayIn(40)], { letters: fullTables }), says: 'Tuer 39' },
    { content: rawPdf([bomb], { isPackedTwice: true }), says: 'konnte nicht gelesen werden' },
    { content: Buffer.from('JFIF'), says: 'Das ist keine PDF-Datei.' },
    { content: rawPdf(['0 0 m 9 9 l S']), says: 'keinen lesbaren Text' },
    { content: rawPdf([million]), says: 'Diese Datei ist zu gross.' },
    { content: await renderPdf('<p>Rechnung 4711</p>'), says: 'Rechnung 4711' },
  ]
  // The dialog stays open throughout, so a refused file must not keep the next one from being
  // read. The button stays disabled for the readable files too: text alone is not enough to take
  // anything over.
  for (const { content, says } of files) {
    await dropFile(page, 'Datei.pdf', content)
    await expect(dialog.getByText(says)).toBeVisible()
    await expect(dialog.getByRole('button', { name: 'Übernehmen' })).toBeDisabled()
  }
  await page.keyboard.press('Escape')
  await expect(hailEditor(page).total()).toHaveText(before ?? '')

  // The dialog was left with Escape, so this drop has to bring it up by itself. Enter then takes
  // the import over without a click.
  const protocol = await renderPdf(printDentProtocol(dentedCar()))
  await dropFile(page, 'Protokoll.pdf', protocol)
  await expect(dialog.getByText('Wird übernommen')).toBeVisible()
  await page.keyboard.press('Enter')
  const notice = page.getByText('Import übernommen')
  await expect(notice).toBeVisible()
  // The notice of the import has to go once the job is saved.
  await hailEditor(page).save()
  await expect(notice).toBeHidden()
})
