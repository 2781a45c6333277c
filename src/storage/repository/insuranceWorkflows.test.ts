/*
 * Tests the insurance case of a job through estimateRepo, on an in-memory IndexedDB: how it is
 * begun, billed together with its documents, chosen among several and listed with its state. Rows
 * are put straight into the tables where a test needs a state that other devices would have left.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import type { InsuranceWorkflow } from '../../records/types/insuranceWorkflow'
import { db } from '../database'
import { estimateRepo } from './estimateRepo'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

test('two windows that begin the case of a job have one, with the choices of both', async () => {
  await db.estimates.put({ id: 'job' })
  const choose = (choice: Partial<InsuranceWorkflow>) =>
    estimateRepo.changeInsuranceCase('job', (row) => ({ ...row, ...choice }))
  // Both transactions write to the same tables, so the second waits, then finds the case that the
  // first began and adds to it.
  await Promise.all([choose({ vatMode: 'private' }), choose({ kopieRapport: true })])
  expect(await db.insurance_workflows.toArray()).toMatchObject([
    { estimateId: 'job', region: 'CH', vatMode: 'private', kopieRapport: true },
  ])
  // Without a stored job no case is begun, so the count stays at 1.
  expect(await estimateRepo.changeInsuranceCase('gone', (row) => row)).toBeUndefined()
  expect(await db.insurance_workflows.count()).toBe(1)
})

test('bills and case are stored together, or neither', async () => {
  await db.estimates.put({ id: 'job' })
  const bill = (id: string) => ({
    added: { invoices: [{ id }] },
    changed: {
      cases: [
        { id: 'job', change: (row: InsuranceWorkflow) => ({ ...row, insuranceInvoiceId: id }) },
      ],
    },
    removed: {},
  })
  // No receipt has this id, and a change to a missing row throws for every kind but jobs.
  const failing = { id: 'gone', change: <Row>(row: Row) => row }
  const broken = bill('a')
  const changed = { ...broken.changed, receipts: [failing] }
  await expect(estimateRepo.changeBillingRows({ ...broken, changed })).rejects.toThrow('gone')
  // Invoices are written before receipts, so invoice a was already put and is rolled back; the
  // cases come later and were never reached.
  expect([await db.invoices.count(), await db.insurance_workflows.count()]).toEqual([0, 0])

  await estimateRepo.changeBillingRows(bill('b'))
  expect(await estimateRepo.readInsuranceCase('job')).toHaveProperty('insuranceInvoiceId', 'b')
  // Cases are removed by the id of their job, not by their own.
  await estimateRepo.changeBillingRows({ added: {}, changed: {}, removed: { cases: ['job'] } })
  expect(await estimateRepo.readInsuranceCase('job')).toBeUndefined()
})

test('of two cases that two devices have begun, the one whose bill the job names counts', async () => {
  await db.insurance_workflows.bulkPut([
    { id: '1', estimateId: 'job', insuranceInvoiceId: 'a' },
    { id: '2', estimateId: 'job', insuranceInvoiceId: 'b' },
  ])
  const readId = async () => (await estimateRepo.readInsuranceCase('job'))?.id
  await db.estimates.put({ id: 'job', invoiceId: 'b' })
  expect(await readId()).toBe('2')
  await estimateRepo.changeInsuranceCase('job', (row) => ({ ...row, kopieRapport: true }))
  expect(await db.insurance_workflows.get('2')).toHaveProperty('kopieRapport', true)
  // The job now names no bill, so neither case matches and the lower id counts.
  await db.estimates.put({ id: 'job' })
  expect(await readId()).toBe('1')
})

test('the list knows which cases are billed, also after a cancellation', async () => {
  // The billed case 2 lies between 0 and 5, so neither the first nor the last by id would give the
  // right state.
  await db.insurance_workflows.bulkPut([
    { id: '1', estimateId: 'new' },
    { id: '2', estimateId: 'billed', insuranceInvoiceId: 'a', customerInvoiceId: 'b' },
    { id: '3', estimateId: 'free', insuranceInvoiceId: 'c' },
    { id: '4', estimateId: 'never came', insuranceInvoiceId: 'd' },
    { id: '5', estimateId: 'billed' },
    { id: '0', estimateId: 'billed' },
  ])
  // Bills b and d are not stored. Case 2 is complete all the same, since one live bill is enough.
  await db.invoices.bulkPut([
    { id: 'a', jobIds: ['billed'] },
    { id: 'c', jobIds: ['free'], invoiceStatus: 'Storniert' },
  ])
  const statesAfter = async (id: string) =>
    Object.fromEntries(await estimateRepo.listCaseStates(new Set([id])))
  expect(await statesAfter('a')).toEqual({ billed: 'complete' })
  expect(await statesAfter('c')).toEqual({ free: 'active' })
  // A missing invoice can't tell its job, so all cases are read again.
  expect(await statesAfter('deleted')).toMatchObject({ billed: 'complete', free: 'active' })
  expect(Object.fromEntries(await estimateRepo.listCaseStates())).toEqual({
    new: 'active',
    billed: 'complete',
    free: 'active',
    'never came': 'active',
  })
})
