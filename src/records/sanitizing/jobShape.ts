/*
 * Describes the kind of value for the fields of a job, from the panels and parking damage to the
 * work shared with partners, and fits a stored job to it in one pass. Small descriptions are built
 * first and nested into larger ones, up to the payload and then the job, so their order in the
 * module matters: a constant used above its declaration throws on load. Several are exported as
 * plain sets of kinds, which other records can spread into their own. A field without a kind
 * passes through unfitted.
 */
import { CURRENCY_FORMAT_CHF, CURRENCY_FORMATS } from '../../engine/currencies'
import type { BvatDentCounts } from '../../engine/hail/bvatPanel'
import type { HailRnRItem } from '../../engine/hail/hailPricingModes'
import type { UpexBands } from '../../engine/hail/upexPanel'
import type { DentItem, DentPanelRr, DentServiceChoice } from '../../engine/parking/dentTable'
import type { DentTableSettings } from '../../engine/parking/dentTableSettings'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import type { ParkBvatSettings, ParkSmartSettings } from '../../engine/parking/parkSettings'
import type { CurrencyFormat, DemontageItem, DentSizes, ExtraRow } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import type { AbnahmeProtokoll, AcceptanceSnapshot } from '../types/acceptanceProtocol'
import type { CustomerAddress } from '../types/customer'
import type { ApprovalSnapshot } from '../types/customerApproval'
import type { DocumentRecord } from '../types/document'
import type {
  CustomerSnapshot,
  EstimateRecord,
  JobPanel,
  JobPayload,
  PrivateCustomer,
  TechnicianPaidMarks,
  TechnicianPaidWork,
  TechnicianShares,
  Vehicle,
} from '../types/estimate'
import type { ParkSurcharge } from '../types/parkingPayload'
import type {
  AssignmentTerms,
  ExchangedEntries,
  ForwardParty,
  OriginatedBySub,
  SenderTax,
  SubJobExtras,
  SubJobOrigin,
  TransferOrigin,
  TransferredTo,
} from '../types/partnerWork'
import type { PaymentModel, SubPermissions } from '../types/paymentModel'
import type { PhotoRecord } from '../types/photo'
import type { RecordStamps, RowTimes, WrittenFiles } from '../types/stamp'
import { sanitizeDocImportBatch } from './sanitizeDocImportBatch'
import {
  anyRecord,
  each,
  flag,
  type Kind,
  listOf,
  mapOf,
  number,
  orNull,
  partyId,
  record,
  text,
  typedNumber,
} from './shape'

/**
 * For fields where null is a value of its own and has to survive; the plain text kind would leave
 * the field out.
 */
const textOrNull = orNull(text)
const numberOrNull = orNull(number)
/**
 * Goes through typedNumber instead of number. The two are separate kinds, so a field should not be
 * moved from one to the other merely because both concern figures.
 */
const typedOrNull = orNull(typedNumber)
const textList = listOf(text)

/**
 * Year and mileage are text as well: a year stored as the number 2019 becomes '2019'.
 */
const vehicle = record<Vehicle>(
  each(
    text,
    'make model year color licensePlate insurance schadenNr policyNumber chassisNr kmStand',
    'customFieldLabel customFieldValue',
  ),
)

const address = record<CustomerAddress>({
  ...each(text, 'street postalCode city addressExtra state country'),
  ...each(flag, 'sameAsDelivery sameAsBilling'),
})

/**
 * A plain set of kinds instead of a finished record, because the invoice's customer snapshot
 * spreads it and adds fields. The ids use partyId, which keeps a stored 7 as the number 7 where
 * text would make it '7'. Mind the two dates: updatedAt and archivedAt are numbers on a contact
 * but texts on a job.
 */
