import { areSettingsSaved } from '../../data/state/settings'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { listFolder } from '../../host/workFolder/vaultListing'
import { explainFailure } from '../explainFailure'
import type { FileOutcome } from '../waitingQueue'

type SignedPaper = {
  folder: string
  path: string
  /** The file there, if any, tells what was signed before. */
  isOutdated: boolean
  print: () => Promise<File | null>
}

/** What somebody has signed is printed once, and again only where the file is missing or outdated. */
export async function keepSignedPaper({
  folder,
  path,
  isOutdated,
  print,
}: SignedPaper): Promise<FileOutcome> {
  const listing = await listFolder(folder)
  if (!listing) return explainFailure()
  const isThere = listing.some(({ relativePath, size }) => relativePath === path && size > 0)
  if (isThere && !isOutdated) return 'done'
  if (!areSettingsSaved()) return 'failed'
  const pdf = await print()
  if (!pdf) return 'failed'
  return (await writeVaultRelative(path, pdf)) ? 'done' : explainFailure()
}
