import { chmod, mkdir, readdir, readFile, symlink, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Locator, Page } from '@playwright/test'
import { startSmtpServer } from '../server/testing/smtpServer'
import { apacheMissing, startApache } from '../src/host/testing/apacheWebDav'
import { becomePhone } from './becomePhone'
import { buildPageScript } from './buildPageScript'
import { mailAccount } from './mailAccount'
import { test } from './openDesktop'
import { finishedReport } from './pages/finishedJobs'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { answer, expect, startApplication, storeBefore } from './test'

/** Up to three browsers that wait for each other and for a server. */
test.describe.configure({ timeout: 360_000 })

/** The record files of all jobs, as the devices share them. Of a folder that is just renamed, the failure. */
async function readJobs(folder: string) {
  const files = await readdir(folder, { recursive: true })
  const records = files.filter((file) => file.endsWith('_record.json'))
  return Promise.all(records.map((file) => readFile(join(folder, file), 'utf8').catch(String)))
}

/** One folder for the desktops, which the phone reaches through a server. */
async function shareFolder(folder: string) {
  const apache = await startApache()
  const shared = join(apache.share, 'Garage')
  // The server works as a user of its own.
  const umask = process.umask(0)
  await mkdir(shared)
  await chmod(shared, 0o777)
  await symlink(shared, join(folder, 'Arbeitsordner'))
  const stop = async () => {
    process.umask(umask)
    await apache.stop()
  }
  return { shared, stop, server: { ...apache.server, baseUrl: `${apache.server.baseUrl}Garage/` } }
}

const PHONE_SETTINGS = {
  xqb_pdr_use_cloud_sync: 'true',
  xqb_pdr_skip_overwrite_confirm: '1',
  // No backup is due while there is no reception.
  xqb_pdr_settings: { region: 'CH', autoBackupEnabled: false },
}

type Server = Awaited<ReturnType<typeof shareFolder>>['server']

async function openPhone(phone: Page, folder: string, server: Server) {
  const { ZelvanoWebDav } = await becomePhone(phone, join(folder, 'phone'))
  await ZelvanoWebDav.setServerConfig(server)
  await storeBefore(phone, PHONE_SETTINGS, true)
  await startApplication(phone)
  // Who has settings is told what is new.
  await answer(phone, 'Schliessen')
  return ZelvanoWebDav
}

/** The question about the files of a job would stand above the list. */
const skipFolderQuestion = () => localStorage.setItem('xqb_pdr_skip_overwrite_confirm', '1')

const showEstimates = (page: Page) =>
  page.getByRole('button', { name: 'Kostenvoranschläge' }).first().click()

/** Whoever comes back to the window sees what the others did. */
const seeIn = (row: Locator, ...texts: string[]) =>
  expect(async () => {
    await row.page().evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    for (const text of texts) await expect(row).toContainText(text, { timeout: 1000 })
  }).toPass()

const seeRow = (page: Page, ...texts: string[]) => seeIn(rowOf(page, 'KOST-001'), ...texts)

const typePlate = async (page: Page, plate: string) => {
  await openJob(page, 'KOST-001')
  await page.getByRole('textbox', { name: 'Kennzeichen' }).fill(plate)
}

test('what hall and office enter in one job stands on all devices, and a plate that two have typed is asked about once', async ({
  page: phone,
  folder,
  openDesktop,
}) => {
  test.skip(apacheMissing !== '', apacheMissing)
  const { shared, server, stop } = await shareFolder(folder)
  const { page: office } = await openDesktop([], 'office')
  await office.evaluate(skipFolderQuestion)
  await hailEditor(office).start()
  await hailEditor(office).save()
  await expect.poll(() => readJobs(shared)).toHaveLength(1)

  const ZelvanoWebDav = await openPhone(phone, folder, server)
  await showEstimates(phone)
  await openJob(phone, 'KOST-001')
  const { request } = ZelvanoWebDav
  ZelvanoWebDav.request = async () => ({ success: false, error: 'No reception' })
  await hailEditor(phone).countDents('Dach', 'klein', 20)
  await hailEditor(phone).save()
  await expect(rowOf(phone, 'KOST-001')).toContainText('395.00')

  await showEstimates(office)
  await openJob(office, 'KOST-001')
  await office.getByRole('button', { name: 'Neu Privatkunde' }).click()
  await office.getByRole('textbox', { name: 'Nachname' }).fill('Hofer')
  await office.keyboard.press('Enter')
  await hailEditor(office).save()
  await expect.poll(() => readJobs(shared)).toEqual([expect.stringContaining('Hofer')])

  ZelvanoWebDav.request = request
  await phone.evaluate(() => dispatchEvent(new Event('online')))
  const { page: hall } = await openDesktop([], 'hall')
  await hall.evaluate(skipFolderQuestion)
  await showEstimates(hall)
  for (const page of [phone, office, hall]) await seeRow(page, 'Hofer', '395.00')

  await typePlate(office, 'ZH 12354')
  await typePlate(hall, 'ZH 12345')
  await hailEditor(hall).save()
  await expect.poll(() => readJobs(shared)).toEqual([expect.stringContaining('ZH 12345')])
  await hailEditor(office).save()

  // Who has seen by then what the hall has saved is asked at once, else once the copies meet.
  const questionOn = (page: Page) => page.getByRole('dialog', { name: /^(Was gilt|Konflikte)/ })
  const question = questionOn(office)
  await expect(question.getByRole('group', { name: 'Kennzeichen' })).toHaveText(
    /ZH 12354\s*(Sie|Dieses Gerät).*ZH 12345/,
  )
  // It takes no click at first: that was meant for the page below.
  await office.waitForTimeout(1000)
  await question.getByRole('button', { name: 'ZH 12354' }).click()
  await expect(question).toBeHidden()
  const devices = [hall, phone, office]
  for (const page of devices) await seeRow(page, 'ZH 12354')
  for (const page of devices) {
    await page.evaluate(await buildPageScript('recordsPage.ts'))
    expect(await page.evaluate(() => window.records.listOpenQuestions())).toEqual([])
    await expect(questionOn(page)).toBeHidden()
  }
  // Its last papers are printed by the program that closes the other windows.
  await phone.close()
  await stop()
})

