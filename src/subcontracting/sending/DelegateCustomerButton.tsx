/*
 * Renders the button that opens the wizard for a new customer, starting it with no entries. It
 * shows only while the sub work tab is active and at least one subcontractor passes isOffered;
 * otherwise the component returns false, which React draws as nothing.
 */
import { UserPlus } from 'lucide-react'
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { useI18n } from '../../locales/LocaleProvider'
import { useNavigation } from '../../state/navigation'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { isOffered } from '../panel/offeredSubs'
import { delegationTarget } from './delegationTarget'

/** Begins in the tab of shared work. */
export function DelegateCustomerButton() {
  const { t } = useI18n()
  const isSubTab = useNavigation((place) => place.activeDocumentTab === DOCUMENT_TYPES.SUB_WORK)
  const hasSub = useMasterLists((lists) => lists.subcontractors.some(isOffered))
  return (
    isSubTab &&
    hasSub && (
      <Button icon={UserPlus} size="sm" onClick={() => delegationTarget.open({})}>
        {t.subNewCustomerAction}
      </Button>
    )
  )
}
