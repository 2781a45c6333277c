import { createTarget } from '../../state/createTarget'

/** The camera takes photos for the job of this session. */
export const photoCameraTarget = createTarget<{ session: number }>()
