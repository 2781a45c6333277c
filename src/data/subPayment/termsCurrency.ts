import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import type { SubJobOrigin } from '../records/partnerWork'

/** In which currency a principal pays for a job: the agreed one, else that of his region. */
export const getTermsCurrency = (origin: SubJobOrigin | null | undefined) =>
  origin?.assignmentTerms?.currency || getDefaultCurrencyCode(origin?.senderTax?.region || 'CH')
