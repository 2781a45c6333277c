import { readFile } from 'node:fs/promises'
import type { Locator } from '@playwright/test'
import { formatNumber } from '../src/engine/format'
import { calculateEstimate } from '../src/engine/hail/calculateEstimate'
import { HAIL_PROFILES } from '../src/engine/hail/swissTariffs'
import { getRegionCurrency } from '../src/engine/regions/regions'
import type { AppSettings } from '../src/records/types/settings'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { answer, expect, expectAccessible, openApplication, storeBefore, test } from './test'

const job = {
  profileId: 'vffs-2025',
  calcRuleVersion: 6,
  panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 20 } }],
}
const settings = { region: 'CH', hourlyRate: 145, vatRate: 8.1, vdRate: 20 }
const gross = calculateEstimate(job, [], settings, HAIL_PROFILES, {}).grandTotalRounded
const GROSS = formatNumber(gross, getRegionCurrency('CH'))

for (const [name, width, height] of [
  ['office', 1440, 900],
  ['phone', 390, 844],
] as const) {
  test(`a hail job from the first dent to the saved list (${name})`, async ({ page }) => {
    await page.setViewportSize({ width, height })
    await openApplication(page)
    const editor = hailEditor(page)
    await editor.start()
    await editor.countDents('Dach', 'klein', 20)
    await expect(editor.total()).toContainText(GROSS)
    await expectAccessible(page)
    await editor.save()
    await expect(rowOf(page, 'KOST-001')).toBeVisible()

    await openApplication(page)
    await expect(rowOf(page, 'KOST-001')).toBeVisible()
    await expectAccessible(page)
    await openJob(page, 'KOST-001')
    await expect(page.getByRole('heading', { name: 'KOST-001' })).toBeVisible()
    await expect(editor.total()).toContainText(GROSS)
    await editor.save()
    await expect(rowOf(page, 'KOST-001')).toBeVisible()
    await expect(rowOf(page, 'KOST-002')).toHaveCount(0)
  })
}

for (const width of [1440, 1024, 820, 390]) {
  test(`with everything unfolded the editor is read by everybody (${width})`, async ({ page }) => {
    await page.setViewportSize({ width, height: 900 })
    await openApplication(page)
    await hailEditor(page).start()
    await hailEditor(page).countDents('Dach', 'klein', 20)
    const closed = page.locator('main button[aria-expanded="false"]:not([aria-haspopup])')
    while (await closed.count()) await closed.first().click()
    await page.getByLabel('Techniker', { exact: true }).fill('Anna Keller, Beat Frei')
    await page.getByLabel('Dach, klein').focus()
    await page.getByRole('button', { name: 'Dach, Neu Teil' }).click()
    await expectAccessible(page)
  })
}

test('on the phone the dents come first, and the panel in use stays under the finger', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 })
  await openApplication(page)
  await hailEditor(page).start()
  expect((await page.getByLabel('Motorhaube, klein').boundingBox())?.y).toBeLessThan(422)
  await page.getByLabel('Dach, klein').click()
  const middle = page.getByLabel('Seitenwand L, klein')
  await middle.evaluate((cell) => cell.scrollIntoView({ block: 'center' }))
  for (const panel of ['Tür HL', 'Heckdeckel oben', 'Dach']) {
    const count = page.getByLabel(`${panel}, klein`)
    const before = await count.boundingBox()
    await count.click()
    await expect(page.getByRole('button', { name: `${panel}, ALU/HF` })).toBeVisible()
    expect((await count.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, 0)
  }
})

