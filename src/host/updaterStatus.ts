/** In German, and in other languages where the release has them. */
export type ReleaseNotes = {
  releaseNotes: string
  translatedNotes?: { [language: string]: string }
}

/** What every screen sees of the updater, on whatever host. */
export type UpdaterStatus =
  | { phase: 'idle' | 'checking' }
  | { phase: 'not-available'; currentVersion: string }
  | ({ phase: 'available'; version: string } & ReleaseNotes)
  | { phase: 'downloading'; percent: number; transferred?: number; total?: number }
  | { phase: 'ready'; version: string }
  | { phase: 'error'; message: string }
  /** The host runs from its source and does not update. */
  | { phase: 'unavailable-dev' }

/** What the message of an error begins with where an update itself was at fault. */
export type UpdateRefusal =
  | 'UPDATE_FEED_UNREADABLE'
  /** Damaged, or not from the maker. */
  | 'UPDATE_REJECTED'
  /** The version before has taken over again. */
  | 'UPDATE_NOT_STARTED'

export const UPDATER_IDLE_STATUS: UpdaterStatus = { phase: 'idle' }
