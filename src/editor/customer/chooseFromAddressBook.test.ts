import { expect, test } from 'vitest'
import { addressBookTarget } from '../../app/state/addressBookTarget'
import { putInEditor, useOpenJob } from '../../app/state/openJob'
import { chooseFromAddressBook } from './chooseFromAddressBook'

test('a job for a principal takes its customer with the principal’s prices', () => {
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
  expect(currentEstimate).not.toHaveProperty('demontageRateUsed')
})
