import type { SubcontractorRecord } from '../../data/records/subcontractor'

export const isOffered = ({ id, isActive, archivedAt }: SubcontractorRecord) =>
  id !== undefined && isActive !== false && !archivedAt

export const nameWithCity = ({ companyName = '', city }: SubcontractorRecord) =>
  city ? `${companyName} (${city})` : companyName
