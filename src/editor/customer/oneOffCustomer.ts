/*
 * Creates and edits customers entered for a single job. A new one is saved in the customer list
 * first and then chosen through the id he got there. An edit goes to the list if he is in it,
 * otherwise to the snapshot in the open job.
 */
import { getSelectedCustomer } from '../../jobs/jobCustomer'
import type { CustomerRecord } from '../../records/types/customer'
import { createTarget } from '../../state/createTarget'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { onSaveCustomer } from '../../storage/contacts/saveRecords'
import { useMasterLists } from '../../storage/stores/masterLists'
import { patchFields } from '../../utils/patchFields'
import { onSelectCustomer } from './changeCustomer'

/** What is asked of a customer who may never come again. */
export type OneOffCustomer = Pick<
  CustomerRecord,
  | 'salutation'
  | 'firstName'
  | 'surname'
  | 'company'
  | 'mobile'
  | 'email'
  | 'deliveryAddress'
  | 'country'
  | 'omitFromAddressBook'
>

/** Who is being edited. */
export const oneOffCustomerTarget = createTarget<CustomerRecord | 'new'>()

export function createOneOffCustomer(fields: OneOffCustomer) {
  const { id } = onSaveCustomer({
    ...fields,
    customerType: 'private',
    billingAddress: { street: '', postalCode: '', city: '', sameAsDelivery: true },
    discountPercent: 0,
  })
  // Without an id from saving there is nothing to choose, and the job keeps the customer it had.
  if (id !== undefined) onSelectCustomer(id)
}

/** A customer who came with the job of another workshop lives in the job alone. */
export function editOneOffCustomer(fields: OneOffCustomer) {
  const { customers } = useMasterLists.getState()
  const selected = getSelectedCustomer(useOpenJob.getState(), customers)
  if (!selected) return
  // Patches the whole record, so that fields the form doesn't ask for, such as `standardrabatt`,
  // survive; a field given as `undefined` is removed.
  const edited = patchFields<CustomerRecord>(selected, { ...fields, customerType: 'private' })
  if (customers.some(({ id }) => id === selected.id)) onSaveCustomer(edited)
  else changeEstimate((job) => ({ ...job, customerSnapshot: edited }))
}
