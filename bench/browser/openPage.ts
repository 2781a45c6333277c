import type { Browser, BrowserContext } from 'playwright-core'

/** A new installation, past the question that it begins with. */
export async function openPage(browser: Browser | BrowserContext) {
  const page = await browser.newPage()
  await page.addInitScript(() => localStorage.setItem('xqb_pdr_onboarding_shown', '1'))
  return page
}