export const customerKinds = {
  ...each(
    text,
    'customerType firstName surname company name country vatNumber kundeUstIdNr phone address',
    'email billingEmail werkstattEmail officeTel mobile website notiz kostenStellNr',
    'preferredInvoiceFormat buyerReference',
  ),
  ...each(address, 'deliveryAddress billingAddress'),
  salutation: textOrNull,
  ...each(partyId, 'id _auftraggeberSource auftraggeberCustomerId'),
  ...each(numberOrNull, 'hourlyRate parkschadenAnsatz demontageAnsatz standardrabatt'),
  hourlyRateByProfile: orNull(
    mapOf<NonNullable<CustomerSnapshot['hourlyRateByProfile']>>(numberOrNull),
  ),
  ...each(
    number,
    'discountPercent parkschadenRabattProzent paymentTermsDays pricingUnitVersion',
    'updatedAt archivedAt',
  ),
  times: mapOf<RowTimes>(number),
  ...each(
    flag,
    'perDu acceptsEInvoices attachRapportVersicherung attachRapportKunde omitFromAddressBook',
    'hagelVorbereitungBelongsToCustomer showContactPersonOnInvoice',
  ),
}

/** In the address book one field of another kind would keep all contacts from being shown. */
export const fitCustomer = record<CustomerSnapshot>(customerKinds)

/**
 * One description serves both the standard and the custom panels. The two sets of dent counts may
 * be null as a whole and in their single counts, while dentSizes takes plain numbers.
 */
const panels = listOf(
  record<JobPanel>({
    ...each(text, 'id nameKey customLabel'),
    ...each(textOrNull, 'techniker upexPtp'),
    ...each(flag, 'aluminium hfSteel glueTech vordrucken neuTeil'),
    ...each(
      numberOrNull,
      'manualAW manualPrice manualHours demontageAW upexTotalDents upexLargeDents',
    ),
    dentSizes: record<DentSizes>(each(number, 'small medium large')),
    bvatDentCounts: orNull(
      record<BvatDentCounts>(each(numberOrNull, 's10 s20 s30 s40 s50 s60 s70 s80')),
    ),
    upexBands: orNull(
      record<Partial<Record<keyof UpexBands, number | null>>>(
        each(numberOrNull, 'c10 c20 c30 cOver30'),
      ),
    ),
  }),
)

/**
 * Spread into the payload, so these fields lie directly in it and not under a name of their own.
 * The three settings are accepted as records without field kinds, since the type in angle brackets
 * is gone at run time and checks nothing. Whoever reads a setting can't count on its type from
 * here.
 */
const parking = {
  parkBvatSettings: orNull(anyRecord<Partial<ParkBvatSettings>>()),
  parkSmartSettings: orNull(anyRecord<Partial<ParkSmartSettings>>()),
  parkDentTableSettings: orNull(anyRecord<Partial<DentTableSettings>>()),
  ...each(textOrNull, 'parkPricingMode parkCurrencyCode'),
  ...each(typedOrNull, 'parkFlatPriceCHF parkDiscountPercent parkAnsatz'),
  parkSmartCustomPrepAw: numberOrNull,
  parkWholesale: flag,
  parkDamageItems: orNull(
    listOf(
      record<ParkDamageItem>({
        ...each(text, 'id panelName note'),
        ...each(flag, 'isCustomPanel bvatPaintRequired'),
        ...each(typedOrNull, 'priceCHF awValue dentCount bvatSize'),
        repairResult: numberOrNull,
        descriptors: textList,
        ...each(orNull(textList), 'bvatMerkmale repairResultReasons'),
      }),
    ),
  ),
  parkSurcharges: listOf(
    record<ParkSurcharge>({
      ...each(text, 'id type customLabel inputMode'),
      priceCHF: typedOrNull,
      ...each(numberOrNull, 'days percent awValue'),
    }),
  ),
  parkDentItems: listOf(
    record<DentItem & { note?: string }>({
      ...each(text, 'id panelName depthId note'),
      isCustomPanel: flag,
      sizeCm: typedOrNull,
      manualOverride: numberOrNull,
      surchargeIds: orNull(textList),
    }),
  ),
  parkDentPanelRR: orNull(
    listOf(
      record<DentPanelRr>({
        panelName: text,
        items: orNull(
          listOf(
            record<{ itemId?: string; hours?: number | null }>({
              itemId: text,
              hours: numberOrNull,
            }),
          ),
        ),
      }),
    ),
  ),
  parkDentServices: orNull(
    listOf(
      record<DentServiceChoice>({
        ...each(text, 'serviceId customLabel'),
        enabled: flag,
        customValue: numberOrNull,
      }),
    ),
  ),
}

