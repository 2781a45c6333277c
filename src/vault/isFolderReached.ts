import { listVaultDirectoryDelta } from '../host/workFolder/vaultListing'
import { withinTime } from '../utils/withinTime'

const LONGEST_LOOK_MS = 10_000

/** After a failure: whether the work folder answers at all, or only the one file is at fault. */
export const isFolderReached = () =>
  withinTime(
    listVaultDirectoryDelta('', { maxEntries: 1 }).then(({ failed }) => !failed),
    LONGEST_LOOK_MS,
    false,
  )
