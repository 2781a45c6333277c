/*
 * Checks how a job turns into a report for a principal, with its number, rates, terms, delegation
 * and region, using the stores themselves and an in-memory IndexedDB. A test puts a principal in
 * place with know, begins a job, chooses him and then compares the open job with what save reads
 * back. The fake database is imported first so that it exists before any storage module loads. The
 * stores outlive a test, so they are reset after each one.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import * as confirm from '../../dialogs/confirm'
import { onSelectCustomer } from '../../editor/customer/changeCustomer'
import { duplicateJob } from '../../jobs/duplicateJob'
import { getJobSettings } from '../../jobs/jobSettings'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { startNewJob } from '../../jobs/startNewJob'
import { useJobList } from '../../lists/loadEstimatesList'
import { percentagePaymentModel } from '../../records/subPayment/agreedPercent'
import type { AuftraggeberRecord, RateSnapshot } from '../../records/types/auftraggeber'
import type { CustomerRecord } from '../../records/types/customer'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { reportDelegation } from './reportDelegation'
import { selectJobAuftraggeber } from './selectJobAuftraggeber'

freshDatabaseForEachTest()
beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  // The own rate of 100 differs from the principal's 190, so a result shows whose rates were used.
  useSettings.setState({ region: 'CH', company: 'Dellen GmbH', hourlyRate: 100 })
})
afterEach(() => {
  vi.restoreAllMocks()
  // Passing true replaces the whole state instead of merging, so keys added by a test do not
  // survive.
  useOpenJob.setState(useOpenJob.getInitialState(), true)
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useJobList.setState(useJobList.getInitialState(), true)
})

const RATES: RateSnapshot = {
  region: 'CH',
  currency: 'CHF',
  vatRate: 8.1,
  hourlyRate: 190,
  pricingUnitVersion: 2,
}

/**
 * A counter of 41 makes 042 the next number. The 70 percent of lastPaymentModel is what applies
 * when no delegation sets the terms.
 */
const PRINCIPAL: AuftraggeberRecord = {
  id: 7,
  companyName: 'Beulen AG',
  rateSnapshot: RATES,
  actualRapportPrefix: 'SUB-KLM-',
  subRapportCounter: 41,
  lastPaymentModel: percentagePaymentModel(70),
}

/**
 * Overrides are laid over PRINCIPAL, so an empty object gives him unchanged. The list is replaced,
 * not added to.
 */
const know = (principal: AuftraggeberRecord, customers: CustomerRecord[] = []) =>
  useMasterLists.setState({ auftraggeber: [{ ...PRINCIPAL, ...principal }], customers })

/**
 * Read from the store on each call, since a record fetched earlier would not show later changes.
 */
const principal = () => useMasterLists.getState().auftraggeber[0]
const entries = () => useOpenJob.getState().currentEstimate
const share = () => entries().subJobOrigin?.assignmentTerms?.paymentModel?.percentage

/**
 * Returns the record as read back from the repository, so that the tests see what was really
 * stored.
 */
async function save() {
  const id = await saveCurrentEstimate({ suppressNavigation: true })
  return estimateRepo.get(id ?? '')
}

test('nothing is given out for a principal before the first save, and his number and rates count then', async () => {
  know({})
  startNewJob('HAGEL')
  // Kept by reference: taking the choice back must restore this very object, not just an equal
  // one.
  const untouched = entries()
  await selectJobAuftraggeber(7)
  expect(entries()).toMatchObject({
    documentType: 'sub_arbeitsrapport',
    reportNumber: 'SUB-KLM-042',
  })
  expect(getJobSettings().hourlyRate).toBe(190)
  // The number shown is a preview, so the counter stays at 41 until the report is saved.
  expect(principal()?.subRapportCounter).toBe(41)

  await selectJobAuftraggeber(undefined)
  expect(entries()).toBe(untouched)

  // Another job now holds 042, both in the database and in the list, so the next choice has to
  // move on to 043.
  const other = { id: 'other', reportNumber: 'SUB-KLM-042' }
  await estimateRepo.save(other)
  useJobList.setState({ jobs: [other] })
  await selectJobAuftraggeber(7)
  expect(entries().reportNumber).toBe('SUB-KLM-043')
  expect(await save()).toMatchObject({
    reportNumber: 'SUB-KLM-043',
    status: 'Neu',
    subJobOrigin: { originalReportNumber: 'SUB-KLM-043', auftraggeberId: 7 },
    estimatePayload: { hourlyRateUsed: 190 },
  })
  // The counter follows the number really given, 43, and does not simply go from 41 to 42.
  expect(principal()?.subRapportCounter).toBe(43)
})

