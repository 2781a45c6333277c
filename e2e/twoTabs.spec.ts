/*
 * Opens the application in two or three tabs of one browser context, which share their storage,
 * and makes them write at the same time. Some tests call the repositories directly through
 * `window.records`, which a script puts into each page after it has loaded; the others go through
 * the dialogs and the editor. What has to hold is that writes are merged and none is lost, that
 * other tabs notice them, and that a person is asked only where both windows changed the same
 * field.
 */
import type { Page } from '@playwright/test'
import { formatNumber } from '../src/engine/format'
import { calculateEstimate } from '../src/engine/hail/calculateEstimate'
import { HAIL_PROFILES } from '../src/engine/hail/swissTariffs'
import { getRegionCurrency } from '../src/engine/regions/regions'
import { buildPageScript } from './buildPageScript'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, test } from './test'

const SAVES = 50

/** Each save adds a letter to the note, with a version of the job and an event. */
const saveOften = (tab: Page) =>
  tab.evaluate(async (saves) => {
    const { auditService, buildUserActor, estimateRepo } = window.records
    for (let count = 0; count < saves; count += 1) {
      // The new note is built from the job that the callback receives, not from one read earlier.
      // Were that job out of date, the letter of the other tab would be overwritten and the note
      // would end up too short.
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
  // A page of the same context shares the storage; one of a new context would have its own.
  const tabs = [page, await context.newPage()]
  for (const tab of tabs) {
    // Loading comes first, because going to a page discards what a script has put there.
    await openApplication(tab)
    await tab.evaluate(script)
  }
  // This first save makes version 1, from which both tabs go on.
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
  // Two tabs with 50 saves each make 100, so the version is 101 and the note has 100 letters.
  expect(job?.version).toBe(1 + total)
  expect(job?.estimatePayload?.notiz).toHaveLength(total)
  const numbers = Array.from({ length: total }, (_, index) => index + 1)
  // Exactly 1 to 100 in order: neither a gap nor a number that both tabs have taken.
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
    // The tabs use the same names, 0 to 39. All 3 × 40 = 120 entries are expected, so equal names
    // must not be merged.
    for (let count = 0; count < 40; count += 1) {
      onSaveCustomer({ surname: `${count}` })
      await new Promise((resolve) => setTimeout(resolve))
    }
    // The saving goes on after the calls have returned, so each tab waits until its lists are
    // stored.
    while (!areMasterListsStored()) await new Promise((resolve) => setTimeout(resolve, 10))
  }
  await Promise.all(tabs.map((tab) => tab.evaluate(addCustomers)))
  // A page sees a little later what others wrote to the local storage.
  const countStored = () =>
    page.evaluate(() => JSON.parse(localStorage.getItem('xqb_pdr_customers') ?? '[]').length)
  await expect.poll(countStored).toBe(120)
})

test('a tab takes over the settings that another one has stored', async ({ page, context }) => {
  const other = await context.newPage()
  await openApplication(page)
  await openApplication(other)
  // The browser tells only the other tabs of a change to the local storage. The first tab has to
  // follow without being loaded again.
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
    // Each tab edits one field. With two tabs and two entries the fallback is not reached and only
    // satisfies the type.
    const [label, value] = entries[index] ?? entries[0]
    await settings(tab).getByRole('textbox', { name: label }).fill(value)
  }
  const save = (tab: Page) => settings(tab).getByRole('button', { name: 'Speichern' }).click()
  // Both dialogs were opened before either save, so each still shows the old value of the field
  // that the other one changes.
  await Promise.all(tabs.map(save))
  for (const tab of tabs) {
    await expect(settings(tab)).toBeHidden()
    await open(tab)
    for (const [label, value] of entries) {
      await expect(settings(tab).getByRole('textbox', { name: label })).toHaveValue(value)
    }
    // The first look shows what the running tab holds; after loading again the values have to come
    // from the storage.
    await openApplication(tab)
    await open(tab)
    for (const [label, value] of entries) {
      await expect(settings(tab).getByRole('textbox', { name: label })).toHaveValue(value)
    }
  }
})