/**
 * Used for the agreed terms and for their override, for hail and parking models alike.
 */
export const paymentModel = record<PaymentModel>({
  ...each(text, 'type currency percentageBase'),
  ...each(number, 'awRate percentage fixedAmount consumablesSharePct'),
  ...each(flag, 'subGetsConsumables subGetsVorbereitung'),
})

/**
 * A stored 1 is read as true, so a permission kept that way counts as granted.
 */
export const subPermissions = record<SubPermissions>(
  each(
    flag,
    'canEditRapport canCreateRapports canInvoiceCustomerDirect canCreateNewJobs',
    'noCustomerContact',
  ),
)

/**
 * Kept apart from the record built of it below, so that another description can take over these
 * fields and add its own.
 */
export const assignmentTermsKinds = {
  ...each(paymentModel, 'paymentModel parkPaymentModel'),
  ...each(number, 'agreedAmount paymentTermsDays'),
  currency: text,
}

const assignmentTerms = record<AssignmentTerms>(assignmentTermsKinds)

const forwardParty = record<ForwardParty>(each(text, 'subCompany subEmail forwardedAt'))

/**
 * The rate is a number of its own beside the flag for VAT liability; neither is derived from the
 * other.
 */
export const senderTax = record<SenderTax>({
  ...each(text, 'region vatExemptionType'),
  vatRate: number,
  mwstPflichtig: flag,
})

/**
 * Stands in two places, in the payload and on the job itself. The payload's copy may be null, the
 * job's may not, and the two are fitted separately without being compared.
 */
const subJobOrigin = record<SubJobOrigin>({
  ...each(
    text,
    'subOriginKind senderCompany senderContact senderEmail originalReportNumber delegationId',
    'importedAt exportedAt exportPayloadHash workWrittenAt ownTerms notes appointmentDate',
    'appointmentTime',
  ),
  formatVersion: number,
  auftraggeberId: partyId,
  assignmentTerms,
  ...each(forwardParty, 'forwardedFrom forwardedTo'),
  permissions: subPermissions,
  senderBranding: record<NonNullable<SubJobOrigin['senderBranding']>>({
    ...each(
      text,
      'street postalCode city state country phone website vatNumber ownerName bankName',
      'iban swift logoDataUrl senderLanguage',
    ),
    logoMaxHeight: number,
  }),
  senderTax,
})

/**
 * All of these are plain numbers, so one call covers the whole set and no further kind is needed.
 */
export const jobExtrasKinds = each(
  number,
  'totalAW demontageAW preparationAW preparationCost consumablesNet customerDiscountPercent',
  'parkTotalAW parkSurchargesTotal netAfterDiscount consumables',
)

const jobExtras = record<SubJobExtras>(jobExtrasKinds)

/**
 * The three sets of job extras share one description, so a figure added to jobExtrasKinds is
 * fitted in all of them. The override has fewer fields than the terms: an agreed amount or a
 * currency stored in it would pass through unfitted.
 */
const originatedBySub = record<OriginatedBySub>({
  ...each(
    text,
    'subCompany subRapportNumber subOriginKind importedAt figuresChangedAt delegationId paidAt',
    'correctionSentAt workWrittenAt',
  ),
  subId: partyId,
  ...each(number, 'paidAmount owedAmount'),
  paidBefore: record<NonNullable<OriginatedBySub['paidBefore']>>({
    paidAt: text,
    paidAmount: number,
  }),
  assignmentTerms,
  assignmentTermsOverride: record<NonNullable<OriginatedBySub['assignmentTermsOverride']>>({
    ...each(paymentModel, 'paymentModel parkPaymentModel'),
    ...each(text, 'note setAt setByCompany'),
    paymentTermsDays: number,
  }),
  ...each(jobExtras, 'jobExtras billedJobExtras postPaymentJobExtras'),
  exchangedEntries: record<ExchangedEntries>({ vehicle, ...each(text, 'notiz documentDate') }),
  subBranding: record<NonNullable<OriginatedBySub['subBranding']>>(
    each(text, 'contactPerson email phone street postalCode city state country vatNumber'),
  ),
})

