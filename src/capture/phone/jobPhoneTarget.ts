import { createTarget } from '../../state/createTarget'

/** Phones send their photos into the job of this session. */
export const jobPhoneTarget = createTarget<{ session: number }>()
