import { ChevronDown, Pencil, X } from 'lucide-react'
import { showConfirm } from '../../dialogs/confirm'
import { getSelectedCustomer } from '../../jobs/jobCustomer'
import { useI18n } from '../../locales/LocaleProvider'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { showView } from '../../state/navigation'
import { dropEntries, findJob, type OpenJob, takeUpJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { Menu } from '../../ui/Menu'
import { showToast } from '../../ui/toasts'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { useUnsavedJobs } from './useUnsavedJobs'

/** The way back to jobs with entries that nobody has saved, the newest first. */
export function WaitingJobs() {
  const { t } = useI18n()
  const customers = useMasterLists((lists) => lists.customers)
  const [newest, ...others] = useUnsavedJobs()
  if (!newest) return null
  const nameOf = (job: OpenJob) => {
    const { vehicle, reportNumber, privateCustomer } = job.currentEstimate
    const customer = customerDisplayName(getSelectedCustomer(job, customers))
    return (
      vehicle?.licensePlate ||
      reportNumber ||
      joinSearchDetails([
        customer || privateCustomer?.name,
        joinNameParts(vehicle?.make, vehicle?.model),
      ]) ||
      t.draftBadge
    )
  }
  async function drop(asked: OpenJob) {
    const { discardEntries: title, entriesUnsaved } = t
    const message = `${nameOf(asked)}: ${entriesUnsaved}`
    if (!(await showConfirm({ title, message, confirmLabel: title, variant: 'warning' }))) return
    // A photo may have become ready meanwhile.
    const job = findJob(asked.session)
    if (!job) return
    const restore = dropEntries(job)
    const text = t.entriesDiscarded.replace('{job}', () => nameOf(job))
    showToast({ text, action: { label: t.vaultScanUndo, onClick: restore } })
  }
  return (
    <div className="flex max-w-full shrink-0 items-center px-2">
      <Button
        variant="ghost"
        icon={Pencil}
        className="max-w-80 min-w-0 shrink!"
        onClick={() => goOn(newest)}
      >
        {t.goOnWithJob.replace('{job}', () => nameOf(newest))}
      </Button>
      <IconButton size="sm" icon={X} label={t.discardEntries} onClick={() => void drop(newest)} />
      {others.length > 0 && (
        <Menu
          trigger={
            <Button variant="ghost" icon={ChevronDown}>
              +{others.length}
            </Button>
          }
          items={others.map((job) => ({ label: nameOf(job), onClick: () => goOn(job) }))}
        />
      )}
    </div>
  )
}

function goOn({ session }: OpenJob) {
  if (takeUpJob((job) => job.session === session)) showView('main')
}
