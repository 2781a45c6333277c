import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { findPartnerByIdentity, type PartnerIdentity } from '../../records/contacts/partnerIdentity'
import { keyStatusOf } from '../../records/contacts/partnerKey'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { MasterLists } from '../../records/types/masterLists'
import type { PartyId } from '../../records/types/stamp'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { foldCase, sameNormalizedText } from '../../utils/textMatching'
import { authorIdentity } from '../subReports/findAuthor'
import type { Affected } from './findAffected'

type Partners = Pick<MasterLists, 'auftraggeber' | 'subcontractors'>

/** A workshop as one of the two lists knows it. */
type Entry = {
  row: AuftraggeberRecord | SubcontractorRecord
  isSub: boolean
  /** A key that a subcontractor has not used yet may never have reached him. */
  hasUsedKey: boolean
}

const listEntries = ({ auftraggeber, subcontractors }: Partners): Entry[] => [
  ...auftraggeber.map((row) => ({ row, isSub: false, hasUsedKey: Boolean(row.encryptionKey) })),
  ...subcontractors.map((row) => ({
    row,
    isSub: true,
    hasUsedKey: keyStatusOf(row) === 'confirmed',
  })),
]

/** In one list two workshops can have one name, unless one of them is a former entry. */
function isSameWorkshop(a: Entry, b: Entry) {
  if (a.row.senderId && a.row.senderId === b.row.senderId) return true
  const isListedTwice = a.isSub === b.isSub && !a.row.archivedAt && !b.row.archivedAt
  const [email, other] = [foldCase(a.row.email), foldCase(b.row.email)]
  const isOther = isListedTwice && email !== other && Boolean(email && other)
  return !isOther && sameNormalizedText(a.row.companyName, b.row.companyName)
}

/** Whose the changed job is: nobody else can have sent this kind of file about it. */
function partnerOfJob(
  { kind }: PartnerFile,
  { target, assignment }: Affected,
): { id?: PartyId | undefined; identity: PartnerIdentity } {
  const { subJobOrigin, originatedBySub } = target ?? {}
  if (kind === 'sub_originated')
    return { identity: originatedBySub ? authorIdentity(originatedBySub) : {} }
  if (kind === 'completion') {
    const { companyName: company, email } = assignment?.subcontractorSnapshot ?? {}
    return { id: assignment?.subcontractorId, identity: { company, email } }
  }
  // A forwarded report is for a principal, but comes from another subcontractor.
  if (kind === 'forward') {
    const { subCompany: company, subEmail: email } = subJobOrigin?.forwardedFrom ?? {}
    return { identity: { company, email } }
  }
  const { auftraggeberId: id, senderCompany: company, senderEmail: email } = subJobOrigin ?? {}
  return { id, identity: { company, email } }
}

/**
 * Anybody could have written a file that is not locked with the key of its sender. Gives the partner
 * whose key it lacks: the one whom the file names, or the one whose job it changes.
 */
export function findUnprovenSender(
  file: PartnerFile,
  key: string | undefined,
  affected: Affected,
  { auftraggeber, subcontractors }: Partners,
) {
  const entries = listEntries({ auftraggeber, subcontractors })
  const findNamed = (identity: PartnerIdentity) =>
    [auftraggeber, subcontractors].map((rows) =>
      findPartnerByIdentity<Entry['row']>(rows, identity),
    )
  const { id, identity } = partnerOfJob(file, affected)
  const idOwners = file.kind === 'completion' ? subcontractors : auftraggeber
  const owner = id !== undefined && idOwners.find((row) => String(row.id) === String(id))
  const { sender } = file.manifest
  const named = [
    ...findNamed(sender),
    // The id in a file can be that of its writer, and the name that of another partner.
    ...findNamed({ company: sender.company }),
    ...(owner ? [owner] : findNamed(identity)),
  ]

  function lacksKey(entry: Entry) {
    const all = entries.filter((other) => isSameWorkshop(entry, other))
    const living = all.filter(({ row }) => !row.archivedAt)
    const counted = living.some(({ hasUsedKey }) => hasUsedKey) ? living : all
    const hasKey = counted.some(({ row }) => key && row.encryptionKey === key)
    return counted.some(({ hasUsedKey }) => hasUsedKey) && !hasKey
  }
  return entries.find((entry) => named.includes(entry.row) && lacksKey(entry))?.row
}
