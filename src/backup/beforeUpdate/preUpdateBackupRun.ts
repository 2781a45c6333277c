import { createTarget } from '../../state/createTarget'

/** The backup that an update waits for, while it runs. */
export const preUpdateBackupRun = createTarget<{
  /** Milliseconds since 1970. */
  startedAt: number
  isCancelled?: boolean
  cancel: () => void
}>()
