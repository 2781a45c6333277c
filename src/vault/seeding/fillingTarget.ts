import { createTarget } from '../../state/createTarget'
import type { WorkDone } from '../writeTimeLeft'

/** The filling of a folder, while somebody watches; without him it goes on all the same. */
export const fillingTarget = createTarget<WorkDone & { title?: string }>()