test('a principal without a series gets one with his first report', async () => {
  know({ actualRapportPrefix: '', subRapportCounter: 0 })
  startNewJob('PARKSCHADEN')
  // Choosing the principal is expected to set SMART back to FLAT.
  changeEstimate((job) => ({ ...job, parkPricingMode: 'SMART' }))
  await selectJobAuftraggeber(7)
  expect(entries()).toMatchObject({ reportNumber: '', parkPricingMode: 'FLAT' })
  // The letters are drawn, so only the pattern can be checked; the counter of 0 makes the first
  // number 001.
  expect((await save())?.reportNumber).toMatch(/^SUB-[A-Z]{3}-001$/)
  expect(principal()?.actualRapportPrefix).toMatch(/^SUB-[A-Z]{3}-$/)
})

const CUSTOMERS: CustomerRecord[] = [
  { id: 'm', customerType: 'company', company: 'Müller & Co.' },
  { id: 'w', customerType: 'private', firstName: 'Anna', surname: 'Weiss' },
  { id: 'x', customerType: 'company', company: 'Niemand AG' },
]

test('a report is paid by the delegation of its own customer, and uses up no other one', async () => {
  // The names differ from the customer records on purpose: "Mueller Co" has to match "Müller &
  // Co.". The payment term of 0 days checks that a zero is not taken for a missing value.
  const pendingDelegations = [
    { delegationId: 'anna', customerName: 'Anna Weiss', paymentModel: percentagePaymentModel(50) },
    { delegationId: 'mueller', customerName: 'Mueller Co', notes: 'Hof 3', paymentTermsDays: 0 },
  ]
  know({ pendingDelegations }, CUSTOMERS)
  startNewJob('HAGEL')
  await selectJobAuftraggeber(7)
  // No customer is chosen yet, so the first open delegation applies with its 50 percent.
  expect(share()).toBe(50)
  expect(entries().notiz).toBe('Kunde: Anna Weiss')

  onSelectCustomer('x')
  // This customer matches no delegation, so the share goes back to the principal's 70 percent and
  // the note is cleared.
  expect(share()).toBe(70)
  expect(entries()).toMatchObject({ notiz: '' })
  expect(entries().subJobOrigin?.delegationId).toBeUndefined()

  onSelectCustomer('m')
  expect(entries()).toMatchObject({
    notiz: 'Kunde: Mueller Co — Hof 3',
    subJobOrigin: { delegationId: 'mueller', assignmentTerms: { paymentTermsDays: 0 } },
  })
  await save()
  // Saving marks the delegation that was used and leaves the other one open.
  const [anna, mueller] = principal()?.pendingDelegations ?? []
  expect(anna?.usedAt).toBeUndefined()
  expect(mueller?.usedAt).toBeTruthy()

  // It stands by now, whoever the customer is said to be later.
  onSelectCustomer('w')
  // This customer would match the first delegation, yet the saved report keeps its own and the
  // first stays unused.
  await save()
  expect(entries().subJobOrigin?.delegationId).toBe('mueller')
  expect(principal()?.pendingDelegations?.[0]?.usedAt).toBeUndefined()
})

