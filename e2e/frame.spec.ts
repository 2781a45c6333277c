import { expect, expectAccessible, openApplication, test } from './test'

for (const [name, width, height] of [
  ['office', 1440, 900],
  ['phone', 390, 844],
] as const) {
  test(`the frame stands, without errors and accessible (${name})`, async ({ page }) => {
    await page.setViewportSize({ width, height })
    await openApplication(page)
    await expect(page).toHaveTitle('Zelvano')
    await expect(page.getByRole('button', { name: 'Zelvano' })).toBeVisible()
    await page.getByRole('button', { name: 'Arbeitsrapport' }).click()
    await expect(page.getByRole('button', { name: 'Arbeitsrapport' })).toHaveAttribute(
      'aria-current',
      'page',
    )
    await expect(page.getByText('Keine Arbeitsrapport vorhanden')).toBeVisible()
    const isWiderThanScreen = await page.evaluate(
      () => document.documentElement.scrollWidth > innerWidth,
    )
    expect(isWiderThanScreen).toBe(false)
    await expectAccessible(page)

    // Whatever was looked at before, the start screen tells how to begin.
    await page.getByRole('button', { name: 'Zelvano' }).click()
    await expect(page.getByRole('button', { name: 'Neuen Hagel-Auftrag beginnen' })).toBeVisible()
  })
}
