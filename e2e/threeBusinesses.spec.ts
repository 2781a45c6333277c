/*
 * Plays a principal, his subcontractor and a third business in separate windows that exchange job
 * files by mail. A job is ordered without a report, billed by the subcontractor, corrected by the
 * principal, billed again and paid; a second job is then passed on to the third business, which
 * bills the principal. Each mail is taken from the shared mail server in the order of sending, so
 * the steps cannot be rearranged without changing the count in `taken`.
 */
import type { Page } from '@playwright/test'
import { hailEditor } from './pages/hailEditor'
import { openJob } from './pages/jobList'
import { answer, expect, expectAccessible } from './test'
import { CUSTOMER, dropJobFile, jobFileOf, PRINCIPAL, SUB, test } from './workshops'

const THIRD = { company: 'Hagel Tanner', email: 'tanner@hagel.example' }

/** The first mail waits for the browser that prints its documents. */
const PRINTING = { timeout: 60_000 }

/**
 * The name matches as a part and without regard to case; of several buttons the last in the
 * document is clicked.
 */
const click = (page: Page, name: string) => page.getByRole('button', { name }).last().click()

/** Finishes the one report in the list, and bills it for the amount that its window names. */
async function reportAndBill(page: Page, amount: string) {
  // The locator has to match exactly one box, so this fails as soon as the list holds a second
  // report.
  await page.getByRole('combobox', { name: /^Status: / }).selectOption('Erledigt')
  await click(page, 'SUB →')
  await expect(page.getByRole('dialog').getByText(amount, { exact: true })).toBeVisible()
  await answer(page, 'Auftraggeber informieren & Rechnung senden')
  await answer(page, 'Jetzt senden')
  await expect(page.getByRole('dialog').getByText('Rechnung erstellt')).toBeVisible(PRINTING)
  await page.keyboard.press('Escape')
}

test('a report that a subcontractor writes himself is owed as he bills it, also corrected or by a third business', async ({
  openWorkshop,
  smtp,
}) => {
  test.slow()
  // Counts the mails of all windows together, whoever sent them.
  let taken = 0
  /** The next one that was sent by anybody. */
  async function takeMail(page: Page) {
    taken += 1
    // The count must be met exactly: a mail that nobody expected fails here too, as the number has
    // then passed `taken`.
    await expect.poll(() => smtp.mails.length, PRINTING).toBe(taken)
    await dropJobFile(page, jobFileOf(smtp.mails.at(-1)))
  }
  const lists = { xqb_pdr_subcontractors: [SUB], xqb_pdr_customers: [CUSTOMER] }
  const p = await openWorkshop({ settings: PRINCIPAL, lists })
  await click(p, 'Sub-Arbeit')
  await click(p, 'Auftrag an Sub (ohne Rapport)')
  await answer(p, 'Aus Adressbuch wählen')
  await p.getByText('Garage Huber').last().click()
  await p.getByLabel('Subunternehmer zuweisen').selectOption('Dellen Meier')
  await answer(p, 'Erstellen & senden')
  await answer(p, 'Jetzt senden')

  const own = { region: 'CH', subcontractorEnabled: true } as const
  const s = await openWorkshop({
    settings: { ...own, company: SUB.companyName, email: SUB.email },
  })
  await takeMail(s)
  await answer(s, 'Delegation annehmen')
  await expect(s.getByText(`← ${PRINCIPAL.company}`)).toBeVisible()
  // The last one stands beside the customer who was handed over.
  await click(s, 'Hagel Auftrag')
  await hailEditor(s).countDents('Dach', 'klein', 40)
  await hailEditor(s).save()
  await reportAndBill(s, 'CHF 510.70')

  await takeMail(p)
  await answer(p, 'Importieren')
  await expect(p.getByRole('button', { name: 'SUB offen CHF 510.70' })).toBeVisible()
  await openJob(p, 'Garage Huber')
  await hailEditor(p).countDents('Dach', 'mittel', 4)
  await hailEditor(p).save()
  await click(p, 'Korrektur?')
  const report = p.getByRole('dialog', { name: SUB.companyName })
  // What was billed, what the four added dents make of it, and the difference: 600.10 − 510.70 =
  // 89.40.
  for (const amount of ['CHF 510.70', 'CHF 600.10', '+ CHF 89.40']) {
    await expect(report.getByText(amount, { exact: true })).toBeVisible()
  }
  await expectAccessible(p)
  await answer(p, 'Korrektur an Sub senden')
  await answer(p, 'Jetzt senden')
  await answer(p, 'Schliessen')

  await takeMail(s)
  // The bills include 8.1 % tax, rounded to 0.05: 510.70 gives 552.05, and 600.10 gives 648.70.
  await expect(s.getByText('Rechnung RE-001: CHF 552.05 → CHF 648.70')).toBeVisible()
  await expect(s.getByText('lokal bearbeitet')).toHaveCount(0)
  await answer(s, 'Importieren & Rechnung aktualisieren')
  await answer(s, 'Jetzt senden')
  await takeMail(p)
  await answer(p, 'Importieren')
  await click(p, 'SUB offen CHF 600.10')
  await answer(p, 'Als bezahlt markieren')
  await expect(report.getByText('Vergütung bezahlt')).toBeVisible()
  await p.keyboard.press('Escape')

  await hailEditor(s).start()
  await s.getByLabel('Auftraggeber').selectOption(PRINCIPAL.company)
  await hailEditor(s).countDents('Motorhaube', 'klein', 20)
  await hailEditor(s).save()
  await s.getByRole('button', { name: 'SUB →' }).first().click()
  await answer(s, 'An anderen Sub weitergeben')
  await s.getByLabel('Firma').fill(THIRD.company)
  await s.getByRole('textbox', { name: 'E-Mail' }).fill(THIRD.email)
  await s.getByLabel(`${PRINCIPAL.company} benachrichtigen`).check()
  await answer(s, 'Per E-Mail senden')
  await answer(s, 'Jetzt senden')

  const t = await openWorkshop({ settings: { ...own, ...THIRD } })
  // Has to come before the next sending, or two new mails could be there while `takeMail` waits
  // for exactly one.
  await takeMail(t)
  // The principal hears of it by a mail of his own, without the file.
  await answer(s, 'Jetzt senden')
  await expect.poll(() => smtp.mails.length, PRINTING).toBe(taken + 1)
  // Counted by hand, because this mail has no job file that `takeMail` could drop. Without it the
  // last `takeMail` would wait for a number that is already passed.
  taken += 1
  expect(smtp.mails.at(-1)?.raw).toContain(`To: ${PRINCIPAL.email}`)
  expect(smtp.mails.at(-1)?.raw).not.toContain('.zvx')
  await t.getByLabel(/^Anteil/).fill('90')
  await answer(t, 'Auftrag übernehmen')
  await reportAndBill(t, 'CHF 430.90')
  // The bill of the third business goes straight to the principal, not back through the one who
  // passed the job on.
  await takeMail(p)
  await answer(p, 'Importieren')
  await expect(p.getByRole('button', { name: 'SUB offen CHF 430.90' })).toBeVisible()
})
