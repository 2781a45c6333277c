/*
 * Runs support scripts against an in-memory IndexedDB and checks what they find, change and
 * report. The table of cases sends each operation through the preview and the run and compares
 * both with the records afterwards. The tests after it cover what spans several runs or
 * operations: repeating a script, resuming after a failure, giving a number back and reading only.
 * Most of them start from the records of fill, whose ids and numbers overlap on purpose.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { listAuditOutbox } from '../../storage/repository/auditOutbox'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import type { SupportOperation, SupportScript } from '../scripts/supportScript'
import { previewSupportScript } from './previewSupportScript'
import { runSupportScript } from './runSupportScript'

// The next number is one above RE-042, the highest that the fixtures use, so deleting that invoice
// can lower the counter.
freshBillingForEachTest({ region: 'CH', invoiceNextNumber: 43, invoiceNextNumberStr: '043' })

/**
 * The scriptId is the same for every script built here. It is what a repeated run is recognised
 * by, so a test that runs a script twice has to mean the same one.
 */
const script = (...operations: SupportOperation[]): SupportScript => ({
  schemaVersion: 1,
  scriptId: 'mend-1',
  issuedAt: '',
  issuedBy: '',
  description: '',
  signature: 'checked before',
  operations,
})

/**
 * The number follows from the id, so job 3 has AR-3 unless fields says otherwise.
 */
const job = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  reportNumber: `AR-${id}`,
  updatedAt: '2026-01-01',
  ...fields,
})

/**
 * The invoices share RE-042 by default, and the id gives the day of updatedAt. Invoice 2 is thus
 * the one changed last, which a search by number has to pick.
 */
const invoice = (id: string, fields: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id,
  invoiceNumber: 'RE-042',
  invoiceStatus: 'Rechnung erstellt',
  updatedAt: `2026-01-0${id}`,
  ...fields,
})

async function fill() {
  // Job 2 has AR-1 among its entries alone, so a search for AR-1 has to find jobs 1 and 2. Job 1
  // keeps the status to return to once its invoice is gone.
  await db.estimates.bulkAdd([
    job('1', { invoiceId: '2', status: 'Erledigt', statusBeforeInvoiced: 'In Arbeit' }),
    job('2', { reportNumber: '', estimatePayload: { reportNumber: 'AR-1' } }),
    job('3', { subcontractorAssignmentId: 'a' }),
  ])
  await db.invoices.bulkAdd([invoice('1'), invoice('2', { jobIds: ['1'] })])
  // Assignments a and b belong to AR-3 through job 3, c only through its work order, as its job
  // does not exist. Cancelling by AR-3 therefore affects 2 because c is cancelled already, and
  // deleting by AR-3 affects 3.
  await db.sub_assignments.bulkAdd([
    { id: 'a', estimateId: '3', workStatus: 'In Arbeit' },
    { id: 'b', estimateId: '3', workStatus: 'Zugewiesen' },
    { id: 'c', estimateId: 'gone', workStatus: 'Storniert', workOrderNumber: 'AR-3' },
  ])
  await db.insurance_workflows.add({ id: 'case', estimateId: '1' } as never)
  await db.photos.add({ id: 'photo', estimateId: '1' })
}

/**
 * Joins the primary keys in their order, so '34' means that records 3 and 4 are left and '' that
 * the table is empty.
 */
const ids = async (table: 'estimates' | 'invoices' | 'sub_assignments') =>
  (await db[table].toCollection().primaryKeys()).join('')

// Each case gives the operation, the target shown, the number of records affected, a reading made
// after the run and what that reading has to return.
test.each<[SupportOperation, string, number, () => Promise<unknown>, unknown]>([
  [
    { op: 'cancelSubAssignment', assignmentId: 'a' },
    'a',
    1,
    async () => (await db.sub_assignments.get('a'))?.workStatus,
    'Storniert',
  ],
  [
    { op: 'cancelSubAssignment', assignmentId: '', reportNumber: 'AR-3' },
    'AR-3',
    2,
    () => db.sub_assignments.where('workStatus').equals('Storniert').count(),
    3,
  ],
  [
    { op: 'deleteSubAssignmentById', assignmentId: 'a' },
    'a',
    1,
    async () => (await db.estimates.get('3'))?.subcontractorAssignmentId,
    'b',
  ],
  [
    { op: 'deleteSubAssignmentByReportNumber', reportNumber: 'AR-3' },
    'AR-3',
    3,
    () => ids('sub_assignments'),
    '',
  ],
  [{ op: 'deleteEstimateById', estimateId: '3' }, 'AR-3', 1, () => ids('sub_assignments'), 'c'],
  [
    { op: 'deleteEstimateByReportNumber', reportNumber: 'AR-1' },
    'AR-1',
    2,
    async () => [
      await ids('estimates'),
      await db.photos.count(),
      await db.insurance_workflows.count(),
    ],
    ['3', 0, 1],
  ],
  [{ op: 'deleteInvoiceById', invoiceId: '1' }, 'RE-042', 1, () => ids('invoices'), '2'],
  [
    { op: 'deleteInvoiceByNumber', invoiceNumber: 'RE-042' },
    'RE-042',
    1,
    async () => [await ids('invoices'), (await db.estimates.get('1'))?.status],
    ['1', 'In Arbeit'],
  ],
  [
    { op: 'clearJobInvoiceLink', jobIds: ['1', '2', 'gone'] },
    '3',
    1,
    async () => (await db.estimates.get('1'))?.invoiceId,
    undefined,
  ],
  [
    { op: 'setInvoiceNextNumber', value: 7 },
    '007',
    1,
    async () => useSettings.getState().invoiceNextNumberStr,
    '007',
  ],
])('%j', async (operation, target, count, readAfterwards, expected) => {
  await fill()
  // The preview has to come before the run, since afterwards there would be nothing left to count.
  const [preview] = await previewSupportScript(script(operation))
  expect(preview).toMatchObject({ opIndex: 0, op: operation.op, target, willAffect: count })
  const { results } = await runSupportScript(script(operation))
  // The run has to name the same target and the same count that the preview promised.
  expect(results).toEqual([
    { opIndex: 0, op: operation.op, status: 'applied', affectedCount: count, detail: target },
  ])
  expect(await readAfterwards()).toEqual(expected)
})

