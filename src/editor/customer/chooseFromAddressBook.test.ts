/*
 * Checks that choosing a principal's customer puts a snapshot of it into the job and brings its
 * prices along. The first test goes the whole way through the address book target that
 * `chooseFromAddressBook` opens; the second calls the selection directly for a parking job.
 */
import { expect, test, vi } from 'vitest'
import { addressBookTarget } from '../../state/addressBookTarget'
import { putInEditor, useOpenJob } from '../../state/openJob'
import { chooseFromAddressBook, onSelectAuftraggeberCustomer } from './chooseFromAddressBook'

test('a job for a principal takes its customer with the principal’s prices', () => {
  // After the choice `goOnAfterCustomer` asks `matchMedia` in a microtask; answering false ends it
  // before it touches the page.
  vi.stubGlobal('matchMedia', () => ({ matches: false }))
  const subJobOrigin = { auftraggeberId: 4 }
  putInEditor({ currentEstimate: { jobType: 'HAGEL', calcRuleVersion: 6, subJobOrigin } })
  chooseFromAddressBook()
  const customer = {
    id: 7,
    auftraggeberId: 4,
    company: 'Huber',
    hourlyRate: 120,
    demontageAnsatz: 0,
  }
  addressBookTarget.get()?.principal?.onSelect(customer)
  const { currentEstimate } = useOpenJob.getState()
  expect(currentEstimate).toMatchObject({
    customerId: null,
    customerSnapshot: { company: 'Huber', auftraggeberCustomerId: 7, _auftraggeberSource: 4 },
    hourlyRateUsed: 120,
  })
  // A `demontageAnsatz` of 0 counts as no rate, so the field must be absent and not 0.
  expect(currentEstimate).not.toHaveProperty('demontageRateUsed')
})

test('surcharges that follow the work follow the rate of a principal’s customer', () => {
  putInEditor({
    currentEstimate: {
      jobType: 'PARKSCHADEN',
      parkPricingMode: 'AW_BASED',
      parkAnsatz: 150,
      parkDamageItems: [{ panelName: 'Dach', awValue: 20 }],
      parkSurcharges: [{ type: 'Material', inputMode: 'PERCENT', percent: 5, priceCHF: 15 }],
      subJobOrigin: { auftraggeberId: 4 },
    },
  })
  onSelectAuftraggeberCustomer({ id: 7, auftraggeberId: 4, parkschadenAnsatz: 200 })
  // The 5 percent follow the work: with the rate up from 150 to 200, 15 becomes 15 × 200 / 150 =
  // 20.
  expect(useOpenJob.getState().currentEstimate.parkSurcharges).toMatchObject([{ priceCHF: 20 }])
})
