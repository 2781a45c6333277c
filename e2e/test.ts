import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import AxeBuilder from '@axe-core/playwright'
import { test as base, expect, type Page } from '@playwright/test'

export function listenForErrors(page: Page) {
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(String(error)))
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text())
  })
  return errors
}

export const test = base.extend<{ page: Page; folder: string }>({
  /** For the files of one test. */
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads there what is needed.
  folder: async ({}, use) => {
    const folder = await mkdtemp(join(tmpdir(), 'zelvano-'))
    await use(folder)
    // A browser that is ending may still write.
    await rm(folder, { recursive: true, force: true, maxRetries: 10 })
  },
  /** Every road is walked with an eye on the console: what is logged as an error fails the test. */
  page: async ({ page }, use) => {
    const errors = listenForErrors(page)
    await use(page)
    expect(errors).toEqual([])
  },
})

type Entries = { [key: string]: string | object }

/** What the application finds in its storage at each start; with `isFirst` only where there is nothing yet. */
export const storeBefore = (page: Page, entries: Entries, isFirst = false) =>
  page.addInitScript(
    ([stored, isKept]) => {
      // The frame of a preview has no storage.
      if (self !== top) return
      for (const [key, value] of Object.entries(stored)) {
        if (isKept && localStorage.getItem(key) !== null) continue
        localStorage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value))
      }
    },
    [entries, isFirst] as const,
  )

/** The splash would cover what is looked at. */
export async function startApplication(page: Page) {
  // A step back that the application has just asked for can win over the first try.
  await page.goto('/').catch(() => page.goto('/'))
  await expect(page.locator('#boot-splash')).toHaveCount(0)
}

/**
 * Browsers that begin without the storage of the other tests are asked for their language. The welcome
 * that follows takes itself for answered.
 */
export async function passLanguageQuestion(page: Page) {
  const german = page.getByRole('button', { name: 'Deutsch' })
  let isAsked = false
  // A browser that was killed may have kept only the other mark, and then nobody is asked again.
  const isAnswered = () =>
    page.evaluate(
      (isOpen) =>
        localStorage.getItem('xqb_pdr_lang_prompt_done') ??
        (isOpen ? null : localStorage.getItem('xqb_pdr_onboarding_shown')),
      isAsked,
    )
  await expect(async () => {
    if (await german.isVisible()) {
      isAsked = true
      await page.evaluate(() => localStorage.setItem('xqb_pdr_onboarding_shown', '1'))
      await german.click({ timeout: 1000 })
      // A click on a page that is still being loaded is lost.
      await expect(german).toBeHidden({ timeout: 1000 })
    }
    expect(await isAnswered()).toBe('1')
  }).toPass({ intervals: [100] })
}

/** With the list of cost estimates, where most roads begin. */
export async function openApplication(page: Page) {
  await startApplication(page)
  await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
}

/** What lies below a dialog that is still being loaded has buttons with similar names. */
export const answer = (page: Page, name: string) =>
  page
    .getByRole('dialog')
    .or(page.getByRole('alertdialog'))
    .last()
    .getByRole('button', { name })
    .last()
    .click()

export async function expectAccessible(page: Page) {
  // What is still fading in has too little contrast.
  await page.evaluate(() => {
    const moving = document.getAnimations().filter((one) => {
      return Number.isFinite(one.effect?.getComputedTiming().endTime)
    })
    return Promise.allSettled(moving.map(({ finished }) => finished)).then(() => undefined)
  })
  // To tell about each element that it is fine would take three times as long.
  const axe = new AxeBuilder({ page }).options({ resultTypes: ['violations'] }).setLegacyMode()
  const { violations } = await axe.analyze()
  const found = violations.map(({ id, nodes }) => `${id}: ${nodes.map((node) => node.html)}`)
  expect(found).toEqual([])
}

export { expect }
