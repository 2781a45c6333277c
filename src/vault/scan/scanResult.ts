import type { PrimaryDeviceFile } from '../../host/sharedFiles/primaryDevice'
import type { MergeConflict } from '../../records/merging/mergeCopies'
import type { StampedRows } from '../../records/merging/recordParts'
import type { FiledTable, RECORD_FACTS } from '../../records/recordFacts'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
} from '../../records/types/auftraggeber'
import type { CustomerRecord } from '../../records/types/customer'
import type { InsurerRecord } from '../../records/types/insurer'
import type { AppSettings } from '../../records/types/settings'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import type { PeerSettingsLedger, PeerSettingUpdate } from '../shared/peerSettings'
import type { FolderCounters } from './takeOverCounters'

/** The records that have a file of their own in the work folder. */
export type ScannedRecords = {
  [Table in FiledTable as (typeof RECORD_FACTS)[Table]['marker']]: StampedRows[Table]
}

export type ScannedKind = keyof ScannedRecords

export type ScanProgress = { phase: 'walking' | 'importing'; processed: number; total: number }

export type VaultScanRequest = {
  storedDirectoryPath: string
  /** ISO text. */
  lastVaultScanAt: string | undefined
  localCustomers: readonly CustomerRecord[]
  currentUserSettings: AppSettings
  localSubcontractors: readonly SubcontractorRecord[]
  localAuftraggeber: readonly AuftraggeberRecord[]
  localAuftraggeberCustomers: readonly AuftraggeberCustomerRecord[]
  localInsuranceCompanies: readonly InsurerRecord[]
  peerSettingsLedger: PeerSettingsLedger
  /** The application has just started. */
  isLaunch?: boolean
  /** Goes through the whole folder, also where the other devices have told what is new. */
  isForced?: boolean
  /** False keeps it to what the other devices have told. */
  isWalkWanted?: boolean
  onProgress?: (progress: ScanProgress) => void
}

/** What a record was before the copy of another device was taken over, so that it can be put back. */
export type ScannedRecordSnapshot = {
  [Kind in ScannedKind]: {
    kind: Kind
    id: string
    /** With its photos and documents. Null when the record was new here. */
    previous: ScannedRecords[Kind] | null
    /** What stands since then. Absent when the record was new: that one stays. */
    taken?: ScannedRecords[Kind]
    /** Both sides had changed it. */
    wasConflict: boolean
    /** Who wrote the copy that was taken over. */
    fromDeviceId: string | undefined
  }
}[ScannedKind]

/** A value that somebody has entered gave way to another one: he is asked. */
export type ScanConflict = MergeConflict & { kind: ScannedKind; id: string }

/**
 * Records are stored by now. What belongs into the settings and the address book is stored by
 * `storeScannedSettings` and `storeScannedLists`, on what stands there by then.
 */
export type VaultScanResult = {
  /** False where only what the other devices have told was read. */
  isWhole: boolean
  /** Records in the folder, as far as they were looked at. */
  recordFilesSeen: number
  estimatesUpdated: number
  invoicesUpdated: number
  receiptsUpdated: number
  rentalsUpdated: number
  /** Those that had nothing new. */
  recordsKeptLocal: number
  recordsFailed: number
  auditEventsImported: number
  customersReplaced: boolean
  nextCustomers: CustomerRecord[] | null
  userSettingsPatch: Partial<AppSettings> | null
  /** The numbers that the devices share. */
  countersInFolder: FolderCounters | null
  /** Records that were here and took something over. */
  conflictsAutoResolved: number
  /** Of those the ones that both sides had changed. */
  conflictsMerged: number
  /** Records of which the folder gets a newer copy. */
  localWinnersReMirrored: number
  /** Stored as open questions too, which outlive this result. */
  conflicts: ScanConflict[]
  replacedSnapshots: ScannedRecordSnapshot[]
  tableRowsImported: number
  tableRowsByTable: { [table: string]: number }
  auditStreamsImported: { [stream: string]: number }
  errorSamples: string[]
  primaryDevice: PrimaryDeviceFile | null
  shouldAutoClaimPrimary: boolean
  nextSettings: Partial<AppSettings> | null
  /** Milliseconds since 1970. */
  nextSettingsTimestamp: number
  peerSettingsAdoptions: PeerSettingUpdate[]
  nextSubcontractors: SubcontractorRecord[] | null
  nextAuftraggeber: AuftraggeberRecord[] | null
  nextAuftraggeberCustomers: AuftraggeberCustomerRecord[] | null
  nextInsuranceCompanies: InsurerRecord[] | null
  tombstonesApplied: number
  /** Another device has deleted them, but not as they stand by now: they stay, and people are told. */
  outlivedDeletions: { kind: ScannedKind; id: string; label: string }[]
  orphanFoldersRemoved: number
}

export const emptyScanResult = (): VaultScanResult => ({
  isWhole: false,
  recordFilesSeen: 0,
  estimatesUpdated: 0,
  invoicesUpdated: 0,
  receiptsUpdated: 0,
  rentalsUpdated: 0,
  recordsKeptLocal: 0,
  recordsFailed: 0,
  auditEventsImported: 0,
  customersReplaced: false,
  nextCustomers: null,
  userSettingsPatch: null,
  countersInFolder: null,
  conflictsAutoResolved: 0,
  conflictsMerged: 0,
  localWinnersReMirrored: 0,
  conflicts: [],
  replacedSnapshots: [],
  tableRowsImported: 0,
  tableRowsByTable: {},
  auditStreamsImported: {},
  errorSamples: [],
  primaryDevice: null,
  shouldAutoClaimPrimary: false,
  nextSettings: null,
  nextSettingsTimestamp: 0,
  peerSettingsAdoptions: [],
  nextSubcontractors: null,
  nextAuftraggeber: null,
  nextAuftraggeberCustomers: null,
  nextInsuranceCompanies: null,
  tombstonesApplied: 0,
  outlivedDeletions: [],
  orphanFoldersRemoved: 0,
})
