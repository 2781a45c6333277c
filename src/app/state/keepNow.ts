let keep = async () => {}

/** What writes down the entries that nobody has saved, so that they outlive their window. */
export function setKeeper(keeper: () => Promise<void>) {
  keep = keeper
}

/** For what exists nowhere else any more once its sender was told that it has arrived. */
export const keepNow = () => keep()
