import type { PartyId, RowTimes } from './stamp'

export type InsurerOffice = {
  /** Insurance cases name their office by it: it never changes. */
  id?: string
  name?: string
  street?: string
  postalCode?: string
  city?: string
  /** In Australia. */
  state?: string
  email?: string
  phone?: string
}

export type InsurerRecord = {
  id?: PartyId
  /** Jobs name their insurer by this exact text. */
  companyName?: string
  /** By which older jobs name it still. */
  formerNames?: string[]
  street?: string
  postalCode?: string
  city?: string
  state?: string
  phone?: string
  email?: string
  website?: string
  contactPerson?: string
  notiz?: string
  offices?: InsurerOffice[]
  /** The row came from the built-in list and was never edited here. */
  _seed?: boolean
  updatedAt?: number
  times?: RowTimes
  archivedAt?: number
}
