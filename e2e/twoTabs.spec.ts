import type { Page } from '@playwright/test'
import { buildPageScript } from './buildPageScript'
import { expect, openApplication, test } from './test'

const SAVES = 50

/** Each save adds a letter to the note, with a version of the job and an event. */
const saveOften = (tab: Page) =>
  tab.evaluate(async (saves) => {
    const { auditService, buildUserActor, estimateRepo } = window.records
    for (let count = 0; count < saves; count += 1) {
      const saved = await estimateRepo.change('job', (job) => {
        const notiz = `${job.estimatePayload?.notiz ?? ''}x`
        return { ...job, estimatePayload: { ...job.estimatePayload, notiz } }
      })
      await auditService.createVersion('estimate', 'job', 'pre_edit', saved ?? {})
      await auditService.logActivity({
        ...buildUserActor('Garage'),
        entityType: 'estimate',
        entityId: 'job',
        eventCategory: 'document',
        eventName: 'document.edited',
        region: 'CH',
        severity: 'info',
        summary: `${count}`,
      })
    }
  }, SAVES)

test('two tabs save one job at the same time, and nothing is lost', async ({ page, context }) => {
  const script = await buildPageScript('recordsPage.ts')
  const tabs = [page, await context.newPage()]
  for (const tab of tabs) {
    await openApplication(tab)
    await tab.evaluate(script)
  }
  await page.evaluate(() => window.records.estimateRepo.save({ id: 'job' }))
  await Promise.all(tabs.map(saveOften))

  const { job, versions, events, chain } = await page.evaluate(async () => {
    const { auditService, estimateRepo } = window.records
    return {
      job: await estimateRepo.get('job'),
      versions: await auditService.getVersionsForEntity('estimate', 'job'),
      events: await auditService.getLogsForEntity('estimate', 'job', 1000),
      chain: await auditService.verifyChain(),
    }
  })
  const total = tabs.length * SAVES
  expect(job?.version).toBe(1 + total)
  expect(job?.estimatePayload?.notiz).toHaveLength(total)
  const numbers = Array.from({ length: total }, (_, index) => index + 1)
  expect(versions.map((version) => version.versionNumber)).toEqual(numbers)
  expect(events).toHaveLength(total)
  expect(chain).toMatchObject({ valid: true, unexplainedBreaks: [] })
})

test('three tabs add customers without a pause, and all are in the address book', async ({
  page,
  context,
}) => {
  const script = await buildPageScript('recordsPage.ts')
  const tabs = [page, await context.newPage(), await context.newPage()]
  for (const tab of tabs) {
    await openApplication(tab)
    await tab.evaluate(script)
  }
  const addCustomers = async () => {
    const { areMasterListsStored, onSaveCustomer } = window.records
    for (let count = 0; count < 40; count += 1) {
      onSaveCustomer({ surname: `${count}` })
      await new Promise((resolve) => setTimeout(resolve))
    }
    while (!areMasterListsStored()) await new Promise((resolve) => setTimeout(resolve, 10))
  }
  await Promise.all(tabs.map((tab) => tab.evaluate(addCustomers)))
  const stored = await page.evaluate(() => localStorage.getItem('xqb_pdr_customers'))
  expect(JSON.parse(stored ?? '')).toHaveLength(120)
})

test('a tab takes over the settings that another one has stored', async ({ page, context }) => {
  const other = await context.newPage()
  await openApplication(page)
  await openApplication(other)
  await other.evaluate(() => localStorage.setItem('xqb_pdr_settings', '{"company":"Garage"}'))
  await expect(page).toHaveTitle('Zelvano — Garage')
})

test('two tabs save different settings at the same moment, and both count', async ({
  page,
  context,
}) => {
  const tabs = [page, await context.newPage()]
  const entries = [
    ['Firma', 'Garage Seeblick'],
    ['Ort', 'Zug'],
  ] as const
  const settings = (tab: Page) => tab.getByRole('dialog', { name: 'Einstellungen' })
  const open = (tab: Page) =>
    tab.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  for (const [index, tab] of tabs.entries()) {
    await openApplication(tab)
    await open(tab)
    const [label, value] = entries[index] ?? entries[0]
    await settings(tab).getByRole('textbox', { name: label }).fill(value)
  }
  const save = (tab: Page) => settings(tab).getByRole('button', { name: 'Speichern' }).click()
  await Promise.all(tabs.map(save))
  for (const tab of tabs) {
    await expect(settings(tab)).toBeHidden()
    await open(tab)
    for (const [label, value] of entries) {
      await expect(settings(tab).getByRole('textbox', { name: label })).toHaveValue(value)
    }
    await openApplication(tab)
    await open(tab)
    for (const [label, value] of entries) {
      await expect(settings(tab).getByRole('textbox', { name: label })).toHaveValue(value)
    }
  }
})
