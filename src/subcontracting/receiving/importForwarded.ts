/*
 * Takes over a report that one subcontractor passes on and that is billed to the principal behind
 * it. First resolveForwardTermsContext offers the terms that already hold with this principal; the
 * caller then hands the chosen terms to importForwarded. That stores the principal, imports the
 * report under his id, keeps newly entered terms and the customer, and finally logs and shows the
 * job. The principal has to be stored first because the import needs his id and permissions.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import type { ForwardTerms } from '../../jobs/partnerFiles/forwardTerms'
import {
  buildForwardAuftraggeberPatch,
  type ForwardImport,
  importSubForward,
} from '../../jobs/partnerFiles/importSubForward'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { logHistory } from '../../jobs/writeChange'
import { showJob } from '../../lists/switchDocumentTab'
import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { resolveStandingPaymentModel } from '../../records/subPayment/paymentModel'
import { percentText } from '../../records/subPayment/termsTexts'
import {
  patchAuftraggeberRecord,
  readStoredAuftraggeber,
} from '../../storage/contacts/partnerRecords'
import {
  snapshotToAuftraggeberCustomer,
  upsertAuftraggeberCustomer,
} from '../../storage/contacts/upsertAuftraggeberCustomer'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { addPrincipal, type StoredPrincipal } from './recognisePrincipal'

/**
 * Days to pay where a principal has a standing payment model but no days of his own.
 */
const USUAL_DAYS = 30

/**
 * The identity search expects the name as company, while the forward origin calls it companyName;
 * the other fields pass through as they are.
 */
function findPrincipalOfForward({ forwardOrigin = {} }: PartnerManifest) {
  const { companyName: company = '', ...identity } = forwardOrigin
  return findPartnerByIdentity(readStoredAuftraggeber(), { ...identity, company })
}

/** For what this business works for the principal of a forwarded report anyway. */
export function resolveForwardTermsContext(manifest: PartnerManifest) {
  // Nothing is stored here, so this can be called before the user has decided on the import.
  const principal = findPrincipalOfForward(manifest)
  const { lastPaymentModel, lastParkPaymentModel, lastPaymentTermsDays } = principal ?? {}
  // The rates known for the principal go before those in the file, and the region decides last. An
  // empty currency counts as missing too.
  const currency =
    principal?.rateSnapshot?.currency ||
    manifest.forwardOrigin?.rateSnapshot?.currency ||
    getDefaultCurrencyCode(useSettings.getState().region)
  // One of the two models is enough for standing terms. With neither, only the currency is
  // returned and the terms have to come from elsewhere.
  if (!lastPaymentModel && !lastParkPaymentModel) return { currency }
  // Agreed days of 0 are kept as 0; only a missing value becomes 30.
  const standingTerms: ForwardTerms = {
    source: 'standing',
    paymentModel: resolveStandingPaymentModel(lastPaymentModel),
    parkPaymentModel: resolveStandingPaymentModel(lastParkPaymentModel),
    paymentTermsDays: lastPaymentTermsDays ?? USUAL_DAYS,
    currency,
  }
  return { currency, standingTerms }
}

/** For whom the report is. One who is known only gets the rates that he lacks. */
function keepPrincipal(manifest: PartnerManifest): StoredPrincipal {
  const stored = findPrincipalOfForward(manifest)
  // An archived principal becomes active again, as there is work for him now. The key archivedAt
  // is set to undefined on purpose, so that the spread below overrides the old value.
  const news = {
    ...buildForwardAuftraggeberPatch(manifest.forwardOrigin ?? {}, stored),
    ...(stored?.archivedAt !== undefined && { archivedAt: undefined, isActive: true }),
  }
  if (stored?.id === undefined) return addPrincipal(news)
  // Without news the record is left alone and no write takes place.
  if (Object.keys(news).length > 0) {
    patchAuftraggeberRecord(readStoredAuftraggeber(), stored.id, news)
  }
  // The stored record was read before the patch, so the news are laid over it for the caller, who
  // goes on with its permissions.
  return { ...stored, ...news, id: stored.id }
}

/** What was entered for this report holds for the next ones too. */
function keepTerms({ id, companyName = '' }: StoredPrincipal, terms: ForwardTerms, jobId: string) {
  const { paymentModel, parkPaymentModel, paymentTermsDays } = terms
  patchAuftraggeberRecord(readStoredAuftraggeber(), id, {
    lastPaymentModel: paymentModel,
    lastParkPaymentModel: parkPaymentModel,
    lastPaymentTermsDays: paymentTermsDays,
  })
  // Only a percentage can be put as a share; with a fixed amount or a rate the summary shows a
  // dash and the metadata leave the percentage out.
  const { type, percentage } = paymentModel ?? {}
  const share = type === 'percentage' ? percentText(percentage) : '—'
  logHistory(STORED_JOBS, jobId, () => ({
    eventName: 'sub_job.forward_terms_set',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${currentTexts().auditForwardTermsSet}: ${share} — ${companyName}`,
    metadata: {
      ...{ auftraggeberId: id, auftraggeber: companyName, paymentTermsDays },
      ...(type === 'percentage' && { percentage }),
    },
  }))
}

/**
 * The source of the terms goes into the history as well, which later tells standing terms from
 * entered ones.
 */
function tellImport(imported: ForwardImport, termsSource: ForwardTerms['source']) {
  const t = currentTexts()
  const { estimateId, reportNumber, updated } = imported
  const { forwardedFromCompany: sub, auftraggeberCompany: auftraggeber } = imported
  logHistory(STORED_JOBS, estimateId, (texts) => ({
    eventName: 'document.sub_forward_imported',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${texts.auditSubForwardImported}: ${sub} — ${reportNumber} (${auftraggeber})`,
    metadata: { forwardedFromCompany: sub, auftraggeber, reportNumber, updated, termsSource },
  }))
  const text = updated
    ? t.subForwardUpdatedToast
    : fillPlaceholders(t.subForwardImportedToast, { sub, auftraggeber })
  showToast({ text, tone: 'success' })
}

/**
 * Takes over a report that another subcontractor has handed on; it is billed to the principal. False when
 * the user's own entries in it could not be saved.
 */
export async function importForwarded(file: PartnerFile, terms: ForwardTerms | undefined) {
  // Stops before anything is written, so a file without terms leaves no principal behind.
  if (!terms) throw new Error(currentTexts().subForwardInvalidFile)
  const principal = keepPrincipal(file.manifest)
  const imported = await importSubForward(file, {
    auftraggeberId: principal.id,
    auftraggeberPermissions: principal.permissions,
    terms,
  })
  // By now the principal is stored, but terms, customer and history entry are skipped.
  if (!imported) return false
  const { estimateId, updated } = imported
  // Standing terms are known already, and an update of a report that is here must not change what
  // holds for the next ones.
  if (terms.source === 'entered' && !updated) keepTerms(principal, terms, estimateId)
  const customer = file.job?.customerSnapshot
  if (customer) {
    upsertAuftraggeberCustomer(principal.id, snapshotToAuftraggeberCustomer(customer), 'snapshot')
  }
  tellImport(imported, terms.source)
  // The job is read back so that the view gets it as it was stored. If it is gone by then, nothing
  // is opened, but the import still counts as done.
  const job = await estimateRepo.get(estimateId)
  if (job) showJob(job)
  return true
}
