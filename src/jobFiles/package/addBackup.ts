/*
 * Writes the backup folder: the records of the job, its history and the audit data, each as a JSON
 * file. addBackup runs the three parts in turn, and each adds its file first and its readme line
 * afterwards, so a line stands only for a file that was written. Before writing, the parts remove
 * what other readers should not get: the key of a hand-over, planned reminder dates and rows that
 * belong to other records.
 */
import { hydratePhotoBytes } from '../../host/photos/photoHydration'
import type { AuditEvent } from '../../records/types/audit'
import type { PhotoRecord } from '../../records/types/photo'
import { auditService } from '../../storage/audit/auditService'
import type { AuditExport } from '../../storage/audit/exportAuditData'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { ascending } from '../../utils/ascending'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import { APP_BUILD_VERSION } from '../../utils/version'
import { asJson, type JobPackage, listBills, type PackageContent } from './jobPackage'
import { labelJob } from './packageNames'

/** All photos in one text are more than a browser can hold. */
async function listAsJson(photos: readonly PhotoRecord[]) {
  // Each photo becomes a blob of its own, and the blobs are joined without ever forming one long
  // string. The comma depends on the rows kept so far, so a photo without a picture leaves no
  // stray comma, even if it is the first.
  const parts: Blob[] = []
  for (const photo of photos) {
    const row = await hydratePhotoBytes(photo)
    if (row.compressedDataUrl) parts.push(new Blob([parts.length > 0 ? ',\n' : '', asJson(row)]))
  }
  return new Blob(['[\n', ...parts, '\n]'])
}

async function addJobBackup(files: JobPackage, content: PackageContent) {
  const { job, invoices, creditNotes, assignment = null, photos, documents } = content
  // The order comes from readBills: the job's own invoice first, the other half of a split bill
  // second. A missing invoice is written as null, while a missing half is left out by
  // JSON.stringify.
  const [invoice = null, splitPairInvoice] = invoices
  const fields = {
    exportedAt: new Date().toISOString(),
    appVersion: APP_BUILD_VERSION,
    reportNumber: labelJob(job),
    // The key of a hand-over is nobody's business.
    estimate: patchFields(job, { transferredTo: undefined, transferOrigin: undefined }),
    invoice,
    splitPairInvoice,
    creditNotes,
    assignment,
    documents: documents.map(({ blob, ...document }) => document),
  }
  // The text ends with a line break and a brace. Cutting these two characters leaves the object
  // open, so that the photos can follow as its last field: '{\n  "a": 1\n}' becomes '{\n  "a": 1'.
  // The last blob closes it again.
  const begun = JSON.stringify(fields, null, 2).slice(0, -2)
  const backup = new Blob([begun, ',\n  "photos": ', await listAsJson(photos), '\n}'])
  await files.add('backup/job_backup.json', backup)
  files.lines.push('✓ backup/job_backup.json')
}

/** When the next reminder is due is a plan, and nothing that happened. */
const withoutPlans = ({ metadata, ...event }: AuditEvent) => ({
  ...event,
  ...(metadata && { metadata: patchFields(metadata, { nextNoticeDateIso: undefined }) }),
})

async function addHistory(files: JobPackage, content: PackageContent) {
  const { job, invoices } = content
  // Bills have events under their own ids, so asking for the job alone would miss them.
  const entities = [
    { entityType: 'estimate', entityId: job.id },
    ...listBills(content).map(({ id }) => ({ entityType: 'invoice', entityId: id })),
  ]
  const events = await auditService.getLogsForEntities(entities, Infinity, Infinity)
  // The entries are copies without plans; the stored events stay as they are.
  const entries = events.map(withoutPlans).sort((a, b) => ascending(a.timestamp, b.timestamp))
  const history = {
    estimateId: job.id,
    reportNumber: labelJob(job),
    invoiceId: invoices[0]?.id ?? null,
    exportedAt: new Date().toISOString(),
    entryCount: entries.length,
    entries,
  }
  await files.add('backup/historie.json', asJson(history))
  const count = `${entries.length} ${currentTexts().jobPackageReadmeHistory}`
  files.lines.push(`✓ backup/historie.json  (${count})`)
}

/** The package may go to others, and other customers are none of their business. */
function keepOwnRows(data: AuditExport, content: PackageContent) {
  const rows = [content.job, ...listBills(content), content.assignment]
  // A job without an assignment adds no id here, as the empty array vanishes in the flatMap.
  const ids: readonly unknown[] = rows.flatMap((row) => row?.id ?? [])
  const isOwn = ({ entityId }: { entityId: string }) => ids.includes(entityId)
  // A link needs both ends within this package. With one end elsewhere it would give away the id
  // of a foreign record.
  const own = {
    activityLogs: data.activityLogs.filter(isOwn),
    emailLogs: data.emailLogs.filter(isOwn),
    documentVersions: data.documentVersions.filter(isOwn),
    pdfSnapshots: data.pdfSnapshots.filter(isOwn),
    documentLinks: data.documentLinks.filter(
      ({ sourceId, targetId }) => ids.includes(sourceId) && ids.includes(targetId),
    ),
  }
  // Counted from the rows that are kept, so that the totals fit the lists beside them.
  const totalEntries = Object.fromEntries(
    Object.entries(own).map(([name, rows]) => [name, rows.length]),
  )
  // The order matters: the filtered lists and their totals must come after the export to replace
  // what it holds under the same names. Its other fields, such as the verdict on the chain, stay.
  return { ...data, totalEntries, ...own }
}

async function addAuditLog(files: JobPackage, content: PackageContent) {
  const t = currentTexts()
  const { company } = useSettings.getState()
  const data = await auditService.exportAuditData(company || 'Zelvano', APP_BUILD_VERSION)
  await files.add('backup/audit.json', asJson(keepOwnRows(data, content)))
  // The verdict is that of the whole export, before rows were taken out.
  const verdict = data.chainValid
    ? t.jobPackageReadmeChainValid
    : fillPlaceholders(t.jobPackageReadmeChainInvalid, { id: data.chainBreakAt ?? '' })
  files.lines.push(`✓ backup/audit.json  (${verdict})`)
}

const PARTS = [
  ['Job backup', addJobBackup],
  ['History', addHistory],
  ['Audit', addAuditLog],
] as const

/** Each by itself: one that fails is missing, and the others are there. */
export async function addBackup(files: JobPackage, content: PackageContent) {
  // Added before the parts, so the folder is there even if each of them fails.
  await files.addFolder('backup/')
  for (const [name, add] of PARTS) {
    try {
      await add(files, content)
    } catch (failure) {
      files.notes.push(`${name} export failed: ${errorText(failure)}`)
    }
  }
}
