let isMigrating = false

/** While the logs are moved into yearly files, no line is appended: it waits in the outbox. */
export const isJsonlMigrationInProgress = () => isMigrating

export function setJsonlMigrationInProgress(isRunning: boolean) {
  isMigrating = Boolean(isRunning)
}
