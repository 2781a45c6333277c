/*
 * Tells whose values a job has after a file came in, by groups of fields instead of single ones.
 * The tables give each field its group, and findOwners passes them to compareGroups with the job
 * before, the job of the sender and the job after. There the three values of a field are compared
 * as JSON text, findOwner gives the verdict, and the verdicts are gathered under the name of the
 * group. The result is small enough for a test to compare as a whole.
 */
import { each } from '../../../records/sanitizing/shape'
import type { EstimateRecord, JobPayload } from '../../../records/types/estimate'
import { canonicalJson } from '../../../utils/json'

/** All entries of a job by what they are about; the compiler asks for a new one. */
const ENTRIES = {
  ...each(
    'work',
    'jobType profileId repairDate beschaedigteTeile customPanels',
    'calcRuleVersion pricingUnitVersion consumablesOverride preparationAWOverride preparationManual',
    'vorbereitungBelongsToCustomer vorrichtenStd pauschalMode pauschalAW pauschalCHF',
    'hailPricingMode triageTierLabel triageTierPrice flatUnit flatHours flatPrice hailRnRItems',
    'bvatFlatRates demontageErforderlich parkPricingMode parkDamageItems parkSurcharges',
    'parkFlatPriceCHF parkDiscountPercent parkWholesale parkSmartCustomPrepAw parkDentItems',
    'parkDentPanelRR parkDentServices parkBvatSettings parkSmartSettings parkDentTableSettings',
    'vehicleMake vehicleModel vehiclePlate vatRate mwstPflichtig pricingProfile profile',
  ),
  // Entered on both sides while the car is away
  ...each('exchanged', 'vehicle notiz documentDate'),
  // With a technician in each, and an amount
  panels: 'panels',
  demontageItems: 'removal',
  ...each(
    'rates',
    'hourlyRateUsed mwstRateUsed discountUsed vdRateUsed demontageRateUsed kleinmaterialPercent',
    'divider bvatMoneyDivider parkAnsatz parkCurrencyCode region',
  ),
  ...each(
    'prices',
    'teilePreiseEnabled beschaedigteTeilePreise teileRabattApplies fremdleistungen',
    'fremdleistungenRabattApplies nebenkosten nebenkostenRabattApplies docImportBatch',
  ),
  ...each('technicians', 'techniker demontageTechniker vorbereitungTechniker materialTechniker'),
  ...each('customer', 'customerId customerSnapshot'),
  privateCustomer: 'driver',
  reportNumber: 'number',
  ...each('references', 'previousDocumentNumber auftragsNr'),
  status: 'status',
  listDisplayDate: 'listDate',
  documentType: 'type',
  ...each('partner', 'subJobOrigin originatedBySub'),
} as const satisfies { readonly [Name in keyof Required<JobPayload>]: string }

/** The same for what stands beside the entries. */
const RECORD = {
  // Written with each save
  ...each(
    undefined,
    'id createdAt updatedAt version lastEditedByDeviceId stamps currentVersion estimatePayload',
    'photos documents photoCount writtenFiles',
  ),
  ...each('copied', 'kvaNr rego insurance jobType region'),
  documentType: 'type',
  reportNumber: 'number',
  status: 'status',
  ...each('customerName', 'customerName city selbstbehalt previousDocumentNumber'),
  customerSnapshot: 'customer',
  currencyOverride: 'currency',
  totalCHF: 'total',
  ...each('restored', 'restoredAt lastAssetRepairAt'),
  ...each('notified', 'customerNotifiedAt customerNotifiedTo'),
  ...each(
    'approval',
    'customerApprovedAt customerApprovedBy customerApprovalPlace customerApprovalVersion',
    'customerApprovalSignature customerApprovalSignatureType customerApprovalSnapshot',
  ),
  ...each('marks', 'changedAfterSend changedAfterInvoice changedAfterApproval'),
  subJobOrigin: 'principal',
  originatedBySub: 'subcontractor',
  ...each('hashes', 'importPayloadHash subUpdateBaselineHash'),
  ...each(
    'deviation',
    'subDeviationReceivedAt subDeviationSender subDeviationRapportModified subDeviationChangeNote',
  ),
  ...each('shares', 'technicianShareDerived subRapportEdited'),
  completionSentFinal: 'final',
  ...each(
    'private',
    'invoiceId quittungId externBilledAt externBilledReason subBookedAt statusBeforeInvoiced',
    'emailSentAt emailSentTo emailSendCount completionReportSentAt completionReportSentTo',
    'completionChangeNote abnahmeProtokoll restoreState cancelledAt cancellationReason',
    'subcontractorAssignmentId transferredTo transferOrigin isArchived archivedAt',
    'technicianShareOverride technicianPaid demontageTechnicianPaid lastFolderPath',
    'technicianPaidWork demontageTechnicianPaidWork',
  ),
} as const satisfies { readonly [Name in keyof Required<EstimateRecord>]: string | undefined }

/**
 * Lets the typed jobs be read by field names that come from a table.
 */
type Row = { [name: string]: unknown }

/**
 * With '1' before and '2' sent, an outcome of '2' is theirs, '1' is ours and '3' is new.
 */
function findOwner(was: string, sent: string, is: string) {
  // Asked first, so a value that the sender lacks as well counts as gone and not as his.
  if (is === '') return 'gone'
  if (is === sent) return 'theirs'
  // Without a job before, this never gives 'ours': a value equal to the missing one was already
  // gone above.
  return is === was ? 'ours' : 'new'
}

/**
 * Fields whose group is undefined are passed over, such as id and updatedAt, which differ after
 * each save and would tell nothing.
 */
function compareGroups(
  groups: { readonly [name: string]: string | undefined },
  [before, theirs, after]: readonly (object | undefined)[],
) {
  const owners: { [group: string]: string } = {}
  for (const [name, group] of Object.entries(groups)) {
    // A missing job or field counts as an empty text, which findOwner takes for gone. The
    // canonical form is there so that the order of keys in an object makes no difference.
    const [was = '', sent = '', is = ''] = [before, theirs, after].map((row) =>
      canonicalJson((row as Row | undefined)?.[name]),
    )
    // Nobody can tell whose it is.
    if (!group || (is === was && is === sent)) continue
    const owner = findOwner(was, sent, is)
    // Each verdict is noted once, in the order of the table. For 'exchanged', a vehicle of ours, a
    // note of theirs and a date of ours give 'ours theirs', so moving fields in the table can
    // change what tests must expect. No verdict is part of another one, which is why a search in
    // the joined text is enough.
    if (!owners[group]?.includes(owner)) owners[group] = `${owners[group] ?? ''} ${owner}`.trim()
  }
  // A group is missing here if none of its fields differed between the three jobs.
  return owners
}

type Job = EstimateRecord | undefined

/** Whose value each part of a job has after a file came in: that of the sender, ours, a new one or none. */
export const findOwners = (before: Job, theirs: Job, after: Job) => {
  // The order counts: compareGroups takes them by position as before, theirs and after.
  const jobs = [before, theirs, after]
  return {
    entries: compareGroups(
      ENTRIES,
      jobs.map((job) => job?.estimatePayload),
    ),
    record: compareGroups(RECORD, jobs),
  }
}
