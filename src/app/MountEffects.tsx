import { useDroppedEstimates } from '../capture/docImport/useDroppedEstimates'
import { useLiveDocumentCounts } from '../editor/documents/documentsSign'
import { useOpenedJobFiles } from '../jobFiles/opening/useOpenedJobFiles'
import { useLiveAssignedJobs } from '../jobs/insurance/assignedJobs'
import { useLiveCaseStates } from '../jobs/insurance/caseStates'
import { useLiveSubAssignments } from '../jobs/subWork/subAssignmentList'
import { useNewestJob } from '../jobs/useNewestJob'
import { useLiveInvoiceList } from '../lists/invoiceList'
import { useLiveJobList } from '../lists/loadEstimatesList'
import { useLiveReceiptList } from '../lists/receiptList'
import { useLiveRentalList } from '../lists/rentalList'
import { useSearchKey } from '../search/useSearchKey'
import { useVaultScans } from '../vault/running/useVaultScans'
import { useDoubleClicks } from './frame/useDoubleClicks'
import { useUnsavedWarning } from './frame/useUnsavedWarning'
import { useWayBack } from './frame/useWayBack'
import { useWindowTitle } from './frame/useWindowTitle'
import { useCredentials } from './startup/useCredentials'
import { useStorageQuotaToast } from './startup/useStorageQuotaToast'
import { useUpdates } from './startup/useUpdates'

/**
 * What runs from the first screen on, or would miss something later. The order is part of the design:
 * one line an effect.
 */
export function MountEffects() {
  useWayBack()
  useSearchKey()
  useDoubleClicks()
  useOpenedJobFiles()
  useDroppedEstimates()
  useCredentials()
  useWindowTitle()
  useStorageQuotaToast()
  useLiveJobList()
  useLiveInvoiceList()
  useLiveReceiptList()
  useLiveRentalList()
  useLiveDocumentCounts()
  useLiveAssignedJobs()
  useLiveCaseStates()
  useLiveSubAssignments()
  useNewestJob()
  useVaultScans()
  useUpdates()
  useUnsavedWarning()
  return null
}
