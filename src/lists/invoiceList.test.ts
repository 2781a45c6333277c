/*
 * Drives the invoice list through one long scenario on an in-memory IndexedDB. The steps depend on
 * each other: each starts from the rows and the store state that the step before has left, so none
 * can be moved or dropped alone.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { db } from '../storage/database'
import { loadInvoiceList, useInvoiceList } from './invoiceList'

afterEach(() => vi.restoreAllMocks())

const listIds = () => useInvoiceList.getState().invoices?.map(({ id }) => id)

test('the list reads what was written, and all again after a failure', async () => {
  const invoice = (id: string, day: number) => ({ id, updatedAt: `2026-01-${10 + day}` })
  // More than one page: half of them are never shown.
  const many = Array.from({ length: 501 }, (_, index) => invoice(`${1000 + index}`, 1))
  await db.invoices.bulkPut(many)
  // Takes a note of each change of the store. The single entry 501 proves that the first,
  // incomplete page was held back.
  const lengths: (number | undefined)[] = []
  const stop = useInvoiceList.subscribe(({ invoices }) => lengths.push(invoices?.length))
  await loadInvoiceList()
  stop()
  expect(lengths).toEqual([501])

  // Two rows stay, yet all 501 ids are reported as written: so many are read as a whole and not
  // one by one. Both have the same date, and the higher id comes first.
  await db.invoices.bulkDelete(many.slice(2).map(({ id }) => id))
  const readOne = vi.spyOn(db.invoices, 'get')
  await loadInvoiceList(new Set(many.map(({ id }) => id)))
  // The window would stand still for seconds after a restore.
  expect(readOne).not.toHaveBeenCalled()
  expect(listIds()).toEqual(['1001', '1000'])

  // Two ids are few enough to be read singly. Their new dates, 13 and 12 January, put them before
  // 1001, which stands at 11 January.
  await db.invoices.bulkPut([invoice('1000', 3), { ...invoice('new', 2), jobIds: ['job'] }])
  const readAll = vi.spyOn(db.invoices, 'orderBy')
  await loadInvoiceList(new Set(['1000', 'new']))
  expect(readAll).not.toHaveBeenCalled()
  expect(listIds()).toEqual(['1000', 'new', '1001'])
  expect(useInvoiceList.getState().billedJobIds).toEqual(new Set(['job']))

  await db.invoices.delete('1001')
  vi.spyOn(console, 'error').mockReturnValue()
  // Fails once only. The deleted row can leave the list with the next call, which names no ids and
  // so reads everything.
  vi.spyOn(db.invoices, 'get').mockImplementationOnce(() => {
    throw new Error('busy')
  })
  await loadInvoiceList(new Set(['1001']))
  expect(useInvoiceList.getState().hasFailed).toBe(true)
  await loadInvoiceList()
  expect(useInvoiceList.getState().hasFailed).toBe(false)
  expect(listIds()).toEqual(['1000', 'new'])
})
