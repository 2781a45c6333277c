/*
 * Drives the desktop program through sending estimates by e-mail, with a local SMTP server
 * standing at the other end. `useAccount` stores two jobs, the password and the settings, and then
 * reloads so that the application starts with them. The tests send through the dialog and compare
 * three places: the raw mail at the server, the records in the page's database and the PDFs in the
 * work folder. The database is reached through `window.records`, which a script puts into the
 * page. A reload drops it, so the script has to be evaluated again before `readRecords`.
 */
import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { PDFDocument } from '@cantoo/pdf-lib'
import type { Page } from '@playwright/test'
import { dovecotMissing, startDovecot } from '../server/testing/dovecot'
import { startSmtpServer } from '../server/testing/smtpServer'
import type { HostBridge } from '../src/host/hostBridge'
import type { EstimateRecord } from '../src/records/types/estimate'
import type { AppSettings } from '../src/records/types/settings'
import { buildPageScript } from './buildPageScript'
import { mailAccount } from './mailAccount'
import { test } from './openDesktop'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, storeBefore } from './test'

/**
 * `Required` takes the optional marks off the bridge's members, so `cred` can be used below
 * without a check.
 */
type Desktop = { zelvanoHost: Required<HostBridge> }

/**
 * The text of the script is built once before the tests and evaluated in whichever page needs
 * `window.records`.
 */
let records = ''
test.beforeAll(async () => {
  records = await buildPageScript('recordsPage.ts')
})
test.beforeEach(() => test.slow())

/** Two documents of one car and day: their files have the same name. */
const JOBS = [
  ['kva', 'KOST-001', 'kostenvoranschlag'],
  ['rapport', 'RAP-002', 'kostenvoranschlag'],
].map(([id = '', reportNumber, documentType]) => ({
  id,
  reportNumber,
  status: 'Entwurf',
  customerName: 'Anna Müller',
  customerSnapshot: { firstName: 'Anna', surname: 'Müller', email: 'anna@example.com' },
  estimatePayload: {
    documentType,
    jobType: 'HAGEL',
    documentDate: '2025-05-02',
    vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
  },
})) as EstimateRecord[]

/**
 * Must run before a test opens a mail: the jobs, the password and the settings are in place before
 * the reload at the end of `showList`. Returns the same page, so a test can open the desktop and
 * set up the account in one expression.
 */
async function useAccount({ page }: { page: Page }, settings: AppSettings) {
  await page.setViewportSize({ width: 1440, height: 900 })
  // A window that still stores its first lists asks before it is loaded anew.
  page.on('dialog', (question) => question.accept())
  await page.evaluate(records)
  // The jobs go in as an argument because the function runs in the page, where the constants of
  // this module don't exist. The password goes to the host's store of credentials, not into the
  // settings stored below.
  await page.evaluate(async (jobs) => {
    for (const job of jobs) await window.records.estimateRepo.save(job)
    await (window as unknown as Desktop).zelvanoHost.cred.set('xqb_smtp_pass', 'geheim')
  }, JOBS)
  // Before the application starts: it would ask before it leaves settings that are not the stored ones.
  await storeBefore(page, { xqb_pdr_settings: settings })
  await showList(page)
  return page
}

/**
 * The reload makes the list come from what is stored, not from what the page still remembers. It
 * also removes `window.records`.
 */
async function showList(page: Page) {
  await page.reload()
  await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
}

/** The first mail waits for the browser that prints its document; the dialog doesn't. */
const PRINTING = { timeout: 60_000 }

async function openMail(page: Page, job: string) {
  await rowOf(page, job).hover()
  await rowOf(page, job).getByRole('button', { name: 'E-Mail senden' }).click()
}

/** What the mail log, the history and the versions hold of a job. */
const readRecords = (page: Page, id: string) =>
  page.evaluate(async (jobId) => {
    // Needs the script evaluated since the last load of the page; without it `window.records` is
    // undefined and the call throws.
    const { auditService, estimateRepo } = window.records
    const [job, mails, events, versions] = await Promise.all([
      estimateRepo.get(jobId),
      auditService.getEmailLogsForEntity('estimate', jobId),
      auditService.getLogsForEntity('estimate', jobId),
      auditService.getVersionsForEntity('estimate', jobId),
    ])
    // Keeps just what the tests compare. Times, ids and the like would differ from run to run and
    // spoil an exact comparison.
    return {
      sentTo: job?.emailSentTo,
      mails: mails.map(({ recipients, attachments }) => ({
        to: recipients.to,
        files: attachments.map(({ filename }) => filename),
      })),
      events: events.map(({ summary }) => summary),
      versions: versions.map(({ trigger }) => trigger),
    }
  }, id)

