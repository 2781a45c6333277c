import AxeBuilder from '@axe-core/playwright'
import { test as base, expect, type Page } from '@playwright/test'

/** Every road is walked with an eye on the console: what is logged as an error fails the test. */
export const test = base.extend<{ page: Page }>({
  page: async ({ page }, use) => {
    const errors: string[] = []
    page.on('pageerror', (error) => errors.push(String(error)))
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(message.text())
    })
    await use(page)
    expect(errors).toEqual([])
  },
})

/** The splash would cover what is looked at. */
export async function startApplication(page: Page) {
  // A step back that the application has just asked for can win over the first try.
  await page.goto('/').catch(() => page.goto('/'))
  await expect(page.locator('#boot-splash')).toHaveCount(0)
}

/** For browsers that begin without the storage of the other tests. */
export const answerLanguage = (page: Page) =>
  page.addLocatorHandler(page.getByRole('dialog', { name: 'Zelvano' }), () =>
    page.getByRole('button', { name: 'Deutsch' }).click(),
  )

/** With the list of cost estimates, where most roads begin. */
export async function openApplication(page: Page) {
  await startApplication(page)
  await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
}

export async function expectAccessible(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze()
  const found = violations.map(({ id, nodes }) => `${id}: ${nodes.map((node) => node.html)}`)
  expect(found).toEqual([])
}

export { expect }
