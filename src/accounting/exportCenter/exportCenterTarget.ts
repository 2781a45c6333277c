import { createTarget } from '../../state/createTarget'

/** The files for the bookkeeper. */
export const exportCenterTarget = createTarget<true>()
