import { createTarget } from '../../app/state/createTarget'

/** The quick choice of both languages. */
export const languageTarget = createTarget<true>()

/** The question that a new installation begins with. */
export const firstLanguageTarget = createTarget<true>()
