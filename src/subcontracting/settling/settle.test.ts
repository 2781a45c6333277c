/*
 * Tests statements and payments together with the progress of the work, against an in-memory
 * database. Each test stores a job with its assignment through delegate, runs the real functions
 * and reads the rows back. The main rules covered are the numbering of statements, which amount
 * holds once something was issued or paid, and how steps are taken back.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { db } from '../../data/database'
import type { SubAssignment } from '../../data/records/subAssignment'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../data/repository/testDatabase'
import { useMasterLists } from '../../data/state/masterLists'
import { editSettings, useSettings } from '../../data/state/settings'
import { draftStatement, issueStatement } from '../statements/issueStatement'
import { changeWorkStatus, markAsPaid, stepBack } from './changeProgress'

freshDatabaseForEachTest()

// Region and rate are fixed here because the expected VAT depends on them.
beforeEach(() => editSettings((now) => ({ ...now, region: 'CH', vatRate: 8.1 })))

afterEach(() => {
  // The second argument replaces the whole state instead of merging, so fields added by a test
  // don't leak into the next one.
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

async function delegate(id: string, fixedAmount = 425) {
  await estimateRepo.save({
    id,
    region: 'CH',
    status: 'Neu',
    estimatePayload: { documentType: 'arbeitsrapport', profileId: 'vffs-2025' },
  })
  // The assignment id is derived from the job id, which lets readRow and changeTerms find it by
  // the job id alone.
  await estimateRepo.saveSubAssignment({
    id: `of ${id}`,
    estimateId: id,
    subcontractorId: 7,
    subcontractorSnapshot: { companyName: 'Dellen Meier' },
    paymentModel: { type: 'fixed', fixedAmount },
    agreedAmount: fixedAmount,
    currency: 'CHF',
    workStatus: 'Zugewiesen',
    paymentStatus: 'Offen',
  })
}

/**
 * A missing row gives a stub, so a comparison fails on its fields instead of on undefined.
 */
const readRow = async (id: string): Promise<SubAssignment> =>
  (await db.sub_assignments.get(`of ${id}`)) ?? { id: '' }

/**
 * Leaves agreedAmount at its first value. The later totals of 500 therefore show that the payment
 * model decides, not the amount once agreed.
 */
const changeTerms = (id: string, fixedAmount: number) =>
  estimateRepo.changeSubAssignment(`of ${id}`, (row) => ({
    ...row,
    paymentModel: { type: 'fixed', fixedAmount },
  }))

test('a statement has the VAT of an invoice, and all that follows is stored with it', async () => {
  await delegate('a')
  const { statement } = await draftStatement('a')
  // 8.1 % of 425 is 34.425, expected here as 34.4; added to the net amount that makes 459.4.
  expect(statement).toMatchObject({
    statementNumber: 'SUB-001',
    totals: { netTotal: 425, vatAmount: 34.4, gross: 459.4 },
  })
  // A draft already carries the number SUB-001 but stores nothing; the row appears with
  // issueStatement.
  expect(await db.sub_billing_statements.count()).toBe(0)
  await issueStatement('a')
  const [stored] = await db.sub_billing_statements.toArray()
  expect(stored).toMatchObject({ statementNumber: 'SUB-001', totals: { netTotal: 425 } })
  expect(await readRow('a')).toMatchObject({
    paymentStatus: 'Abrechnung erstellt',
    subBillingStatementId: stored?.id,
  })
})

test('two statements at once get two numbers, above those of other devices', async () => {
  await estimateRepo.saveSubBillingStatement({ id: 'elsewhere', statementNumber: 'SUB-007' })
  await Promise.all([delegate('a'), delegate('b')])
  // Started together on purpose: if both read the highest number before either had stored its own,
  // both would get SUB-008.
  const issued = await Promise.all([issueStatement('a'), issueStatement('b')])
  expect(issued.map(({ statementNumber }) => statementNumber)).toEqual(['SUB-008', 'SUB-009'])
})

test('what goes out anew is stored under its number, and what went out is what is paid', async () => {
  await delegate('a')
  const first = await issueStatement('a')
  await changeTerms('a', 500)
  const second = await issueStatement('a')
  expect(second).toMatchObject({ id: first.id, statementNumber: 'SUB-001' })
  // The array holds a single row, so issuing again replaced the first statement instead of adding
  // another.
  expect(await db.sub_billing_statements.toArray()).toMatchObject([{ totals: { netTotal: 500 } }])

  await changeTerms('a', 600)
  await markAsPaid(await readRow('a'))
  // The terms say 600 by now, but the last statement issued said 500, and that is what gets paid.
  // Issuing once more after the payment keeps to 500.
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Bezahlt', paidAmount: 500 })
  expect((await issueStatement('a')).totals?.netTotal).toBe(500)
})

test('a statement after the payment names what was paid, and leaves it paid', async () => {
  await delegate('a')
  // Paid without a statement, so the amount comes from the draft, 425. The terms change afterwards
  // and must no longer reach the statement.
  await markAsPaid(await readRow('a'))
  await changeTerms('a', 600)
  expect((await issueStatement('a')).totals?.netTotal).toBe(425)
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Bezahlt', paidAmount: 425 })
})

test('the job follows the work, and what was marked by mistake is taken back step by step', async () => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  await delegate('a')
  await changeWorkStatus(await readRow('a'), 'Erledigt')
  // The job started as 'Neu', from which it may follow straight to 'Erledigt'.
  expect((await estimateRepo.get('a'))?.status).toBe('Erledigt')
  await issueStatement('a')
  await markAsPaid(await readRow('a'))
  await stepBack(await readRow('a'))
  expect(await readRow('a')).toMatchObject({ paymentStatus: 'Abrechnung erstellt' })
  // Checks that the field is gone, not merely empty.
  expect(await readRow('a')).not.toHaveProperty('paidAmount')
  await stepBack(await readRow('a'))
  // The second step reaches the work. Nothing was marked as sent for this assignment, so it ends
  // at 'Zugewiesen' and not at 'In Arbeit'.
  expect(await readRow('a')).toMatchObject({ workStatus: 'Zugewiesen' })
})

test('a subcontractor who is known not to owe VAT is owed none', async () => {
  await delegate('a')
  // The entry shares the company name with the assignment's snapshot but not the id, 1 against 7,
  // so the tax status is found by the name.
  useMasterLists.setState({
    auftraggeber: [{ id: 1, companyName: 'Dellen Meier', rateSnapshot: { mwstPflichtig: false } }],
  })
  expect((await draftStatement('a')).statement.totals).toMatchObject({ vatAmount: 0, gross: 425 })
})
