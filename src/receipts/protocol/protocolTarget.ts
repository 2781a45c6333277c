import type { EstimateRecord } from '../../records/types/estimate'
import { createTarget } from '../../state/createTarget'

/** The job whose car is handed back. */
export const protocolTarget = createTarget<EstimateRecord>()
