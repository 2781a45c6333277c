import type { CustomerInput } from '../../engine/types'
import type { PartyId, RowTimes } from './stamp'

export type CustomerAddress = {
  street?: string
  postalCode?: string
  city?: string
  addressExtra?: string
  /** Australian addresses only. */
  state?: string
  country?: string
  /** Billing address only. */
  sameAsDelivery?: boolean
  /** Delivery address of older records; readers then take the billing address. */
  sameAsBilling?: boolean
}

export type Salutation = 'mr' | 'mrs'

export type CustomerRecord = Omit<CustomerInput, 'id'> & {
  id?: PartyId
  /** Without it a record counts as a company when `company` is filled. */
  customerType?: 'private' | 'company'
  /** Imports also carry the empty text. */
  salutation?: Salutation | '' | null
  /** Of a company: its contact person, first and last name as one text. */
  firstName?: string
  surname?: string
  company?: string
  /** Older free name, the last resort of the display helpers. */
  name?: string

  email?: string
  billingEmail?: string
  werkstattEmail?: string
  officeTel?: string
  mobile?: string
  website?: string
  /** E-mails to this customer are proposed in the informal form of address. */
  perDu?: boolean
  notiz?: string

  deliveryAddress?: CustomerAddress
  billingAddress?: CustomerAddress

  discountPercent?: number
  parkschadenRabattProzent?: number
  pricingUnitVersion?: number
  kostenStellNr?: string
  vatNumber?: string
  paymentTermsDays?: number

  /** Absent counts as yes. */
  acceptsEInvoices?: boolean
  preferredInvoiceFormat?: string
  buyerReference?: string
  attachRapportVersicherung?: boolean
  attachRapportKunde?: boolean
  /** The customer prepares the cars himself: new hail jobs charge no preparation. */
  hagelVorbereitungBelongsToCustomer?: boolean
  /** Absent counts as yes. */
  showContactPersonOnInvoice?: boolean

  /** Milliseconds since 1970, as in all address-book lists. */
  updatedAt?: number
  times?: RowTimes
  /** Deleting a customer archives it. */
  archivedAt?: number
  omitFromAddressBook?: boolean
  /** Id of the principal from whose customer list this customer was taken over. */
  _auftraggeberSource?: PartyId
}
