import { createTarget } from './createTarget'

/** Its payment is found when the jobs are billed, so that it outlives this window. */
type PendingReplacement = { replacedId: string; replacedNumber: string; jobIds: readonly string[] }

/** Cancelled to change the amounts of its jobs: the next save of one of them bills them anew. */
export const pendingReplacementInvoice = createTarget<PendingReplacement>()
