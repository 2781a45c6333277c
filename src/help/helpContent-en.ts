import { documents } from './en/documents'
import { buildHelpContent } from './helpContent'

export const getHelpContent = () => buildHelpContent({ documents })