async function storeInsuredJob(page: Page) {
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async () => {
    const { estimateRepo } = window.records
    await estimateRepo.save({
      id: 'job',
      reportNumber: 'ARB-007',
      region: 'CH',
      status: 'Erledigt',
      totalCHF: 1500,
      selbstbehalt: 500,
      customerSnapshot: { firstName: 'Anna', surname: 'Müller' },
      estimatePayload: {
        documentType: 'arbeitsrapport',
        profileId: 'tariff-2040',
        vehicle: { insurance: 'Alpina' },
      },
    })
    await estimateRepo.addAssignment({
      id: 'assignment',
      status: 'Unterschrieben',
      estimateId: 'job',
    })
    await estimateRepo.changeInsuranceCase('job', (stored) => stored)
  })
}

async function splitBill(page: Page) {
  await page.setViewportSize({ width: 1440, height: 900 })
  await page.getByRole('button', { name: /^Arbeitsrapport/ }).click()
  await rowOf(page, 'ARB-007').hover()
  await rowOf(page, 'ARB-007').getByRole('button', { name: 'Direkt-Versicherung' }).click()
  await page.getByRole('button', { name: 'Split-Rechnung erstellen' }).click()
  await expect(page.getByRole('button', { name: 'An Versicherung senden' })).toBeVisible()
  await page.keyboard.press('Escape')
  await showInvoices(page)
}

const showInvoices = (page: Page) =>
  page
    .getByRole('button', { name: /^Rechnungen/ })
    .first()
    .click()

/** The one that it replaces names it too, further down. */
const invoiceOf = (page: Page, number: string) =>
  page.getByRole('row').filter({ hasText: number }).first()

async function choose(page: Page, invoice: string, action: string) {
  await invoiceOf(page, invoice).getByRole('button', { name: 'Aktionen' }).click()
  await page.getByRole('menuitem', { name: action }).click()
}

test('what the customer pays in the office counts for his half, while the hall cancels the split and makes it anew', async ({
  openDesktop,
}) => {
  const { page: office } = await openDesktop([], 'office')
  await office.evaluate(skipFolderQuestion)
  await storeInsuredJob(office)
  await splitBill(office)
  const { page: hall } = await openDesktop([], 'hall')
  await hall.evaluate(skipFolderQuestion)
  await showInvoices(hall)

  await choose(hall, 'RE-001B', 'Rechnung stornieren')
  await choose(office, 'RE-001B', 'Zahlungseingang erfassen')
  const amount = office.getByRole('textbox', { name: 'Erhaltener Betrag' })
  await expect(amount).toBeFocused()
  await office.keyboard.type('500')
  await office.keyboard.press('Enter')
  await expect(amount).toBeHidden()
  await hall.getByRole('textbox', { name: 'Stornogrund' }).pressSequentially('Falsche Adresse')
  await hall.getByRole('button', { name: 'Stornieren', exact: true }).click()
  await expect(hall.getByText('RE-001B wurde storniert')).toBeVisible()
  await splitBill(hall)

  for (const page of [hall, office]) {
    await seeIn(invoiceOf(page, 'RE-002A'), 'RE-001A', "1'000.001'000.00")
    await seeIn(invoiceOf(page, 'RE-002B'), 'RE-001B')
    await expect(page.getByLabel('CHF', { exact: true })).toHaveText(
      /^Offen\D*1'000\.00Erhalten\D*500\.00/,
    )
  }
})

