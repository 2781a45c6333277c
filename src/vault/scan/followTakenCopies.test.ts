/*
 * Takes over a job and then the invoice that names it without the follow-up step, and checks that
 * followLeftCopies makes up for it.
 */
import { expect, test } from 'vitest'
import { db } from '../../storage/database'
import { type RecordCopy, takeOverCopy } from '../../storage/repository/takeOverCopy'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { listUnfollowed } from '../../storage/repository/unfollowedCopies'
import { followLeftCopies } from './followTakenCopies'

freshDatabaseForEachTest()

test('a job is billed by the invoice that came, also when the application ended right after it', async () => {
  await takeOverCopy('estimates', 'job', { id: 'job', version: 1 }, [])
  const bill = { id: 'bill', version: 1, invoiceNumber: 'RE-1', jobIds: ['job'] }
  await takeOverCopy('invoices', 'bill', bill as RecordCopy, [])
  // Taking over a copy sets no links by itself: without this check, the link found below could
  // have been there before followLeftCopies ran.
  expect(await db.estimates.get('job')).not.toHaveProperty('invoiceId')
  await followLeftCopies([])
  expect(await db.estimates.get('job')).toHaveProperty('invoiceId', 'bill')
  expect(await listUnfollowed()).toEqual([])
})
