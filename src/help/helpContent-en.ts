import { addressbook } from './en/addressbook'
import { audit } from './en/audit'
import { documents } from './en/documents'
import { invoices } from './en/invoices'
import { payments } from './en/payments'
import { buildHelpContent } from './helpContent'

export const getHelpContent = () =>
  buildHelpContent({
    documents,
    invoices,
    payments,
    addressbook,
    audit,
  })