test('a report that is begun beside a delegation is paid by it, also when its customer is hidden by now', async () => {
  const delegation = {
    delegationId: 'mueller',
    customerName: 'Müller AG',
    paymentModel: percentagePaymentModel(60),
  }
  // It stands first in the list, so a report that merely took the first delegation would be tied
  // to this one and fail the test.
  const older = { delegationId: 'anna', customerName: 'Anna Weiss' }
  know({ pendingDelegations: [older, delegation] })
  // The customer list is empty here, so the name in the snapshot has to come from the delegation.
  await reportDelegation({ principal: principal() ?? {}, delegation }, 'HAGEL')
  expect(share()).toBe(60)
  expect(entries()).toMatchObject({
    customerSnapshot: { company: 'Müller AG' },
    subJobOrigin: { delegationId: 'mueller' },
  })
})

test('who may write no reports can do so only for a customer who was handed over', async () => {
  const permissions = { canCreateRapports: false }
  know({ permissions })
  startNewJob('HAGEL')
  await selectJobAuftraggeber(7)
  expect(entries().subJobOrigin).toBeUndefined()
  // A delegation with nothing but an id is enough to lift the block.
  know({ permissions, pendingDelegations: [{ delegationId: 'd' }] })
  await selectJobAuftraggeber(7)
  expect(entries().subJobOrigin?.delegationId).toBe('d')
})

test('another region is confirmed once, and brings its tariff and money', async () => {
  // The first answer is no, which must leave the job without a principal.
  const showConfirm = vi.spyOn(confirm, 'showConfirm').mockResolvedValue(false)
  const rateSnapshot = {
    ...RATES,
    region: 'AT',
    currency: 'EUR',
    defaultProfileId: 'austrian_2025',
  }
  know({ id: 8, rateSnapshot })
  startNewJob('HAGEL')
  await selectJobAuftraggeber(8)
  expect(entries().subJobOrigin).toBeUndefined()
  showConfirm.mockResolvedValue(true)
  await selectJobAuftraggeber(8)
  expect(entries().profileId).toBe('austrian_2025')
  startNewJob('PARKSCHADEN')
  await selectJobAuftraggeber(8)
  expect(entries().parkCurrencyCode).toBe('EUR')
  // Three choices but two questions: one declined, one accepted, and none for the second job,
  // because the consent is remembered.
  expect(showConfirm).toHaveBeenCalledTimes(2)
  expect(await save()).toMatchObject({ region: 'AT' })
})

test('a stored job of this business becomes a report at the rates and in the series of the principal', async () => {
  know({})
  startNewJob('HAGEL')
  const own = await save()
  expect(own?.estimatePayload?.hourlyRateUsed).toBe(100)
  await selectJobAuftraggeber(7)
  await selectJobAuftraggeber(undefined)
  // Choosing the principal and taking it back leaves the stored job's content unchanged, including
  // its rate of 100.
  expect(entries()).toEqual(own?.estimatePayload)
  await selectJobAuftraggeber(7)
  // The same record is kept under its id and gets the principal's number; its former number moves
  // to previousDocumentNumber.
  expect(await save()).toMatchObject({
    id: own?.id,
    reportNumber: 'SUB-KLM-042',
    estimatePayload: { hourlyRateUsed: 190, previousDocumentNumber: own?.reportNumber },
  })
  // The check narrows the action's type to the kind that has run.
  if ('run' in duplicateJob) await duplicateJob.run(own?.id ?? '')
  // The copy takes the next number, 043, instead of repeating 042. Waiting allows for the copy
  // being opened after run has resolved.
  await vi.waitFor(() => expect(entries().reportNumber).toBe('SUB-KLM-043'))
  expect(entries().subJobOrigin?.originalReportNumber).toBe('SUB-KLM-043')
})

test('a report whose principal is gone is numbered as any other job', async () => {
  know({})
  startNewJob('HAGEL')
  await selectJobAuftraggeber(7)
  // The principal disappears between choice and save, so his series can no longer be continued.
  useMasterLists.setState({ auftraggeber: [] })
  const saved = await save()
  expect(saved?.reportNumber).toMatch(/-001$/)
  expect(saved?.estimatePayload?.hourlyRateUsed).toBeGreaterThan(0)
})