/**
 * The snapshot holds texts throughout, including the year, so it can be shown as it was signed
 * without looking at the current job.
 */
const abnahmeProtokoll = record<AbnahmeProtokoll>({
  ...each(
    text,
    'signedAt place signature signatureType signedBy kmStand fuelLevel remarks emailedAt',
    'operatorSignature operatorSignatureType operatorSignedBy',
  ),
  ...each(flag, 'acceptedWithReservations checklistRepairComplete checklistResidualDiscussed'),
  checklistVehicleClean: flag,
  snapshot: record<AcceptanceSnapshot>(
    each(
      text,
      'reportNumber customerName customerCompany customerAddress customerCountry',
      'make model year color licensePlate chassisNr acceptanceText legalFooter',
    ),
  ),
})

/**
 * Apart from the total all of it is text. The total stays a number and is not compared with the
 * current total of the job.
 */
const customerApprovalSnapshot = record<ApprovalSnapshot>({
  ...each(
    text,
    'currency reportNumber customerName customerAddress customerCountry',
    'make model year color licensePlate chassisNr consentText',
  ),
  total: number,
})

/**
 * Holds what the job was calculated from. Rates that were used may be null, which keeps "none was
 * set" apart from 0. Some facts appear twice, such as the plate in vehiclePlate and in the
 * vehicle, and both are fitted as they are without being brought into line. The imported batch has
 * a function of its own, which takes the place of a kind.
 */
const payload = record<JobPayload>({
  ...each(
    text,
    'documentType jobType profileId pricingProfile profile region status',
    'reportNumber previousDocumentNumber auftragsNr notiz demontageErforderlich beschaedigteTeile',
    'triageTierLabel',
    'vehicleMake vehicleModel vehiclePlate documentDate repairDate listDisplayDate',
    'techniker demontageTechniker vorbereitungTechniker materialTechniker',
  ),
  ...each(textOrNull, 'pauschalMode hailPricingMode flatUnit'),
  ...each(number, 'calcRuleVersion vatRate pricingUnitVersion divider bvatMoneyDivider'),
  ...each(
    numberOrNull,
    'hourlyRateUsed mwstRateUsed discountUsed vdRateUsed demontageRateUsed vorrichtenStd',
    'kleinmaterialPercent',
  ),
  ...each(
    typedOrNull,
    'pauschalAW pauschalCHF preparationAWOverride consumablesOverride triageTierPrice',
    'flatHours flatPrice',
  ),
  ...each(
    flag,
    'teilePreiseEnabled teileRabattApplies fremdleistungenRabattApplies mwstPflichtig',
    'nebenkostenRabattApplies preparationManual vorbereitungBelongsToCustomer',
  ),
  ...each(panels, 'panels customPanels'),
  ...parking,
  vehicle,
  customerId: orNull(partyId),
  customerSnapshot: orNull(fitCustomer),
  privateCustomer: orNull(record<PrivateCustomer>(each(text, 'name phone address'))),
  beschaedigteTeilePreise: mapOf(typedOrNull),
  ...each(
    listOf(record<ExtraRow>({ label: text, price: typedOrNull })),
    'fremdleistungen nebenkosten',
  ),
  demontageItems: listOf(record<DemontageItem>({ label: text, ...each(typedOrNull, 'aw amount') })),
  hailRnRItems: orNull(
    listOf(
      record<HailRnRItem>({ ...each(text, 'id label'), ...each(typedOrNull, 'hours amount') }),
    ),
  ),
  bvatFlatRates: orNull(
    record<NonNullable<JobPayload['bvatFlatRates']>>(each(flag, 'setup overreach cavity transfer')),
  ),
  docImportBatch: sanitizeDocImportBatch,
  subJobOrigin: orNull(subJobOrigin),
  originatedBySub,
})

/**
 * Fits the stored fields alone; gaps are filled in the next step.
 */
const writtenCurrency = record<CurrencyFormat>(
  each(text, 'code symbol position thousandSep decimalSep'),
)

