const BYTES_PER_MB = 1024 * 1024

export function megabytes(bytes: number) {
  const size = bytes / BYTES_PER_MB
  return size.toFixed(size < 1 ? 2 : 1)
}

/** From so many percent on there is a reason to act. */
export const FILLING_PERCENT = 60
export const FULL_PERCENT = 80

/** How full the storage is, and whether that is a reason to act. */
export function storageLevel(used: number, quota: number) {
  const percent = quota > 0 ? Math.min(100, (used / quota) * 100) : 0
  const tone =
    percent >= FULL_PERCENT ? 'error' : percent >= FILLING_PERCENT ? 'warning' : undefined
  return { percent, tone } as const
}
