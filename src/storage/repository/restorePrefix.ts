/** Of the rows in which a restore notes what it has brought so far. */
export const RESTORE_PREFIX = 'restore:'
