/*
 * Sends mails of the kind 'transfers' through the real sendDraft, with only the channel and the
 * sending itself replaced. It checks what is left in the log, in the job and in the entry kept
 * while a mail is under way. The replaced sendMail reads that entry into left, which the tests
 * then compare or use as the next start would.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { findTransferAddress } from '../../jobFiles/handOver/findTransferAddress'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { sendMail } from '../channels/sendMail'
import type { MailDraft } from '../mailDraft'
import { sendDraft } from '../sendDraft'
import { listMailsUnderWay, type MailUnderWay, readMailUnderWay } from '../underWay/mailsUnderWay'
import { noteSentMail } from '../underWay/noteSentMail'

vi.mock('../channels/deliverEmail', () => ({ chooseChannel: () => 'smtp' }))
vi.mock('../channels/sendMail', () => ({ sendMail: vi.fn() }))

freshDatabaseForEachTest()

/** What the next start would find if the browser died while the mail is on its way. */
let left: MailUnderWay | null

beforeEach(async () => {
  left = null
  // Runs in the middle of sendDraft, the only time at which the entry can be read:
  // keepWhileSending deletes it as soon as sending has ended.
  vi.mocked(sendMail).mockImplementation(async () => {
    for (const key of await listMailsUnderWay()) left = await readMailUnderWay(key)
    return { refused: [] }
  })
  await estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-1',
    status: 'Erledigt',
    estimatePayload: { documentType: 'arbeitsrapport' },
  })
})

const draft = (fields: Partial<MailDraft>): MailDraft => ({
  to: 'info@dellen.ch',
  availableEmails: [],
  subject: 'Übergabe',
  body: 'Guten Tag',
  attachments: [],
  documents: { kind: 'transfers', ids: ['a'] },
  ...fields,
})

test('a key reaches its reader and stands nowhere afterwards', async () => {
  await sendDraft(draft({ body: 'Der Schlüssel lautet: PDR-secret', isSecret: true }))
  // The mail itself must carry the key, while the log and the kept entry below must have an empty
  // body.
  expect(vi.mocked(sendMail).mock.lastCall?.[0]).toMatchObject({
    body: expect.stringContaining('PDR-secret'),
  })
  const [logged] = await auditService.getEmailLogsForEntity('estimate', 'a')
  expect(logged).toMatchObject({ subject: 'Übergabe', bodyPreview: '' })
  expect(left?.mail).toMatchObject({ to: 'info@dellen.ch', subject: 'Übergabe', body: '' })
  // These documents have no transfer, so the mail is logged and the job is not marked.
  expect((await estimateRepo.get('a'))?.status).toBe('Erledigt')
  // The file that it opens goes to the same address.
  await vi.waitFor(async () => expect(await findTransferAddress('a')).toBe('info@dellen.ch'))
})

test('a job whose file was mailed is locked, also when the browser died right after', async () => {
  const transfer = { transferId: 't', mode: 'full' } as const
  const documents = { kind: 'transfers', ids: ['a'], transfer } as const
  await sendDraft(draft({ documents }))
  const marked = await estimateRepo.get('a')
  expect(marked).toMatchObject({ status: 'Übergeben', transferredTo: transfer })
  // The customer got nothing with it.
  expect(marked?.emailSentAt).toBeUndefined()

  // Takes the marks back, so that the job looks as if the browser had died between sending and
  // noting.
  await estimateRepo.change('a', (job) => ({
    ...job,
    status: 'Erledigt',
    transferredTo: undefined,
  }))
  // Notes the mail from the kept entry alone. Had none been read, the job would stay 'Erledigt'
  // and the check below would fail.
  if (left) await noteSentMail(left)
  expect(await estimateRepo.get('a')).toMatchObject({
    status: 'Übergeben',
    transferredTo: transfer,
  })
})
