import { createTarget } from '../../app/state/createTarget'

/** Phones send their photos into the job of this session. */
export const jobPhoneTarget = createTarget<{ session: number }>()
