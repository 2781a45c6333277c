import type { Page } from '@playwright/test'

/** The name of the customer opens the job. */
export const openJob = (page: Page, reportNumber: string) =>
  page.getByRole('row').filter({ hasText: reportNumber }).last().getByRole('button').first().click()
