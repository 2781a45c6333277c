/**
 * Rounds to the nearest 1024 bytes: 511 gives 0, 512 gives 1.
 */
export const toKilobytes = (bytes: number) => Math.round(bytes / 1024)
