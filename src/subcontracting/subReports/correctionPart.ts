/*
 * The dynamic import keeps `OpenJobCorrection` unloaded until `lazyPart` asks for it.
 */
import { lazyPart } from '../../ui/LazyPart'

export const correctionPart = lazyPart(
  async () => (await import('./OpenJobCorrection')).OpenJobCorrection,
)
