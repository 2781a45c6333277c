/*
 * Follows a replacement car from the agreement through signature, change, return, invoice and
 * cancellation to a receipt, and checks the notice about a rental number given twice. `openLender`
 * prepares a page with a fixed clock, stored settings and the `window.records` script;
 * `openLending` adds a job and opens the agreement dialog on it. The first test is one long chain
 * in which each step needs the state left by the one before, so the order of its blocks can't be
 * changed.
 */
import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../src/records/types/estimate'
import type { AppSettings } from '../src/records/types/settings'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, storeBefore, test } from './test'

/**
 * The daily rate of 80 is the base of the amounts expected below: 240.00 for three days and
 * 2'400.00 for thirty.
 */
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
  status: 'Entwurf',
  totalCHF: 395,
  customerSnapshot: { firstName: 'Eva', surname: 'Muster' },
  // Billed at the total, as every tariff that is not known here.
  estimatePayload: { documentType: 'kostenvoranschlag', jobType: 'HAGEL', profileId: 'later' },
}

async function openLender(page: Page) {
  // Clock and settings have to be in place before the application opens, as it reads both while
  // starting. The fixed day makes 10 March the first day of the agreement, whenever the tests run.
  await page.clock.setFixedTime('2026-03-10T09:00:00')
  await storeBefore(page, { xqb_pdr_settings: SETTINGS })
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
}

async function openLending(page: Page) {
  await openLender(page)
  // The job is passed as an argument because the function runs in the page, where `JOB` doesn't
  // exist. The list shows the new row without a reload.
  await page.evaluate((job) => window.records.estimateRepo.save(job), JOB)
  await rowOf(page, 'KV-1').hover()
  await rowOf(page, 'KV-1').getByRole('button', { name: 'Aktionen' }).click()
  await page.getByRole('menuitem', { name: 'Mietvertrag erstellen' }).click()
  return page.getByRole('dialog', { name: 'Mietvertrag Ersatzwagen' })
}

/**
 * `row` is any text that singles out one row, so a job can be found by its customer once its
 * number has changed.
 */
const press = async (page: Page, row: string, button: string) => {
  await rowOf(page, row).hover()
  await rowOf(page, row).getByRole('button', { name: button }).click()
}

/**
 * The patterns are anchored at the start only, so whatever follows the word in a button's name,
 * such as a count, doesn't matter.
 */
const openTab = (page: Page, name: RegExp) =>
  page.getByRole('navigation').getByRole('button', { name }).click()

