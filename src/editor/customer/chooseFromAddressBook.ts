import { addressBookTarget } from '../../app/state/addressBookTarget'
import { changeEstimate, useOpenJob } from '../../app/state/openJob'
import { auftraggeberCustomerToSnapshot } from '../../data/contacts/auftraggeberCustomers'
import type { AuftraggeberCustomerRecord } from '../../data/records/auftraggeber'
import type { JobPayload } from '../../data/records/estimate'
import { isLegacyDemontageRate } from '../../engine/regions/regionDefaults'
import { positiveRate } from '../../engine/values'
import { patchFields } from '../../utils/patchFields'
import { followWork } from '../parking/parkSurcharges'
import { onSelectCustomer } from './changeCustomer'
import { goOnAfterCustomer } from './goOnFromCustomer'

/** A job for a principal can also take one of its customers. */
export function chooseFromAddressBook() {
  const { currentEstimate, openRecord } = useOpenJob.getState()
  const { auftraggeberId } = currentEstimate.subJobOrigin ?? openRecord?.subJobOrigin ?? {}
  addressBookTarget.open({
    onSelect(id) {
      onSelectCustomer(id)
      goOnAfterCustomer()
    },
    ...(auftraggeberId !== undefined && {
      principal: {
        id: auftraggeberId,
        onSelect(customer) {
          onSelectAuftraggeberCustomer(customer)
          goOnAfterCustomer()
        },
      },
    }),
  })
}

/** He is not in the own address book: the job keeps what is known of him, with the principal's prices. */
export function onSelectAuftraggeberCustomer(customer: AuftraggeberCustomerRecord) {
  const { standardrabatt, hourlyRate, parkschadenAnsatz } = customer
  const demontageAnsatz = positiveRate(customer.demontageAnsatz)
  const open = useOpenJob.getState()
  changeEstimate((job) => {
    const changed = patchFields<JobPayload>(job, {
      customerId: null,
      privateCustomer: null,
      customerSnapshot: auftraggeberCustomerToSnapshot(customer),
      ...(standardrabatt !== undefined && {
        discountUsed: standardrabatt,
        parkDiscountPercent: standardrabatt,
      }),
      ...(hourlyRate !== undefined && { hourlyRateUsed: hourlyRate }),
      ...(parkschadenAnsatz !== undefined && { parkAnsatz: parkschadenAnsatz }),
      ...(demontageAnsatz && !isLegacyDemontageRate(job) && { demontageRateUsed: demontageAnsatz }),
    })
    return followWork(open, changed)
  })
}
