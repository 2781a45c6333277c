import { dashboardCustomerLabel, NOTHING } from '../../records/jobs/dashboardLabels'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'

/** A job, or an invoice. */
type Owned = Pick<EstimateRecord, 'customerSnapshot' | 'customerName' | 'rego' | 'estimatePayload'>

/**
 * Says below a message whose document it is about: the rows of a list move when others arrive, and
 * whoever has hit the wrong one must notice it.
 */
export function withOwner(text: string, document: Owned) {
  const { licensePlate, make, model } = document.estimatePayload?.vehicle ?? {}
  const customer = dashboardCustomerLabel(document, currentTexts())
  const owner = joinSearchDetails([
    customer === NOTHING ? '' : customer,
    document.rego || licensePlate || joinNameParts(make, model),
  ])
  return owner ? `${text}\n${owner}` : text
}
