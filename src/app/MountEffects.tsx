import { useInsurerSeed } from '../addressbook/insurers/useInsurerSeed'
import { useBackupSchedules } from '../backup/schedules/useBackupSchedules'
import { useLeftRestore } from '../backup/useLeftRestore'
import { useDroppedEstimates } from '../capture/docImport/useDroppedEstimates'
import { useLiveAssignedJobs } from '../claims/assignedJobs'
import { useSentCopyFailures } from '../delivery/channels/useSentCopyFailures'
import { useLeftMails } from '../delivery/underWay/useLeftMails'
import { useDemoFiles } from '../demo/papers/useDemoFiles'
import { useLiveDocumentCounts } from '../editor/documents/documentsSign'
import { useUnverifiedNumbers } from '../invoicing/issuing/useUnverifiedNumbers'
import { useInvoiceSweeps } from '../invoicing/useInvoiceSweeps'
import { useOpenedJobFiles } from '../jobFiles/opening/useOpenedJobFiles'
import { useLiveCaseStates } from '../jobs/insurance/caseStates'
import { useLiveSubAssignments } from '../jobs/subWork/subAssignmentList'
import { useNewestJob } from '../jobs/useNewestJob'
import { useLiveInvoiceList } from '../lists/invoiceList'
import { useLiveJobList } from '../lists/loadEstimatesList'
import { useLiveReceiptList } from '../lists/receiptList'
import { useLiveRentalList } from '../lists/rentalList'
import { useSearchKey } from '../search/useSearchKey'
import { useWhatsNew } from '../updates/changelog/useWhatsNew'
import { useUpgrades } from '../upgrades/useUpgrades'
import { useVaultScans } from '../vault/running/useVaultScans'
import { useDoubleClicks } from './frame/useDoubleClicks'
import { useUnsavedWarning } from './frame/useUnsavedWarning'
import { useWayBack } from './frame/useWayBack'
import { useWindowTitle } from './frame/useWindowTitle'
import { useCredentials } from './startup/useCredentials'
import { useStorageQuotaToast } from './startup/useStorageQuotaToast'
import { useUpdates } from './startup/useUpdates'
import { useWaitingPdfsToast } from './startup/useWaitingPdfsToast'

/** What runs once the application stands. The order is part of the design: one line an effect. */
export function MountEffects() {
  useWayBack()
  useSearchKey()
  useDoubleClicks()
  useOpenedJobFiles()
  useDroppedEstimates()
  useCredentials()
  useWindowTitle()
  useSentCopyFailures()
  useLeftMails()
  useStorageQuotaToast()
  useWaitingPdfsToast()
  useLeftRestore()
  useLiveJobList()
  useLiveInvoiceList()
  useLiveReceiptList()
  useLiveRentalList()
  useLiveDocumentCounts()
  useLiveAssignedJobs()
  useLiveCaseStates()
  useLiveSubAssignments()
  useNewestJob()
  useUnverifiedNumbers()
  useInvoiceSweeps()
  useInsurerSeed()
  useVaultScans()
  useUpgrades()
  useDemoFiles()
  useBackupSchedules()
  useUpdates()
  useWhatsNew()
  useUnsavedWarning()
  return null
}
