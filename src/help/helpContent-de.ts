import { dashboard } from './de/dashboard'
import { buildHelpContent } from './helpContent'

export const getHelpContent = () => buildHelpContent({ dashboard })
