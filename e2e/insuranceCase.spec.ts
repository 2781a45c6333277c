/*
 * Drives a split invoice from the job list to two sent mails, pressing keys where a user would
 * click. A local SMTP server takes the mails, and the job, its assignment and the settings are
 * stored through the page before a reload. From then on the helpers check that the focus already
 * sits on the expected control before they press a key, so a step that loses the focus fails
 * there. At the end the raw mails are compared by recipient and number of PDFs.
 */
import { startSmtpServer } from '../server/testing/smtpServer'
import type { HostBridge } from '../src/host/hostBridge'
import type { AppSettings } from '../src/records/types/settings'
import { buildPageScript } from './buildPageScript'
import { mailAccount } from './mailAccount'
import { test } from './openDesktop'
import { expect, expectAccessible, storeBefore } from './test'

type Desktop = { zelvanoHost: Required<HostBridge> }

test('by keyboard alone insurer and customer get their bills', async ({ openDesktop }) => {
  const smtp = await startSmtpServer()
  const { page } = await openDesktop()
  await page.setViewportSize({ width: 1440, height: 900 })
  // Playwright dismisses a dialog nobody listens to, which would answer a confirm with no.
  page.on('dialog', (question) => question.accept())
  const settings: AppSettings = {
    region: 'CH',
    company: 'Dellenwerk Muster',
    iban: 'CH93 0076 2011 6238 5295 7',
    ...mailAccount(smtp.port),
  }
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async () => {
    const { estimateRepo } = window.records
    await (window as unknown as Desktop).zelvanoHost.cred.set('xqb_smtp_pass', 'geheim')
    await estimateRepo.save({
      id: 'job',
      reportNumber: 'ARB-007',
      region: 'CH',
      status: 'Erledigt',
      totalCHF: 1500,
      selbstbehalt: 500,
      customerSnapshot: { firstName: 'Anna', surname: 'Müller', email: 'anna@example.com' },
      estimatePayload: {
        documentType: 'arbeitsrapport',
        profileId: 'tariff-2040',
        vehicle: { insurance: 'Alpina', schadenNr: 'S-4711' },
      },
    })
    await estimateRepo.addAssignment({
      id: 'assignment',
      assignmentNumber: 'ABT-001',
      status: 'Unterschrieben',
      estimateId: 'job',
      insuranceEmail: 'schaden@example.com',
    })
    await estimateRepo.changeInsuranceCase('job', (stored) => stored)
  })
  // The page is already open, so the application has to be loaded again to start with these
  // settings.
  await storeBefore(page, { xqb_pdr_settings: settings })
  await page.reload()

  // The key goes to whatever has the focus, so the name is checked first; otherwise Enter could
  // trigger another button.
  const next = async (name: string) => {
    await expect(page.getByRole('button', { name, exact: true })).toBeFocused()
    await page.keyboard.press('Enter')
  }
  const send = async (to: string) => {
    await expect(page.getByRole('textbox', { name: 'An', exact: true })).toBeFocused()
    await page.keyboard.press('Control+Enter')
    // The first mail waits for the browser that prints its papers.
    await expect(page.getByText(`E-Mail gesendet an ${to}`)).toBeVisible({ timeout: 60_000 })
  }
  await page.getByRole('button', { name: /^Arbeitsrapport/ }).press('Enter')
  await expect(page.getByRole('row', { name: /ARB-007/ })).toBeVisible()
  await page.getByRole('searchbox').press('ArrowDown')
  await expect(page.locator('tr:focus-within')).toContainText('ARB-007')
  const open = page.getByRole('button', { name: 'Direkt-Versicherung' }).and(page.locator(':focus'))
  // The number of tab stops before the button is not fixed, so Tab is pressed until the button has
  // the focus. The count is read without waiting: a miss fails the round at once, and the next
  // round presses Tab again without a pause.
  await expect(async () => {
    await page.keyboard.press('Tab')
    expect(await open.count()).toBe(1)
  }).toPass({ intervals: [0] })
  await page.keyboard.press('Enter')
  await next('Split-Rechnung erstellen')
  await expect(page.getByRole('button', { name: 'An Versicherung senden' })).toBeFocused()
  await expectAccessible(page)
  await next('An Versicherung senden')
  await send('schaden@example.com')
  await next('An den Kunden senden')
  await send('anna@example.com')
  await next('Speichern')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  // Without a match the result is undefined and not 0, which fails the comparison below just the
  // same.
  const countPdfs = (raw: string) => raw.match(/Content-Type: application\/pdf/g)?.length
  expect(smtp.mails.map(({ recipients, raw }) => [...recipients, countPdfs(raw)])).toEqual([
    ['schaden@example.com', 4],
    ['anna@example.com', 1],
  ])
  await smtp.stop()
})