test('a car is lent by keyboard, signed for on the phone, and billed once when it is back', async ({
  page,
}) => {
  const dialog = await openLending(page)
  await expect(dialog.getByLabel(/^Bis/)).toBeFocused()
  await expectAccessible(page)
  // Two steps to the right lead from 10 to 12 March. Both ends count, so that is 3 days × 80 =
  // 240.
  await dialog.getByRole('button', { name: 'Dienstag, 10. März' }).focus()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Space')
  await expect(dialog.getByText('CHF 240.00')).toBeVisible()
  await dialog.getByLabel('Zahlungsart').selectOption('Rechnung an Mieter')

  await page.setViewportSize({ width: 390, height: 844 })
  await dialog.getByRole('button', { name: 'Kunde unterschreiben lassen' }).click()
  await expect(dialog.getByText('10.03.2026 – 12.03.2026 (3 Tage)')).toBeVisible()
  await expectAccessible(page)
  const area = dialog.getByRole('img', { name: 'Unterschrift' })
  // Mouse positions are relative to the visible part of the page. On the small screen the area may
  // lie below it, so it is scrolled into view before its box is measured.
  await area.scrollIntoViewIfNeeded()
  const { x, y } = (await area.boundingBox()) ?? { x: 0, y: 0 }
  await page.mouse.move(x + 40, y + 90)
  await page.mouse.down()
  // Moving in steps sends several pointer events, which draw a line instead of a single jump.
  await page.mouse.move(x + 200, y + 40, { steps: 8 })
  await page.mouse.up()
  await dialog.getByRole('button', { name: 'Mietvertrag erstellen' }).click()
  await expect(page.getByText('MV-001')).toBeVisible()
  // The list doesn't show how an agreement was signed, so the stored record is read.
  const [rental] = await page.evaluate(() => window.records.estimateRepo.listRentals())
  expect(rental).toMatchObject({ signatureType: 'canvas', signedBy: 'Eva Muster', days: 3 })

  await page.setViewportSize({ width: 1280, height: 800 })
  // `dialog` is found anew at each use, so the same locator serves for editing, as that dialog has
  // the same name.
  await press(page, 'MV-001', 'Aktionen')
  await page.getByRole('menuitem', { name: 'Bearbeiten' }).click()
  const rate = dialog.getByRole('textbox', { name: /^Tagessatz/ })
  await rate.click()
  await page.keyboard.press('ControlOrMeta+a')
  // Another rate changes what the customer signed, so the dialog asks for a new agreement. Typing
  // 80 again brings back the signed terms, and the button offers a plain update.
  await page.keyboard.type('99.90')
  await expect(dialog.getByText('Er unterschreibt einen neuen Vertrag')).toBeVisible()
  await expect(dialog.getByRole('button', { name: 'Neu ausstellen' })).toBeVisible()
  await rate.click()
  await page.keyboard.press('ControlOrMeta+a')
  await page.keyboard.type('80')
  await dialog.getByRole('button', { name: 'Mietvertrag aktualisieren' }).click()
  await expect(dialog).toBeHidden()
  // An estimate can't be billed yet: it is accepted, started and finished first, and moves to the
  // other tab on the way. From there the row is found by `Muster`.
  await openTab(page, /^Kostenvoranschläge/)
  await press(page, 'KV-1', 'Als akzeptiert markieren')
  await openTab(page, /^Arbeitsrapport/)
  await press(page, 'Muster', 'Arbeit beginnen')
  await press(page, 'Muster', 'Als erledigt markieren')
  await page.getByRole('button', { name: 'Mietvertrag Ersatzwagen anzeigen' }).click()
  await press(page, 'MV-001', 'Aktionen')
  await page.getByRole('menuitem', { name: 'Rückgabe erfassen' }).click()
  // Menu item and confirming button have the same name, so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Rückgabe erfassen' }).click()
  await expect(rowOf(page, 'MV-001')).toContainText('Zurückgegeben')

  await openTab(page, /^Arbeitsrapport/)
  await press(page, 'Muster', 'Rechnung erstellen')
  await page.getByRole('dialog').getByRole('button', { name: 'Rechnung erstellen' }).click()
  const invoice = page.getByRole('dialog', { name: 'Rechnung RE-001' })
  await expect(invoice.frameLocator('iframe').getByText('Ersatzwagen (Mietvertrag')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'verrechnet' }).click()
  // The invoice takes in the car: 395 for the job + 240 for the rental = 635.
  await expect(rowOf(page, 'RE-001')).toContainText('635.00')
  await press(page, 'RE-001', 'Aktionen')
  await page.getByRole('menuitem', { name: 'Rechnung stornieren' }).click()
  await page.getByRole('textbox', { name: 'Stornogrund' }).fill('Zahlt bar')
  // Without a replacement invoice, job and rental are free again and can be settled by receipt.
  await page.getByRole('checkbox', { name: 'Ersatzrechnung' }).uncheck()
  await page.getByRole('button', { name: 'Stornieren' }).click()

  await openTab(page, /^Arbeitsrapport/)
  await press(page, 'Muster', 'Quittung erstellen')
  const receipt = page.getByRole('dialog', { name: 'Quittung erstellen' })
  // The same 635 as before, now split into net and tax: 587.40 + 47.60. Dividing by 1.081 gives
  // about 587.42, so the parts are shown in steps of 0.05.
  await expect(receipt).toContainText('CHF 587.40 + MwSt (8.1%) CHF 47.60')
  await page.keyboard.press('Enter')
  await page.getByRole('dialog', { name: 'Quittung QUT-001' }).waitFor()
  await page.keyboard.press('Escape')
  await openTab(page, /^Mietfahrzeuge/)
  // The rental has to carry the receipt's number, which shows that it was settled together with
  // the job.
  await expect(rowOf(page, 'MV-001')).toContainText('QUT-001')
})

test('two agreements of one number stand above the list, each with what it costs', async ({
  page,
}) => {
  await openLender(page)
  // The records are written straight to the repository, as the test needs one number on two
  // agreements.
  await page.evaluate(async () => {
    const lent = {
      rentalNumber: 'MV-007',
      startDate: '2026-03-01',
      dailyRateGross: 80,
      vatRate: 8.1,
      currency: 'CHF',
    }
    const { saveRental } = window.records.estimateRepo
    // Returned on 30 March after a start on 1 March: 30 days × 80 = 2'400. The second agreement
    // has neither an end nor a return, so no amount can be given for it.
    await saveRental({ ...lent, id: 'a', customerName: 'Eva Muster', returnedAt: '2026-03-30' })
    await saveRental({ ...lent, id: 'b', customerName: 'Urs Keller' })
  })
  await openTab(page, /^Mietfahrzeuge/)
  const notice = page.getByRole('alert').filter({ hasText: 'MV-007 doppelt vergeben' })
  const lines = notice.getByRole('listitem')
  await expect(lines.filter({ hasText: 'Eva Muster' })).toContainText("CHF 2'400.00")
  await expect(lines.filter({ hasText: 'Urs Keller' })).not.toContainText('CHF')
  await lines.filter({ hasText: 'Urs Keller' }).getByRole('button', { name: 'Stornieren' }).click()
  await page.getByRole('textbox', { name: 'Stornogrund' }).fill('Nummer doppelt')
  await page.getByRole('dialog').getByRole('button', { name: 'Stornieren' }).click()
  // One live agreement with the number is left, so there is nothing to warn of.
  await expect(notice).toBeHidden()
})
