/*
 * Runs the history readers against an in-memory IndexedDB, writing jobs, invoices and log entries
 * through the repository and the audit service and reading them back. The cases cover which
 * documents count as related, how a flood of system failures is kept apart from the story, and
 * that a failed read rejects.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import type { InvoiceRecord } from '../records/types/invoice'
import { buildSystemActor, buildUserActor } from '../storage/audit/auditActors'
import { auditService } from '../storage/audit/auditService'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { foldRepeatedSystemEvents } from './activityEntries'
import { collectRelatedEntities } from './collectRelatedEntities'
import { readDocumentHistory } from './useHistory'

freshDatabaseForEachTest()

async function storeInvoice(invoice: InvoiceRecord) {
  // Each job is saved with a link back to the invoice, so relations can be followed from either
  // side. An invoice without `jobIds`, such as the credit note, stores no job.
  for (const id of invoice.jobIds ?? []) await estimateRepo.save({ id, invoiceId: invoice.id })
  await estimateRepo.saveInvoice(invoice)
}

test('a job leads to its invoice and the credit note, an invoice to all its jobs too', async () => {
  await storeInvoice({ id: 're', jobIds: ['a', 'b', 'c'], creditedByInvoiceId: 'gs' })
  await storeInvoice({ id: 'gs', creditNoteForInvoiceId: 're' })
  // From job b the path leads to re and on to gs, but not back down to a and c.
  const ofJob = await collectRelatedEntities('estimate', 'b')
  expect([...ofJob.estimateIds, ...ofJob.invoiceIds]).toEqual(['b', 're', 'gs'])
  const ofInvoice = await collectRelatedEntities('invoice', 're')
  expect([...ofInvoice.estimateIds, ...ofInvoice.invoiceIds]).toEqual(['a', 'b', 'c', 're', 'gs'])
})

test('twelve documents are enough', async () => {
  const jobIds = Array.from({ length: 20 }, (_, index) => `${index}`)
  await storeInvoice({ id: 're', jobIds })
  // The limit counts the invoice itself: 20 jobs are linked, but 1 invoice and 11 jobs make
  // twelve.
  expect((await collectRelatedEntities('invoice', 're')).estimateIds.size).toBe(11)
})

const log = (eventName: string, actor = buildUserActor(''), summary = eventName) =>
  auditService.logActivity({
    ...actor,
    entityType: 'estimate',
    entityId: 'a',
    eventCategory: 'document',
    eventName,
    region: 'CH',
    severity: 'info',
    summary,
  })

test('a hundred failures of the work folder hide nothing of the story', async () => {
  await estimateRepo.save({ id: 'a' })
  const names = ['document.created', 'document.signed', 'document.invoiced', 'payment.received']
  for (const name of names) await log(name)
  for (let attempt = 1; attempt <= 100; attempt += 1) {
    await log('vault.mirror_failed', buildSystemActor(), `Nicht erreichbar (Versuch ${attempt}).`)
  }
  const target = { id: 'a', entityType: 'estimate' } as const
  // 4 document events and 100 failures make 104 entries. The newest 101 hold all the failures and
  // `payment.received`; three older ones remain.
  const { story, logs, hasMoreLogs } = await readDocumentHistory(target, 101)
  // The story runs newest first and is not cut by the log limit.
  expect(story.map((event) => event.eventName)).toEqual(names.toReversed())
  expect(hasMoreLogs).toBe(true)
  expect(foldRepeatedSystemEvents(logs)).toMatchObject([
    { count: 100, oldestTimestamp: logs[99]?.timestamp },
    { count: 1, entry: { eventName: 'payment.received' } },
  ])
  // A limit that exactly equals the number of entries leaves nothing more to load.
  expect((await readDocumentHistory(target, 104)).hasMoreLogs).toBe(false)
})

test('the same failures told by a user stay apart', async () => {
  // Only the actor differs from the failures above, so folding depends on the system actor.
  const told = [await log('vault.mirror_failed'), await log('vault.mirror_failed')]
  expect(foldRepeatedSystemEvents(told)).toHaveLength(2)
})

test('a history that cannot be read is not an empty one', async () => {
  // One unreadable table is enough to fail the whole read.
  vi.spyOn(db.email_logs, 'where').mockImplementation(() => {
    throw new Error('unreadable')
  })
  await expect(readDocumentHistory({ id: 'a', entityType: 'estimate' }, 9)).rejects.toThrow()
})
