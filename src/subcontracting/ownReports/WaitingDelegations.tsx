/*
 * Shows the received delegations on the tab for subcontracted work while at least one principal
 * who is not archived has an open one. The check is made here so that the list is not rendered for
 * nothing.
 */
import { Suspense } from 'react'
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { listOpenDelegations } from '../../records/subWork/openDelegations'
import { useNavigation } from '../../state/navigation'
import { useMasterLists } from '../../storage/stores/masterLists'
import { LazyPart, lazyPart } from '../../ui/LazyPart'

const receivedPart = lazyPart(
  async () => (await import('./ReceivedDelegations')).ReceivedDelegations,
)

/** Customers whom principals have handed over, above the jobs that are shared with them. */
export function WaitingDelegations() {
  const isSubTab = useNavigation((place) => place.activeDocumentTab === DOCUMENT_TYPES.SUB_WORK)
  // Selecting a boolean means that other changes to the principals do not render this again.
  const isAny = useMasterLists(({ auftraggeber }) =>
    auftraggeber.some((row) => !row.archivedAt && listOpenDelegations(row).length > 0),
  )
  return (
    isSubTab &&
    isAny && (
      <div className="mb-4">
        <Suspense>
          <LazyPart part={receivedPart} />
        </Suspense>
      </div>
    )
  )
}
