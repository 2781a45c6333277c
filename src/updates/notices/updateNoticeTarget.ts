import { createTarget } from '../../state/createTarget'

/** Set while there is something to say of an update. */
export const updateNoticeTarget = createTarget<true>()
