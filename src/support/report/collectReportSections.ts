/*
 * Collects the sections of a support report by name, each as a payload for programs and a text for
 * people. The names are looked up in a fixed table of collectors, which run one after the other,
 * so the blocks follow the order of the request. A collector may simply throw: the loop turns the
 * failure into an error entry and goes on. Names without a collector are gathered and listed in a
 * last block.
 */
import { ownEntry } from '../../engine/values'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { stripCredentialFields } from '../../records/settingsSecrets'
import { db } from '../../storage/database'
import { invoicePrefixOf, numberStem } from '../../storage/numbering/invoiceNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { readVaultCounters } from '../../vault/shared/counters'
import { orDash, quoted } from './orDash'

/** By the names of the sections. */
export type ReportPayload = { [section: string]: unknown }

/**
 * Both halves come from the same reading, so the payload and the text of a section can't disagree.
 */
type Section = { payload: unknown; text: string }

/** What is missing is said to be missing. */
const pickOrNull = (row: object, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, ownEntry(row as ReportPayload, name) ?? null]))

/**
 * Adds nothing for a record that is not archived, so the lines stay short.
 */
const archivedMark = (isArchived: unknown) => (isArchived ? ' · archiviert' : '')

/**
 * Puts the places that know an invoice number side by side: the local settings, the counters of
 * the vault and the highest number in the database. A difference between them shows where a series
 * has drifted apart.
 */
async function collectInvoiceCountersSection(): Promise<Section> {
  const settings = useSettings.getState()
  const stem = numberStem(invoicePrefixOf(settings))
  // The four readings don't depend on each other and run together. If one rejects, the whole
  // section does, and collectReportSections reports it as failed.
  const [all, live, vault, stored] = await Promise.all([
    estimateRepo.getMaxReportNumberWithPadding(stem),
    estimateRepo.getMaxReportNumberWithPadding(stem, { excludeCancelledArchived: true }),
    readVaultCounters(),
    estimateRepo.listInvoices(),
  ])
  // Credit notes are left out of the list and of invoiceCount, but the two maxima come from the
  // repository and don't pass through this filter.
  const invoices = stored
    .filter((invoice) => !isCreditNote(invoice))
    .map(({ invoiceNumber, invoiceType, invoiceStatus, isArchived }) => ({
      number: invoiceNumber,
      type: invoiceType || 'invoice',
      status: invoiceStatus,
      archived: Boolean(isArchived),
    }))
  // These names are read from the settings and from the vault alike, so both payloads can be
  // compared field by field.
  const counters = ['invoicePrefix', 'invoiceNextNumber', 'invoiceNextNumberStr']
  // Asked of the vault alone; the local payload has invoiceCounter instead.
  const forced = ['invoiceCounterForcedValue', 'invoiceCounterForcedStr', 'invoiceCounterForcedAt']
  const { invoicePrefix, invoiceNextNumber, invoiceNextNumberStr, invoiceCounter } = settings
  // When no counters were read, one line says so in the text, and the payload carries the empty
  // value itself instead of an object full of nulls.
  const inFolder = vault
    ? [
        `  Vault:  nextNumber=${orDash(vault.invoiceNextNumber)} str=${quoted(vault.invoiceNextNumberStr)} updatedAt=${orDash(vault.updatedAt)}`,
        `  Vault-Forced: value=${orDash(vault.invoiceCounterForcedValue)} str=${quoted(vault.invoiceCounterForcedStr)} at=${orDash(vault.invoiceCounterForcedAt)}`,
      ]
    : ['  Vault:  (kein _index/counters.json gelesen)']
  return {
    payload: {
      local: pickOrNull(settings, [...counters, 'invoiceCounter']),
      vault: vault && pickOrNull(vault, [...counters, ...forced, 'updatedAt']),
      dbMaxInclCancelledArchived: all.max,
      dbMaxInclPadWidth: all.maxPadWidth,
      dbMaxExclCancelledArchived: live.max,
      dbMaxExclPadWidth: live.maxPadWidth,
      invoiceCount: invoices.length,
      invoices,
    },
    text: [
      `  Präfix: ${orDash(invoicePrefix)}`,
      `  Lokal:  nextNumber=${orDash(invoiceNextNumber)} str=${quoted(invoiceNextNumberStr)} counter=${orDash(invoiceCounter)}`,
      ...inFolder,
      `  DB-Max (inkl. storniert/archiviert): ${all.max}`,
      `  DB-Max (ohne storniert/archiviert):  ${live.max}`,
      `  Rechnungen (ohne Gutschriften): ${invoices.length}`,
      ...invoices.map(
        ({ number, status, type, archived }) =>
          `    • ${orDash(number)} · ${orDash(status)} · ${type}${archivedMark(archived)}`,
      ),
    ].join('\n'),
  }
}

