import { createTarget } from '../../state/createTarget'

/** The quick choice of both languages. */
export const languageTarget = createTarget<true>()
