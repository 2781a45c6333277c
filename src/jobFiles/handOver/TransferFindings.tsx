/*
 * Shows what the assessment found about a job: Blockers puts all reasons into one error notice,
 * Warnings gives each finding a notice of its own. The dialog shows blockers in place of its
 * fields, but warnings above them, so that a warned user can still go on.
 */
import {
  describeBlocker,
  type TransferAssessment,
} from '../../jobs/transfer/assessJobTransferExport'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { handOverTarget } from './handOverTarget'

type BlockerProps = Pick<TransferAssessment, 'blockers'> & { jobId: string }

/** Why the job can't go to another workshop. */
export function Blockers({ jobId, blockers }: BlockerProps) {
  const { t } = useI18n()
  // With this code the notice gets a button that leads to the insurance case; otherwise the action
  // is false and no button is drawn.
  const hasCase = blockers.some(({ code }) => code === 'insuranceWorkflow')
  const openCase = async () => {
    // The target is closed first, so that the hand-over dialog does not stay open beside the case.
    handOverTarget.close()
    const { openInsuranceCase } = await import('../../claims/insurance/openInsuranceCase')
    await openInsuranceCase(jobId).catch((failure) =>
      showToast({ text: errorText(failure), tone: 'error' }),
    )
  }
  return (
    <Notice
      tone="error"
      // There it can be reset.
      action={
        hasCase && (
          <Button size="sm" onClick={openCase}>
            {t.direktVersicherung}
          </Button>
        )
      }
    >
      {blockers.map((blocker) => (
        <p key={blocker.code}>{describeBlocker(blocker)}</p>
      ))}
    </Notice>
  )
}

/** What to know before it does. */
export function Warnings({ warnings }: Pick<TransferAssessment, 'warnings'>) {
  const { t } = useI18n()
  // For 'alreadyTransferred' the detail is the recipient: 'Muster' adds ' (Muster)', an empty
  // detail adds no brackets. Any other code gets the rental text with the detail as its number, so
  // a new code needs a branch here.
  return warnings.map(({ code, detail = '' }) => (
    <Notice key={code} tone="warning">
      {code === 'alreadyTransferred'
        ? `${t.jobTransferWarnAlready}${detail && ` (${detail})`}`
        : fillPlaceholders(t.jobTransferWarnRental, { nr: detail })}
    </Notice>
  ))
}
