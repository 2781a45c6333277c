let keep = async () => true

/** What writes down the entries that nobody has saved, so that they outlive their window. */
export function setKeeper(keeper: () => Promise<boolean>) {
  keep = keeper
}

/**
 * For what exists nowhere else any more once its sender was told that it has arrived. False when it
 * could not be written, as on a full disk.
 */
export const keepNow = () => keep()
