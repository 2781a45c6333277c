import { addressbook } from './en/addressbook'
import { audit } from './en/audit'
import { documents } from './en/documents'
import { buildHelpContent } from './helpContent'

export const getHelpContent = () => buildHelpContent({ documents, addressbook, audit })
