import type { CustomerRecord } from '../types/customer'

/**
 * Jobs look up their customer in the list of customers, so it also holds those who were deleted,
 * came only once or belong to a principal. Whoever shows, counts or searches customers asks here.
 */
export const isInAddressBook = (customer: CustomerRecord) =>
  !customer.archivedAt && !customer.omitFromAddressBook && !customer._auftraggeberSource
