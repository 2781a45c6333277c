import type { Page } from '@playwright/test'
import { startSmtpServer } from '../server/testing/smtpServer'
import type { HostBridge } from '../src/host/hostBridge'
import type { AppSettings } from '../src/records/types/settings'
import { mailAccount } from './mailAccount'
import { test } from './openDesktop'
import { expect, storeBefore } from './test'

type Desktop = { zelvanoHost: Required<HostBridge> }

/** A business that can send mails, and whose invoices lack nothing. */
async function useAccount(page: Page, smtpPort: number) {
  const settings: AppSettings = {
    company: 'Dellenwerk Muster',
    iban: 'CH93 0076 2011 6238 5295 7',
    vatNumber: 'CHE-123.456.789 MWST',
    ...mailAccount(smtpPort),
  }
  // A window that still stores its first lists asks before it is loaded anew.
  page.on('dialog', (question) => question.accept())
  await page.evaluate(() =>
    (window as unknown as Desktop).zelvanoHost.cred.set('xqb_smtp_pass', 'geheim'),
  )
  // Whoever reads for a while is asked whether the copies in the folder may be replaced.
  await storeBefore(page, { xqb_pdr_settings: settings, xqb_pdr_skip_overwrite_confirm: '1' })
  await page.reload()
}

/** Goes on from where the focus is; a lost one would begin at the top of the page. */
async function pressAt(page: Page, name: string | RegExp, step = 'Tab') {
  const button = page.getByRole('button', { name, exact: true })
  const focused = page.locator(':focus').and(button)
  await expect(button.first()).toBeVisible()
  for (let steps = 0; steps < 40 && (await focused.count()) === 0; steps++) {
    await page.keyboard.press(step)
  }
  await expect(focused).toHaveCount(1)
  await page.keyboard.press('Enter')
}

test('from the first dent to the paid invoice no key is ever dead', async ({ openDesktop }) => {
  test.slow()
  const smtp = await startSmtpServer()
  const { page } = await openDesktop()
  await page.setViewportSize({ width: 1440, height: 900 })
  await useAccount(page, smtp.port)
  const row = page.locator('tr:focus-within')
  const sendMail = async () => {
    await pressAt(page, 'E-Mail senden')
    await expect(page.getByRole('textbox', { name: 'An', exact: true })).toBeFocused()
    // Whoever is still answering the question before sends nothing with it.
    await page.keyboard.press('Enter')
    await expect(page.getByRole('button', { name: 'Jetzt senden' })).toBeEnabled()
    await page.keyboard.press('Control+Enter')
    // The first mail waits for the browser that prints its document.
    await expect(page.getByRole('button', { name: 'Jetzt senden' })).toHaveCount(0, {
      timeout: 60_000,
    })
  }

  await pressAt(page, 'Hagel Auftrag')
  await expect(page.getByRole('textbox', { name: 'Motorhaube, klein' })).toBeFocused()
  await page.keyboard.type('20')
  await pressAt(page, 'Neu Privatkunde', 'Shift+Tab')
  await expect(page.getByRole('textbox', { name: 'Vorname' })).toBeFocused()
  await page.keyboard.type('Anna')
  await page.keyboard.press('Tab')
  await page.keyboard.type('Keller')
  for (const _ of ['company', 'phone', 'mail']) await page.keyboard.press('Tab')
  await page.keyboard.type('anna@example.com')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.keyboard.press('Control+s')
  await expect(row).toContainText('KOST-001')
  await sendMail()
  await expect(row).toContainText('KOST-001')

  await pressAt(page, 'Als akzeptiert markieren')
  await expect(page.getByRole('button', { name: 'Neuen Hagel-Auftrag beginnen' })).toBeFocused()
  await page.keyboard.press('F6')
  await pressAt(page, 'Rückgängig')
  // The keyboard comes back to the search, or to the row where that stands again already.
  await expect(async () => {
    await page.keyboard.press('ArrowDown')
    await expect(row).toContainText('KOST-001', { timeout: 500 })
  }).toPass()

  await pressAt(page, 'Als akzeptiert markieren')
  await expect(page.getByRole('button', { name: 'Neuen Hagel-Auftrag beginnen' })).toBeFocused()
  await expect(page.getByRole('button', { name: 'Anzeigen', exact: true })).toBeVisible()
  await page.keyboard.press('F6')
  await pressAt(page, 'Anzeigen')
  await expect(row).toContainText('vorher KOST-001')
  for (const [step, status] of [
    ['Arbeit beginnen', 'In Arbeit'],
    ['Als erledigt markieren', 'Erledigt'],
  ] as const) {
    await pressAt(page, step)
    await expect(page.getByRole('rowgroup', { name: status }).locator(row)).toBeVisible()
  }

  await pressAt(page, 'Rechnung erstellen')
  await expect(
    page.getByRole('dialog').getByRole('button', { name: 'Rechnung erstellen' }),
  ).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog', { name: 'Rechnung RE-001', exact: true })).toBeVisible()
  await page.keyboard.press('Escape')
  await pressAt(page, 'verrechnet')
  await expect(row).toContainText('RE-001')
  await sendMail()
  await pressAt(page, 'Auf bezahlt setzen')
  await expect(page.getByText('RE-001: Bezahlt')).toBeVisible()
  await expect(row).toContainText('RE-001')
  await smtp.stop()
})
