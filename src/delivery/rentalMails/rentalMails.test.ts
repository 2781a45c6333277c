/*
 * Turns the stored contract MV-007 into a mail on a fake IndexedDB and reads the draft from
 * `shownMail`; nothing is really sent. The last test leaves the draft out and records a mail as if
 * it had been delivered. The rental and its job are saved anew before each test, and the shown
 * mail and the settings are cleared after it, because both outlive a single test.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { closeMail, shownMail } from '../compose/openMails'
import { emailPaper } from '../counterPapers/emailPaper'
import { RENTAL } from '../counterPapers/rental'
import { recordSentDocuments } from '../mailedDocuments'
import { deliveredTo } from '../testing/deliveredTo'

freshDatabaseForEachTest()

const STORED = {
  id: 'r',
  rentalNumber: 'MV-007',
  signedAt: '2026-05-02T09:00:00.000Z',
  rapportId: 'job',
  rapportNumber: 'ARB-1',
  status: 'active',
} as const

beforeEach(async () => {
  vi.stubGlobal('fetch', answerWithPdf)
  await estimateRepo.saveRental(STORED)
  // Both addresses are there on purpose: the first test shows that the billing address wins.
  const customerSnapshot = {
    surname: 'Müller',
    email: 'anna@example.com',
    billingEmail: 'pay@x.ch',
  }
  await estimateRepo.save({ id: 'job', reportNumber: 'ARB-1', customerSnapshot })
})
afterEach(() => {
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
  // `true` replaces the state instead of merging into it, so keys that a test added, such as
  // `mietfahrzeug`, go too.
  useSettings.setState(useSettings.getInitialState(), true)
})

test('the renter gets his contract in the usual words', async () => {
  await emailPaper(RENTAL, 'r')
  const { to, subject, body, attachments } = shownMail.get()?.draft ?? {}
  expect([to, subject]).toEqual(['pay@x.ch', 'Ihr Mietvertrag MV-007'])
  expect(body).toContain('Ihren Mietvertrag MV-007 vom 02.05.2026.')
  expect((await attachments?.[0]?.getFile())?.name).toBe('MV-007.pdf')
})

test.each([
  ['de', 'Zu MV-007', '02.05.2026 und 02.05.2026\n\nFreundliche Grüsse, Eva'],
  ['fr', expect.stringContaining('MV-007'), expect.not.stringContaining('Eva')],
])('the own words of the business count for documents in its language: %s', async (...expected) => {
  const [documentLanguage, subject, body] = expected
  // The own words are German like `language`. With 'de' documents 'Zu {nummer}' becomes 'Zu
  // MV-007' and both dates are filled in; with 'fr' the usual French text is expected instead. The
  // footer is off so that the body can be compared to its last character.
  useSettings.setState({
    language: 'de',
    documentLanguage,
    emailFooterEnabled: false,
    mietfahrzeug: {
      emailSubject: 'Zu {nummer}',
      emailBody: '{Datum} und {Datum}\n\nFreundliche Grüsse, Eva',
    },
  })
  await emailPaper(RENTAL, 'r')
  expect(shownMail.get()?.draft).toMatchObject({ subject, body })
})

test('nobody gets a contract that was cancelled, also while its mail was on screen', async () => {
  await emailPaper(RENTAL, 'r')
  const [file] = shownMail.get()?.draft.attachments ?? []
  // Cancelled after the draft was made: `getFile` has to look at the rental as it is stored now.
  await estimateRepo.saveRental({ ...STORED, status: 'cancelled' })
  await expect(file?.getFile()).rejects.toThrow('MV-007')
  await expect(emailPaper(RENTAL, 'r')).rejects.toThrow('MV-007')
})

test('the job tells of the mail', async () => {
  const mail = deliveredTo('anna@example.com')
  await recordSentDocuments({ kind: 'rentals', ids: ['r', 'gone'] }, mail)
  // Looked up by the job. The id 'gone' was never saved and must not keep 'r' from being recorded.
  const [line] = await auditService.getLogsForEntity('estimate', 'job')
  expect(line).toMatchObject({ eventName: 'email.sent', metadata: { rentalNumber: 'MV-007' } })
})
