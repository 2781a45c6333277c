/*
 * Checks the analysis page with three jobs and their three invoices, which lie 0, 20 and 40 days
 * back. Each job and its invoice share an index and name one another by id, so figures can be
 * followed from a sum to its documents. openAnalytics loads them and waits for the figures; the
 * tests then cover the keyboard path to a technician's sheet, the way back from a filtered list,
 * and three screen sizes.
 */
import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../src/records/types/estimate'
import type { InvoiceRecord } from '../src/records/types/invoice'
import { startWith } from './pages/startWith'
import { expect, expectAccessible, test } from './test'

const DAY_MS = 86_400_000
/**
 * The ages are reckoned from the moment of the run, so the records keep their place in the periods
 * whenever the tests run.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString()

const CUSTOMERS = ['Garage Hofer', 'Anna Müller', '=HYPERLINK("x")']

/**
 * The total is 1000 net plus 8.1 %, thus 1081. Two technicians stand on each job, which makes the
 * share of each 500.
 */
const JOBS = CUSTOMERS.map(
  (customerName, index): EstimateRecord => ({
    id: `job ${index}`,
    reportNumber: `ARB-${index}`,
    status: 'Erledigt',
    createdAt: daysAgo(index * 20),
    customerName,
    totalCHF: 1081,
    invoiceId: `invoice ${index}`,
    estimatePayload: {
      documentType: 'arbeitsrapport',
      mwstRateUsed: 8.1,
      techniker: 'Ben, Lara',
      listDisplayDate: daysAgo(index * 20).slice(0, 10),
      vehicle: { make: 'VW', model: 'Golf' },
      panels: [{ id: 'hood', nameKey: 'hood', dentSizes: { small: 3 } }],
    },
  }),
)

/**
 * Only the first invoice is marked as paid; the other two have a payment reminder.
 */
const INVOICES = CUSTOMERS.map(
  (customerName, index): InvoiceRecord => ({
    id: `invoice ${index}`,
    invoiceNumber: `RE-${index}`,
    invoiceStatus: index === 0 ? 'Rechnung bezahlt' : 'Zahlungserinnerung',
    paymentReceivedAt: daysAgo(0).slice(0, 10),
    createdAt: daysAgo(index * 20),
    deliveredAt: daysAgo(index * 20),
    dueDate: daysAgo(10 + index * 20).slice(0, 10),
    customerName,
    currency: 'CHF',
    jobIds: [`job ${index}`],
    lines: [{ jobId: `job ${index}`, amount: 1000 }],
    totals: { netTotal: 1000, vatAmount: 81, gross: 1081 },
  }),
)

async function openAnalytics(page: Page) {
  await startWith(page, JOBS, INVOICES)
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await page.getByRole('button', { name: 'Analysen' }).click()
  // This is two invoices of 1081 each, and it appears once the figures are worked out. No test
  // acts before that.
  await expect(page.getByText("CHF 2'162.00").first()).toBeVisible()
}

test('the keyboard alone leads from the season to the sheet of a technician', async ({
  page,
  context,
}) => {
  // The copied sheet is read back from the clipboard further down, which the browser allows only
  // with this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await openAnalytics(page)

  await page.getByRole('radio', { name: 'Letzte 12 Monate' }).focus()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('ArrowRight')
  // The jobs of 0 and 20 days ago remain in this period, while the one of 40 days ago drops out.
  await expect(page.getByRole('radio', { name: 'Letzte 30 Tage' })).toBeChecked()
  await expect(page.getByText('1 / 2')).toBeVisible()

  await page.getByRole('button', { name: 'Anordnen' }).press('Enter')
  const grip = page.getByRole('button', { name: 'Abschnitt verschieben: Team' })
  for (let step = 0; step < 4; step += 1) await grip.press('ArrowUp')
  // Moving a section changes its place in the page, and a keyboard user would be lost if the grip
  // gave up the focus.
  await expect(grip).toBeFocused()
  await page.getByRole('button', { name: 'Fertig' }).press('Enter')
  await expect(page.getByRole('heading', { level: 2 }).first()).toHaveText('Team')

  await page.getByRole('button', { name: 'Ben', exact: true }).press('Enter')
  const dialog = page.getByRole('dialog', { name: 'Ben' })
  await expect(dialog).toContainText('2 Aufträge')
  await expectAccessible(page)
  const paid = dialog.getByRole('checkbox', { name: 'Bezahlt: Garage Hofer' })
  await paid.press('Space')
  await expect(paid).toBeChecked()
  await expect(dialog).toContainText('davon unbezahlt')

  const share = dialog.getByRole('button', { name: 'CHF 500.00' }).first()
  await share.press('Enter')
  const field = dialog.getByRole('textbox', { name: 'Anteil anpassen' })
  // One hundredth more than the 1000 of the invoice line is refused, and the field stays open for
  // another try.
  await field.fill('1000,01')
  await field.press('Enter')
  await expect(field).toHaveAttribute('aria-invalid', 'true')
  await field.fill('250,50')
  await field.press('Enter')
  // The focus returns to the button that now bears the new amount.
  await expect(dialog.getByRole('button', { name: 'CHF 250.50' })).toBeFocused()

  await dialog.getByRole('button', { name: 'Kopieren', exact: true }).press('Enter')
  await expect(dialog.getByRole('button', { name: 'Kopiert' })).toBeVisible()
  // The share was ticked as paid at 500 and then lowered to 250.50, which leaves a rest of
  // -249.50. The total is 250.50 plus the untouched 500 of the other job.
  const copied = await page.evaluate(() => navigator.clipboard.readText())
  expect(copied).toContain('Ben — Letzte 30 Tage')
  // He had got more before.
  expect(copied).toMatch(/\tGarage Hofer\tVW\tGolf\t\t250\.50\tRest -249\.50\n/)
  expect(copied).toMatch(/Aufträge: 2\t+CHF 750\.50\t$/)
  await page.keyboard.press('Escape')
  await expect(dialog).toHaveCount(0)
})

test('a figure leads to its documents, and Back to the figures as they were left', async ({
  page,
}) => {
  await openAnalytics(page)
  await page.getByText('Alle', { exact: true }).click()
  await expect(page.getByText("CHF 3'243.00").first()).toBeVisible()
  const customer = page
    .getByRole('table', { name: 'Top Kunden' })
    .getByRole('button', { name: 'Anna Müller' })
  await customer.scrollIntoViewIfNeeded()
  const place = await page.evaluate(() => scrollY)
  // At the very top, the later comparison would hold even if no position were restored.
  expect(place).toBeGreaterThan(0)
  await customer.click()
  await expect(page.getByText('RE-1')).toBeVisible()
  await expect(page.getByText('RE-0')).toBeHidden()

  await page.goBack()
  // This expectation waits until the page is back, whereas the scroll position after it is read
  // just once.
  await expect(customer).toBeInViewport()
  expect(await page.evaluate(() => scrollY)).toBe(place)
  await expect(page.getByRole('radio', { name: 'Alle', exact: true })).toBeChecked()
  // Entering through the menu begins with the usual period again; only Back keeps the chosen one.
  await page.getByRole('button', { name: 'Analysen' }).click()
  await expect(page.getByRole('radio', { name: 'Letzte 12 Monate' })).toBeChecked()
})

for (const [width, height] of [
  [1440, 900],
  [1024, 768],
  [390, 844],
] as const) {
  test(`everybody can read the figures at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height })
    await openAnalytics(page)
    await expectAccessible(page)
    // Anything that sticks out sideways would make the document wider than the window.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(width)
  })
}
