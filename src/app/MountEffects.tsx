import { useLiveInvoiceList } from '../lists/invoiceList'
import { useLiveJobList } from '../lists/loadEstimatesList'
import { useBackButton } from './frame/useBackButton'
import { useUnsavedWarning } from './frame/useUnsavedWarning'
import { useWindowTitle } from './frame/useWindowTitle'
import { useCredentials } from './startup/useCredentials'
import { useStorageQuotaToast } from './startup/useStorageQuotaToast'

/** What runs once the application stands. The order is part of the design: one line an effect. */
export function MountEffects() {
  useBackButton()
  useCredentials()
  useWindowTitle()
  useStorageQuotaToast()
  useLiveJobList()
  useLiveInvoiceList()
  useUnsavedWarning()
  return null
}
