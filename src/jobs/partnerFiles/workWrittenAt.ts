import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'

/**
 * Of when the work in a file is, to know an older one that is opened later. The clock of another
 * workshop may run ahead: then all that follows would seem old.
 */
export function workWrittenAt({ exportedAt = '' }: PartnerManifest) {
  const now = new Date().toISOString()
  return exportedAt < now ? exportedAt || undefined : now
}