test('a whole car is entered by keyboard alone', async ({ page }) => {
  await openApplication(page)
  await hailEditor(page).start()
  const cells = page.getByRole('textbox', { name: /, klein$/ })
  await expect(cells.first()).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('textbox', { name: 'Marke' })).toBeFocused()
  await cells.first().focus()
  const panels = await cells.count()
  for (let panel = 1; panel <= panels; panel++) {
    await page.keyboard.type(String(panel))
    await page.keyboard.press('ArrowRight')
    await page.keyboard.type('2')
    await page.keyboard.press('ArrowLeft')
    await page.keyboard.press('Enter')
  }
  const counts = await cells.evaluateAll((all) =>
    all.map((cell) => (cell as HTMLInputElement).value),
  )
  expect(counts).toEqual(Array.from({ length: panels }, (_, index) => String(index + 1)))
  expect(panels).toBe(14)

  await cells.first().press('?')
  await expect(page.getByRole('dialog', { name: 'Tasten' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(cells.first()).toBeFocused()

  await page.getByRole('button', { name: /^Dach: / }).press('Enter')
  await page.keyboard.type('12,5')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', { name: /^Dach: 12.50/ })).toBeFocused()
  await page.keyboard.press('Control+s')
  await expect(rowOf(page, 'KOST-001')).toBeVisible()
})

test('a discount that is no number is mended before the job is saved, and bills the one before', async ({
  page,
}) => {
  await openApplication(page)
  const editor = hailEditor(page)
  await editor.start()
  await editor.countDents('Dach', 'klein', 20)
  const discount = page.getByRole('textbox', { name: 'Rabatt' })
  await discount.fill('5')
  await discount.blur()
  await expect(editor.total()).not.toContainText(GROSS)
  const total = (await editor.total().textContent()) ?? ''

  await discount.press('Control+a')
  await page.keyboard.type('1o')
  await page.keyboard.press('Control+s')
  await expect(page.getByText('Zahl zwischen 0 und 100')).toBeVisible()
  await expect(editor.total()).toHaveText(total)
  await page.getByRole('textbox', { name: 'Kennzeichen' }).click()
  await editor.save()
  await expect(discount).toBeFocused()
  await expectAccessible(page)

  await page.keyboard.type('0')
  await expect(editor.total()).toContainText(GROSS)
  await page.keyboard.press('Control+s')
  await expect(rowOf(page, 'KOST-001')).toBeVisible()
})

test('a letter stays where it was typed, and a turned tablet keeps what was typed', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1180, height: 820 })
  await openApplication(page)
  await hailEditor(page).start()
  const plate = page.getByRole('textbox', { name: 'Kennzeichen' })
  await plate.click()
  await page.keyboard.type('zh123')
  for (const key of ['Home', 'ArrowRight', 'ArrowRight']) await page.keyboard.press(key)
  await page.keyboard.type(' ab')
  await expect(plate).toHaveValue('ZH AB123')

  await page.getByRole('textbox', { name: 'Techniker', exact: true }).click()
  await page.keyboard.type('Hans')
  await page.setViewportSize({ width: 820, height: 1180 })
  await page.setViewportSize({ width: 1180, height: 820 })
  await expect(page.getByRole('button', { name: 'Entfernen: Hans' })).toBeVisible()

  await page.getByRole('button', { name: 'Neu Privatkunde' }).click()
  await page.keyboard.type('Reto')
  await page.setViewportSize({ width: 820, height: 1180 })
  await expect(page.getByRole('dialog').getByLabel('Vorname')).toHaveValue('Reto')
})

test('a look at the list costs no entries', async ({ page }) => {
  await openApplication(page)
  const editor = hailEditor(page)
  await editor.start()
  await editor.countDents('Dach', 'klein', 20)
  await page.getByRole('button', { name: 'Arbeitsrapport' }).click()
  await page.getByRole('button', { name: 'Weiter an: Entwurf' }).click()
  await expect(editor.total()).toContainText(GROSS)
})

test('a new job leaves the entries of the one before waiting, until they are dropped', async ({
  page,
}) => {
  await openApplication(page)
  const editor = hailEditor(page)
  await editor.start()
  await editor.countDents('Dach', 'klein', 20)
  await editor.start()
  await page.getByRole('button', { name: 'Einträge verwerfen' }).click()
  await answer(page, 'Einträge verwerfen')
  await page.getByRole('button', { name: 'Rückgängig' }).click()
  await expect(page.getByRole('button', { name: 'Rückgängig' })).toHaveCount(0)
  await page.getByRole('button', { name: 'Weiter an: Entwurf' }).click()
  await expect(editor.total()).toContainText(GROSS)
})

