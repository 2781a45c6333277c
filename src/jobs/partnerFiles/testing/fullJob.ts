/*
 * Builds the payload and the record of a test job, with most values made from a workshop's name
 * and a number. After an exchange of files, such a value shows by itself which workshop and which
 * filling it came from. The two functions don't call each other; a caller passes the same name and
 * number to both to get a record and entries that fit together. Entries that are fixed here, such
 * as jobType, are equal in each filling and so tell nothing between two filled jobs.
 */
import { VFFS_PROFILE_ID } from '../../../engine/hail/swissTariffs'
import type { EstimateRecord, JobPayload } from '../../../records/types/estimate'

/**
 * Left out of the filled entries, so a payload made here has none of these. The region is filled
 * in the record only.
 */
type OlderEntries =
  | 'vehicleMake'
  | 'vehicleModel'
  | 'vehiclePlate'
  | 'region'
  | 'mwstPflichtig'
  | 'vatRate'
  | 'pricingProfile'
  | 'profile'

/** Partners are told by the files alone. */
type PartnerEntries = 'subJobOrigin' | 'originatedBySub'

/** All that can be entered in a job, in each workshop another value; the compiler asks for a new field. */
export function fillEntries(
  who: string,
  n: number,
): Required<Omit<JobPayload, OlderEntries | PartnerEntries>> {
  // The number is put in as one digit: 3 gives 2026-07-03, but 10 would give 2026-07-010, which is
  // no date. Use 1 to 9, and another number for each filling, or the days can't be told apart.
  const day = `2026-07-0${n}`
  // A switch has only two values, so two fillings differ in it only if one number is even and the
  // other odd: 1 and 2 differ, 1 and 3 don't.
  const isEven = n % 2 === 0
  // Amounts rise with the number: hourlyRateUsed is 151 for 1 and 153 for 3, mwstRateUsed 7.1 and
  // 7.3. Texts made from the name alone, such as notiz, stay the same when one workshop fills a
  // job twice, so they count as unchanged. The panel ids and the label 'Himmel' are shared by all
  // workshops while their content differs, whereas the lamp bears the workshop's name: a list thus
  // holds items that match on both sides and items that don't.
  return {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    profileId: VFFS_PROFILE_ID,
    pricingUnitVersion: 2,
    calcRuleVersion: 6,
    status: 'In Arbeit',
    reportNumber: `${who}-${n}`,
    previousDocumentNumber: `${who}-KOST-${n}`,
    auftragsNr: `order of ${who}`,
    notiz: `note of ${who}`,
    documentDate: day,
    repairDate: day,
    listDisplayDate: day,
    customerId: `customer of ${who}`,
    customerSnapshot: { company: `Garage ${who}`, notiz: `${who} only` },
    privateCustomer: { name: `Driver of ${who}` },
    vehicle: { make: 'VW', model: `Golf ${n}`, licensePlate: 'ZH 1', kmStand: `${n}000` },
    techniker: `Anna of ${who}`,
    demontageTechniker: `Beat of ${who}`,
    vorbereitungTechniker: `Carla of ${who}`,
    materialTechniker: `Dino of ${who}`,
    panels: [{ id: 'roof', nameKey: 'panelRoof', manualAW: 20 + n, techniker: `Anna of ${who}` }],
    customPanels: [{ id: 'custom', customLabel: `Strip of ${who}`, manualAW: n }],
    hourlyRateUsed: 150 + n,
    mwstRateUsed: 7 + n / 10,
    discountUsed: n,
    vdRateUsed: 20 + n,
    demontageRateUsed: 100 + n,
    kleinmaterialPercent: n,
    divider: 10 + n,
    bvatMoneyDivider: 10 + n,
    consumablesOverride: 30 + n,
    preparationAWOverride: 5 + n,
    preparationManual: isEven,
    vorbereitungBelongsToCustomer: false,
    vorrichtenStd: n,
    pauschalMode: null,
    pauschalAW: n,
    pauschalCHF: n,
    hailPricingMode: 'TARIFF',
    triageTierLabel: `Tier ${n}`,
    triageTierPrice: n,
    flatUnit: `unit ${n}`,
    flatHours: n,
    flatPrice: n,
    hailRnRItems: [{ id: 'r', label: `Door ${n}`, hours: n }],
    bvatFlatRates: { setup: isEven },
    demontageErforderlich: `yes ${n}`,
    demontageItems: [
      { label: 'Himmel', aw: 10 + n },
      { label: `Lamp of ${who}`, amount: 40 + n },
    ],
    beschaedigteTeile: `Parts ${n}`,
    teilePreiseEnabled: true,
    beschaedigteTeilePreise: { [`Parts ${n}`]: 60 + n },
    teileRabattApplies: true,
    fremdleistungen: [{ label: `Paint for ${who}`, price: 300 + n }],
    fremdleistungenRabattApplies: true,
    nebenkosten: [{ label: `Tow for ${who}`, price: 80 + n }],
    nebenkostenRabattApplies: true,
    docImportBatch: {
      kindId: 'estimate',
      batchId: `${who}${n}`,
      appliedAt: n,
      fremdLabels: [],
      demontageLabels: [],
      nebenkostenLabels: [],
      lackierungLabels: [],
      teileLines: [],
      manualAwPanels: [],
    },
    parkPricingMode: 'ITEMIZED',
    parkCurrencyCode: 'CHF',
    parkDamageItems: [{ id: 'd', panelName: 'Dach', priceCHF: n }],
    parkSurcharges: [{ id: 's', type: 'custom', priceCHF: n }],
    parkFlatPriceCHF: n,
    parkDiscountPercent: n,
    parkAnsatz: 90 + n,
    parkWholesale: isEven,
    parkSmartCustomPrepAw: n,
    parkDentItems: [{ id: 'e', panelName: 'Dach', sizeCm: n }],
    parkDentPanelRR: [{ panelName: 'Dach', items: [{ itemId: 'i', hours: n }] }],
    parkDentServices: [{ serviceId: 'v', enabled: isEven }],
    parkBvatSettings: {},
    parkSmartSettings: {},
    parkDentTableSettings: {},
  }
}

