import { createTarget } from '../../app/state/createTarget'

/** The camera takes photos for the job of this session. */
export const photoCameraTarget = createTarget<{ session: number }>()