test('entries that nobody has saved outlive their window', async ({ page, context }) => {
  await openApplication(page)
  await hailEditor(page).start()
  await hailEditor(page).countDents('Dach', 'klein', 20)
  const countKept = () =>
    page.evaluate(
      () =>
        new Promise<number>((resolve) => {
          indexedDB.open('XQB_PDR_Database').onsuccess = ({ target }) => {
            const database: IDBDatabase = (target as IDBOpenDBRequest).result
            const rows = database.transaction('appStorage').objectStore('appStorage')
            const ofJobs = rows.count(IDBKeyRange.bound('unsavedJobs:', 'unsavedJobs;'))
            ofJobs.onsuccess = () => resolve(ofJobs.result)
          }
        }),
    )
  // A moment after the last key.
  await expect.poll(countKept).toBe(1)
  await page.close()

  const next = await context.newPage()
  await openApplication(next)
  await next.getByRole('button', { name: 'Weiter an: Entwurf' }).click()
  await expect(hailEditor(next).total()).toContainText(GROSS)
  await hailEditor(next).save()
  await expect(rowOf(next, 'KOST-001')).toBeVisible()
  await openApplication(next)
  await expect(next.getByRole('button', { name: 'Weiter an: Entwurf' })).toHaveCount(0)
})

/** A business in each region; its bills have the slip or the data that its country knows. */
const SELLER: AppSettings = {
  hourlyRate: 147,
  company: 'Dellen',
  street: 'Weg 1',
  postalCode: '8000',
  city: 'Ort',
  vatNumber: 'DE123456789',
  iban: 'CH9300762011623852957',
  qrSlipEnabled: true,
  zugferdEnabled: true,
  emailBodyRechnung: 'Offen sind {Betrag}.',
}

