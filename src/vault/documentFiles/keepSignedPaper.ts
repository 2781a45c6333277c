import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { listFolder } from '../../host/workFolder/vaultListing'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import { areSettingsSaved } from '../../storage/stores/settings'
import { explainFailure } from '../explainFailure'
import { type RecordRows, recordPathOf } from '../records/recordKinds'
import { findRecordPlace } from '../records/recordPlace'
import type { FileOutcome } from '../waitingQueue'

/** Beside its record: two devices can have given out one number, and each paper has a folder then. */
export async function findPaperPath<Table extends 'receipts' | 'rentalAgreements'>(
  table: Table,
  row: RecordRows[Table],
) {
  const place = await findRecordPlace(table, row)
  return place && `${parentOf(place.path)}/${baseNameOf(parentOf(recordPathOf(table, row)))}.pdf`
}

type SignedPaper = {
  /** Nothing when nobody can tell now. */
  path: string | undefined
  /** The file there, if any, tells what was signed before. */
  isOutdated: boolean
  print: () => Promise<File | null>
}

/** What somebody has signed is printed once, and again only where the file is missing or outdated. */
export async function keepSignedPaper({
  path,
  isOutdated,
  print,
}: SignedPaper): Promise<FileOutcome> {
  const listing = path && (await listFolder(parentOf(path)))
  if (!listing) return explainFailure()
  const isThere = listing.some(({ relativePath, size }) => relativePath === path && size > 0)
  if (isThere && !isOutdated) return 'done'
  if (!areSettingsSaved()) return 'failed'
  const pdf = await print()
  if (!pdf) return 'failed'
  return (await writeVaultRelative(path, pdf)) ? 'done' : explainFailure()
}
