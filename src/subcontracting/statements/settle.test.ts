/*
 * Runs the way of a statement from a delegated job to download, mail and payment against an
 * in-memory IndexedDB, with page rendering and downloads replaced. Tests set up a job with
 * `delegate`, move its terms with `changeTerms`, and then read the stored rows, so they check what
 * was written and not only what was returned. Settings, master lists and the open mail are module
 * state shared by the tests, which is why they are put back after each one.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closeMail, shownMail } from '../../delivery/compose/openMails'
import { recordSentDocuments } from '../../delivery/mailedDocuments'
import { deliveredTo } from '../../delivery/testing/deliveredTo'
import { downloadBlob } from '../../host/downloads'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { changeWorkStatus, markAsPaid, stepBack } from '../../jobs/subWork/changeProgress'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { toastManager } from '../../ui/toasts'
import { draftStatement } from './draftStatement'
import { downloadStatement, sendStatement } from './statementFiles'

// Without this the tests would reach for a browser download; the mock also lets a test read the
// file name.
vi.mock('../../host/downloads', () => ({ downloadBlob: vi.fn() }))

freshDatabaseForEachTest()

// The figures expected below rest on region CH and a rate of 8.1, so changing either here changes
// them.
beforeEach(() => {
  vi.stubGlobal('fetch', answerWithPdf)
  vi.stubGlobal('window', { scrollTo: () => undefined })
  editSettings((now) => ({ ...now, region: 'CH', vatRate: 8.1 }))
})

// `true` replaces the whole state instead of merging, so keys that a test added go away too.
afterEach(() => {
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

/**
 * Saves a job and its delegation, whose id is `of ` plus that of the job. Subcontractor 7 is in no
 * master list unless a test puts him there; until then only the snapshot names him.
 */
async function delegate(id: string, fixedAmount = 425) {
  await estimateRepo.save({
    id,
    region: 'CH',
    status: 'Neu',
    estimatePayload: { documentType: 'arbeitsrapport', profileId: 'vffs-2025' },
  })
  await estimateRepo.saveSubAssignment({
    id: `of ${id}`,
    estimateId: id,
    subcontractorId: 7,
    subcontractorSnapshot: { companyName: 'Dellen Meier', email: 'meier@example.com' },
    paymentModel: { type: 'fixed', fixedAmount },
    agreedAmount: fixedAmount,
    currency: 'CHF',
    workStatus: 'Zugewiesen',
    paymentStatus: 'Offen',
  })
}

/**
 * A missing row becomes one with an empty id, so an expectation fails on its fields instead of on
 * undefined.
 */
const readRow = async (id: string): Promise<SubAssignment> =>
  (await db.sub_assignments.get(`of ${id}`)) ?? { id: '' }

/**
 * Changes the payment model alone: `agreedAmount` keeps its old value, so tests can tell which of
 * the two is used.
 */
const changeTerms = (id: string, fixedAmount: number) =>
  estimateRepo.changeSubAssignment(`of ${id}`, (row) => ({
    ...row,
    paymentModel: { type: 'fixed', fixedAmount },
  }))

/** The statement that the subcontractor holds. */
async function download(id: string) {
  // The delegation learns the id of its statement only during the download, so the row has to be
  // read after it.
  await downloadStatement(id)
  const { subBillingStatementId = '' } = await readRow(id)
  return db.sub_billing_statements.get(subBillingStatementId)
}

/**
 * Does what follows a delivery without sending: the documents attached to the open draft are
 * recorded as sent. Throws without a draft, so that a test can't pass with no mail open.
 */
async function sendShownMail() {
  const { documents } = shownMail.get()?.draft ?? { documents: undefined }
  if (!documents) throw new Error('There is no mail')
  await recordSentDocuments(documents, deliveredTo('meier@example.com'))
}

test('a statement has the VAT of an invoice, and all that follows is stored with it', async () => {
  await delegate('a')
  const { statement } = await draftStatement('a')
  expect(statement).toMatchObject({
    statementNumber: 'SUB-001',
    totals: { netTotal: 425, vatAmount: 34.4, gross: 459.4 },
  })
  // Drafting alone stores no statement, though it already shows the number that the download then
  // gets.
  expect(await db.sub_billing_statements.count()).toBe(0)
  const stored = await download('a')
  expect(stored).toMatchObject({ statementNumber: 'SUB-001', totals: { netTotal: 425 } })
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Abrechnung erstellt' })
  expect(downloadBlob).toHaveBeenLastCalledWith(expect.anything(), 'SUB-001 Dellen Meier.pdf')
  expect(useSettings.getState().subBillingNextNumber).toBe(2)
})