/** The figure alone: the list names no currency beside it. */
const readAmount = async (place: Locator) =>
  /\d[\d'’.]*[.,]\d\d/.exec((await place.textContent()) ?? '')?.[0] ?? 'none'

for (const region of ['CH', 'DE', 'AT', 'BE']) {
  test(`a job that changes between all steps has one total everywhere (${region})`, async ({
    page,
  }) => {
    test.slow()
    await storeBefore(page, { xqb_pdr_settings: { ...SELLER, region } }, true)
    await openApplication(page)
    const editor = hailEditor(page)
    const row = (number: string) => rowOf(page, number)
    const goTo = (tab: RegExp) => page.getByRole('button', { name: tab }).first().click()
    const roof = page.getByRole('textbox', { name: /^Dach, / })
    /** Changes the job, and answers with what it costs then. */
    async function type(field: Locator, text: string) {
      const before = await editor.total().textContent()
      await field.click()
      await page.keyboard.press('Control+a')
      await page.keyboard.type(text)
      await expect(editor.total()).not.toHaveText(before ?? '')
      return readAmount(editor.total())
    }
    const expectTotal = (number: string, total: string) => expect(row(number)).toContainText(total)

    await editor.start()
    await page.getByRole('button', { name: 'Neu Privatkunde' }).click()
    await page.keyboard.type('Anna')
    for (const [field, text] of [
      ['Strasse', 'Weg 2'],
      ['PLZ', '80331'],
      ['Ort', 'München'],
    ] as const) {
      await page.getByRole('dialog').getByLabel(field, { exact: true }).click()
      await page.keyboard.type(text)
    }
    await page.keyboard.press('Enter')
    const estimated = await type(roof.first(), '13')
    await page.keyboard.press('Control+s')
    await expectTotal('KOST-001', estimated)
    await row('KOST-001').hover()
    await row('KOST-001').getByRole('button', { name: 'Als akzeptiert markieren' }).click()
    await page.getByRole('button', { name: 'Anzeigen', exact: true }).click()

    await openJob(page, 'ARB-001')
    const worked = await type(roof.nth(1), '7')
    await page.keyboard.press('Control+s')
    await expectTotal('ARB-001', worked)
    await page.getByRole('combobox', { name: /^Status: / }).selectOption('Erledigt')

    // Nobody saves this: whoever bills the job from the list bills it all the same.
    await openJob(page, 'ARB-001')
    const haggled = await type(page.getByRole('textbox', { name: 'Rabatt' }), '7')
    await goTo(/^Arbeitsrapport/)
    await row('ARB-001').hover()
    await row('ARB-001').getByRole('button', { name: 'Rechnung erstellen' }).click()
    await answer(page, 'Rechnung erstellen')
    await expect(page.getByRole('dialog', { name: 'Rechnung RE-001', exact: true })).toBeVisible()
    await page.keyboard.press('Escape')
    await goTo(/^Rechnungen/)
    await expectTotal('RE-001', haggled)

    await goTo(/^Arbeitsrapport/)
    await openJob(page, 'ARB-001')
    const corrected = await type(roof.first(), '21')
    await page.keyboard.press('Control+s')
    await page.getByRole('button', { name: 'Speichern & aktualisieren' }).click()
    await expectTotal('ARB-001', corrected)

    const paper = page.getByRole('dialog').frameLocator('iframe')
    const expectOnPaper = () =>
      expect(paper.getByRole('row', { name: /^Gesamttotal/ })).toContainText(corrected)
    const read = async (start: Promise<unknown>) => {
      const [download] = await Promise.all([page.waitForEvent('download'), start])
      return readFile(await download.path(), 'utf8')
    }
    await row('ARB-001').hover()
    await row('ARB-001').getByRole('button', { name: 'Vorschau' }).click()
    await expectOnPaper()
    await page.keyboard.press('Escape')
    await goTo(/^Rechnungen/)
    await expectTotal('RE-001', corrected)
    await row('RE-001').getByRole('button', { name: 'RE-001' }).click()
    await expectOnPaper()
    const slip = paper.getByText('Zahlteil').locator('..')
    if (region === 'CH') await expect(slip).toContainText(corrected)
    await page.keyboard.press('Escape')

    const chooseForBill = async (action: string) => {
      await row('RE-001').getByRole('button', { name: 'Aktionen' }).click()
      await page.getByRole('menuitem', { name: action }).click()
    }
    if (region === 'DE') {
      const data = await read(chooseForBill('ZUGFeRD-XML exportieren'))
      expect(data).toContain(`<ram:DuePayableAmount>${corrected.replace(',', '.')}<`)
    }
    await row('RE-001').getByRole('button', { name: 'E-Mail senden' }).click()
    const letter = page.getByRole('textbox', { name: 'Nachricht' })
    await expect(letter).toHaveValue(new RegExp(`^Offen sind ${corrected}\\.`))
    await page.keyboard.press('Escape')

    await chooseForBill('Zahlungseingang erfassen')
    await expect(page.getByRole('textbox', { name: 'Erhaltener Betrag' })).toBeFocused()
    await page.keyboard.type(corrected)
    await page.keyboard.press('Enter')
    const received = page.getByText('Erhalten', { exact: true }).locator('..')
    await expect(received).toContainText(corrected)

    await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
    await page.getByRole('tab', { name: 'Finanzen' }).click()
    await page.getByRole('button', { name: 'Export-Center' }).click()
    const center = page.getByRole('dialog', { name: 'Export-Center' })
    await center.getByText('CSV (.csv)').click()
    const journal = center.getByRole('region', { name: 'Rechnungen Export' })
    const list = await read(journal.getByRole('button', { name: 'Exportieren' }).click())
    expect(list).toContain(`;${corrected}`)
  })
}
