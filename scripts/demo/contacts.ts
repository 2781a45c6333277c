import type { RegionCode } from '../../src/engine/types'
import type { CustomerRecord } from '../../src/records/types/customer'
import type { SubcontractorRecord } from '../../src/records/types/subcontractor'

type Address = { street: string; postalCode: string; city: string; state?: string }

type Book = {
  region: RegionCode
  /** The first customer's id; those of the partners follow the same grid. */
  firstId: number
  /** All contacts have the same one, which nobody reads. */
  mailbox: string
  currency: string
  /** What the partners get for an hour. */
  partnerRate?: number
}

const EMPTY = { street: '', postalCode: '', city: '', addressExtra: '' }

/** The address book of a region, in which each row says only what is its own. */
export function createBook({ region, firstId, mailbox, currency, partnerRate = 120 }: Book) {
  const customer = (
    place: number,
    [salutation, firstName, surname]: readonly ['mr' | 'mrs', string, string],
    address: Address,
    own: CustomerRecord = {},
  ): CustomerRecord => {
    const { company = '', country = region } = own
    return {
      id: firstId + 1000 * (place - 1),
      customerType: company ? 'company' : 'private',
      ...{ salutation, firstName, surname, company, country },
      email: mailbox,
      billingEmail: mailbox,
      werkstattEmail: '',
      officeTel: '',
      mobile: '',
      perDu: false,
      notiz: '',
      discountPercent: 0,
      standardrabatt: 0,
      kostenStellNr: '',
      pricingUnitVersion: 2,
      paymentTermsDays: company ? 30 : 14,
      deliveryAddress: { ...address, addressExtra: '', country },
      billingAddress: { ...EMPTY, sameAsDelivery: true },
      ...own,
    }
  }

  const subcontractor = (
    place: number,
    address: Address,
    own: SubcontractorRecord,
  ): SubcontractorRecord => ({
    id: firstId + 4_000_000_000 + 1000 * (place - 1),
    salutation: 'mr',
    email: mailbox,
    mobile: '',
    ...address,
    country: region,
    bankName: '',
    defaultPaymentModel: { type: 'aw_rate', awRate: partnerRate, currency },
    defaultPaymentTermsDays: 14,
    permissions: {
      canInvoiceCustomerDirect: false,
      canCreateNewJobs: false,
      canEditRapport: true,
      canCreateRapports: false,
    },
    hasZelvano: true,
    isActive: true,
    ...own,
  })

  return { customer, subcontractor }
}
