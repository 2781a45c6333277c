/*
 * Moves the record file of each invoice out of its own folder into the backup folder of its year.
 * The generator hands out small pieces of work: first listings, which leave their result in the
 * shared `listed`, then one move for each folder. Each piece must have finished before the next is
 * asked for, because the generator reads `listed` right after the yield.
 */
import { isRecord } from '../../engine/values'
import {
  INVOICE_BACKUP_DIR,
  INVOICE_BACKUP_SUFFIX,
  invoiceBackupPath,
} from '../../host/jobFolders/documentFolders'
import { RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import {
  readVaultFileWithEtagResult,
  writeVaultRelativeWithEtag,
} from '../../host/workFolder/vaultFiles'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import { compareRecordVersions } from '../../records/recordVersions'
import { parseJsonOrNull } from '../../utils/json'
import { FAILED, type LayoutStep, NOTHING } from './layoutStep'

type StoredInvoice = { [field: string]: unknown; invoiceNumber: string }

const isInvoice = (value: unknown): value is StoredInvoice =>
  isRecord(value) && typeof value.invoiceNumber === 'string' && value.invoiceNumber !== ''

const parse = (bytes: Uint8Array) => parseJsonOrNull(new TextDecoder().decode(bytes))

/** More devices than this never gave out one number. */
const MOST_COPIES = 9

/** "RE-7 - Backup.json", and for another invoice with that number "RE-7 (2) - Backup.json". */
function backupPath(year: string, { invoiceNumber }: StoredInvoice, copy: number) {
  const path = invoiceBackupPath(year, invoiceNumber)
  if (copy === 1) return path
  return `${path.slice(0, -INVOICE_BACKUP_SUFFIX.length)} (${copy})${INVOICE_BACKUP_SUFFIX}`
}

/** True when the invoice is surely there, as it was or newer. */
async function putIntoBackup(year: string, invoice: StoredInvoice, bytes: Uint8Array) {
  for (let copy = 1; copy <= MOST_COPIES; copy += 1) {
    const path = backupPath(year, invoice, copy)
    const there = await readVaultFileWithEtagResult(path)
    if (there.kind === 'error') return false
    if (there.kind === 'absent') {
      // If another device creates the file after the read, this write is refused and the source
      // stays for the next try.
      return (await writeVaultRelativeWithEtag(path, bytes, { createOnly: true })).ok
    }
    const other = parse(there.bytes)
    // Unreadable content or another invoice is never overwritten; the next number is tried
    // instead.
    if (!isRecord(other) || other.id !== invoice.id) continue
    if (compareRecordVersions(other, invoice) >= 0) return true
    // Replaces an older version of the same invoice, but only if it is unchanged since it was
    // read.
    return (await writeVaultRelativeWithEtag(path, bytes, { ifMatch: there.etag })).ok
  }
  return false
}

/** The history beside it stays: it moves with the other logs. */
async function moveInvoice(year: string, folder: string) {
  const path = `${folder}/${RECORD_FILE_NAME}`
  const read = await readVaultFileWithEtagResult(path)
  if (read.kind === 'error') return FAILED
  if (read.kind === 'absent') return NOTHING
  const invoice = parse(read.bytes)
  // Not counted as a failure, so such a file doesn't keep the step from being marked as done.
  if (!isInvoice(invoice)) {
    console.warn('[invoiceFolderFlatten] no invoice, so it stays:', path)
    return NOTHING
  }
  // The backup comes first. After a crash between the two, the next run finds the same id there
  // and has only the source left to remove.
  const isMoved = (await putIntoBackup(year, invoice, read.bytes)) && (await removeVaultPath(path))
  return isMoved ? { changed: 1, failed: 0 } : FAILED
}

/** The records of all invoices lie in one folder for each year, no longer in one for each invoice. */
export const migrateInvoiceRecordFiles: LayoutStep = async function* () {
  const listed: string[] = []
  const listFolders = (path: string) => async () => {
    const listing = await listWholeFolder(path)
    const folders = (listing ?? []).filter(({ isDir }) => isDir)
    // Refilled in place, and emptied when the listing failed, so no folders of an earlier listing
    // remain. The loops below run over filtered copies, which this doesn't disturb.
    listed.splice(0, listed.length, ...folders.map(({ relativePath }) => relativePath))
    return listing ? NOTHING : FAILED
  }
  yield listFolders('')
  for (const year of listed.filter((name) => /^\d{4}$/.test(name))) {
    yield listFolders(year)
    // A year without invoices is passed over here, as listing a folder that isn't there could
    // count as a failure.
    if (!listed.includes(`${year}/${INVOICES_DIR}`)) continue
    yield listFolders(`${year}/${INVOICES_DIR}`)
    for (const folder of listed.filter((path) => baseNameOf(path) !== INVOICE_BACKUP_DIR)) {
      yield () => moveInvoice(year, folder)
    }
  }
}
