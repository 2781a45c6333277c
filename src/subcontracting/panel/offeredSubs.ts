/*
 * Tells which partners can be chosen, with an unset isActive counting as active, and writes names
 * with the city.
 */
import type { SubcontractorRecord } from '../../records/types/subcontractor'

type Partner = Pick<SubcontractorRecord, 'id' | 'isActive' | 'archivedAt' | 'companyName' | 'city'>

export const isOffered = ({ id, isActive, archivedAt }: Partner) =>
  id !== undefined && isActive !== false && !archivedAt

export const nameWithCity = ({ companyName = '', city }: Partner) =>
  city ? `${companyName} (${city})` : companyName
