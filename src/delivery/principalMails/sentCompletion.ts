import type { AttachSource } from '../../records/contacts/customerReports'

/** What a mail says of the work that a principal gave. It travels with the mail as data. */
export type SentCompletion = {
  /** What differs from the order, in the user's words. */
  changeNote: string
  isModified?: boolean
  withInvoice?: boolean
  /** It went along with a bill for several jobs. */
  viaBatchInvoiceId?: string | undefined
  /** The customer's reports by the names of their files, and who decided that he gets them. */
  reports?: { readonly [variant: string]: string }
  attachSource?: AttachSource
}
