/*
 * Takes a subcontractor's report file into the books and does what has to follow: history,
 * delegation, tax facts, showing the job and telling the user. The import comes first and steers
 * the rest: without a result nothing else is touched, and `overwritten` selects the texts. The job
 * is read back afterwards, because author and number are taken from what was stored.
 */
import { formatDateTime } from '../../engine/format'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import {
  importSubOriginatedReport,
  type SubReportImport,
} from '../../jobs/partnerFiles/importSubOriginatedReport'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import { showJob } from '../../lists/switchDocumentTab'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { closeDelegation } from '../../storage/contacts/closeDelegation'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { tellNewNumber } from '../receiving/tellNewNumber'
import { noteSubTaxes } from '../takingBack/noteSubTaxes'
import { findAuthor } from './findAuthor'

/**
 * A new and an overwritten report share one event name; the title and the `overwritten` entry in
 * the metadata tell them apart.
 */
function describeImport(imported: SubReportImport): HistoryLine {
  const { subCompany, subRapportNumber, overwritten, previousSubCompany } = imported
  const t = currentTexts()
  const title = overwritten ? t.auditSubOriginatedOverwritten : t.auditSubOriginatedImported
  return {
    eventName: 'document.sub_originated_imported',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${title}: ${subCompany} — ${subRapportNumber}`,
    metadata: {
      subCompany,
      subRapportNumber,
      overwritten,
      ...(previousSubCompany && { previousSubCompany }),
    },
  }
}

/** A longer history of the subcontractor tells it itself. */
function describeNotice(manifest: PartnerManifest): HistoryLine[] {
  const { customerNotifiedAt: at, customerNotifiedTo: to, subAuditLog = [], sender } = manifest
  // Without a time there is nothing to tell. When the file brings its own `subAuditLog`, a line
  // here would be one too many beside it.
  if (!at || subAuditLog.length > 0) return []
  // The raw value stands in when formatting gives an empty result, so the line does not end up
  // with empty brackets.
  const when = formatDateTime(at) || at
  return [
    {
      eventName: 'document.sub_customer_notified',
      eventCategory: 'lifecycle',
      severity: 'info',
      summary: `${currentTexts().auditSubCustomerNotified} (${when})${to ? ` — ${to}` : ''}`,
      metadata: { subCompany: sender.company, customerEmail: to, notifiedAt: at },
    },
  ]
}

/**
 * Takes over a report that a subcontractor wrote in the name of this business. False when the user's own
 * entries in an earlier one could not be saved.
 */
export async function importSubReport(file: PartnerFile) {
  const { manifest } = file
  const imported = await importSubOriginatedReport(file)
  if (!imported) return false
  const { estimateId, overwritten } = imported
  logHistory(STORED_JOBS, estimateId, () => [describeImport(imported), ...describeNotice(manifest)])
  // A report without a `delegationId` leaves the pending delegations alone.
  if (manifest.delegationId) closeDelegation(manifest.delegationId)
  const job = await estimateRepo.get(estimateId)
  // If the job can't be read back, the author is looked up with an empty origin and `showJob` is
  // skipped; the success toast still appears, since the import itself went through.
  noteSubTaxes(findAuthor(job?.originatedBySub ?? {}), manifest)
  if (job) showJob(job)
  const t = currentTexts()
  const text = overwritten ? t.subOriginatedOverwriteToast : t.subOriginatedImportToast
  showToast({ text, tone: 'success' })
  // Left out for an overwritten report, which replaces one that was already here.
  if (!overwritten) tellNewNumber(manifest, job?.reportNumber ?? '')
  return true
}
