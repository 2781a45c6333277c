import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, startApplication, test } from './test'

test('a job is found from anywhere, also one that was put away', async ({ page }) => {
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async () => {
    for (const name of ['Anna Müller', 'Beat Müller', 'Clara Frei']) {
      await window.records.estimateRepo.save({
        id: name,
        reportNumber: `ARB-${name.length}`,
        customerName: name,
        rego: 'ZH 100 123',
        status: name === 'Anna Müller' ? 'Storniert' : 'Neu',
        estimatePayload: { documentType: 'arbeitsrapport' },
      })
    }
  })
  await startApplication(page)

  await page.keyboard.press('Control+k')
  const search = page.getByRole('dialog', { name: 'Suche überall' })
  const field = search.getByRole('combobox')
  await expect(field).toBeFocused()
  await page.keyboard.type('mueller zh100123')
  const hits = search.getByRole('option')
  await expect(hits).toHaveCount(2)
  await expect(search.getByText('Müller', { exact: true }).first()).toBeVisible()
  await expectAccessible(page)

  await page.keyboard.press('ArrowUp')
  await expect(hits.last()).toHaveAttribute('data-highlighted')
  await page.keyboard.press('ArrowDown')
  await expect(hits.first()).toHaveAttribute('data-highlighted')
  await field.fill('anna müller')
  await expect(hits).toHaveCount(1)
  await page.keyboard.press('Enter')
  await expect(search).toBeHidden()
  await expect(page.locator('[data-row="Anna Müller"]')).toBeFocused()

  await page.getByRole('button', { name: 'Überall suchen' }).click()
  await page.keyboard.type('niemand')
  await expect(search.getByText('Keine Treffer')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(search).toBeHidden()
})

test('on the phone the search is in reach beside what can be started', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 })
  await startApplication(page)
  const button = page.getByRole('button', { name: 'Überall suchen' })
  await expect(button).toBeInViewport({ ratio: 1 })
  await button.click()
  await expect(page.getByRole('combobox')).toBeFocused()
  await expectAccessible(page)
})