/** Where only the code is known, the amounts are written as usual in that currency. */
const currency: Kind<CurrencyFormat> = (value) => {
  // Undefined when the stored value is no record, hence the fallback to an empty object before the
  // code is read.
  const format = writtenCurrency(value) as Partial<CurrencyFormat> | undefined
  const { code } = format ?? {}
  // Without a code the whole override goes, even when a symbol or separators were stored.
  if (!code) return undefined
  // Later spreads win: the CHF layout as a base, the code as symbol, then the known format of that
  // currency, then what was stored. For a code 'ABC' that the table lacks, this gives the CHF
  // separators and position with 'ABC' as symbol. Moving the stored format forward would let the
  // table overwrite the user's own symbol.
  return { ...CURRENCY_FORMAT_CHF, symbol: code, ...ownEntry(CURRENCY_FORMATS, code), ...format }
}

/**
 * Shared with invoices. The files are a map with free names, so new names need no change here.
 */
export const writtenFiles = record<WrittenFiles>({
  change: number,
  files: mapOf<WrittenFiles['files']>(text),
})

/**
 * Puts all the descriptions together. The job repeats some payload fields, such as status, region
 * and report number, and both copies are fitted independently. Marks and shares of technicians are
 * maps with free keys, so their values are fitted while the keys stay open. Photos and documents
 * merely have to be records here; their fields are described in the attachment shapes, which this
 * fitting does not call.
 */
const job = record<EstimateRecord>({
  ...each(
    text,
    'id createdAt updatedAt lastEditedByDeviceId kvaNr reportNumber previousDocumentNumber',
    'documentType jobType region status customerName rego insurance city',
    'invoiceId statusBeforeInvoiced quittungId externBilledAt externBilledReason subBookedAt',
    'emailSentAt emailSentTo customerNotifiedAt customerNotifiedTo importPayloadHash',
    'completionReportSentAt completionReportSentTo completionChangeNote',
    'customerApprovedAt customerApprovedBy customerApprovalPlace',
    'customerApprovalSignature customerApprovalSignatureType',
    'restoredAt restoreState lastAssetRepairAt archivedAt cancelledAt cancellationReason',
    'subcontractorAssignmentId subUpdateBaselineHash subDeviationReceivedAt subDeviationSender',
    'subDeviationChangeNote lastFolderPath',
  ),
  ...each(
    number,
    'version currentVersion emailSendCount customerApprovalVersion totalCHF selbstbehalt photoCount',
  ),
  ...each(
    flag,
    'completionSentFinal changedAfterSend changedAfterInvoice changedAfterApproval isArchived',
    'subRapportEdited subDeviationRapportModified',
  ),
  estimatePayload: payload,
  customerSnapshot: orNull(fitCustomer),
  currencyOverride: currency,
  ...each(mapOf<TechnicianShares>(number), 'technicianShareDerived technicianShareOverride'),
  ...each(mapOf<TechnicianPaidMarks>(text), 'technicianPaid demontageTechnicianPaid'),
  ...each(
    mapOf<TechnicianPaidWork>(record<TechnicianPaidWork[string]>({ markedAt: text, work: number })),
    'technicianPaidWork demontageTechnicianPaidWork',
  ),
  writtenFiles,
  customerApprovalSnapshot,
  abnahmeProtokoll,
  subJobOrigin,
  originatedBySub,
  transferredTo: record<TransferredTo>({
    ...each(text, 'transferId mode recipientLabel exportedAt encryptionKey'),
    reverted: flag,
  }),
  transferOrigin: record<TransferOrigin>({
    ...each(text, 'transferId mode senderCompany senderContact senderEmail senderPhone'),
    ...each(text, 'originalReportNumber importedAt message'),
    formatVersion: number,
  }),
  photos: listOf(anyRecord<PhotoRecord>()),
  documents: listOf(anyRecord<DocumentRecord>()),
  stamps: anyRecord<RecordStamps>(),
})

/**
 * Gives all fields of a job the type that the application counts on, whatever an import or an older
 * release stored in them. Changes the given record; fields that nobody knows stay as they come.
 */
export const fitJobShape = (value: object) => job(value) as EstimateRecord
