import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../../src/records/types/estimate'
import { buildPageScript } from '../buildPageScript'
import { openApplication } from '../test'

/** A report whose work is done. */
export const finishedReport = (
  id: string,
  { estimatePayload, ...fields }: Omit<EstimateRecord, 'id'>,
): EstimateRecord => ({
  id,
  reportNumber: `ARB-${id}`,
  status: 'Erledigt',
  ...fields,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    status: 'Erledigt',
    // Billed at the total, as every tariff that is not known here.
    profileId: 'later',
    ...estimatePayload,
  },
})

/** The list of reports in each of the windows. */
export async function openReports(tabs: readonly Page[], jobs: readonly EstimateRecord[]) {
  const script = await buildPageScript('recordsPage.ts')
  for (const tab of tabs) await openApplication(tab)
  await tabs[0]?.evaluate(script)
  await tabs[0]?.evaluate(async (records) => {
    for (const job of records) await window.records.estimateRepo.save(job)
  }, jobs)
  for (const tab of tabs) {
    await tab.getByRole('button', { name: `Arbeitsrapport ${jobs.length}` }).click()
  }
}
