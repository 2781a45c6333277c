import { customerFullName } from '../../records/contacts/customerNames'
import type { CustomerSnapshot, JobPayload, Vehicle } from '../../records/types/estimate'
import { todayIso } from '../../utils/days'
import { isDesktopHost } from '../detect'
import { sanitizePathSegment, segmentsOf, UNKNOWN_SEGMENT } from '../workFolder/pathSegments'
import type { VaultFolderPath } from '../workFolder/vaultFs'

export const NO_CUSTOMER_FOLDER_NAME = 'Kein Kunde'
const PRIVATE_CUSTOMERS_FOLDER_NAME = 'Privatkunde'

export type FiledCustomer = CustomerSnapshot | null | undefined

/** A typed customer without company counts as private as soon as there is a name. */
export function isFiledAsPrivate(customer: FiledCustomer) {
  if (customer?.customerType) return customer.customerType === 'private'
  return !customer?.company && Boolean(customer?.firstName || customer?.surname)
}

/** The plate, else the end of the VIN. */
export function buildVehicleId({ licensePlate, chassisNr }: Vehicle) {
  const id = licensePlate?.trim() || chassisNr?.trim().slice(-6)
  return id ? sanitizePathSegment(id) : 'OhneKennzeichen'
}

export function vehicleFolderLabel(payload: JobPayload) {
  const vehicle = payload.vehicle ?? {}
  const model = [vehicle.make, vehicle.model].map(sanitizePathSegment).filter(Boolean).join(' ')
  return `${model || 'Fahrzeug'} - ${buildVehicleId(vehicle)}`
}

export function buildYearAndFirma(payload: JobPayload, customer: FiledCustomer) {
  const year = (payload.documentDate || todayIso()).slice(0, 4)
  if (isFiledAsPrivate(customer)) return { year, firma: PRIVATE_CUSTOMERS_FOLDER_NAME }
  const firma =
    sanitizePathSegment(customer?.company) || sanitizePathSegment(customerFullName(customer))
  return { year, firma: firma || NO_CUSTOMER_FOLDER_NAME }
}

/** The name begins with the number and a blank: by them the folder is found again. */
export function buildFolderPath(
  payload: JobPayload,
  customer: FiledCustomer,
  reportNumber: string | undefined,
): VaultFolderPath {
  const number = sanitizePathSegment(reportNumber) || UNKNOWN_SEGMENT
  return {
    ...buildYearAndFirma(payload, customer),
    jobFolder: `${number} ${vehicleFolderLabel(payload)}`,
  }
}

/** From the time before folders were named by the report number. */
export function buildLegacyFolderPath(
  payload: JobPayload,
  customer: FiledCustomer,
): VaultFolderPath {
  return { ...buildYearAndFirma(payload, customer), jobFolder: vehicleFolderLabel(payload) }
}

export const folderPathToVaultRelative = (folderPath: VaultFolderPath) =>
  segmentsOf(folderPath).join('/')

export const jobFolderRelative = (folderPath: VaultFolderPath) =>
  segmentsOf(folderPath).map(sanitizePathSegment).join('/')

export const RECORD_FILE_NAME = '_record.json'
export const JOB_HISTORY_FILE = '_history.jsonl'

export const jobRecordPath = (folderPath: VaultFolderPath) =>
  `${jobFolderRelative(folderPath)}/${RECORD_FILE_NAME}`
export const jobHistoryDir = (folderPath: VaultFolderPath) =>
  `${jobFolderRelative(folderPath)}/_history`
/** Earlier releases kept a job's history in one file. */
export const jobHistoryFilePath = (folderPath: VaultFolderPath) =>
  `${jobFolderRelative(folderPath)}/${JOB_HISTORY_FILE}`

export function buildVaultRelativePath(
  folderPath: VaultFolderPath,
  subfolder: string | undefined,
  filename: string,
) {
  const folders = subfolder ? [...segmentsOf(folderPath), subfolder] : segmentsOf(folderPath)
  return [...folders.map(sanitizePathSegment), filename].join('/')
}

/** Shown to the user as the place of his files. */
export const formatDisplayPath = (folderPath: VaultFolderPath) =>
  segmentsOf(folderPath).join(isDesktopHost() ? '\\' : '/')

export const folderPathToString = formatDisplayPath