test('whoever can write to the shared folder gets neither the money nor the mail password of others', async ({
  folder,
  openDesktop,
}) => {
  const smtp = await startSmtpServer()
  const { page: office, close } = await openDesktop([], 'office')
  await office.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  const settings = office.getByRole('dialog', { name: 'Einstellungen' })
  await expect(settings).toBeVisible()
  await office.keyboard.type('iban')
  await office.keyboard.press('Enter')
  await expect(settings.getByRole('textbox', { name: 'IBAN' })).toBeFocused()
  await office.keyboard.type('CH9300762011623852957')
  await answer(office, 'Speichern')
  await expect(settings).toBeHidden()
  const file = join(folder, 'Arbeitsordner', '_index', 'settings.json')
  await expect.poll(() => readFile(file, 'utf8').catch(String)).toContain('CH93')
  // It would write its own ones again.
  await close()
  async function write(change: object) {
    const shared = JSON.parse(await readFile(file, 'utf8'))
    const settingsUpdatedAt = shared.settingsUpdatedAt + 1
    await writeFile(file, JSON.stringify({ ...shared, ...change, settingsUpdatedAt }))
  }
  await write(mailAccount(smtp.port))

  const { page: hall } = await openDesktop([], 'hall')
  const password = hall.getByRole('button', { name: 'Passwort für das E-Mail-Konto' })
  await answer(hall, 'Übernehmen')
  await password.click()
  await expect(hall.getByLabel(/^Passwort von/)).toBeFocused()
  await hall.keyboard.type('geheim')
  await hall.keyboard.press('Enter')
  await expect(hall.getByRole('button', { name: /^SMTP-Direktversand aktiv/ })).toBeVisible()

  await write({ iban: 'CH5604835012345678009', smtpHost: 'localhost' })
  const question = hall.getByRole('dialog', { name: 'Was gilt?' })
  await expect(async () => {
    await hall.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(question).toBeVisible({ timeout: 1000 })
  }).toPass()
  await expect(question.getByRole('group', { name: 'IBAN' })).toHaveText(/CH9300.*CH5604/)
  await question.getByRole('button', { name: /^CH9300/ }).click()
  await password.click()
  await expect(hall.getByText('auf ich@example.com (localhost)')).toBeVisible()
  await smtp.stop()
})

test('a receipt that a phone wrote without reception, and a bill of the office for the same job, lead to one of them', async ({
  page: phone,
  folder,
  openDesktop,
}) => {
  test.skip(apacheMissing !== '', apacheMissing)
  phone.setDefaultTimeout(60_000)
  const { shared, server, stop } = await shareFolder(folder)
  const { page: office } = await openDesktop([], 'office')
  await office.setViewportSize({ width: 1280, height: 900 })
  await office.evaluate(skipFolderQuestion)
  await office.evaluate(await buildPageScript('recordsPage.ts'))
  const customer = { firstName: 'Eva', surname: 'Muster' }
  const job = finishedReport('1', { totalCHF: 395, customerSnapshot: customer })
  await office.evaluate((one) => window.records.estimateRepo.save(one), job)
  await office.reload()
  await expect.poll(() => readJobs(shared)).toHaveLength(1)

  const ZelvanoWebDav = await openPhone(phone, folder, server)
  const openReports = (page: Page) =>
    page
      .getByRole('button', { name: /^Arbeitsrapport/ })
      .first()
      .click()
  const press = async (page: Page, name: string) => {
    await rowOf(page, 'ARB-1').hover()
    await rowOf(page, 'ARB-1').getByRole('button', { name }).click()
  }
  await openReports(phone)
  await expect(rowOf(phone, 'ARB-1')).toBeVisible({ timeout: 60_000 })
  const { request } = ZelvanoWebDav
  ZelvanoWebDav.request = async () => ({ success: false, error: 'No reception' })
  await press(phone, 'Quittung erstellen')
  await answer(phone, 'Quittung ausstellen')
  await phone.getByRole('dialog', { name: 'Quittung QUT-001' }).waitFor({ timeout: 60_000 })

  await openReports(office)
  await press(office, 'Rechnung erstellen')
  await answer(office, 'Rechnung erstellen')
  await office.getByRole('dialog', { name: 'Rechnung RE-001', exact: true }).waitFor()
  await office.keyboard.press('Escape')

  ZelvanoWebDav.request = request
  await phone.evaluate(() => dispatchEvent(new Event('online')))
  await office.getByRole('button', { name: /^Rechnungen/ }).click()
  const notice = office.getByText('Auftrag ARB-1 quittiert und verrechnet')
  await expect(async () => {
    await office.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(notice).toBeVisible({ timeout: 1000 })
  }).toPass({ timeout: 60_000 })
  await office.getByRole('button', { name: 'Diese Kopie löschen' }).click()
  await answer(office, 'Löschen')
  await expect(notice).toBeHidden()
  await openReports(office)
  await expect(rowOf(office, 'ARB-1')).toContainText('QUITTIERT')
  // Its last papers are printed by the program that closes the other windows.
  await phone.close()
  await stop()
})
