import { groupBy } from '../../engine/groupBy'
import { foldCase, normalizeName } from '../../utils/textMatching'
import { stringOrEmpty } from '../../utils/texts'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { SubcontractorRecord } from '../types/subcontractor'

/** A partner workshop as it names itself in a job file. */
export type PartnerIdentity = {
  senderId?: string
  vatNumber?: string
  company?: string
  email?: string
}

/** What subcontractors and principals have in common here. */
type Partner = Pick<
  SubcontractorRecord & AuftraggeberRecord,
  'companyName' | 'email' | 'vatNumber' | 'senderId' | 'archivedAt' | 'encryptionKey'
>

export const normalizeVatNumber = (text: string | null | undefined) =>
  stringOrEmpty(text).replace(/\s+/g, '').toUpperCase()

/** The surest mark decides; a company name alone only when one partner has it. */
export function matchPartnerByIdentity<Row extends Partner>(
  partners: readonly Row[],
  identity: PartnerIdentity,
): Row | undefined {
  const vatNumber = normalizeVatNumber(identity.vatNumber)
  const company = normalizeName(identity.company)
  const email = foldCase(identity.email)
  const sameCompany = partners.filter(
    (row) => company && normalizeName(row.companyName) === company,
  )
  return (
    partners.find((row) => row.senderId && row.senderId === identity.senderId) ??
    partners.find((row) => vatNumber && normalizeVatNumber(row.vatNumber) === vatNumber) ??
    sameCompany.find((row) => email && foldCase(row.email) === email) ??
    (sameCompany.length === 1 ? sameCompany[0] : undefined)
  )
}

/** Archived partners only when no other matches. */
export function findPartnerByIdentity<Row extends Partner>(
  partners: readonly Row[],
  identity: PartnerIdentity,
): Row | undefined {
  const live = partners.filter((row) => !row.archivedAt)
  const archived = partners.filter((row) => row.archivedAt)
  return matchPartnerByIdentity(live, identity) ?? matchPartnerByIdentity(archived, identity)
}

/** Partners that may stand twice in the list. */
export function findDuplicateCompanyGroups<Row extends Partner>(partners: readonly Row[]): Row[][] {
  const byCompany = groupBy(partners, (row) => normalizeName(row.companyName))
  byCompany.delete('')
  return [...byCompany.values()].filter((group) => group.length > 1)
}

/** The job-file key that a company already has, be it on another of its records. */
export function findPartnerEncryptionKey(
  company: string | null | undefined,
  email: string | null | undefined,
  subcontractors: readonly SubcontractorRecord[],
  principals: readonly AuftraggeberRecord[],
): string | undefined {
  const wantedName = foldCase(company)
  const wantedEmail = foldCase(email)
  if (!wantedName) return undefined
  const isSameParty = (row: Partner) => {
    const rowEmail = foldCase(row.email)
    const emailsAgree = !wantedEmail || !rowEmail || rowEmail === wantedEmail
    return foldCase(row.companyName) === wantedName && emailsAgree
  }
  const partners: readonly Partner[] = [...subcontractors, ...principals]
  return partners.find((row) => row.encryptionKey && isSameParty(row))?.encryptionKey
}

/** The partner works with this application too, so job files can go to it. */
export const partnerHasApp = (
  partner:
    | Pick<SubcontractorRecord, 'hasZelvano' | 'firstExportAt' | 'encryptionKey'>
    | null
    | undefined,
) => Boolean(partner?.hasZelvano || partner?.firstExportAt || partner?.encryptionKey)
