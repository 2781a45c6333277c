/*
 * Fills the store through the page's own repository and then starts the application a second time,
 * so that it finds the records already there.
 */
import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../../src/records/types/estimate'
import type { InvoiceRecord } from '../../src/records/types/invoice'
import { buildPageScript } from '../buildPageScript'
import { startApplication } from '../test'

/** As the application is opened in the morning by a workshop that has these records. */
export async function startWith(
  page: Page,
  reports: readonly EstimateRecord[],
  invoices: readonly InvoiceRecord[] = [],
) {
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(
    async ([jobs, issued]) => {
      // One after the other, and the jobs before the invoices that refer to them by id.
      for (const job of jobs) await window.records.estimateRepo.save(job)
      for (const invoice of issued) await window.records.estimateRepo.saveInvoice(invoice)
    },
    [reports, invoices] as const,
  )
  await startApplication(page)
}
