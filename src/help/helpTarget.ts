import { createTarget } from '../state/createTarget'
import type { SectionId } from './catalogue'

/** The help opens at the section of what is on the screen, unless one was chosen before. */
export const helpTarget = createTarget<{ section: SectionId }>()
