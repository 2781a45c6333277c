import { useAndroidBackButton } from '../../utils/useAndroidBackButton'
import { showView, useNavigation } from '../state/navigation'

/** The phone's back button leads from the editor to the lists, to the start, and then away. */
export function useBackButton() {
  const activeView = useNavigation((place) => place.activeView)
  useAndroidBackButton(
    () => showView(activeView === 'main' ? 'documents' : 'dashboard'),
    activeView !== 'dashboard',
  )
}
