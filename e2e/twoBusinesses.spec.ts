/*
 * Lets two workshops, each in a window of its own, pass job files to each other through a mail
 * server that keeps what was sent. The tests cover the full round trip with equal figures on both
 * sides, entries made on both sides meanwhile, a sender whose name and key do not belong together,
 * and a second order after a paid one. Mails are picked by their index in order of sending, so an
 * added or dropped mail shifts the later ones. `giveAway` starts each exchange, and `dropJobFile`
 * brings a file into the other window.
 */
import type { Page } from '@playwright/test'
import { generateEncryptionKey } from '../src/records/contacts/partnerKey'
import type { EstimateRecord } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { answer, expect, expectAccessible } from './test'
import { CUSTOMER, dropJobFile, jobFileOf, PRINCIPAL, SUB, sendShownMail, test } from './workshops'

/** Sends the open report to the subcontractor. */
async function giveAway(page: Page) {
  // The dents come first, so that the file that is sent has an amount to share.
  await hailEditor(page).countDents('Dach', 'klein', 40)
  await page.getByLabel('Subunternehmer zuweisen').selectOption('Dellen Meier')
  await page.getByRole('button', { name: 'Zuweisen', exact: true }).click()
  await page.getByRole('button', { name: 'Senden', exact: true }).click()
  await sendShownMail(page, SUB.email)
}

/** What is owed for the car, as a paper says it that the open dialog offers. */
async function expectOwed(page: Page, paper: string) {
  await page.getByRole('button', { name: `Vorschau: ${paper}` }).click()
  // The paper is drawn inside a frame, which locators of the page do not look into.
  const sheet = page.getByRole('dialog').last().frameLocator('iframe').locator('body')
  // 80 % of 722.20, and 8.1 % of that.
  for (const amount of ['577.75', '46.80', '624.55']) await expect(sheet).toContainText(amount)
  // Closes the preview, so the dialog below it can be used again by the caller.
  await page.keyboard.press('Escape')
}

test('a car goes to another workshop, comes back finished, and both have the same figure', async ({
  openWorkshop,
  smtp,
}) => {
  test.slow()
  const lists = { xqb_pdr_subcontractors: [SUB], xqb_pdr_customers: [CUSTOMER] }
  const p = await openWorkshop({ settings: PRINCIPAL, lists })
  await hailEditor(p).start()
  await p.getByLabel('Dokumenttyp').selectOption('arbeitsrapport')
  await p.getByRole('button', { name: 'Aus Adressbuch wählen' }).click()
  await p.getByText('Garage Huber').last().click()
  await giveAway(p)

  const s = await openWorkshop({ settings: { region: 'CH', company: SUB.companyName } })
  await dropJobFile(s, jobFileOf(smtp.mails[0]))
  await s.getByRole('dialog').getByRole('button', { name: 'Importieren' }).click()
  const row = rowOf(s, 'Garage Huber')
  // The three letters are not known beforehand, so the number is read from the row. It names the
  // job from here on, in the list of the principal as well.
  const number = (await row.getByText(/^SUB-[A-Z]{3}-001$/).textContent()) ?? ''
  await openJob(s, number)
  // Makes the job differ from the order, which is why the window below asks for a note before it
  // lets the bill go.
  await hailEditor(s).countDents('Dach', 'mittel', 2)

  const openWindow = () => s.getByRole('button', { name: 'Auftrag abschliessen' }).click()
  await openWindow()
  const dialog = s.getByRole('dialog', { name: number })
  const note = dialog.getByRole('textbox', { name: /was geändert wurde/ })
  await expect(dialog.getByRole('button', { name: /Rechnung senden/ })).toBeDisabled()
  await note.fill('Zwei Dellen mehr')
  // Closing the window without sending must not lose the note.
  await s.keyboard.press('Escape')
  await openWindow()
  await expect(note).toHaveValue('Zwei Dellen mehr')
  await expectAccessible(s)
  // This mail to the customer has index 1, so the report to the principal that follows has index
  // 2.
  await dialog.getByRole('button', { name: 'Rapport zum Kunden senden' }).click()
  await sendShownMail(s, CUSTOMER.email)
  await dialog.getByRole('button', { name: 'Abweichung einreichen & Rechnung senden' }).click()
  await sendShownMail(s, PRINCIPAL.email)
  await expectOwed(s, 'Rechnung RE-001')

  await dropJobFile(p, jobFileOf(smtp.mails[2]))
  await p.getByRole('button', { name: 'Abweichung annehmen' }).click()
  await p.getByRole('button', { name: 'Verwalten' }).click()
  // The same three amounts are expected as on the bill of the subcontractor, though this paper
  // comes from the other window.
  await expectOwed(p, 'Abrechnung')
  await p.getByRole('button', { name: /senden: Abrechnung$/ }).click()
  await sendShownMail(p, SUB.email)
  await p.keyboard.press('Escape')
  await hailEditor(p).save()
  // The list shows the amount before tax: 577.75, not 624.55.
  await expect(rowOf(p, number)).toContainText('SUB offen CHF 577.75')
})

