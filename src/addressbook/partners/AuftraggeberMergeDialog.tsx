/*
 * Sets up the shared merge dialog for principals that are one company under several records. The
 * record with the most filled fields is proposed as the one to keep, and the same count appears in
 * each row's description, so the user can see why.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { AUFTRAGGEBER_PROFILE_FIELDS } from '../../records/contacts/auftraggeberProfile'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import { ascending } from '../../utils/ascending'
import { joinSearchDetails } from '../../utils/joinTexts'
import { MergeDialog } from './MergeDialog'
import { handleMergeAuftraggeber } from './mergePrincipals'

type Row = AuftraggeberRecord

const PROFILE = AUFTRAGGEBER_PROFILE_FIELDS.map(({ field }) => field)

/**
 * Counts truthy values, so an empty string adds nothing. A row with five profile fields, a logo
 * and no key or sender id counts 6.
 */
const countFilled = (row: Row) =>
  [...PROFILE, 'logoDataUrl' as const, 'encryptionKey' as const, 'senderId' as const].filter(
    (name) => row[name],
  ).length

type Props = { rows: readonly Row[]; onClose: () => void }

export function AuftraggeberMergeDialog({ rows, onClose }: Props) {
  const { t } = useI18n()
  // On equal counts the ids decide, with the operands swapped against the usual order. With no
  // rows, best is undefined, which the title allows for.
  const [best] = [...rows].sort(
    (a, b) => countFilled(b) - countFilled(a) || ascending(Number(b.id), Number(a.id)),
  )
  const describeFilled = (count: number) => `${count} ${count === 1 ? t.field : t.fieldsFilled}`
  return (
    <MergeDialog
      title={`${t.aufMergeTitle}: ${best?.companyName ?? ''}`}
      rows={rows}
      best={best}
      fields={[
        ...AUFTRAGGEBER_PROFILE_FIELDS.map(({ field, labelKey }) => ({
          name: field,
          label: t[labelKey],
        })),
        { name: 'logoDataUrl', label: t.auftraggberLogo, mark: '✓' },
        { name: 'encryptionKey', label: t.encryptionKey, mark: '✓' },
        { name: 'senderId', label: 'ID', mark: '✓' },
      ]}
      describe={(row) => ({
        label: row.email || row.vatNumber || `ID ${row.id}`,
        hint: joinSearchDetails([describeFilled(countFilled(row)), row.city]),
      })}
      nameOf={({ email, id }) => email?.split('@')[0] || `#${id}`}
      onConfirm={handleMergeAuftraggeber}
      onClose={onClose}
    />
  )
}
