/** One restore at a time, whatever window it is in. */
export const RESTORE_LOCK = 'restore'
