/*
 * Checks what a handed-over customer and a later change of terms leave in the address book. The
 * same delegation is imported twice and then followed by new terms from the same sender. One
 * pending delegation with its first terms must remain, while the principal himself carries the new
 * ones.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { percentagePaymentModel } from '../../records/subPayment/agreedPercent'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { importDelegation, importTerms } from './importDelegation'

freshDatabaseForEachTest()
beforeEach(() => vi.stubGlobal('window', { scrollTo: () => undefined }))
afterEach(() => {
  vi.unstubAllGlobals()
  // The second argument replaces the whole state instead of merging, so no principal or customer
  // reaches the next test.
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

/**
 * The sender is the same in each file, so that the imports meet one principal.
 */
const fileOf = (manifest: Partial<PartnerManifest>): PartnerFile => ({
  kind: 'delegation',
  manifest: {
    formatVersion: 1,
    sender: { company: 'Beulen AG', senderId: 'p', appVersion: '4.26.63' },
    job: {},
    ...manifest,
  },
  photos: [],
  photoCount: 0,
  hasAllPhotos: true,
  hasWorkOrderPdf: false,
})

const lists = () => useMasterLists.getState()

test('a customer who is handed over waits for his report once, and new terms leave that alone', async () => {
  const delegation = fileOf({
    delegationId: 'd',
    delegationCustomer: { customerType: 'private', firstName: 'Anna', surname: 'Weiss' },
    assignment: {
      paymentModel: percentagePaymentModel(80),
      paymentTermsDays: 0,
      notes: 'Hof 3',
      permissions: { canCreateRapports: true },
      assignedRapportPrefix: 'SUB-KLM-',
    },
  })
  await importDelegation(delegation)
  await importDelegation(delegation)
  // The principal moves from 80 to 60 percent, yet the waiting delegation must stay at 80. His
  // permissions and prefix must also survive, though this file gives neither.
  const terms = { assignment: { paymentModel: percentagePaymentModel(60) } }
  await importTerms(fileOf({ ...terms, isTermsUpdate: true }))
  expect(lists().auftraggeber).toMatchObject([
    {
      companyName: 'Beulen AG',
      lastPaymentModel: { percentage: 60 },
      permissions: { canCreateRapports: true },
      actualRapportPrefix: 'SUB-KLM-',
      pendingDelegations: [
        {
          delegationId: 'd',
          customerName: 'Anna Weiss',
          notes: 'Hof 3',
          paymentTermsDays: 0,
          paymentModel: { percentage: 80 },
        },
      ],
    },
  ])
  expect(lists().auftraggeber[0]?.pendingDelegations).toHaveLength(1)
  expect(lists().auftraggeberCustomers).toMatchObject([{ surname: 'Weiss' }])
  // A delegation brings a customer, not a report, so the job list stays empty.
  expect(await estimateRepo.list()).toEqual([])
})
