import { addressbook } from './en/addressbook'
import { documents } from './en/documents'
import { buildHelpContent } from './helpContent'

export const getHelpContent = () => buildHelpContent({ documents, addressbook })