test('a script that has run changes nothing more, and tells so', async () => {
  await fill()
  const mending = script({ op: 'deleteInvoiceByNumber', invoiceNumber: 'RE-042' })
  await runSupportScript(mending)
  // Taken after the first run, so the last check shows that the repetition logs nothing of its
  // own.
  const told = vi.mocked(auditService.logActivity).mock.calls.length
  const again = await runSupportScript(mending)
  expect(again).toMatchObject({ alreadyApplied: true, results: [{ status: 'noop' }] })
  // Invoice 1 has the number RE-042 too. A second search by number would find it, so its survival
  // shows that the repeated script did not look again.
  expect(await ids('invoices')).toBe('1')
  expect(auditService.logActivity).toHaveBeenCalledTimes(told)
})

test('after a failure only what was not done yet is done', async () => {
  await fill()
  // Only the first removal fails; later calls reach the real method.
  const remove = vi.spyOn(estimateRepo, 'remove').mockRejectedValueOnce(new Error('disk full'))
  const mending = script(
    { op: 'deleteInvoiceByNumber', invoiceNumber: 'RE-042' },
    { op: 'deleteEstimateByReportNumber', reportNumber: 'AR-1' },
    { op: 'setInvoiceNextNumber', value: 7 },
  )
  const first = await runSupportScript(mending)
  // The failed operation does not stop the one after it.
  expect(first.results.map(({ status }) => status)).toEqual(['applied', 'error', 'applied'])
  expect(first.results[1]?.detail).toBe('disk full')

  // By now somebody has given the number to another customer.
  await db.estimates.add(job('4', { reportNumber: 'AR-1' }))
  // A value other than the 7 of the script, so a repeated setInvoiceNextNumber would show.
  useSettings.setState({ invoiceNextNumber: 9 })
  const second = await runSupportScript(mending)
  // What was applied the first time is now noop, and only the failed deletion is made up for.
  expect(second.results.map(({ status }) => status)).toEqual(['noop', 'applied', 'noop'])
  // Job 4 got AR-1 after the first run and stays, because the operation keeps to jobs 1 and 2 that
  // it aimed at then. Job 3 was never meant.
  expect([await ids('invoices'), await ids('estimates')]).toEqual(['1', '34'])
  expect(useSettings.getState().invoiceNextNumber).toBe(9)
  // One call failed, and one succeeded for each of the jobs 1 and 2.
  expect(remove).toHaveBeenCalledTimes(3)
  // The second run had no error left, so the script now counts as applied.
  expect((await runSupportScript(mending)).alreadyApplied).toBe(true)
})

test('the number of a deleted invoice is free again only when nobody has seen it', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  const sent = invoice('1', { invoiceNumber: 'RE-041', emailSentAt: '2026-01-02' })
  // RE-041 was sent by e-mail and RE-042 was not; the two differ in nothing else that decides
  // about reuse.
  await db.invoices.bulkAdd([sent, invoice('2')])
  await runSupportScript(
    script(
      { op: 'deleteInvoiceById', invoiceId: '2' },
      { op: 'deleteInvoiceById', invoiceId: '1' },
    ),
  )
  // Starting from 043, deleting RE-042 brings the counter back to 042. Deleting RE-041 leaves it
  // there, although that number is by then the highest one.
  expect(useSettings.getState().invoiceNextNumberStr).toBe('042')
  const rows = await listAuditOutbox(10)
  const markers = rows.flatMap((row) => (row.kind === 'tombstone' ? row.event : []))
  // The markers tell the same in the order of the deletions.
  expect(markers.map(({ label, reusable }) => [label, reusable])).toEqual([
    ['RE-042', true],
    ['RE-041', false],
  ])
})

test('a script that only reads runs as often as support wants', async () => {
  await fill()
  // One field that has to appear in the report and one that must not.
  useSettings.setState({ smtpPass: 'secret', company: 'Dellenwerk' })
  const reading = script({
    op: 'collectReport',
    sections: ['settingsSnapshot', 'toString', 'documentList', 'invoiceCounters'],
  })
  await runSupportScript(reading)
  const { alreadyApplied, results } = await runSupportScript(reading)
  // Takes the long text out of the result, so the rest can be compared by itself. The default
  // stands in for an empty list.
  const [{ reportText = '', ...result } = { reportText: '' }] = results
  expect(alreadyApplied).toBe(false)
  // detail names the collected sections alone, without toString.
  expect(result).toMatchObject({
    status: 'noop',
    detail: 'settingsSnapshot,documentList,invoiceCounters',
  })
  expect(reportText).toContain('"company": "Dellenwerk"')
  expect(reportText).toContain('    • RE-042 · invoice · Rechnung erstellt · "-"')
  expect(reportText).toContain('  Lokal:  nextNumber=43 str="043" counter=-')
  expect(reportText).toContain('  (kein _index/counters.json gelesen)')
  // The pattern ends with $, so the skipped names have to close the whole text, although toString
  // was asked for second.
  expect(reportText).toMatch(/unbekannte Abschnitte\)\n {2}toString$/)
  expect(reportText).not.toContain('secret')
  // Neither of the two runs may leave an entry in the log.
  expect(auditService.logActivity).not.toHaveBeenCalled()
})
