import type { DocumentStatus, DocumentType } from '../../engine/documentTypes'
import type { AustrianJobInput } from '../../engine/hail/austrianEngine'
import type { BvatJobInput } from '../../engine/hail/bvatEngine'
import type { BvatPanelInput } from '../../engine/hail/bvatPanel'
import type { HailJobInput } from '../../engine/hail/estimateCalc'
import type { UpexPanelInput } from '../../engine/hail/upexPanel'
import type { AssignedPanel } from '../../engine/technicians/technicianFields'
import type { CurrencyFormat } from '../../engine/types'
import type { AbnahmeProtokoll } from './acceptanceProtocol'
import type { CustomerRecord } from './customer'
import type { ApprovalSnapshot } from './customerApproval'
import type { DocumentRecord } from './document'
import type { ParkingPayload } from './parkingPayload'
import type { OriginatedBySub, SubJobOrigin, TransferOrigin, TransferredTo } from './partnerWork'
import type { PhotoRecord } from './photo'
import type { PartyId, RecordStamp, SignatureType, WrittenFiles } from './stamp'

export type Vehicle = {
  make?: string
  model?: string
  year?: string
  color?: string
  licensePlate?: string
  /** Name of the insurer, by which its address is found. */
  insurance?: string
  schadenNr?: string
  policyNumber?: string
  chassisNr?: string
  kmStand?: string
  customFieldLabel?: string
  customFieldValue?: string
}

/** The customer as it was when the document was written; typed customers carry name and address. */
export type CustomerSnapshot = CustomerRecord & {
  phone?: string
  address?: string
  /** Id in the customer list of the principal from whom the job came. */
  auftraggeberCustomerId?: PartyId
}

/** A customer typed on an older job. */
export type PrivateCustomer = {
  name?: string
  phone?: string
  address?: string
}

/** One car body panel with the entries of all hail tariffs. */
export type JobPanel = BvatPanelInput & UpexPanelInput & AssignedPanel

/** What an estimate read from a PDF put into the job. */
export type DocImportBatch = {
  kindId: string
  batchId: string
  appliedAt: number
  fremdLabels: string[]
  demontageLabels: string[]
  nebenkostenLabels: string[]
  lackierungLabels: string[]
  teileLines: string[]
  manualAwPanels: string[]
}

type SharedPayload = {
  reportNumber?: string
  /** Number of the document that this one was made from. */
  previousDocumentNumber?: string
  auftragsNr?: string
  customerId?: PartyId | null
  customerSnapshot?: CustomerSnapshot | null
  privateCustomer?: PrivateCustomer | null
  vehicle?: Vehicle
  /** They win over the vehicle where older records carry them. */
  vehicleMake?: string
  vehicleModel?: string
  vehiclePlate?: string
  region?: string
  status?: DocumentStatus
  notiz?: string

  /** Calendar days. */
  documentDate?: string
  repairDate?: string
  listDisplayDate?: string

  /** Names separated by commas. */
  techniker?: string
  demontageTechniker?: string
  vorbereitungTechniker?: string
  materialTechniker?: string

  /** False on jobs that were billed without VAT. */
  mwstPflichtig?: boolean
  /** Percentage of jobs from before the pinned rate. */
  vatRate?: number
  pricingUnitVersion?: number
  /** Work units to the hour: of the German list, and where they become money. */
  divider?: number
  bvatMoneyDivider?: number
  /** Older names of the calculation profile. */
  pricingProfile?: string
  profile?: string

  panels?: JobPanel[]
  customPanels?: JobPanel[]
  demontageErforderlich?: string
  /** Name of the fixed price that Australian hail was billed by. */
  triageTierLabel?: string
  docImportBatch?: DocImportBatch
  subJobOrigin?: SubJobOrigin | null
}

/** Everything that is entered in the job editor. */
export type JobPayload = Omit<
  HailJobInput & BvatJobInput & AustrianJobInput & ParkingPayload,
  keyof SharedPayload
