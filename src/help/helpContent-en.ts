import { addressbook } from './en/addressbook'
import { audit } from './en/audit'
import { documents } from './en/documents'
import { invoices } from './en/invoices'
import { buildHelpContent } from './helpContent'

export const getHelpContent = () =>
  buildHelpContent({
    documents,
    invoices,
    addressbook,
    audit,
  })
