/*
 * Tests how a customer from a job file enters the list of a principal: a known one is refreshed or
 * brought back from the archive, an unknown one is added, and one without a name is ignored. The
 * last part checks how a job finds its customer again in that list.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import {
  auftraggeberCustomerToSnapshot,
  findAuftraggeberCustomerForJob,
} from '../../records/contacts/auftraggeberCustomers'
import { db } from '../database'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { useMasterLists } from '../stores/masterLists'
import {
  snapshotToAuftraggeberCustomer,
  upsertAuftraggeberCustomer,
} from './upsertAuftraggeberCustomer'

freshDatabaseForEachTest()

const listCustomers = () => useMasterLists.getState().auftraggeberCustomers

test('a file refreshes the customer of its principal, and never what was decided here for him', async () => {
  // Archived, with a rate and report choices set here, so that one refresh shows what is kept,
  // what is replaced and what is cleared.
  const stored = {
    ...{ id: 5, auftraggeberId: 4, company: 'Müller AG', email: 'a@b.ch', hourlyRate: 150 },
    ...{ attachRapportKunde: true, subAttachOverride: { versicherung: true }, archivedAt: 3 },
  }
  useMasterLists.setState({ auftraggeberCustomers: [stored] })
  // The blank e-mail must not wipe out the stored one, and `attachRapportKunde: false` must not
  // get through, since a snapshot has no say about reports.
  const file = snapshotToAuftraggeberCustomer({
    ...{ company: 'Mueller AG', email: ' ', mobile: '079', attachRapportKunde: false },
    deliveryAddress: { street: 'Seestrasse 1', city: 'Zürich', state: 'ZH' },
  })
  upsertAuftraggeberCustomer(4, file, 'snapshot')
  const [row, ...others] = listCustomers()
  expect(others).toEqual([])
  expect(row).toMatchObject({
    ...{ id: 5, company: 'Mueller AG', email: 'a@b.ch', phone: '079', city: 'Zürich' },
    ...{ attachRapportKunde: true, subAttachOverride: { versicherung: true } },
  })
  expect(auftraggeberCustomerToSnapshot(row ?? {}).deliveryAddress).toMatchObject({ state: 'ZH' })
  // Unlike the contact data, rates follow the file even when it has none: the 150 goes.
  expect(row?.hourlyRate).toBeUndefined()
  expect(row?.archivedAt).toBeUndefined()
  // The log entry is written without being awaited, so the test has to poll for it.
  await expect
    .poll(() => db.activity_logs.toArray())
    .toMatchObject([{ eventName: 'auftraggeber_customer.revived', entityId: '5' }])
})

test('customers of other principals and customers without a name are left alone', () => {
  useMasterLists.setState({ auftraggeberCustomers: [{ id: 5, auftraggeberId: 4, company: 'A' }] })
  expect(upsertAuftraggeberCustomer(4, { company: ' ' }, 'snapshot')).toBeUndefined()
  // Same name, but another principal: a second row is added instead of row 5 being changed.
  const added = upsertAuftraggeberCustomer(8, { company: 'A' }, 'snapshot')
  expect(listCustomers()).toMatchObject([{ id: 5 }, { id: added?.id, auftraggeberId: 8 }])
  const find = (snapshot: object) =>
    findAuftraggeberCustomerForJob(listCustomers(), {
      ...{ id: 'job', subJobOrigin: { auftraggeberId: 8 }, customerSnapshot: snapshot },
    })?.id
  // A known id is enough, even though row 5 belongs to principal 4 and the job to principal 8.
  expect(find({ auftraggeberCustomerId: 5, company: 'A' })).toBe(5)
  // Id 77 is in no row, so the name decides within principal 8, regardless of case.
  expect(find({ auftraggeberCustomerId: 77, company: 'a' })).toBe(added?.id)
  expect(find({ company: 'B' })).toBeUndefined()
})
