import { createTarget } from '../../state/createTarget'

/** With a version only what is new since then. */
export const changelogTarget = createTarget<{ whatsNewVersion?: string }>()
