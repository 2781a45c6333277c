import type { Browser, BrowserContext } from 'playwright-core'

/** A new installation, past the question that it begins with. */
export async function openPage(browser: Browser | BrowserContext) {
  const page = await browser.newPage()
  await page.addInitScript(() => localStorage.setItem('xqb_pdr_lang_prompt_done', '1'))
  return page
}
