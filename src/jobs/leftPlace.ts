import { type ActiveView, type DocumentTab, useNavigation } from '../state/navigation'
import { takeUpJob, useOpenJob } from '../state/openJob'
import {
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from '../storage/safeLocalStorage'
import { openRecordInEditor } from './openRecord'

const KEY = 'zelvano_left_place'

/** Long enough for an installation. Whoever starts later begins as usual. */
const LIFETIME_MS = 10 * 60 * 1000

type LeftPlace = {
  at: number
  activeView: ActiveView
  activeDocumentTab: DocumentTab
  /** Of the job in the editor. */
  newId: string
  storedId: string | null
}

/** Before the application ends by itself, to go on in the same place. */
export function rememberPlace() {
  const { activeView, activeDocumentTab } = useNavigation.getState()
  const { newId, currentEstimateId: storedId } = useOpenJob.getState()
  const place: LeftPlace = { at: Date.now(), activeView, activeDocumentTab, newId, storedId }
  setLocalStorageSafe(KEY, JSON.stringify(place))
}

export const forgetPlace = () => removeFromLocalStorage(KEY)

export const wasPlaceLeft = () => readLocalStorage(KEY) !== null

/** Once the entries are back that nobody had saved there. */
export async function returnToPlace() {
  const { at, newId, storedId, ...place }: LeftPlace = JSON.parse(readLocalStorage(KEY) ?? '{}')
  forgetPlace()
  if (!(Math.abs(Date.now() - at) < LIFETIME_MS)) return
  if (place.activeView !== 'main') useNavigation.setState(place)
  else if (takeUpJob((job) => job.newId === newId)) useNavigation.setState(place)
  else if (storedId) await openRecordInEditor(storedId)
}