/** As a person does it, over what stands there. */
async function retype(page: Page, label: string, text: string) {
  // Without `exact` the label Typ would also match Dokumenttyp, and the locator would find two
  // fields.
  const field = page.getByLabel(label, { exact: true })
  await field.press('ControlOrMeta+a')
  await field.pressSequentially(text)
}

async function sendReport(page: Page) {
  await page.getByRole('button', { name: 'Auftrag abschliessen' }).click()
  const window = page.getByRole('dialog')
  // The note is filled in first, since a job with changes cannot be sent without one.
  await window.getByRole('textbox', { name: /was geändert wurde/ }).fill('Kennzeichen berichtigt')
  await window.getByRole('button', { name: 'Abweichung einreichen & Rechnung senden' }).click()
  await sendShownMail(page, PRINCIPAL.email)
}

test('what is entered on both sides while a car is away stands there afterwards, also after the same file once more', async ({
  openWorkshop,
  smtp,
}) => {
  test.slow()
  const p = await openWorkshop({ settings: PRINCIPAL, lists: { xqb_pdr_subcontractors: [SUB] } })
  await hailEditor(p).start()
  await p.getByLabel('Dokumenttyp').selectOption('arbeitsrapport')
  // These values travel with the file and are the common start against which the later entries of
  // both sides count as changes.
  for (const [label, text] of Object.entries({ Kennzeichen: 'ZH 1', Typ: 'Golf' })) {
    await retype(p, label, text)
  }
  await giveAway(p)
  // Entered after the file has left, so the subcontractor never sees them.
  await retype(p, 'Versicherung', 'Hagel Versicherung')
  await retype(p, 'Schaden-Nr.', 'S-77')
  await retype(p, 'Typ', 'Golf Variant')

  const s = await openWorkshop({ settings: { region: 'CH', company: SUB.companyName } })
  await dropJobFile(s, jobFileOf(smtp.mails[0]))
  await s.getByRole('dialog').getByRole('button', { name: 'Importieren' }).click()
  await openJob(s, 'ZH 1')
  await retype(s, 'Kennzeichen', 'ZH 12')
  // Both sides have now changed the type, from Golf to Golf Variant here and to Golf VIII there,
  // while the plate was changed only by the subcontractor.
  await retype(s, 'Typ', 'Golf VIII')
  await sendReport(s)

  const report = jobFileOf(smtp.mails[1])
  const dialog = p.getByRole('dialog')
  // The plate takes the value of the only side that changed it, the type keeps what the principal
  // entered, and the two fields that the report does not know stay as they are.
  const expectEntries = async () => {
    for (const [label, text] of Object.entries({
      Kennzeichen: 'ZH 12',
      Typ: 'Golf Variant',
      Versicherung: 'Hagel Versicherung',
      'Schaden-Nr.': 'S-77',
    })) {
      await expect(p.getByLabel(label, { exact: true })).toHaveValue(text)
    }
  }
  await dropJobFile(p, report)
  await expect(dialog.getByText('Typ: Golf Variant (im Rapport Golf VIII)')).toBeVisible()
  await dialog.getByRole('button', { name: 'Abweichung annehmen' }).click()
  // The fields are read only when the dialog is gone, as it closes once the report has been taken
  // over.
  await expect(dialog).toHaveCount(0)
  await expectEntries()

  await dropJobFile(p, report)
  await expect(dialog.getByText('Aktualisiert Rapport')).toBeVisible()
  // The type was settled the first time, so the same file must not raise the difference again.
  await expect(dialog.getByText(/im Rapport/)).toHaveCount(0)
  await dialog.getByRole('button', { name: 'Abweichung annehmen' }).click()
  await expect(dialog).toHaveCount(0)
  await expectEntries()
})

/** Came from the principal, who has a key. */
const JOB: EstimateRecord = {
  id: 'a',
  reportNumber: 'SUB-ABC-001',
  subJobOrigin: { originalReportNumber: 'SUB-ABC-001', senderCompany: PRINCIPAL.company },
  estimatePayload: { documentType: 'sub_arbeitsrapport' },
}

