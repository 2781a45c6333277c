import type { CustomerRecord } from '../types/customer'

type Customer = Pick<CustomerRecord, 'customerType' | 'company'>

/** Older records don't say what they are; there a company name decides. */
export const isCompanyCustomer = ({ customerType, company }: Customer) =>
  customerType ? customerType === 'company' : Boolean(company?.trim())

export const isPrivateCustomer = ({ customerType, company }: Customer) =>
  customerType ? customerType === 'private' : !company?.trim()
