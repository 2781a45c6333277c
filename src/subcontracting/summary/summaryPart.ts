/*
 * Gives lazyPart a dynamic import, so the summary isn't imported statically here.
 */
import { lazyPart } from '../../ui/LazyPart'

export const subcontractorSummaryPart = lazyPart(
  async () => (await import('./SubcontractorSummary')).SubcontractorSummary,
)