/**
 * Left out of the filled record, so the caller has to add at least an id and the entries. Origins
 * and hashes tie a job to its partner; a caller who fills a stored job anew must carry them over,
 * or the tie is lost.
 */
type Kept =
  | 'id'
  | 'createdAt'
  | 'updatedAt'
  | 'version'
  | 'lastEditedByDeviceId'
  | 'stamps'
  | 'estimatePayload'
  | 'photos'
  | 'documents'
  | 'photoCount'
  | 'writtenFiles'
  | 'currentVersion'
  | 'isArchived'
  | 'archivedAt'
  | 'subJobOrigin'
  | 'originatedBySub'
  | 'importPayloadHash'
  | 'subUpdateBaselineHash'

/** The same for what stands beside the entries. */
export function fillRecord(who: string, n: number): Required<Omit<EstimateRecord, Kept>> {
  // Eight o'clock UTC on the day that fillEntries uses for the same number, so here too it must be
  // a single digit from 1 to 9.
  const time = `2026-07-0${n}T08:00:00.000Z`
  // Agrees with fillEntries for the same arguments: for P and 1 the reportNumber is 'P-1' in both,
  // and kvaNr is 'order of P' like auftragsNr there. The objects cast to never satisfy their types
  // without content and are equal in each filling. The total is simply the number, so a total that
  // was counted anew stands out.
  return {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    region: 'CH',
    status: 'In Arbeit',
    statusBeforeInvoiced: 'In Arbeit',
    reportNumber: `${who}-${n}`,
    previousDocumentNumber: `${who}-KOST-${n}`,
    kvaNr: `order of ${who}`,
    customerName: `Garage ${who}`,
    customerSnapshot: { id: `customer of ${who}`, company: `Garage ${who}`, notiz: `${who} only` },
    rego: 'ZH 1',
    insurance: '',
    city: `City of ${who}`,
    totalCHF: n,
    selbstbehalt: 100 * n,
    currencyOverride: {
      code: 'CHF',
      symbol: 'CHF',
      position: 'prefix',
      thousandSep: "'",
      decimalSep: '.',
    },
    invoiceId: `bill of ${who}`,
    quittungId: `receipt of ${who}`,
    externBilledAt: time,
    externBilledReason: who,
    subBookedAt: time,
    emailSentAt: time,
    emailSentTo: `${who}@mail.example`,
    emailSendCount: n,
    customerNotifiedAt: time,
    customerNotifiedTo: `${who}@customer.example`,
    completionReportSentAt: time,
    completionReportSentTo: who,
    completionSentFinal: true,
    completionChangeNote: who,
    customerApprovedAt: time,
    customerApprovedBy: who,
    customerApprovalPlace: who,
    customerApprovalVersion: n,
    customerApprovalSignature: `data:image/png;base64,${who}`,
    customerApprovalSignatureType: 'typed',
    customerApprovalSnapshot: {} as never,
    abnahmeProtokoll: {} as never,
    changedAfterSend: false,
    changedAfterInvoice: false,
    changedAfterApproval: false,
    restoredAt: time,
    restoreState: 'complete',
    lastAssetRepairAt: time,
    cancelledAt: time,
    cancellationReason: who,
    subcontractorAssignmentId: `assignment of ${who}`,
    subRapportEdited: true,
    subDeviationReceivedAt: time,
    subDeviationSender: who,
    subDeviationRapportModified: true,
    subDeviationChangeNote: who,
    transferredTo: { transferId: who, mode: 'shared', encryptionKey: `key of ${who}` },
    transferOrigin: { transferId: who, mode: 'shared' },
    technicianShareDerived: { [who]: 1 },
    technicianShareOverride: { [who]: 1 },
    technicianPaid: { [who]: time },
    demontageTechnicianPaid: { [who]: time },
    technicianPaidWork: { [who]: { markedAt: time, work: 1 } },
    demontageTechnicianPaidWork: { [who]: { markedAt: time, work: 1 } },
    lastFolderPath: `2026/${who}`,
  }
}
