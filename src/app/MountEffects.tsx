import { useLiveJobList } from '../lists/loadEstimatesList'
import { useBackToDocuments } from './frame/useBackToDocuments'
import { useUnsavedWarning } from './frame/useUnsavedWarning'
import { useWindowTitle } from './frame/useWindowTitle'
import { useCredentials } from './startup/useCredentials'
import { useStorageQuotaToast } from './startup/useStorageQuotaToast'

/** What runs once the application stands. The order is part of the design: one line an effect. */
export function MountEffects() {
  useBackToDocuments()
  useCredentials()
  useWindowTitle()
  useStorageQuotaToast()
  useLiveJobList()
  useUnsavedWarning()
  return null
}
