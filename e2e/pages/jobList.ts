import type { Page } from '@playwright/test'

/** A group of rows may name the same. */
export const rowOf = (page: Page, text: string) =>
  page.getByRole('row').filter({ hasText: text }).last()

/** The name of the customer opens the job. */
export const openJob = (page: Page, reportNumber: string) =>
  rowOf(page, reportNumber).getByRole('button').first().click()
