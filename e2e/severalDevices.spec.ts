import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { test } from './openDesktop'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { expect } from './test'

/** The record files of all jobs, as the devices share them. */
async function readJobs(folder: string) {
  const workFolder = join(folder, 'Arbeitsordner')
  const files = await readdir(workFolder, { recursive: true })
  const records = files.filter((file) => file.endsWith('_record.json'))
  return Promise.all(records.map((file) => readFile(join(workFolder, file), 'utf8')))
}

/** The question about the files of a job would stand above the list. */
const updateFoldersUnasked = (page: Page) =>
  page.evaluate(() => localStorage.setItem('xqb_pdr_skip_overwrite_confirm', '1'))

const showEstimates = (page: Page) =>
  page.getByRole('button', { name: 'Kostenvoranschläge' }).first().click()

const typePlate = async (page: Page, plate: string) => {
  await openJob(page, 'KOST-001')
  await page.getByRole('button', { name: 'Fahrzeugdaten' }).click()
  await page.getByRole('textbox', { name: 'Kennzeichen' }).fill(plate)
}

test('a job of the office stands in the hall too, and a plate that both have typed is asked about once', async ({
  folder,
  openDesktop,
}) => {
  const { page: office } = await openDesktop([], 'office')
  await updateFoldersUnasked(office)
  await hailEditor(office).start()
  await hailEditor(office).countDents('Dach', 'klein', 20)
  await hailEditor(office).save()
  await expect.poll(() => readJobs(folder)).toHaveLength(1)

  const { page: hall } = await openDesktop([], 'hall')
  await updateFoldersUnasked(hall)
  await showEstimates(hall)
  await showEstimates(office)
  await typePlate(office, 'ZH 12354')
  await typePlate(hall, 'ZH 12345')
  await hailEditor(hall).save()
  await expect.poll(() => readJobs(folder)).toEqual([expect.stringContaining('ZH 12345')])
  await hailEditor(office).save()

  const questionOn = (page: Page) => page.getByRole('dialog', { name: 'Konflikte' })
  const question = questionOn(office)
  await expect(question.getByRole('group', { name: 'Kennzeichen' })).toHaveText(
    /ZH 12354\s*Dieses Gerät.*ZH 12345/,
  )
  await question.getByRole('button', { name: 'ZH 12354' }).click({ delay: 1000 })
  await expect(question).toBeHidden()
  await expect(async () => {
    // Whoever comes back to the window sees what the others did.
    await hall.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(rowOf(hall, 'KOST-001')).toContainText('ZH 12354', { timeout: 1000 })
  }).toPass()
  await expect(rowOf(office, 'KOST-001')).toContainText('ZH 12354')
  await expect(questionOn(hall)).toBeHidden()
})
