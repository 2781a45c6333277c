/*
 * Looks for principals that appear more than once and offers to merge them, one group at a time.
 * The groups are worked out from the store on each render, so the count follows the list as merges
 * reach it.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { findDuplicateCompanyGroups } from '../../records/contacts/partnerIdentity'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { AuftraggeberMergeDialog } from './AuftraggeberMergeDialog'

/** Job files can bring one principal under two identities. */
export function DuplicatePrincipals() {
  const { t } = useI18n()
  const principals = useMasterLists((lists) => lists.auftraggeber)
  // Holds the rows as they were at the click. The open dialog therefore keeps its rows even if the
  // store changes and the groups are worked out anew.
  const [merged, setMerged] = useState<AuftraggeberRecord[]>()
  // Archived and deactivated principals are left out; a missing isActive counts as active.
  const groups = findDuplicateCompanyGroups(
    principals.filter(({ archivedAt, isActive }) => !archivedAt && isActive !== false),
  )
  return (
    <>
      {groups.length > 0 && (
        <Notice
          band
          action={
            <Button size="sm" onClick={() => setMerged(groups[0])}>
              {t.aufMergeReview}
            </Button>
          }
        >
          {writeCount(t, 'aufDuplicatesFound', groups.length)}
        </Notice>
      )}
      {merged && <AuftraggeberMergeDialog rows={merged} onClose={() => setMerged(undefined)} />}
    </>
  )
}
