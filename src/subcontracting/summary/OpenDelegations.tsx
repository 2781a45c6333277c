/*
 * Lists the delegations still pending at the subcontractors and lets the user drop one after a
 * question. The list comes from the master lists on each render, and nothing is kept here:
 * dismissing goes through closeDelegation, and a row disappears once the store no longer holds its
 * delegation.
 */
import { X } from 'lucide-react'
import { showConfirm } from '../../dialogs/confirm'
import { formatDate } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import type { PartyId } from '../../records/types/stamp'
import type { SentDelegation } from '../../records/types/subcontractor'
import { closeDelegation } from '../../storage/contacts/closeDelegation'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Card } from '../../ui/Card'
import { IconButton } from '../../ui/IconButton'

/** The file that the subcontractor has stays valid. */
async function dismissPendingDelegation(subId: PartyId | undefined, delegationId?: string) {
  const t = currentTexts()
  const question = {
    title: t.subDelegationDismiss,
    message: t.subDelegationDismissConfirm,
    variant: 'warning' as const,
  }
  // Without a yes nothing is changed.
  if (!(await showConfirm(question))) return
  // The condition confines the closing to the subcontractor whose row was clicked.
  closeDelegation(delegationId, (sub) => sub.id === subId)
}

/** Customers that were handed over and of whom no report has come back. */
export function OpenDelegations() {
  const { t } = useI18n()
  const subcontractors = useMasterLists((lists) => lists.subcontractors)
  // Each delegation is paired with its subcontractor, because the row needs the company's name and
  // dismissing needs his id. One without pendingDelegations adds no row.
  const open = subcontractors.flatMap((sub) =>
    (sub.pendingDelegations ?? []).map((delegation) => ({ sub, delegation })),
  )
  // With nothing open the card is left out altogether, title included.
  if (open.length === 0) return null
  return (
    <Card flush title={t.subOpenDelegationsTitle}>
      <ul>
        {open.map(({ sub, delegation }) => (
          <li
            key={delegation.delegationId}
            className="border-rule flex items-center gap-3 border-t px-4 py-2"
          >
            <Delegation company={sub.companyName} {...delegation} />
            <IconButton
              icon={X}
              label={t.subDelegationDismiss}
              onClick={() => void dismissPendingDelegation(sub.id, delegation.delegationId)}
            />
          </li>
        ))}
      </ul>
    </Card>
  )
}

type Props = SentDelegation & { company: string | undefined }

/**
 * An empty customer name is shown as a dash, so the arrow to the company still has something
 * before it.
 */
function Delegation({ customerName, company, sentAt }: Props) {
  const { t } = useI18n()
  return (
    <div className="min-w-0 flex-1">
      <p className="truncate">
        <span className="font-semibold">{customerName || '—'}</span> → {company}
      </p>
      <p className="text-ink-soft text-xs">
        {t.subDelegationSentOn}: {formatDate(sentAt)}
      </p>
    </div>
  )
}
