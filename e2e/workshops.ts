import type { BrowserContext, Page } from '@playwright/test'
import { type ReceivedMail, startSmtpServer } from '../server/testing/smtpServer'
import type { AppSettings } from '../src/records/types/settings'
import { mailAccount } from './mailAccount'
import { test as base, expect, listenForErrors, startApplication } from './test'

export const PRINCIPAL = {
  region: 'CH',
  company: 'Beulen AG',
  email: 'office@beulen.example',
  hourlyRate: 190,
  subcontractorEnabled: true,
} as const

/** In the address book of the principal, as his customer is. */
export const SUB = {
  id: 7,
  companyName: 'Dellen Meier',
  email: 'meier@dellen.example',
  hasZelvano: true,
  permissions: { canEditRapport: true, canCreateRapports: true },
  defaultPaymentModel: { type: 'percentage', percentage: 80 },
}

export const CUSTOMER = { id: 'c', company: 'Garage Huber', email: 'info@huber.example' }

type Lists = { readonly [storageKey: string]: readonly object[] }

type Workshop = {
  settings: AppSettings
  lists?: Lists
  /** Of a browser that is to fail. Else it gets a context of its own, and no error passes. */
  context?: BrowserContext
}

async function start(context: BrowserContext, settings: AppSettings, lists: Lists = {}) {
  const page = await context.newPage()
  page.setDefaultTimeout(60_000)
  await page.addInitScript(
    (stored) => {
      // A preview is a frame that may not store anything.
      if (self !== top) return
      sessionStorage.setItem('xqb_smtp_pass', 'geheim')
      if (localStorage.getItem('xqb_pdr_settings')) return
      for (const [key, value] of Object.entries(stored))
        localStorage.setItem(key, JSON.stringify(value))
    },
    { ...lists, xqb_pdr_onboarding_shown: 1, xqb_pdr_settings: settings },
  )
  return page
}

export const test = base.extend<{
  smtp: Awaited<ReturnType<typeof startSmtpServer>>
  openWorkshop: (workshop: Workshop) => Promise<Page>
}>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads there what is needed.
  smtp: async ({}, use) => {
    const server = await startSmtpServer()
    await use(server)
    await server.stop()
  },
  /** A business with its own data, whose mails arrive in the `smtp` of the test. */
  openWorkshop: async ({ browser, smtp }, use) => {
    const errors: string[][] = []
    await use(async ({ settings, lists, context }) => {
      const own = context ?? (await browser.newContext())
      const page = await start(own, { ...mailAccount(smtp.port), ...settings }, lists)
      if (!context) errors.push(listenForErrors(page))
      await startApplication(page)
      return page
    })
    expect(errors.flat()).toEqual([])
  },
})

/** The file that a mail brings for the application, as it went over the line. */
export function jobFileOf(mail: ReceivedMail | undefined) {
  const parts = (mail?.raw ?? '').split('\r\n--').map((part) => part.split('\r\n\r\n'))
  const [, content = ''] =
    parts.find(([head = '']) => head.includes('attachment') && !head.includes('/pdf')) ?? []
  return Buffer.from(content, 'base64')
}

export async function dropJobFile(page: Page, file: Buffer) {
  const dataTransfer = await page.evaluateHandle((content) => {
    const data = new DataTransfer()
    const bytes = Uint8Array.from(atob(content), (letter) => letter.charCodeAt(0))
    data.items.add(new File([bytes], 'Auftrag.zvx'))
    return data
  }, file.toString('base64'))
  await page.dispatchEvent('body', 'drop', { dataTransfer })
}

/** The first mail waits for the browser that prints its documents. */
const PRINTING = { timeout: 60_000 }

export async function sendShownMail(page: Page, to: string) {
  const send = page.getByRole('button', { name: 'Jetzt senden' })
  await send.click()
  await expect(send).toHaveCount(0, PRINTING)
  await expect(page.getByText(`E-Mail gesendet an ${to}`).last()).toBeVisible()
}
