import { demontageItemAmount, stripDemontageItemAmounts } from '../../engine/extras'
import type { DemontageItem } from '../../engine/types'
import { asList } from '../../engine/values'
import { patchFields } from '../../utils/patchFields'
import type { JobPayload } from '../types/estimate'

/**
 * What only the workshop prices that bills the customer. It never crosses to a subcontractor, so no
 * file of his knows it.
 */
const PRINCIPAL_PRICES = [
  'teilePreiseEnabled',
  'beschaedigteTeilePreise',
  'teileRabattApplies',
  'fremdleistungen',
  'fremdleistungenRabattApplies',
  'nebenkosten',
  'nebenkostenRabattApplies',
  'docImportBatch',
] as const satisfies readonly (keyof JobPayload)[]

export function withoutPrincipalPrices(payload: JobPayload): JobPayload {
  const copy = { ...payload }
  for (const field of PRINCIPAL_PRICES) delete copy[field]
  const demontageItems = stripDemontageItemAmounts(payload.demontageItems)
  return demontageItems ? { ...copy, demontageItems } : copy
}

/** The removal work of the subcontractor, with the flat amounts of the principal. */
function withFlatAmounts(work: JobPayload['demontageItems'], own: JobPayload['demontageItems']) {
  const flat = asList(own).filter((item) => demontageItemAmount(item) > 0)
  if (flat.length === 0) return work
  const priced = asList(work).map((item): DemontageItem => {
    const at = flat.findIndex(({ label }) => label === item.label)
    const [found] = at < 0 ? [] : flat.splice(at, 1)
    return found ? { ...item, amount: found.amount } : item
  })
  return [...priced, ...flat]
}

/** The work as a subcontractor reports it, with all that the principal has priced meanwhile. */
export function withPrincipalPrices(work: JobPayload, own: JobPayload): JobPayload {
  const prices = Object.fromEntries(PRINCIPAL_PRICES.map((field) => [field, own[field]]))
  const stripped = withoutPrincipalPrices(work)
  return patchFields(stripped, {
    ...prices,
    demontageItems: withFlatAmounts(stripped.demontageItems, own.demontageItems),
  })
}
