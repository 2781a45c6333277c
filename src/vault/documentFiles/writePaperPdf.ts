import type { CounterPaper, CounterRecord } from '../../delivery/counterPapers/counterPaper'
import { makePdf } from '../../documents/makePdf'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { listFolder } from '../../host/workFolder/vaultListing'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import { numberOfRecord } from '../../records/recordFacts'
import { keepPdfPath } from '../../storage/repository/writtenFiles'
import { areSettingsSaved } from '../../storage/stores/settings'
import { explainFailure } from '../explainFailure'
import { recordPathOf } from '../records/recordKinds'
import { findRecordPlace } from '../records/recordPlace'
import type { FileOutcome } from '../waitingQueue'

type Table = CounterPaper<CounterRecord>['table']

/**
 * Beside its record: two devices can have given out one number, and each paper has a folder then.
 * Nothing when nobody can tell now.
 */
async function findPath(table: Table, row: CounterRecord) {
  const place = await findRecordPlace(table, row)
  return place && `${parentOf(place.path)}/${baseNameOf(parentOf(recordPathOf(table, row)))}.pdf`
}

/** What somebody has signed is printed once, and again only where its file is missing or was corrected. */
export const writePaperPdf =
  <Row extends CounterRecord>({ table, find, isCorrectable, loadPage }: CounterPaper<Row>) =>
  async (id: string): Promise<FileOutcome> => {
    const row = await find(id)
    if (!row || !numberOfRecord(table, row)) return 'done'
    const path = await findPath(table, row)
    const listing = path && (await listFolder(parentOf(path)))
    if (!listing) return explainFailure()
    const isThere = listing.some(({ relativePath, size }) => relativePath === path && size > 0)
    const isOutdated = isCorrectable && row.pdfRelativePath !== path
    if (!isThere || isOutdated) {
      if (!areSettingsSaved()) return 'failed'
      const pdf = await makePdf(await loadPage(row), { isSilent: true })
      if (!pdf) return 'failed'
      if (!(await writeVaultRelative(path, pdf))) return explainFailure()
    }
    await keepPdfPath(table, row, path)
    return 'done'
  }
