/*
 * Sends raw touch events through a DevTools session, because Playwright's `tap` can neither hold a
 * finger down nor draw with it. The finger stays down from `touchStart` until `touchEnd`, and the
 * methods wait or move in between.
 */
import { expect, type Locator, type Page } from '@playwright/test'

type Point = readonly [x: number, y: number]

/** A finger on the screen of a phone. */
export async function createFinger(page: Page) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y]) => ({ x, y })),
    })

  return {
    /** Rests on a row until its actions are offered, and takes one of them. */
    async chooseForRow(number: string, action: string) {
      const { x = 0, y = 0 } = (await page.getByText(number).boundingBox()) ?? {}
      // No end is sent yet: the finger must stay down until the bar shows.
      await touch('touchStart', [x, y])
      const bar = page.getByRole('region', { name: 'Auswahl' })
      await expect(bar).toBeVisible()
      await touch('touchEnd')
      await bar.getByRole('button', { name: 'Aktionen' }).tap()
      await page.getByRole('menuitem', { name: action }).tap()
    },
    async sign(pad: Locator) {
      await pad.scrollIntoViewIfNeeded()
      const { x = 0, y = 0 } = (await pad.boundingBox()) ?? {}
      await touch('touchStart', [x + 40, y + 60])
      // Five moves, each 20 px further right and 1 px lower: the line ends at x + 140, y + 65.
      for (const step of [1, 2, 3, 4, 5])
        await touch('touchMove', [x + 40 + step * 20, y + 60 + step])
      await touch('touchEnd')
    },
  }
}
