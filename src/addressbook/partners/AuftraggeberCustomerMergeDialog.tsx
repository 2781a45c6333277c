/*
 * Sets up the shared merge dialog for one group of customer records that may be the same person.
 * The group brings the rows and how sure the match is; the rows are ranked here, and the choosing
 * of values and the call to the merge handler happen in MergeDialog.
 */
import { formatDate } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import {
  type DuplicateGroup,
  nameAuftraggeberCustomer,
} from '../../records/contacts/auftraggeberCustomers'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import { Notice } from '../../ui/Notice'
import { ascending } from '../../utils/ascending'
import { joinSearchDetails } from '../../utils/joinTexts'
import { MergeDialog } from './MergeDialog'
import { handleMergeAuftraggeberCustomer } from './mergePrincipals'

/**
 * Names double as text keys for the first eight, while state needs its own label key. The
 * satisfies clause makes the compiler check each name against the record and each label against
 * the texts.
 */
const FIELDS = [
  ...(
    ['company', 'firstName', 'surname', 'email', 'phone', 'street', 'postalCode', 'city'] as const
  ).map((name) => ({ name, label: name })),
  { name: 'state', label: 'stateLabel' },
  { name: 'country', label: 'country' },
] as const satisfies readonly { name: keyof AuftraggeberCustomerRecord; label: TextKey }[]

type Props = { group: DuplicateGroup; onClose: () => void }

export function AuftraggeberCustomerMergeDialog({ group, onClose }: Props) {
  const { t } = useI18n()
  // The sort works on a copy because rows belongs to the caller. A missing updatedAt counts as 0
  // and so falls behind dated rows; equal times are settled by the ids, compared as numbers.
  const { rows, confidence } = group
  // That is how the principal spells him today.
  const [newest] = [...rows].sort(
    (a, b) => (b.updatedAt ?? 0) - (a.updatedAt ?? 0) || ascending(Number(a.id), Number(b.id)),
  )
  return (
    <MergeDialog
      title={t.aufCustMergeTitle}
      rows={rows}
      best={newest}
      fields={FIELDS.map(({ name, label }) => ({ name, label: t[label] }))}
      describe={(row) => ({
        label: nameAuftraggeberCustomer(row),
        hint: joinSearchDetails([formatDate(row.updatedAt), row.city]),
      })}
      nameOf={nameAuftraggeberCustomer}
      onConfirm={handleMergeAuftraggeberCustomer}
      onClose={onClose}
    >
      <p className="text-ink-soft">{t.aufCustMergeNewestHint}</p>
      {confidence === 'similar' && <Notice tone="warning">{t.aufCustMergeSimilarHint}</Notice>}
    </MergeDialog>
  )
}
