import { createTarget } from '../../app/state/createTarget'
import type { EstimateRecord } from '../../data/records/estimate'

/** The job whose car is handed back. */
export const protocolTarget = createTarget<EstimateRecord>()
