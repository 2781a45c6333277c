import { collapseWhitespace, removeAccents } from '../../utils/texts'
import type { InsurerRecord } from '../types/insurer'

/** Shorter names are contained in too many others. */
const LEAST_COMPARED_LENGTH = 3

/** The form in which names of insurers are compared. */
export const normalizeInsurerName = (name: string | null | undefined) =>
  collapseWhitespace(removeAccents(name ?? '')).toLowerCase()

function containOneAnother(a: string, b: string) {
  if (Math.min(a.length, b.length) < LEAST_COMPARED_LENGTH) return false
  return a.includes(b) || b.includes(a)
}

/** The spelling of the address book, by which the insurer's address is found; else the name as read. */
export function matchInsurerName(
  scannedName: string | null | undefined,
  insurers: readonly Pick<InsurerRecord, 'companyName'>[],
): string {
  const asRead = scannedName?.trim() ?? ''
  const wanted = normalizeInsurerName(asRead)
  if (!wanted) return asRead
  const names = insurers.map(({ companyName }) => companyName ?? '')
  return (
    names.find((name) => normalizeInsurerName(name) === wanted) ??
    names.find((name) => containOneAnother(normalizeInsurerName(name), wanted)) ??
    asRead
  )
}

/** The insurer that a job names, also by a name that it had when the job was stored. */
export function findInsurer(
  name: string | null | undefined,
  insurers: readonly InsurerRecord[],
): InsurerRecord | undefined {
  const live = insurers.filter(({ archivedAt }) => !archivedAt)
  return (
    live.find(({ companyName }) => companyName === name) ??
    live.find(({ formerNames }) => name && formerNames?.includes(name))
  )
}

/** It has a tariff of its own. */
export const isZurichInsurer = (name: string | null | undefined) =>
  normalizeInsurerName(name).startsWith('zurich')
