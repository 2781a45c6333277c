/*
 * Connects a phone to a real Apache WebDAV server whose share holds one job of an office.
 * `fillShare` lays out the files and `chooseFolder` walks through the storage settings up to the
 * first fetch; the tests then look for the job in the list and for stray folders on the share. One
 * test goes through the connection a second time with just the password, the other starts from
 * demo data that must not reach the server.
 */
import { chmod, mkdir, readdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import type { Page } from '@playwright/test'
import { apacheMissing, startApache } from '../src/host/testing/apacheWebDav'
import { becomePhone } from './becomePhone'
import { expect, startApplication, test } from './test'

const JOB = {
  id: '6f2c1b1e-6a53-4b8e-9d0a-0d9f1f3c7a10',
  reportNumber: 'KOST-007',
  documentType: 'kostenvoranschlag',
  createdAt: '2026-01-05T08:00:00.000Z',
  updatedAt: '2026-01-05T08:00:00.000Z',
  version: 1,
  estimatePayload: { documentDate: '2026-01-05', vehicle: { licensePlate: 'ZH 12345' } },
}

/** What the office has written; the server works as a user of its own. */
async function fillShare(share: string, files: { [path: string]: unknown }) {
  for (const [path, content] of Object.entries(files)) {
    await mkdir(dirname(join(share, path)), { recursive: true })
    await writeFile(join(share, path), JSON.stringify(content))
  }
  // Done after all files are written, so that the folders made on the way are opened to the
  // server's user as well.
  for (const entry of await readdir(share, { recursive: true, withFileTypes: true })) {
    await chmod(join(entry.parentPath, entry.name), 0o777)
  }
}

type Server = Awaited<ReturnType<typeof startApache>>['server']

async function chooseFolder(page: Page, { baseUrl, username, password }: Server, name: string) {
  await page.locator('header button:has(svg.lucide-menu)').click()
  await page.getByRole('menuitem', { name: 'Einstellungen' }).click()
  await page.getByRole('tab', { name: 'Speicher' }).click()
  await page.getByRole('button', { name: 'Starten' }).click()
  await page.getByLabel('Server-Adresse').fill(baseUrl)
  await page.getByLabel('Benutzername').fill(username)
  await page.locator('input[type=password]').fill(password)
  await page.getByRole('button', { name: 'Verbinden und weiter' }).click()
  // In the folder above it, the phone would begin a business of its own.
  await page.getByRole('button', { name: 'Diesen Ordner wählen' }).click()
  // The top of the share holds only the folder of a business, not the business itself. The hint
  // has to show here and be gone once the right folder is chosen.
  await expect(page.getByText('Hier liegt noch kein Betrieb')).toBeVisible()
  await page.getByRole('button', { name: 'Zurück' }).click()
  await page.getByRole('button', { name }).click()
  await page.getByRole('button', { name: 'Diesen Ordner wählen' }).click()
  // The job lies below `2026`, the one year that is counted.
  await expect(page.getByText('1 Rapport-Jahr gefunden')).toBeVisible()
  await expect(page.getByText('Hier liegt noch kein Betrieb')).toBeHidden()
  await page.getByRole('button', { name: 'Alle Daten jetzt holen' }).click()
}

/**
 * Year, customer and job. The job names no customer, hence `Kein Kunde`; number and plate make up
 * the last folder.
 */
const JOB_FOLDER = '2026/Kein Kunde/KOST-007 Fahrzeug - ZH 12345'

test.use({ viewport: { width: 390, height: 844 } })

test('a phone finds the folder of the office on its server, and the jobs in it', async ({
  page,
  folder,
}) => {
  // An empty text means that Apache can be started; any other is given as the reason for skipping.
  test.skip(apacheMissing !== '', apacheMissing)
  const apache = await startApache()
  // The name has a space and a `#` on purpose: in a URL, an unescaped `#` would cut off the rest
  // of the path.
  await fillShare(apache.share, {
    'Garage #1/_index/customers.json': [],
    [`Garage #1/${JOB_FOLDER}/_record.json`]: JOB,
  })
  await becomePhone(page, folder)
  await startApplication(page)
  await chooseFolder(page, apache.server, 'Garage #1')
  // On the day when the server gets a new password, nothing else has to be typed.
  await page.getByRole('button', { name: 'Ordner oder Server ändern' }).click()
  await page.locator('input[type=password]').fill(apache.server.password)
  await page.getByRole('button', { name: 'Verbinden und weiter' }).click()
  await page.getByRole('button', { name: 'Diesen Ordner wählen' }).click()
  await page.getByRole('button', { name: 'Alle Daten jetzt holen' }).click()
  await expect(page.getByRole('dialog', { name: 'WebDAV' })).toBeHidden()
  await page.getByRole('button', { name: 'Abbrechen' }).click()
  await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
  // A folder that is chosen anew while it is still being read is read once more.
  await expect(page.getByText('KOST-007').first()).toBeVisible({ timeout: 45_000 })
  // Nothing was written beside the folder that was chosen.
  expect(await readdir(apache.share)).toEqual(['Garage #1'])
  await apache.stop()
})

test.describe('a new phone', () => {
  // Drops the stored state, so that this phone asks for its language and offers the demo data.
  test.use({ storageState: { cookies: [], origins: [] } })

  test('that has shown the demo joins its workshop without it', async ({ page, folder }) => {
    test.skip(apacheMissing !== '', apacheMissing)
    test.slow()
    const apache = await startApache()
    await fillShare(apache.share, { [`Garage/${JOB_FOLDER}/_record.json`]: JOB })
    await becomePhone(page, folder)
    await startApplication(page)
    await page.getByRole('button', { name: 'Deutsch' }).click()
    await page.getByRole('button', { name: 'Demodaten laden' }).click()
    await expect(page.getByText('Guten').first()).toContainText('Reto')
    // This first round ends at the offer to remove the demo data. Once they are gone, the folder
    // is chosen again from the start.
    await chooseFolder(page, apache.server, 'Garage')
    await page.getByRole('button', { name: 'Demodaten entfernen' }).click()
    await page.getByRole('button', { name: 'OK', exact: true }).click()
    await chooseFolder(page, apache.server, 'Garage')
    await expect(page.getByRole('dialog', { name: 'WebDAV' })).toBeHidden()
    await page.getByRole('button', { name: 'Abbrechen' }).click()
    await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
    // Given a list, Playwright compares all matches: exactly one may be there, so no estimate of
    // the demo is left.
    await expect(page.getByText(/KOST-\d/)).toHaveText(['KOST-007'])
    // Had the demo been written to the server, other customers' folders could stand beside this
    // one.
    expect(await readdir(join(apache.share, 'Garage/2026'))).toEqual(['Kein Kunde'])
    await apache.stop()
  })
})
