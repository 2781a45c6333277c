import { createTarget } from '../../state/createTarget'
import type { CaseFacts } from './caseFacts'

/** The job that its owner's insurer pays for. */
export const insuranceTarget = createTarget<CaseFacts>()
