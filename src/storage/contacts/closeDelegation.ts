import { stampRow } from '../../records/contacts/changedRow'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { storeMasterList } from '../stores/masterLists'

/** A customer who was handed over is off the list of those of whom no report has come back. */
export function closeDelegation(
  delegationId: string | undefined,
  isHis: (sub: SubcontractorRecord) => boolean = () => true,
) {
  const isOther = (one: { delegationId?: string }) => one.delegationId !== delegationId
  storeMasterList('subcontractors', (now) =>
    now.map((sub) => {
      const { pendingDelegations = [] } = sub
      if (!isHis(sub) || pendingDelegations.every(isOther)) return sub
      return stampRow({ ...sub, pendingDelegations: pendingDelegations.filter(isOther) }, sub)
    }),
  )
}
