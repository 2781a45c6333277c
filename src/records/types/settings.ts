import type { TriageTier } from '../../engine/hail/hailPricingModes'
import type { DentTableSource } from '../../engine/parking/dentTableSettings'
import type { ParkBvatSource, ParkSmartSource } from '../../engine/parking/parkSettings'
import type { SettingsInput } from '../../engine/types'
import type { RentalCarSettings } from './rentalSettings'
import type { ReportCounters, ReportPrefixes } from './reportNumbering'
import type { SignatureType } from './stamp'

type Company = {
  firstName?: string
  surname?: string
  company?: string
  inhaber?: string
  street?: string
  postalCode?: string
  city?: string
  /** Australian businesses only. */
  state?: string
  country?: string
  phone?: string
  email?: string
  website?: string
  /** Images are data URLs; the empty text is a removed one. */
  logo?: string
  logoDataUrl?: string
  logoMaxHeight?: number
  invoiceCertImage?: string
  invoiceCertImageMaxHeight?: number
  language?: string
  /** "auto" follows the screen language. */
  documentLanguage?: string
  /** Nobody chose that language: another region brings its own. */
  documentLanguageOfRegion?: boolean
  /** Of the mails and invoice texts that the business wrote itself, while the screens have another one. */
  ownTextsLanguage?: string
  /** A new installation begins in Switzerland until somebody says where it is. */
  regionConfirmed?: boolean
}

type TaxAndBank = {
  /**
   * When the business began to charge VAT. Noted with the first change alone: the invoices made from then
   * on say themselves why they have none.
   */
  vatLiableSince?: string
  vatNumber?: string
  uidNumber?: string
  steuernummer?: string
  abnNumber?: string
  acnNumber?: string
  companyRegisterNumber?: string
  vatMethod?: string
  saldoRate?: number
  bankName?: string
  iban?: string
  swift?: string
  qrIban?: string
  qrCreditorName?: string
  qrSlipEnabled?: boolean
  accountName?: string
  bsbNumber?: string
  accountNumber?: string
  datevBeraterNr?: string
  datevMandantenNr?: string
  datevKontoErloes?: string
  datevKontoForderungen?: string
  paymentTermsDays?: number
  reminderIntervalDays?: number
  unbilledThresholdDays?: number
}

/** Quick choices of the hail editor. */
export type TextList = { list: string[] }

type Pricing = ParkBvatSource &
  ParkSmartSource &
  DentTableSource & {
    defaultDivider?: number
    kleinmaterialPercent?: number
    auTriageTiers?: TriageTier[]
    parkModesEnabled?: string[]
    hagelPanelOrder?: string[]
    demontageParts?: TextList
    fremdleistungenEnabled?: boolean
    fremdleistungenCatalog?: TextList
    docImportEnabled?: boolean
    mietfahrzeug?: RentalCarSettings
  }

/** A value by technician key: the name trimmed and in lower case. */
type ByTechnician = { [technicianKey: string]: number }

type Team = {
  technicians?: string[]
  technicianPayoutPercent?: ByTechnician
  /** Absent counts as yes. */
  printTechSplitOnRapport?: boolean
  demontageTechnicians?: string[]
  defaultDemontageTechniker?: string
  demontageHourlyRate?: ByTechnician
  demontagePayoutPercent?: ByTechnician
  subcontractorEnabled?: boolean
  subDefaultAwRate?: number
  /** By which support knows the business. Where it is missing, the identity in job files does. */
  customerId?: string
  /** Identity of this installation in job files. */
  subSenderId?: string
  subBookedMarkerEnabled?: boolean
  subBookedMarkerLabel?: string
}

type Numbering = {
  reportPrefixes?: ReportPrefixes
  reportCounters?: ReportCounters
  invoicePrefix?: string
  /** Always the same value as `invoiceNextNumber`. */
  invoiceCounter?: number
  invoiceNextNumber?: number
  /** The digits as typed: their length is the width of the numbers. */
  invoiceNextNumberStr?: string
  creditNotePrefix?: string
  creditNoteNextNumber?: number
  creditNoteNextNumberStr?: string
  assignmentPrefix?: string
  assignmentNextNumber?: number
  subBillingPrefix?: string
  subBillingNextNumber?: number
  workOrderPrefix?: string
  workOrderNextNumber?: number
  offerExistingInvoiceGaps?: boolean
  filenameTemplateRapport?: string
  filenameTemplateInvoice?: string
}

export type InvoiceCategories = {
  list: string[]
  /** Colour by name; one without is shown in the default colour. */
  colors?: { [name: string]: string }
}

