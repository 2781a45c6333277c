import { createTarget } from '../../app/state/createTarget'

/** The files for the bookkeeper. */
export const exportCenterTarget = createTarget<true>()
