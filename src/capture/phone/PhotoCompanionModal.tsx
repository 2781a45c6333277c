/*
 * The dialog around a phone session: `usePhoneSession` runs the session, and its `stage` decides
 * which part of the body is shown. Starting gives a spinner, an error its reason and a retry, an
 * active session the code beside the progress, and an ended one a summary with the number of
 * photos. Closing is left to the caller through `onClose`, from the button as from the backdrop.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { Spinner } from '../../ui/Spinner'
import { PhoneCode } from './PhoneCode'
import { PhoneProgress } from './PhoneProgress'
import type { PhoneInbox } from './phoneSession'
import { usePhoneSession } from './usePhoneSession'

type Props = {
  /**
   * `JobPhone` passes 'new' for a job that has no estimate id yet.
   */
  jobId: string
  /** How many photos may come. */
  remainingSlots: number
  /**
   * `JobPhone` creates this function on each render, so a changed identity does not mean a changed
   * job.
   */
  openInbox: () => PhoneInbox
  onClose: () => void
}

/** Shows the way for a phone, and what has come from it. */
export function PhotoCompanionModal({ jobId, remainingSlots, openInbox, onClose }: Props) {
  const { t } = useI18n()
  const phone = usePhoneSession(jobId, remainingSlots, openInbox)
  // `session` is checked along with `stage` below, because the children need it to be present and
  // the stage alone does not tell the type checker so.
  const { stage, session, endReason, count } = phone
  // Reasons without an entry fall back to the text for a stopped session. Only a full session
  // shows as a success and offers no restart, since it has taken all the photos it could.
  const endTexts: { [reason: string]: string } = {
    full: t.photoCompanionAllReceived,
    expired: t.photoCompanionExpired,
  }
  return (
    <Dialog
      title={t.photoCompanionTitle}
      size="lg"
      closeOnBackdrop
      onClose={onClose}
      footer={
        <Button variant="primary" onClick={onClose}>
          {t.done}
        </Button>
      }
    >
      <p className="text-ink-soft mb-4">{t.photoCompanionSubtitle}</p>
      {stage === 'starting' && (
        <p role="status" className="grid justify-items-center gap-3 py-16">
          <Spinner className="text-accent size-8" />
          {t.photoCompanionStarting}
        </p>
      )}
      {stage === 'error' && (
        <Notice
          tone="error"
          title={t.photoCompanionFailed}
          action={<Button onClick={phone.restart}>{t.retry}</Button>}
        >
          {phone.failure}
        </Notice>
      )}
      {stage === 'active' && session && (
        <div className="grid items-start gap-x-6 gap-y-4 md:grid-cols-[22rem_1fr]">
          <PhoneCode phone={phone} session={session} />
          <PhoneProgress phone={phone} session={session} />
        </div>
      )}
      {stage === 'ended' && (
        <Notice
          tone={endReason === 'full' ? 'success' : 'info'}
          title={endTexts[endReason ?? ''] ?? t.photoCompanionStopped}
          action={
            endReason !== 'full' && (
              <Button onClick={phone.restart}>{t.photoCompanionRestart}</Button>
            )
          }
        >
          {t.photoCompanionReceivedSummary.replace('{n}', `${count}`)}
        </Notice>
      )}
    </Dialog>
  )
}
