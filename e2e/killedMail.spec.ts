/*
 * Sends invoices for subcontracted work and interrupts the mail in two ways: the network fails,
 * then the browser is killed while the request is pending. `readInvoices` shows after each step
 * whether the invoice kept its number and whether its mail is noted as sent. The second browser
 * starts on the same profile, finds the unsent invoice and sends it together with that of another
 * job. The mail server's own count confirms the result at the end.
 */
import { chromium, type Page } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'
import type { EstimateRecord } from '../src/records/types/estimate'
import type { SubJobOrigin } from '../src/records/types/partnerWork'
import { buildPageScript } from './buildPageScript'
import { killBrowser } from './killBrowser'
import { rowOf } from './pages/jobList'
import { expect } from './test'
import { sendShownMail, test } from './workshops'

const PRINCIPAL = 'office@beulen.example'

/** Own reports for a principal, so nothing has to be explained to him. */
const JOBS = ['SUB-ABC-001', 'SUB-ABC-002'].map((id): EstimateRecord => {
  // The origin is put both on the record and into its payload, so the two agree.
  const subJobOrigin: SubJobOrigin = {
    subOriginKind: 'sub_originated',
    senderCompany: 'Beulen AG',
    senderEmail: PRINCIPAL,
    assignmentTerms: { currency: 'CHF', paymentModel: { type: 'fixed', fixedAmount: 425 } },
  }
  const estimatePayload = {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    subJobOrigin,
  } as const
  return { id, reportNumber: id, status: 'In Arbeit', subJobOrigin, estimatePayload }
})

/**
 * Needs `window.records` in the page. A row such as SUB-ABC-001, RE-001, false means that the job
 * has its invoice, but no mail of it is noted.
 */
const readInvoices = (page: Page) =>
  page.evaluate(async () =>
    (await window.records.estimateRepo.listInvoices()).map((invoice) => [
      invoice.jobIds?.[0],
      invoice.invoiceNumber,
      Boolean(invoice.emailSentAt),
    ]),
  )

test('a bill keeps its number when the network or the browser dies with its mail, and no mail is noted that never went', async ({
  baseURL,
  folder,
  openWorkshop,
  smtp,
}) => {
  test.slow()
  const records = await buildPageScript('recordsPage.ts')
  // Launches on the same folder each time, which is how the invoices outlive the kill.
  const start = async () => {
    const executablePath = findChromium() ?? undefined
    const context = await chromium.launchPersistentContext(folder, { executablePath, baseURL })
    const settings = { region: 'DE', company: 'Dellen Meier', subcontractorEnabled: true } as const
    const page = await openWorkshop({ settings, context })
    await page.evaluate(records)
    return { context, page }
  }
  // Starts from the list of subcontracted work and ends with the mail dialog open.
  const openMail = async (page: Page, job: string) => {
    await page.getByRole('button', { name: 'Sub-Arbeit' }).click()
    await rowOf(page, job).hover()
    await rowOf(page, job).getByRole('button', { name: 'Sub-Auftrag' }).click()
    await page.getByRole('button', { name: /Rechnung senden$/ }).click()
  }
  const send = (page: Page) => page.getByRole('button', { name: 'Jetzt senden' }).click()

  const first = await start()
  await first.page.evaluate(async (jobs) => {
    for (const job of jobs) await window.records.estimateRepo.save(job)
  }, JOBS)
  await openMail(first.page, 'SUB-ABC-001')
  // The request fails before it reaches the server. The invoice has its number by then, and the
  // failure must neither take it back nor mark it as sent.
  await first.page.route('**/api/send-email', (route) => route.abort())
  await send(first.page)
  await expect(first.page.getByRole('alert')).toContainText('E-Mail-Versand fehlgeschlagen')
  const unsent = ['SUB-ABC-001', 'RE-001', false]
  expect(await readInvoices(first.page)).toEqual([unsent])

  // Its mail waits for an answer that never comes.
  await first.page.unroute('**/api/send-email')
  // Waiting for the request begins before the click, or a quick request could be missed. The
  // handler below neither answers nor passes it on, so the kill finds the mail under way.
  const isUnderWay = first.page.waitForRequest('**/api/send-email')
  await first.page.route('**/api/send-email', () => undefined)
  await send(first.page)
  await isUnderWay
  await killBrowser(first.context)

  const next = await start()
  // The program can't know whether the mail went out, so it asks. "Nein" leaves the invoice
  // unsent, under its old number.
  await next.page.getByRole('button', { name: 'Nein' }).click()
  expect(await readInvoices(next.page)).toEqual([unsent])
  // The first job must be sent as RE-001 again; a new number for it would push the second job to
  // RE-003.
  for (const { id } of JOBS) {
    await openMail(next.page, id)
    await sendShownMail(next.page, PRINCIPAL)
    await next.page.keyboard.press('Escape')
  }
  // Sorted because the order of the list is not what is tested here.
  expect((await readInvoices(next.page)).toSorted()).toEqual([
    ['SUB-ABC-001', 'RE-001', true],
    ['SUB-ABC-002', 'RE-002', true],
  ])
  // Two mails for two jobs: neither the aborted nor the hanging request reached the mail server.
  expect(smtp.mails).toHaveLength(2)
  await next.context.close()
})