/**
 * `toEqual` treats a key that is undefined like one that is absent, so a job without `emailSentTo`
 * matches.
 */
const NOTHING = { sentTo: undefined, mails: [], events: [], versions: [] }

/** The attached PDFs of a mail as it went over the line. */
const pdfsOf = (raw: string) =>
  [...raw.matchAll(/Content-Type: application\/pdf[\s\S]*?\r\n\r\n([\w+/=\r\n]+)/g)].map(
    ([, content = '']) => Buffer.from(content, 'base64'),
  )

/**
 * A folder that doesn't exist yet counts as empty, so the function can be polled before the first
 * snapshot is written. It gives the contents of the files, which lets a test compare them byte for
 * byte with the attachment.
 */
async function readSnapshots(folder: string, id: string) {
  const place = join(folder, 'Arbeitsordner', '_snapshots', 'estimate', id)
  // A file that is still written has another ending.
  const names = (await readdir(place).catch(() => [])).filter((name) => name.endsWith('.pdf'))
  return Promise.all(names.map((name) => readFile(join(place, name))))
}

test('an estimate is mailed from its row; the workshop keeps the mail and what was sent', async ({
  folder,
  openDesktop,
}) => {
  // `dovecotMissing` serves as condition and as reason: an empty or missing value lets the test
  // run, any other text skips it and is shown.
  test.skip(Boolean(dovecotMissing), dovecotMissing)
  const smtp = await startSmtpServer()
  // The mailbox for sent mails exists from the start, under the name that is asked for below.
  const dovecot = await startDovecot(['Gesendet'])
  const page = await useAccount(await openDesktop(), {
    ...mailAccount(smtp.port),
    imapCopyToSent: true,
    imapHost: '127.0.0.1',
    imapPort: String(dovecot.port),
    imapSecure: false,
  })
  await openMail(page, 'KOST-001')
  await expect(page.getByRole('textbox', { name: 'An', exact: true })).toBeFocused()
  await expectAccessible(page)
  // A mail that is still being written stays.
  await page.getByRole('textbox', { name: 'Betreff' }).press('Enter')
  await page.getByRole('textbox', { name: 'Nachricht' }).fill('Guten Tag Frau Müller')
  await page.keyboard.press('Control+Enter')
  await expect(page.getByText('E-Mail gesendet an anna@example.com')).toBeVisible(PRINTING)

  const [mail] = smtp.mails
  expect(mail?.recipients).toEqual(['anna@example.com'])
  // The text is compared up to the M because the ü after it is not ASCII and may be encoded in the
  // raw mail, for example as =C3=BC.
  expect(mail?.raw).toContain('Guten Tag Frau M')
  // `pdfsOf` takes the base64 text after the blank line that ends the headers of a part. It stops
  // at the hyphens of the next boundary, since a hyphen is not among the characters it accepts.
  // The line breaks inside do no harm, as `Buffer.from` skips them.
  const [pdf] = pdfsOf(mail?.raw ?? '')
  expect((await PDFDocument.load(pdf ?? '')).getTitle()).toBe('Kostenvoranschlag')
  // The copy in the mailbox has to equal the whole raw mail, headers included, so it can't be a
  // second mail composed for the purpose. It is polled because it may arrive after the notice.
  await expect.poll(() => dovecot.mailsIn('Gesendet')).toEqual([mail?.raw])
  await expect.poll(() => readSnapshots(folder, 'kva')).toEqual([pdf])

  await showList(page)
  await expect(rowOf(page, 'KOST-001').getByRole('img', { name: /^1× gesendet/ })).toBeVisible()
  // `showList` has reloaded the page, so the script is needed once more.
  await page.evaluate(records)
  // The file name is put together from the job: the date 2025-05-02, the car VW Golf and the plate
  // ZH 1.
  expect(await readRecords(page, 'kva')).toEqual({
    sentTo: 'anna@example.com',
    mails: [{ to: ['anna@example.com'], files: ['2025-05-02 [ VW Golf ] ZH 1.pdf'] }],
    events: ['Kostenvoranschlag KOST-001 per E-Mail gesendet an anna@example.com (SMTP)'],
    versions: ['pre_send'],
  })
  await Promise.all([smtp.stop(), dovecot.stop()])
})

