import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, storeBefore, test } from './test'

test.beforeEach(({ page }) =>
  storeBefore(page, { xqb_pdr_settings: { region: 'DE', hourlyRate: 145 } }, true),
)

// Fifteen dents of 20 mm on the bonnet, two of 10 mm and two of 30 mm on the roof.
const TOTAL = '914,52'

test('a German hail job is typed from size to size and found again in the list', async ({
  page,
}) => {
  await openApplication(page)
  const editor = hailEditor(page)
  await editor.start()
  await expect(page.getByLabel('Motorhaube, 10 mm')).toBeFocused()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.type('15')
  for (let row = 0; row < 6; row += 1) await page.keyboard.press('Enter')
  await page.keyboard.press('ArrowLeft')
  await page.keyboard.type('2')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.type('2')
  await expect(editor.total()).toContainText(TOTAL)
  await expectAccessible(page)
  await page.keyboard.press('Control+s')
  await expect(rowOf(page, 'KOST-001')).toBeVisible()

  await openApplication(page)
  await expect(rowOf(page, 'KOST-001')).toContainText(TOTAL)
  await openJob(page, 'KOST-001')
  await expect(editor.total()).toContainText(TOTAL)
})

test('on the phone Enter goes through the sizes of a panel and on to the next one', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 })
  await openApplication(page)
  await hailEditor(page).start()
  await page.getByRole('button', { name: 'Tür VL', exact: true }).click()
  await page.getByRole('textbox', { name: '80 mm' }).focus()
  await page.keyboard.type('3')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('textbox', { name: '10 mm' })).toBeFocused()
  await page.keyboard.type('4')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('textbox', { name: '20 mm' })).toBeFocused()
  await expect(page.getByRole('button', { name: /^Tür HL: / })).toBeVisible()
  await expectAccessible(page)
})
