import type { CustomerSnapshot } from '../types/estimate'

/** Imports bring a number of the office beside that which the form asks for. */
export const getCustomerPhone = ({ mobile, officeTel, phone }: CustomerSnapshot) =>
  mobile || officeTel || phone