test('a mail that does not go out stays as it was written; one that some have got is sent', async ({
  openDesktop,
}) => {
  const smtp = await startSmtpServer()
  const page = await useAccount(await openDesktop(), mailAccount(smtp.port))
  await openMail(page, 'KOST-001')
  const to = page.getByRole('textbox', { name: 'An', exact: true })
  const send = page.getByRole('button', { name: 'Jetzt senden' })
  await to.fill('unbekannt@example.com')
  await page.getByRole('textbox', { name: 'Nachricht' }).fill('Guten Tag')
  await send.click()
  await expect(page.getByRole('alert')).toContainText('E-Mail-Versand fehlgeschlagen', PRINTING)
  await expect(page.getByRole('textbox', { name: 'Nachricht' })).toHaveValue('Guten Tag')
  await page.evaluate(records)
  // A failed mail must leave no trace at all, not even the version that a mail that goes out
  // leaves.
  expect(await readRecords(page, 'kva')).toEqual(NOTHING)

  // Closing a dialog with a written mail asks first. "Abbrechen" answers that question and leaves
  // the mail open, so the next line can fill in the same field.
  await page.getByRole('button', { name: 'Schliessen' }).click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Abbrechen' }).click()
  await to.fill('unbekannt@example.com; anna@example.com')
  await send.click()
  await expect(page.getByRole('alertdialog')).toContainText('unbekannt@example.com')
  // One accepted recipient is enough to count as sent, while the dialog names the refused one. A
  // single entry also shows that the first attempt delivered nothing.
  expect(smtp.mails.map(({ recipients }) => recipients)).toEqual([['anna@example.com']])
  await expect.poll(async () => (await readRecords(page, 'kva')).versions).toEqual(['pre_send'])
  await smtp.stop()
})

test('of several jobs in one mail each keeps its own document', async ({ folder, openDesktop }) => {
  const smtp = await startSmtpServer()
  const page = await useAccount(await openDesktop(), mailAccount(smtp.port))
  for (const job of ['KOST-001', 'RAP-002']) {
    await rowOf(page, job).hover()
    await rowOf(page, job).getByRole('checkbox').check()
  }
  await page
    .getByRole('region', { name: 'Auswahl' })
    .getByRole('button', { name: 'E-Mail' })
    .click()
  await page.getByRole('button', { name: 'Jetzt senden' }).click()
  await expect(page.getByText('E-Mail gesendet an anna@example.com')).toBeVisible(PRINTING)
  const pdfs = pdfsOf(smtp.mails[0]?.raw ?? '')
  expect(pdfs).toHaveLength(2)
  // The attachments keep the order of the jobs: the first PDF belongs to `kva`, the second to
  // `rapport`. A swap would show here, although both documents have the same car and day.
  await expect.poll(() => readSnapshots(folder, 'kva')).toEqual([pdfs[0]])
  await expect.poll(() => readSnapshots(folder, 'rapport')).toEqual([pdfs[1]])
  await page.evaluate(records)
  // Both files would have the same name in the mail, so the second gets "(2)". The log of
  // `rapport` lists its own file and not that of the other job.
  expect((await readRecords(page, 'rapport')).mails).toEqual([
    { to: ['anna@example.com'], files: ['2025-05-02 [ VW Golf ] ZH 1 (2).pdf'] },
  ])
  await smtp.stop()
})

test('a mail that went out while the browser died is asked about at the next start', async ({
  openDesktop,
}) => {
  // The server reads the whole mail but its answer is put aside here, so the mail has arrived
  // while the sender still waits to hear of it.
  const answers: (() => void)[] = []
  const smtp = await startSmtpServer({
    onData: (stream, _, answer) => void text(stream).then(() => answers.push(answer)),
  })
  const desktop = await openDesktop()
  const page = await useAccount(desktop, mailAccount(smtp.port))
  await openMail(page, 'KOST-001')
  await page.getByRole('button', { name: 'Jetzt senden' }).click()
  await expect.poll(() => answers, PRINTING).toHaveLength(1)
  // Listening starts before the crash, or the event could pass unnoticed. The command itself can't
  // be relied on to get a reply from a dying browser, so it is not awaited and its rejection is
  // swallowed.
  const died = page.waitForEvent('close')
  const session = await page.context().newCDPSession(page)
  session.send('Browser.crash').catch(() => {})
  await died
  // The server accepts the mail now that nobody in the browser can hear it. That is the case the
  // next start has to ask about.
  answers[0]?.()
  await desktop.close()

  const next = await openDesktop()
  const question = next.page.getByRole('alertdialog', { name: 'Ging diese E-Mail hinaus?' })
  await question.getByRole('button', { name: 'Ja, vermerken' }).click()
  await next.page.evaluate(records)
  await expect
    .poll(() => readRecords(next.page, 'kva'))
    .toMatchObject({ sentTo: 'anna@example.com', versions: ['pre_send'] })
  await smtp.stop()
})