test('a partner who names another one as the sender does not change his job unnoticed', async ({
  openWorkshop,
  smtp,
}) => {
  // One key belongs to the principal, the other to the partner who uses his name.
  const [key, thiefKey] = [generateEncryptionKey(), generateEncryptionKey()]
  // With this prefix the first order gets the number SUB-ABC-001, the same as that of `JOB`, so
  // the file aims at a job that is already there.
  const sub = {
    ...SUB,
    assignedRapportPrefix: 'SUB-ABC-',
    encryptionKey: thiefKey,
    keyConfirmedAt: '2026-07-01T00:00:00.000Z',
  }
  // The window has the company of the principal but a sender id of its own.
  const thief = await openWorkshop({
    settings: { ...PRINCIPAL, subSenderId: 'thief' },
    lists: { xqb_pdr_subcontractors: [sub] },
  })
  await hailEditor(thief).start()
  await thief.getByLabel('Dokumenttyp').selectOption('arbeitsrapport')
  await giveAway(thief)

  // The subcontractor knows both partners, so the file can be matched by its key to the second one
  // although it names the first.
  const partners = [
    { id: 1, companyName: PRINCIPAL.company, encryptionKey: key },
    { id: 2, companyName: 'Dieb AG', senderId: 'thief', encryptionKey: thiefKey },
  ]
  const s = await openWorkshop({
    settings: { region: 'CH', company: SUB.companyName },
    lists: { xqb_pdr_auftraggeber: partners },
  })
  // Puts `window.records` into the page, which the next line needs.
  await s.evaluate(await buildPageScript('recordsPage.ts'))
  await s.evaluate((job) => window.records.estimateRepo.save(job), JOB)
  await dropJobFile(s, jobFileOf(smtp.mails[0]))
  const dialog = s.getByRole('dialog')
  // The file is recognised as an update of the stored job, and the dialog still has to say that
  // the sender is not assured.
  await expect(dialog.getByText('Aktualisiert Rapport SUB-ABC-001')).toBeVisible()
  await expect(dialog.getByText('Absender nicht gesichert')).toBeVisible()
})

/**
 * The whole name has to match here, as words like Senden also end the names of other buttons.
 */
const click = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click()

test('a paid job that its subcontractor gets again is a new one for him, with a bill of its own', async ({
  openWorkshop,
  smtp,
}) => {
  test.slow()
  const p = await openWorkshop({ settings: PRINCIPAL, lists: { xqb_pdr_subcontractors: [SUB] } })
  await hailEditor(p).start()
  await p.getByLabel('Dokumenttyp').selectOption('arbeitsrapport')
  await giveAway(p)

  const s = await openWorkshop({ settings: { region: 'CH', company: SUB.companyName } })
  // A function and not a fixed locator, because the two bills are told apart by their numbers.
  const bill = (number: string) => s.getByRole('row').filter({ hasText: number })
  /** Takes the order over, finishes it and bills it. */
  async function work(order: number, number: string) {
    // `order` is the index of the mail that brings the order. Each call sends one report, so the
    // mails are 0 order, 1 report, 2 second order and 3 second report.
    await dropJobFile(s, jobFileOf(smtp.mails[order]))
    await answer(s, 'Importieren')
    await openJob(s, number)
    await click(s, 'Auftrag abschliessen')
    await answer(s, 'Keine Abweichung — Rechnung senden')
    await sendShownMail(s, PRINCIPAL.email)
    await s.keyboard.press('Escape')
    // Leaves the window in the list of bills, where the callers look for theirs.
    await s.getByRole('button', { name: /^Rechnungen/ }).click()
  }
  await work(0, '-001')
  await click(s, 'Auf bezahlt setzen')
  await expect(bill('RE-001')).toContainText('Bezahlt')

  await dropJobFile(p, jobFileOf(smtp.mails[1]))
  await answer(p, 'Fertigmeldung annehmen')
  await click(p, 'Verwalten')
  await answer(p, 'Als bezahlt markieren')
  await answer(p, 'Zuweisung entfernen')
  // `answer` takes the last dialog, so this second click goes to the question that the first one
  // has raised.
  await answer(p, 'Zuweisung entfernen')
  await p.getByLabel('Subunternehmer zuweisen').selectOption('Dellen Meier')
  await p.getByRole('button', { name: /^80%/ }).click()
  await p.getByText('Pauschale', { exact: true }).first().click()
  // A flat amount replaces the share, so the second bill cannot be mistaken for the first: 100.00
  // and 8.1 % tax make 108.10, against 552.05.
  await retype(p, 'Pauschalbetrag', '100')
  await click(p, 'Zuweisen')
  await click(p, 'Senden')
  await sendShownMail(p, SUB.email)

  await work(2, '-002')
  await expect(bill('RE-002')).toContainText('108.10')
  // The paid bill keeps its state and its amount although the same car was billed again.
  await expect(bill('RE-001')).toContainText('Bezahlt')
  await expect(bill('RE-001')).toContainText('552.05')

  // The report of the paid order comes once more, before that of the new one.
  const dialog = p.getByRole('dialog')
  // Resolved anew at each use, so it names whichever step is the current one.
  const step = p.locator('[aria-current=step]')
  await dropJobFile(p, jobFileOf(smtp.mails[1]))
  await expect(dialog.getByText('Der neue Auftrag bleibt offen')).toBeVisible()
  await answer(p, 'Fertigmeldung annehmen')
  // Accepting must have finished before the step is read, or an unchanged step would prove
  // nothing.
  await expect(dialog).toHaveCount(0)
  await expect(step).toContainText('In Arbeit')
  // Only the report of the second order finishes it.
  await dropJobFile(p, jobFileOf(smtp.mails[3]))
  await answer(p, 'Fertigmeldung annehmen')
  await expect(step).toContainText('Erledigt')
  await hailEditor(p).save()
  await expect(rowOf(p, '-002')).toContainText('SUB offen CHF 100.00')
})
