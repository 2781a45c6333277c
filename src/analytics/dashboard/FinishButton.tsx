import { finishJob } from '../../jobs/lifecycle/statusActions'
import { useOfferAction } from '../../lists/rowActions'
import type { EstimateRecord } from '../../records/types/estimate'
import { Button } from '../../ui/Button'

export function FinishButton({ job }: { job: EstimateRecord }) {
  const action = useOfferAction(job)(finishJob)
  if (!action) return null
  const { label, busy, disabled, onClick } = action
  return (
    <Button
      size="sm"
      variant="ghost"
      className="coarse:max-lg:-mr-3 -ml-2 max-lg:-mr-2 max-lg:ml-0"
      busy={busy}
      disabled={disabled}
      aria-label={`${label}: ${job.reportNumber ?? ''}`}
      onClick={onClick}
    >
      {label}
    </Button>
  )
}
