/*
 * Opens the address book for the open job and puts the chosen customer into it. An ordinary
 * customer goes through `onSelectCustomer` by id, a principal's customer as a whole record through
 * the function below; both then move the focus on.
 */
import { followCustomer } from '../../jobs/ownReports/followCustomer'
import { takeAuftraggeberCustomer } from '../../jobs/ownReports/takeAuftraggeberCustomer'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import { addressBookTarget } from '../../state/addressBookTarget'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { followWork } from '../parking/parkSurcharges'
import { onSelectCustomer } from './changeCustomer'
import { goOnAfterCustomer } from './goOnFromCustomer'

/** A job for a principal can also take one of its customers. */
export function chooseFromAddressBook() {
  const { currentEstimate, openRecord } = useOpenJob.getState()
  // The job being edited comes before its stored record; with an origin in neither, the address
  // book gets no `principal` part.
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

/** Work and prices that depend on him follow. */
export function onSelectAuftraggeberCustomer(customer: AuftraggeberCustomerRecord) {
  const open = useOpenJob.getState()
  // Works from the inside out: the customer is taken first, since the steps around it need the job
  // with his terms in it.
  changeEstimate((job) =>
    followWork(open, followCustomer(open, takeAuftraggeberCustomer(job, customer))),
  )
}