type DocumentTexts = {
  abtretungPara1?: string
  abtretungPara2?: string
  invoiceIntroCompany?: string
  invoiceIntroPrivateMale?: string
  invoiceIntroPrivateFemale?: string
  invoiceClosingText?: string
  /** Unset: on when a template is stored. */
  invoiceRowDetailEnabled?: boolean
  invoiceRowDetailTemplate?: string
  invoiceRowFiguresEnabled?: boolean
  invoiceRowFiguresSubEnabled?: boolean
  invoiceShowDamageType?: boolean
  invoiceShowDiscount?: boolean
  invoiceCategories?: InvoiceCategories
  receiptOperatorSignature?: string
  receiptOperatorSignatureType?: SignatureType
  receiptOperatorSignedBy?: string
}

export type MailKind =
  | 'Rapport'
  | 'Park'
  | 'KVA'
  | 'Rechnung'
  | 'Zahlungserinnerung'
  | '1Mahnung'
  | '2Mahnung'
  | 'Gutschrift'

/** The empty text means the default text; bodies also have an informal form. */
type MailTexts = {
  [Key in `emailSubject${MailKind}` | `emailBody${MailKind}` | `emailBody${MailKind}Du`]?: string
}

type Mail = MailTexts & {
  /** Of the mail to the insurer. Only older releases had fields for them. */
  emailSubjectVersicherung?: string
  emailBodyVersicherung?: string
  androidEmailMode?: 'native' | 'smtp'
  smtpEnabled?: boolean
  smtpHost?: string
  /** Ports are texts. */
  smtpPort?: string
  smtpUser?: string
  smtpSecure?: boolean
  /** Only an explicit false switches the check of the certificate off. */
  smtpTlsRejectUnauthorized?: boolean
  smtpFrom?: string
  smtpReplyTo?: string
  smtpLogoUrl?: string
  smtpLogoEmbed?: boolean
  imapCopyToSent?: boolean
  imapSentFolder?: string
  imapHost?: string
  imapPort?: string
  imapUser?: string
  imapSecure?: boolean
  /** For whom the passwords on this device were entered, where another device has changed that since. */
  smtpPassOwner?: MailLogin
  imapPassOwner?: MailLogin
  emailPerDuEnabled?: boolean
  emailAnredeDu?: string
  emailFooter?: string
  emailFooterEnabled?: boolean
}

export type MailLogin = { host: string; user: string; isUnchecked: boolean }

/** In memory only: the credential store keeps them. */
export type SettingsSecrets = {
  smtpPass?: string
  imapPass?: string
  docScanApiKey?: string
}

export type ScanConsent = {
  dpa?: boolean
  training?: boolean
  retention?: boolean
  transfer?: boolean
}

type Capture = {
  photoQuality?: 'small' | 'standard' | 'high'
  /** Photos as files in the work folder, or in the local database only. */
  photoStorage?: 'folder' | 'dexie'
  photoCompanionDisabled?: boolean
  companionLastWorkingIp?: string
  companionHideFirstTimeHint?: boolean
  companionHideNetworkHint?: boolean
  docScanEnabled?: boolean
  docScanProvider?: string
  docScanProviderAccountId?: string
  /** For whom the key on this device was entered; no other provider ever gets it. */
  docScanKeyProvider?: string
  docScanDisclaimerAccepted?: boolean
  docScanComplianceAck?: { [provider: string]: ScanConsent }
  panelRowHighlight?: boolean
}

/** Times are ISO texts unless said otherwise. */
type StorageAndBackup = {
  autoRefreshSharedFolder?: boolean
  experimentalLaunchScanCache?: boolean
  experimentalScanCache?: boolean
  autoBackupEnabled?: boolean
  autoBackupKeepCount?: number
  weeklySafeBackupEnabled?: boolean
  /** Null means unlimited, absent 24. */
  auditRetentionMonths?: number | null
  snapshotFileRetentionMonths?: number
  lastVaultScanAt?: string
  /** The work folder that was read then. */
  lastScannedVaultPath?: string
  lastAuditArchiveAt?: string
  lastAutoBackupAt?: string
  lastWeeklySafeBackupAt?: string
  /** Milliseconds since 1970. */
  settingsUpdatedAt?: number
  lastImportedPrimaryDeviceId?: string

  /** One-time migrations of the work folder that are through. */
  vaultLayoutMigrationDone?: boolean
  vaultInvoiceFlattenDone?: boolean
  vaultPhotoRenameMigrationDone?: boolean
  vaultPhotoPathHealDoneV1?: boolean
  vaultRebuildPromptShown?: boolean
  androidPhotoFolderMigrationDone?: boolean
}

/** The settings of the business on this device. */
export type AppSettings = SettingsInput &
  Company &
  TaxAndBank &
  Pricing &
  Team &
  Numbering &
  DocumentTexts &
  Mail &
  SettingsSecrets &
  Capture &
  StorageAndBackup
