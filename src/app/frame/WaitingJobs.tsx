import { ChevronDown, Pencil, X } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { showView } from '../../state/navigation'
import { dropEntries, type OpenJob, takeUpJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { Menu } from '../../ui/Menu'
import { showToast } from '../../ui/toasts'
import { useUnsavedJobs } from './useUnsavedJobs'

/** The way back to jobs with entries that nobody has saved, the newest first. */
export function WaitingJobs() {
  const { t } = useI18n()
  const [newest, ...others] = useUnsavedJobs()
  if (!newest) return null
  const nameOf = ({ currentEstimate: { vehicle, reportNumber } }: OpenJob) =>
    vehicle?.licensePlate || reportNumber || t.draftBadge
  const drop = () => {
    const restore = dropEntries(newest)
    const text = t.entriesDiscarded.replace('{job}', () => nameOf(newest))
    showToast({ text, action: { label: t.vaultScanUndo, onClick: restore } })
  }
  return (
    <div className="flex shrink-0 items-center px-2">
      <Button variant="ghost" icon={Pencil} onClick={() => goOn(newest)}>
        {t.goOnWithJob.replace('{job}', () => nameOf(newest))}
      </Button>
      <IconButton size="sm" icon={X} label={t.discardEntries} onClick={drop} />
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
