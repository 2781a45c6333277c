import { createTarget } from '../../state/createTarget'

/** Open while a phone is connected to a shared folder. */
export const webDavWizard = createTarget<true>()