// The stored SUB-007 counts although the settings here know nothing of it: the next are 8 and 9.
// Both downloads start together, so without the lock both could read 7 as the highest.
test('two statements at once get two numbers, above those of other devices', async () => {
  await estimateRepo.saveSubBillingStatement({ id: 'elsewhere', statementNumber: 'SUB-007' })
  await Promise.all([delegate('a'), delegate('b')])
  const issued = await Promise.all([download('a'), download('b')])
  expect(issued.map((one) => one?.statementNumber)).toEqual(['SUB-008', 'SUB-009'])
})

test('what goes out anew is stored under its number, and what went out is what is paid', async () => {
  await delegate('a')
  const first = await download('a')
  // The second download overwrites the 425 under the same id and number, so one row with 500 is
  // left.
  await changeTerms('a', 500)
  expect(await download('a')).toMatchObject({ id: first?.id, statementNumber: 'SUB-001' })
  expect(await db.sub_billing_statements.toArray()).toMatchObject([{ totals: { netTotal: 500 } }])

  // The 600 goes out on no statement. The payment therefore takes the 500 of the one he holds, and
  // a download after it still says 500.
  await changeTerms('a', 600)
  await markAsPaid(await readRow('a'))
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Bezahlt', paidAmount: 500 })
  expect((await download('a'))?.totals?.netTotal).toBe(500)
})

test('a statement after the payment names what was paid, and leaves it paid', async () => {
  await delegate('a')
  // Paid before there was a statement, at the 425 of that moment; the later 600 must reach neither
  // the statement nor the paid amount.
  await markAsPaid(await readRow('a'))
  await changeTerms('a', 600)
  expect(await download('a')).toMatchObject({
    totals: { netTotal: 425 },
    lines: [{ paymentModelDetail: 'Bezahlter Betrag' }],
  })
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Bezahlt', paidAmount: 425 })
})

test('a statement that breaks off in the middle leaves nothing, and its number is free', async () => {
  await delegate('a')
  await delegate('b')
  // Fails just the next write of a delegation. That the statement count is 0 afterwards shows that
  // both writes stand or fall together, and SUB-001 is then free for the other job.
  vi.spyOn(db.sub_assignments, 'put').mockRejectedValueOnce(new Error('killed'))
  await expect(downloadStatement('a')).rejects.toThrow('killed')
  expect(await db.sub_billing_statements.count()).toBe(0)
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Offen' })
  expect((await download('b'))?.statementNumber).toBe('SUB-001')
})

test('a mail that is called off keeps its number, and nobody is owed anything by it', async () => {
  await delegate('a')
  await delegate('b')
  // The number is reserved as soon as the mail is proposed, so closing it leaves SUB-001 with this
  // job and the other gets SUB-002.
  await sendStatement('a')
  closeMail(shownMail.get()?.id ?? '')
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Offen', agreedAmount: 425 })
  expect((await download('b'))?.statementNumber).toBe('SUB-002')

  // The second mail reuses SUB-001 but is drafted anew, with 500.
  await changeTerms('a', 500)
  await sendStatement('a')
  expect(shownMail.get()?.draft).toMatchObject({
    to: 'meier@example.com',
    subject: 'Subunternehmer-Abrechnung SUB-001',
  })
  // What was on the page is owed, whatever becomes of the job while the mail is written.
  await changeTerms('a', 600)
  await sendShownMail()
  const { subBillingStatementId = '', ...row } = await readRow('a')
  expect(row).toMatchObject({ paymentStatus: 'Abrechnung erstellt', agreedAmount: 500 })
  expect(await db.sub_billing_statements.get(subBillingStatementId)).toMatchObject({
    statementNumber: 'SUB-001',
    emailSentTo: 'meier@example.com',
    totals: { netTotal: 500 },
  })
})

// The mail reserved a statement over 425 but was never sent, so it doesn't bind the payment: 500
// is paid.
test('while no statement has gone out, the job as it stands is paid', async () => {
  await delegate('a')
  await sendStatement('a')
  await changeTerms('a', 500)
  await markAsPaid(await readRow('a'))
  expect(await readRow('a')).toMatchObject({ paidAmount: 500 })
})