> &
  SharedPayload

/** Fraction of the job by technician key. */
export type TechnicianShares = { [technicianKey: string]: number }

/** Time of the paid mark by technician key. */
export type TechnicianPaidMarks = { [technicianKey: string]: string }

/**
 * What a mark paid for: his part of the net, or his hours. It counts only with the mark of that time;
 * earlier releases set one without it.
 */
export type TechnicianPaidWork = { [technicianKey: string]: { markedAt?: string; work?: number } }

type Billing = {
  invoiceId?: string
  /** Status before billing moved the job to "Erledigt". */
  statusBeforeInvoiced?: DocumentStatus
  quittungId?: string
  /** The empty text is a cleared mark. */
  externBilledAt?: string
  externBilledReason?: string
  subBookedAt?: string
}

export type Delivery = {
  emailSentAt?: string
  emailSentTo?: string
  emailSendCount?: number
  customerNotifiedAt?: string
  customerNotifiedTo?: string
  completionReportSentAt?: string
  completionReportSentTo?: string
  completionSentFinal?: boolean
  completionChangeNote?: string
  importPayloadHash?: string
}

type Approval = {
  customerApprovedAt?: string
  customerApprovedBy?: string
  customerApprovalPlace?: string
  customerApprovalVersion?: number
  customerApprovalSignature?: string
  customerApprovalSignatureType?: SignatureType
  customerApprovalSnapshot?: ApprovalSnapshot
  abnahmeProtokoll?: AbnahmeProtokoll
}

type Markers = {
  changedAfterSend?: boolean
  changedAfterInvoice?: boolean
  changedAfterApproval?: boolean
  restoredAt?: string
  restoreState?: 'partial' | 'complete' | 'repaired'
  lastAssetRepairAt?: string
}

type PartnerWork = {
  subJobOrigin?: SubJobOrigin
  originatedBySub?: OriginatedBySub
  subcontractorAssignmentId?: string
  subRapportEdited?: boolean
  subUpdateBaselineHash?: string
  subDeviationReceivedAt?: string
  subDeviationSender?: string
  subDeviationRapportModified?: boolean
  subDeviationChangeNote?: string
  transferredTo?: TransferredTo
  transferOrigin?: TransferOrigin
}

/** A job: cost estimate, work report or work done for a principal. */
export type EstimateRecord = RecordStamp &
  Billing &
  Delivery &
  Approval &
  Markers &
  PartnerWork & {
    id: string
    /** Order number of the customer. */
    kvaNr?: string
    reportNumber?: string
    previousDocumentNumber?: string
    documentType?: DocumentType
    /** Older rows only. */
    jobType?: string
    region?: string
    status?: DocumentStatus
    /** Number of the newest stored document version. */
    currentVersion?: number

    customerName?: string
    rego?: string
    insurance?: string
    city?: string
    /** Gross total in the job's currency, whatever that is. */
    totalCHF?: number

    estimatePayload?: JobPayload
    customerSnapshot?: CustomerSnapshot | null
    currencyOverride?: CurrencyFormat
    /** Deductible of the insurance case. */
    selbstbehalt?: number

    isArchived?: boolean
    archivedAt?: string
    cancelledAt?: string
    cancellationReason?: string

    technicianShareDerived?: TechnicianShares
    /** The empty map is an even split. */
    technicianShareOverride?: TechnicianShares
    technicianPaid?: TechnicianPaidMarks
    demontageTechnicianPaid?: TechnicianPaidMarks
    technicianPaidWork?: TechnicianPaidWork
    demontageTechnicianPaidWork?: TechnicianPaidWork

    /** Job folder in the work folder, as last written. */
    lastFolderPath?: string
    /** Reports and papers that the application put there, each with what it was made of. */
    writtenFiles?: WrittenFiles
    /** The next three stand in record files and in rows imported from them. */
    photos?: PhotoRecord[]
    documents?: DocumentRecord[]
    photoCount?: number
  }
