import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { db } from './database'
import { isCustomersMergeDone, markCustomersMergeDone } from './runOnceMarks'

afterEach(() => vi.restoreAllMocks())

test('what runs once is marked for good', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  expect(await isCustomersMergeDone()).toBe(false)
  await markCustomersMergeDone()
  expect(await isCustomersMergeDone()).toBe(true)
  expect((await db.appStorage.get('xqb_pdr_customers_merge_v1'))?.value).toBe('1')
})
