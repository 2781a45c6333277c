import { useInsurerSeed } from '../addressbook/insurers/useInsurerSeed'
import { useBackupSchedules } from '../backup/schedules/useBackupSchedules'
import { useLeftRestore } from '../backup/useLeftRestore'
import { useSentCopyFailures } from '../delivery/channels/useSentCopyFailures'
import { useLeftMails } from '../delivery/underWay/useLeftMails'
import { useDemoFiles } from '../demo/papers/useDemoFiles'
import { useUnverifiedNumbers } from '../invoicing/issuing/useUnverifiedNumbers'
import { useOwedPdfs } from '../invoicing/owedPdfs'
import { useInvoiceSweeps } from '../invoicing/useInvoiceSweeps'
import { useJobList } from '../lists/loadEstimatesList'
import { Toasts } from '../ui/Toasts'
import { useWhatsNew } from '../updates/changelog/useWhatsNew'
import { useUpgrades } from '../upgrades/useUpgrades'
import { useWaitingPdfsToast } from './startup/useWaitingPdfsToast'

/** What comes right after the first screen, since nobody waits for it: one line an effect. */
export function Later() {
  useSentCopyFailures()
  useLeftMails()
  useWaitingPdfsToast()
  useLeftRestore()
  useUnverifiedNumbers()
  useInvoiceSweeps()
  useOwedPdfs()
  useInsurerSeed()
  useUpgrades(useJobList(({ jobs, isIncomplete }) => jobs !== undefined && !isIncomplete))
  useDemoFiles()
  useBackupSchedules()
  useWhatsNew()
  return <Toasts />
}