/** A job with dents in the roof, open in two windows. */
async function openTwice(page: Page, other: Page) {
  await openApplication(page)
  await hailEditor(page).start()
  await hailEditor(page).countDents('Dach', 'klein', 20)
  await hailEditor(page).save()
  await openApplication(other)
  // Both windows start from the same saved state with 20 dents, so whatever they save later has a
  // common base.
  for (const window of [page, other]) await openJob(window, 'KOST-001')
}

/**
 * Formats the expected total for comparison with the text in the list.
 */
const CHF = getRegionCurrency('CH')

/** The dents of both windows at the rate of the customer. */
const { grandTotalRounded } = calculateEstimate(
  {
    profileId: 'vffs-2025',
    calcRuleVersion: 6,
    hourlyRateUsed: 120,
    panels: [
      { id: 'roof', nameKey: 'roof', dentSizes: { small: 20 } },
      { id: 'hood', nameKey: 'hood', dentSizes: { small: 30 } },
    ],
  },
  [],
  { region: 'CH', vatRate: 8.1, vdRate: 20 },
  HAIL_PROFILES,
  {},
)

test('a customer chosen here and dents counted there both stand, at one price', async ({
  page,
  context,
}) => {
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  // Done before `openTwice`, which loads the page again and so removes `window.records`.
  await page.evaluate(() =>
    window.records.onSaveCustomer({ company: 'Garage Hofer AG', hourlyRate: 120 }),
  )
  const other = await context.newPage()
  await openTwice(page, other)
  await page.getByRole('button', { name: 'Aus Adressbuch' }).click()
  await page.getByRole('dialog').getByText('Garage Hofer AG').click()
  await hailEditor(page).save()
  // The first save has to be through before the other window saves, which still holds the job
  // without a customer.
  await expect(rowOf(page, 'KOST-001')).toContainText('Garage Hofer AG')

  await hailEditor(other).countDents('Motorhaube', 'klein', 30)
  await hailEditor(other).save()
  for (const window of [page, other]) {
    await expect(rowOf(window, 'KOST-001')).toContainText('Garage Hofer AG')
    // The price needs both changes at once: 20 dents in the roof and 30 in the bonnet from two
    // windows, at the rate of 120 that came with the customer.
    await expect(rowOf(window, 'KOST-001')).toContainText(formatNumber(grandTotalRounded, CHF))
  }
})

test('the same plate in two windows is one question, answered with one key', async ({
  page,
  context,
}) => {
  const other = await context.newPage()
  await openTwice(page, other)
  // A window without entries would take over what the other one saves.
  await hailEditor(other).countDents('Motorhaube', 'klein', 30)
  await page.getByLabel('Kennzeichen').fill('ZH 12354')
  await hailEditor(page).save()
  // So far this window has not touched the plate, so the other value is no conflict.
  await expect(other.getByText('Andere Version verfügbar')).toHaveCount(0)
  await other.getByLabel('Kennzeichen').fill('ZH 12345')
  await expect(other.getByText('Andere Version verfügbar')).toBeVisible()
  await hailEditor(other).save()
  const question = other.getByRole('dialog')
  // One group for the one field, with the own entry before that of the other window.
  await expect(question.getByRole('group', { name: 'Kennzeichen' })).toHaveText(
    /ZH 12345\s*Sie.*ZH 12354\s*anderes Fenster/,
  )
  await expectAccessible(other)
  // Enter alone settles it in favour of the own entry, and the other window has to show that
  // result too.
  await other.keyboard.press('Enter')
  await expect(rowOf(other, 'KOST-001')).toContainText('ZH 12345')
  await expect(rowOf(page, 'KOST-001')).toContainText('ZH 12345')
})
