/*
 * Renders wide sample papers in every language and measures in the browser whether the first table
 * ends before the right padding of its page.
 */
import { buildPageScript } from './buildPageScript'
import { expect, test } from './test'

test('amounts keep to the margins of their page in every language', async ({ page }) => {
  await page.evaluate(await buildPageScript('papersPage.ts'))
  const papers = await page.evaluate(() => window.papers.renderWide())
  const beyond: string[] = []
  for (const { name, html } of papers) {
    await page.setContent(html)
    const [paper, rows] = [page.locator('.page').first(), page.locator('.rows').first()]
    const [right, edge] = await Promise.all([
      rows.evaluate((table) => table.getBoundingClientRect().right),
      paper.evaluate((sheet) => {
        const { right } = sheet.getBoundingClientRect()
        return right - Number.parseFloat(getComputedStyle(sheet).paddingRight)
      }),
    ])
    // One pixel is left for rounding. The names are collected, so a failure lists all papers that
    // are too wide.
    if (right > edge + 1) beyond.push(name)
  }
  expect(beyond).toEqual([])
})
