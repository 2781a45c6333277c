/*
 * Runs putSeedAway against a simulated IndexedDB, which has to be imported before the database
 * module.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../../storage/database'
import { editMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { putSeedAway } from './putSeedAway'

/**
 * Names of the insurers that aren't archived, in stored order.
 */
const live = () =>
  useMasterLists
    .getState()
    .insuranceCompanies.filter(({ archivedAt }) => !archivedAt)
    .map(({ companyName }) => companyName)

test('a new business elsewhere loses the Swiss insurers that nobody changed or used', async () => {
  editMasterList('insuranceCompanies', () => [
    { id: 1, companyName: 'Untouched', _seed: true },
    { id: 2, companyName: 'Used', _seed: true },
    { id: 3, companyName: 'Restored', _seed: true, updatedAt: 1 },
    { id: 4, companyName: 'Own' },
  ])
  await db.estimates.put({ id: 'job', insurance: 'Used' })
  // One invoice is enough: the first call leaves all four.
  await db.invoices.put({ id: 'invoice' })
  await putSeedAway()
  expect(live()).toHaveLength(4)
  await db.invoices.clear()
  await putSeedAway()
  // Used is named by a job, Restored has a change time and Own isn't from the seed, so only
  // Untouched goes.
  expect(live()).toEqual(['Used', 'Restored', 'Own'])
})
