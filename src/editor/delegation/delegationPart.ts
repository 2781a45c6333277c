/*
 * Puts the section behind a dynamic import, so its code loads separately.
 */
import { lazyPart } from '../../ui/LazyPart'

export const delegationPart = lazyPart(
  async () => (await import('./DelegationSection')).DelegationSection,
)