/**
 * The names are literal types through as const, so db[name] compiles only for tables that the
 * database declares.
 */
const REPORT_COUNT_TABLES = [
  'estimates',
  'invoices',
  'photos',
  'documents',
  'receipts',
  'assignments',
  'sub_assignments',
  'sub_billing_statements',
  'insurance_workflows',
  'activity_logs',
  'document_versions',
  'email_logs',
  'pdf_snapshots',
  'document_links',
  'appStorage',
] as const

async function collectTableCountsSection(): Promise<Section> {
  // A table that can't be counted gets -1 and does not take the others down with it. 0 therefore
  // means an empty table, and -1 a failed count.
  const counted = REPORT_COUNT_TABLES.map(
    async (name) => [name, await db[name].count().catch(() => -1)] as const,
  )
  const counts = await Promise.all(counted)
  return {
    payload: Object.fromEntries(counts),
    text: counts.map(([name, count]) => `  ${name}: ${count}`).join('\n'),
  }
}

async function collectSettingsSnapshotSection(): Promise<Section> {
  // The credentials have to go before anything is built from the settings, because the payload and
  // the text both take the whole object.
  const payload = stripCredentialFields(useSettings.getState())
  return { payload, text: JSON.stringify(payload, null, 2) }
}

async function collectDocumentListSection(): Promise<Section> {
  // A job without reportNumber goes by its kvaNr, and without that by its id. With || an empty
  // string is passed over too, so each line has something to find the job by.
  const estimates = (await estimateRepo.list()).map((job) => ({
    kind: 'estimate',
    number: job.reportNumber || job.kvaNr || job.id,
    status: job.status,
    archived: Boolean(job.isArchived),
    customer: job.customerName,
  }))
  // Unlike the section on counters, this list keeps the credit notes, so its invoiceCount can be
  // higher than the one there.
  const invoices = (await estimateRepo.listInvoices()).map((invoice) => ({
    kind: 'invoice',
    number: invoice.invoiceNumber,
    type: invoice.invoiceType || 'invoice',
    status: invoice.invoiceStatus,
    archived: Boolean(invoice.isArchived),
    customer: invoice.customerName,
  }))
  return {
    payload: {
      estimateCount: estimates.length,
      invoiceCount: invoices.length,
      estimates,
      invoices,
    },
    text: [
      `  Kostenvoranschläge/Rapporte: ${estimates.length}`,
      ...estimates.map(
        ({ number, status, archived, customer }) =>
          `    • ${number} · ${orDash(status)}${archivedMark(archived)} · ${quoted(customer)}`,
      ),
      `  Rechnungen: ${invoices.length}`,
      ...invoices.map(
        ({ number, type, status, archived, customer }) =>
          `    • ${orDash(number)} · ${type} · ${orDash(status)}${archivedMark(archived)} · ${quoted(customer)}`,
      ),
    ].join('\n'),
  }
}

/** What support can ask for. They only read. */
const SUPPORT_REPORT_SECTIONS: { readonly [name: string]: () => Promise<Section> } = {
  invoiceCounters: collectInvoiceCountersSection,
  tableCounts: collectTableCountsSection,
  settingsSnapshot: collectSettingsSnapshotSection,
  documentList: collectDocumentListSection,
}

/** One that fails says so, and the others follow. */
export async function collectReportSections(names: readonly string[]) {
  // Keyed by name, so a section asked for twice keeps its last payload, while its text appears
  // twice.
  const payload: ReportPayload = {}
  const blocks: string[] = []
  const unknown: string[] = []
  for (const name of names) {
    // Only entries of the table itself count. A name such as toString, which objects inherit, is
    // unknown and does not get called.
    const collect = ownEntry(SUPPORT_REPORT_SECTIONS, name)
    if (!collect) {
      unknown.push(name)
      continue
    }
    try {
      const section = await collect()
      payload[name] = section.payload
      blocks.push(`### ${name}\n${section.text}`)
    } catch (failure) {
      const error = errorText(failure)
      // The error takes the place of the payload, so the section is still present under its name.
      payload[name] = { error }
      blocks.push(`### ${name}\n  (Fehler: ${error})`)
    }
  }
  // Comes after the loop, so the skipped names are the last block whatever their place in the
  // request.
  if (unknown.length > 0) {
    blocks.push(`### (übersprungen — unbekannte Abschnitte)\n  ${unknown.join(', ')}`)
  }
  // unknown is returned as well, so a caller can tell the skipped names from the collected ones
  // without reading the text.
  return { payload, text: blocks.join('\n\n'), unknown }
}