test('the job follows the work, and what was marked by mistake is taken back step by step', async () => {
  const told = vi.spyOn(toastManager, 'add')
  await delegate('a')
  await changeWorkStatus(await readRow('a'), 'Erledigt')
  expect((await estimateRepo.get('a'))?.status).toBe('Erledigt')
  // An undo would take back the status of the job alone.
  expect(told).toHaveBeenLastCalledWith(expect.objectContaining({ actionProps: undefined }))
  await downloadStatement('a')
  await markAsPaid(await readRow('a'))
  // The first step back undoes the payment and removes `paidAmount` as a key, not just its value;
  // the statement stays issued. The second one undoes the work status.
  await stepBack(await readRow('a'))
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Abrechnung erstellt' })
  expect(await readRow('a')).not.toHaveProperty('paidAmount')
  await stepBack(await readRow('a'))
  expect(await readRow('a')).toMatchObject({ workStatus: 'Zugewiesen' })
})

const NO_VAT = { vatAmount: 0, gross: 425 }

// Each row gives the end of the title, what the subcontractor's contact says, what his record as a
// principal says, and the totals expected. Where both speak, the contact wins field by field: in
// the third row the region DE comes from the principal, while `mwstPflichtig` true comes from the
// contact. At 2.6 the VAT on 425 is 11.05.
test.each<[string, Partial<SubcontractorRecord>, Partial<AuftraggeberRecord>, object]>([
  ['charges none here', { senderTax: { region: 'CH', mwstPflichtig: false } }, {}, NO_VAT],
  ['says in his contact that he charges none', { senderTax: { mwstPflichtig: false } }, {}, NO_VAT],
  [
    'is known as a principal from Germany, and says in his contact that he charges it',
    { senderTax: { mwstPflichtig: true } },
    { rateSnapshot: { region: 'DE', vatRate: 19, mwstPflichtig: false } },
    { ...NO_VAT, vatExemptionType: 'out_of_scope_export' },
  ],
  ['is known as a principal who owes none', {}, { rateSnapshot: { mwstPflichtig: false } }, NO_VAT],
  [
    'bills from Germany',
    { senderTax: { region: 'DE', mwstPflichtig: true, vatRate: 19 } },
    {},
    { ...NO_VAT, vatExemptionType: 'out_of_scope_export' },
  ],
  [
    'owes it here by another rate',
    { senderTax: { region: 'CH', mwstPflichtig: true, vatRate: 2.6 } },
    {},
    { vatAmount: 11.05, gross: 436.05 },
  ],
])(
  'a statement is taxed like the bill of a subcontractor who %s',
  async (_, sub, principal, totals) => {
    editSettings((now) => ({ ...now, vatNumber: 'CHE-123.456.789 MWST' }))
    await delegate('a')
    // Id 7 ties the contact to the delegation, while the principal has another id and is matched
    // by the company name alone.
    useMasterLists.setState({
      subcontractors: [{ id: 7, companyName: 'Dellen Meier', ...sub }],
      auftraggeber: [{ id: 1, companyName: 'Dellen Meier', ...principal }],
    })
    expect((await draftStatement('a')).statement.totals).toMatchObject(totals)
  },
)

test('taxes that become known later leave a statement that went out as it is', async () => {
  await delegate('a')
  await download('a')
  const senderTax = { region: 'CH', mwstPflichtig: false }
  // Known only after the first download. Asking for 425 again keeps the totals that went out,
  // gross 459.4; at 500 the pay differs, so the taxes are worked out anew and gross equals net.
  useMasterLists.setState({ subcontractors: [{ id: 7, companyName: 'Dellen Meier', senderTax }] })
  expect((await download('a'))?.totals).toMatchObject({ netTotal: 425, gross: 459.4 })
  await changeTerms('a', 500)
  expect((await download('a'))?.totals).toMatchObject({ netTotal: 500, gross: 500 })
})

// Brisbane is ten hours ahead of UTC, so 22:30 on 30 June is 08:30 on 1 July there. Cutting the
// date off the ISO string would put the job into the quarter before.
test('the first morning of a quarter in Brisbane belongs to that quarter', async () => {
  vi.stubEnv('TZ', 'Australia/Brisbane')
  await delegate('early')
  await estimateRepo.changeSubAssignment('of early', (row) => ({
    ...row,
    completedAt: '2026-06-30T22:30:00.000Z',
  }))
  const statement = await download('early')
  // Put back before the check, so that a failed expectation doesn't leave the time zone to other
  // tests.
  vi.unstubAllEnvs()
  expect(statement).toMatchObject({ periodFrom: '2026-07-01', lines: [{ date: '2026-07-01' }] })
})
