import { readFile } from 'node:fs/promises'
import type { EstimateRecord } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, test } from './test'

const JOB: EstimateRecord = {
  id: 'hail',
  reportNumber: 'ARB-007',
  status: 'In Arbeit',
  rego: 'ZH 123 456',
  customerName: 'Garage Seefeld GmbH',
  totalCHF: 1240.5,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    profileId: 'vffs-2025',
    vehicle: { make: 'Škoda', model: 'Octavia Combi', licensePlate: 'ZH 123 456' },
    panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 20 } }],
  },
}

test('a job goes to another workshop as an encrypted file, is locked, and comes back', async ({
  page,
}) => {
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate((job) => window.records.estimateRepo.save(job), JOB)
  await page.getByRole('button', { name: 'Arbeitsrapport 1' }).click()
  const row = rowOf(page, 'ARB-007')
  const groupOf = (status: string) => page.getByRole('row', { name: `${status} 1` })
  const choose = async (name: string) => {
    await row.hover()
    await row.getByRole('button', { name: 'Aktionen' }).click()
    await page.getByRole('menuitem', { name }).click()
  }

  await choose('Auftrag übergeben / teilen')
  const dialog = page.getByRole('dialog', { name: 'Auftrag übergeben ARB-007' })
  await dialog.getByRole('switch', { name: 'Datei verschlüsseln' }).click()
  await expectAccessible(page)
  const download = page.waitForEvent('download')
  await dialog.getByRole('button', { name: 'Download' }).click()
  const file = await download
  expect(file.suggestedFilename()).toBe('Übergabe ARB-007 _koda Octavia_Combi.zvx')
  expect((await readFile(await file.path())).subarray(0, 11).toString()).toBe('ZELVANO_ENC')
  await expect(dialog).toBeHidden()
  await expect(groupOf('Übergeben')).toBeVisible()

  await choose('Übergabe aufheben')
  const question = page.getByRole('alertdialog', { name: 'Übergabe aufheben' })
  await question.getByRole('button', { name: 'Übergabe aufheben' }).click()
  await expect(groupOf('In Arbeit')).toBeVisible()
})
