/*
 * Runs emailProtocol against a fake database and a stubbed fetch, and reads the result from the
 * mail or notice that is shown. Covered are the choice of address, the warning for an unsigned
 * protocol, the block on customer contact, and what is recorded once the mail is out. Each test
 * saves job 'a' first, with only the fields changed that matter to it.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closeNotice, noticeTarget } from '../../dialogs/notice'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'
import type { EstimateRecord } from '../../records/types/estimate'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { closeMail, shownMail } from '../compose/openMails'
import { recordSentDocuments } from '../mailedDocuments'
import { deliveredTo } from '../testing/deliveredTo'
import { emailProtocol } from './emailProtocol'

freshDatabaseForEachTest()

const PROTOCOL: AbnahmeProtokoll = {
  signedAt: '2025-05-02T08:00:00.000Z',
  place: 'Bern',
  signature: 'Anna',
  signatureType: 'typed',
  signedBy: 'Anna',
  acceptedWithReservations: false,
  snapshot: { reportNumber: 'ARB-1' },
}

/**
 * The overrides replace whole fields. A test that changes one detail of the protocol therefore has
 * to spread PROTOCOL, or the rest of it would be lost.
 */
const save = (more: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-1',
    customerSnapshot: { surname: 'Müller', email: 'anna@example.com', billingEmail: 'pay@x.ch' },
    abnahmeProtokoll: PROTOCOL,
    ...more,
  })

/**
 * Takes the place of fetch, so its calls show whether a PDF was asked for.
 */
const print = vi.fn()

beforeEach(() => {
  print.mockImplementation(answerWithPdf)
  vi.stubGlobal('fetch', print)
})
// The shown mail and the notice are shared state and would still be there in the next test. The
// reset also clears the counted calls, on which the test for blocked contact relies.
afterEach(() => {
  closeMail(shownMail.get()?.id ?? '')
  closeNotice()
  print.mockReset()
})

// The customer has two addresses, and billingEmail must win over email. Counting the regards
// catches a closing that stands in both the text and the signature.
test('the customer gets what he signed where his bills go, with one closing', async () => {
  await save()
  await emailProtocol('a')
  const { draft } = shownMail.get() ?? {}
  expect(draft).toMatchObject({ to: 'pay@x.ch', subject: 'Ihr Abnahmeprotokoll ARB-1' })
  expect(draft?.warning).toBeUndefined()
  expect(draft?.body.match(/Freundliche Grüsse/g)).toHaveLength(1)
  expect((await draft?.attachments[0]?.getFile())?.name).toBe('Abnahmeprotokoll_ARB-1.pdf')
})

test('a missing signature is pointed out before the mail goes out', async () => {
  await save({ abnahmeProtokoll: { ...PROTOCOL, signature: '', signatureType: 'none' } })
  await emailProtocol('a')
  expect(shownMail.get()?.draft.warning).toContain('nicht unterschrieben')
})

// Both the mail and the print calls are compared, since a page printed in vain would not show in
// the mail alone.
test('where the principal talks to the customer, nothing is even printed', async () => {
  await save({ subJobOrigin: { permissions: { noCustomerContact: true } } })
  await emailProtocol('a')
  expect(noticeTarget.get()?.text).toContain('Kein Kundenkontakt')
  expect([shownMail.get(), print.mock.calls]).toEqual([undefined, []])
})

// The draft is made from the protocol signed at 08:00. In the first row the stored one still says
// 08:00, so emailedAt becomes 09:00; in the second it says 08:30 by then, so emailedAt stays
// undefined.
test.each([
  ['the page that went out has been sent', PROTOCOL.signedAt, '2025-05-02T09:00:00.000Z'],
  ['one that was signed anew meanwhile has not', '2025-05-02T08:30:00.000Z', undefined],
])('%s', async (_, signedAt, emailedAt) => {
  await save()
  await emailProtocol('a')
  const { draft } = shownMail.get() ?? {}
  await save({ abnahmeProtokoll: { ...PROTOCOL, signedAt } })
  await recordSentDocuments(
    draft?.documents ?? { kind: 'protocols', ids: [] },
    deliveredTo('pay@x.ch', { sentAt: '2025-05-02T09:00:00.000Z' }),
  )
  const job = await estimateRepo.get('a')
  expect(job?.abnahmeProtokoll?.emailedAt).toBe(emailedAt)
  // Holds for both rows: the job does not count as sent and keeps no version, yet the history has
  // its line, as the mail did go out.
  expect(job?.emailSentAt).toBeUndefined()
  expect(await auditService.getVersionsForEntity('estimate', 'a')).toEqual([])
  const [line] = await auditService.getLogsForEntity('estimate', 'a')
  expect(line?.summary).toBe('ARB-1 per E-Mail versendet an pay@x.ch (SMTP)')
})
