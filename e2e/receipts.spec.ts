/*
 * Settles finished jobs by receipt through the dialog on the job list: with one key press, with a
 * signature on a phone, and from two windows at once. Each test first puts its jobs in place with
 * `openReports` and then opens the dialog with `openReceipt`, whose returned locator the later
 * steps search in.
 */
import type { Page } from '@playwright/test'
import { finishedReport, openReports } from './pages/finishedJobs'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, test } from './test'

const finished = (id: string) =>
  finishedReport(id, {
    customerName: 'Eva Muster',
    customerSnapshot: { firstName: 'Eva', surname: 'Muster' },
    totalCHF: 395,
  })

/**
 * The pointer rests on the row before the button is pressed. The locator comes back without a wait
 * for the dialog; the first action or expectation on it does the waiting.
 */
async function openReceipt(tab: Page, job: string) {
  await rowOf(tab, job).hover()
  await rowOf(tab, job).getByRole('button', { name: 'Quittung erstellen' }).click()
  return tab.getByRole('dialog', { name: 'Quittung erstellen' })
}

test('whoever pays on the spot gets a receipt with one press', async ({ page }) => {
  await openReports([page], [finished('1')])
  const dialog = await openReceipt(page, 'ARB-1')
  await expect(dialog.getByText('CHF 395.00')).toBeVisible()
  await expectAccessible(page)
  // No field is touched before this, so Enter works only if the dialog opens with its issuing
  // button ready for it.
  await page.keyboard.press('Enter')
  const preview = page.getByRole('dialog', { name: 'Quittung QUT-001' })
  // Its PDF is made first, which takes long on a busy machine.
  await preview.waitFor()
  await expect(preview.getByRole('button', { name: 'Drucken' })).toBeFocused()
  await expect(preview.frameLocator('iframe').getByText('QUT-001').first()).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(rowOf(page, 'ARB-1')).toContainText('QUITTIERT')
})

test('on the phone the customer sees only what he signs, and a turned phone keeps it', async ({
  page,
}) => {
  await openReports([page], [finished('1')])
  const dialog = await openReceipt(page, 'ARB-1')
  await page.setViewportSize({ width: 390, height: 844 })
  await dialog.getByRole('button', { name: 'Kunde unterschreiben lassen' }).click()
  await expect(dialog.getByText('Zahlungsart')).toBeHidden()
  await expectAccessible(page)
  const area = dialog.getByRole('img', { name: 'Unterschrift' })
  // `boundingBox` gives null for an element that isn't visible. The fallback of 0, 0 satisfies the
  // type, and a stroke drawn there would miss the area, so the erase button would not appear.
  const { x, y } = (await area.boundingBox()) ?? { x: 0, y: 0 }
  await page.mouse.move(x + 40, y + 90)
  await page.mouse.down()
  await page.mouse.move(x + 200, y + 40, { steps: 8 })
  await page.mouse.up()
  const erase = dialog.getByRole('button', { name: 'Unterschrift löschen' })
  await expect(erase).toBeVisible()
  // Width and height change places, as when the phone is turned. The erase button stands for a
  // signature that is there, so it has to outlast the new layout.
  await page.setViewportSize({ width: 844, height: 390 })
  await expect(erase).toBeVisible()
  await dialog.getByRole('button', { name: 'Quittung ausstellen' }).click()
  await page.getByRole('dialog', { name: 'Quittung QUT-001' }).waitFor()
})

test('of two windows that settle one job, one is told why it can not', async ({ context }) => {
  const tabs = [await context.newPage(), await context.newPage()]
  await openReports(tabs, [finished('1')])
  // Both dialogs are open before either window issues, so each of them starts from a job that is
  // still unpaid.
  const dialogs = await Promise.all(tabs.map((tab) => openReceipt(tab, 'ARB-1')))
  await Promise.all(
    dialogs.map((dialog) => dialog.getByRole('button', { name: 'Quittung ausstellen' }).click()),
  )
  // Each window may end in either way, so the locator accepts the message or the heading of the
  // preview. `textContent` waits until one of them is there.
  const outcomes = tabs.map((tab) =>
    tab.getByText('mit Quittung QUT-001').or(tab.getByRole('heading', { name: 'Quittung QUT' })),
  )
  const texts = await Promise.all(outcomes.map((outcome) => outcome.textContent()))
  // Sorting makes it irrelevant which window wins. Two previews would fail here, and so would a
  // second number such as `QUT-002`, because the heading is compared in full.
  expect(texts.toSorted()).toEqual([expect.stringContaining('mit'), 'Quittung QUT-001'])
})
