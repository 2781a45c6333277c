import type { Page } from '@playwright/test'
import { becomePhone } from './becomePhone'
import { hailEditor } from './pages/hailEditor'
import { expect, expectAccessible, openApplication, test } from './test'

const SECTIONS = 16

const openHelp = (page: Page) => page.getByRole('button', { name: 'Hilfe' }).click()
const help = (page: Page) => page.getByRole('dialog', { name: 'Benutzerhandbuch' })
const article = (page: Page, name: string) => help(page).getByRole('button', { name })
const expectSection = (page: Page, name: string) =>
  expect(help(page).getByRole('tab', { selected: true })).toHaveAccessibleName(name)

test('whoever is stuck finds the answer where he stands, and goes on where he was', async ({
  page,
}) => {
  await openApplication(page)
  await page.getByRole('button', { name: 'Rechnungen' }).click()
  await openHelp(page)
  await expectSection(page, 'Rechnungen')
  await expect(article(page, 'Einen Auftrag verrechnen')).toHaveAttribute('aria-expanded', 'true')
  await page.keyboard.press('Escape')

  await hailEditor(page).start()
  await hailEditor(page).countDents('Motorhaube', 'klein', 12)
  await openHelp(page)
  await expectSection(page, 'Aufträge und Preise')
  // The cursor stands in the search.
  await page.keyboard.type('Twint')
  await expect(help(page).getByRole('tab')).toHaveCount(1)
  await expect(article(page, 'Eine Quittung ausstellen')).toHaveAttribute('aria-expanded', 'true')
  await page.keyboard.press('ControlOrMeta+A')
  await page.keyboard.type('kein solches Wort')
  await expect(help(page).getByText('Keine Treffer')).toBeVisible()
  await page.keyboard.press('ControlOrMeta+A')
  await page.keyboard.press('Delete')
  // What only a phone needs is left out.
  await expect(help(page).getByRole('tab')).toHaveCount(SECTIONS - 1)

  await help(page).getByRole('button', { name: 'Neuigkeiten' }).click()
  const news = page.getByRole('dialog', { name: 'Changelog' })
  await news.getByRole('button', { name: 'Schliessen' }).click()
  await expect(news).toBeHidden()
  await help(page).getByRole('tab', { name: 'Erste Schritte' }).click()
  await page.keyboard.press('Escape')
  await expect(help(page)).toBeHidden()
  await expect(page.getByRole('textbox', { name: 'Motorhaube, klein' })).toHaveValue('12')

  await openHelp(page)
  await expectSection(page, 'Erste Schritte')
})

test('help that could not be loaded comes with the next try', async ({ context }) => {
  const page = await context.newPage()
  await openApplication(page)
  await page.route(/helpContent/, (route) => route.abort())
  await openHelp(page)
  await expect(help(page).getByRole('alert')).toContainText('nicht geladen')
  await page.unroute(/helpContent/)
  await help(page).getByRole('button', { name: 'Erneut versuchen' }).click()
  await expectSection(page, 'Dokumente verwalten')
})

test('every article can be read on a phone, by everybody', async ({ page, folder }) => {
  test.slow()
  await becomePhone(page, folder)
  await page.setViewportSize({ width: 390, height: 844 })
  await openApplication(page)
  await openHelp(page)
  await expect(help(page).getByRole('tab')).toHaveCount(SECTIONS)
  // The keyboard of the phone covers the lower half.
  await page.setViewportSize({ width: 390, height: 480 })
  await page.keyboard.type('Tastatur')
  await expect(help(page).getByText('Tippen Sie eine Zahl')).toBeInViewport()
  await help(page).getByRole('searchbox').clear()
  await page.setViewportSize({ width: 390, height: 844 })
  for (const section of await help(page).getByRole('tab').all()) {
    await section.click()
    await expect(section).toHaveAttribute('aria-selected', 'true')
    const tooWide = await help(page).evaluate((dialog) => {
      const articles = [...dialog.querySelectorAll<HTMLElement>('section[aria-labelledby]')]
      for (const shown of articles) shown.hidden = false
      return articles.filter((one) => one.scrollWidth > one.clientWidth).map(({ id }) => id)
    })
    expect(tooWide).toEqual([])
    await expectAccessible(page)
  }
})
