import { createTarget } from '../../state/createTarget'

export type LegalTab = 'impressum' | 'datenschutz' | 'haftung'

/** The text that was asked for. */
export const legalTarget = createTarget<LegalTab>()
