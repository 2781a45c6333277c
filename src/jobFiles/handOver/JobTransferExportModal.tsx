/*
 * Draws the hand-over dialog for the job held in handOverTarget and starts its export. The fields
 * edit one choice object. A footer button first writes its channel into a ref and then submits, so
 * that send can pass the choice and the channel on to exportJobTransferToWorkshop. A true result
 * closes the target, while false leaves the dialog open as it is. As long as the assessment has
 * blockers, they stand in place of the fields and both send buttons are disabled.
 */
import { Mail } from 'lucide-react'
import { useContext, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { generateEncryptionKey } from '../../records/contacts/partnerKey'
import { TRANSFER_MESSAGE_MAX_LENGTH } from '../../records/jobFiles/transferManifest'
import { isTransferredOut } from '../../records/jobs/jobState'
import type { EstimateRecord } from '../../records/types/estimate'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { DialogBusyContext } from '../../ui/dialogBusy'
import { RadioGroup } from '../../ui/RadioGroup'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { EncryptionFields } from './EncryptionFields'
import { exportJobTransferToWorkshop } from './exportJobTransferToWorkshop'
import { HandOverSummary } from './HandOverSummary'
import { type HandOverChoice, handOverTarget } from './handOverTarget'
import { Blockers, Warnings } from './TransferFindings'

export function JobTransferExportModal() {
  const target = handOverTarget.use()
  // Without a target nothing is drawn. The key gives another job a fresh dialog, so that it does
  // not inherit the choice or the new key of the one before.
  return target && <ExportDialog key={target.job.id} {...target} />
}

/** A job that was shared before begins as it was shared. */
function getFirstChoice(job: EstimateRecord): HandOverChoice {
  // Unless isTransferredOut holds, the empty object lets the defaults apply: mode 'full', no key
  // and an empty label. The message begins empty in either case, as it is not read from
  // transferredTo.
  const {
    mode = 'full',
    encryptionKey,
    recipientLabel = '',
  } = (isTransferredOut(job) && job.transferredTo) || {}
  return { mode, encryptionKey, recipientLabel, message: '' }
}

type Channel = 'download' | 'email'

function ExportDialog(target: NonNullable<ReturnType<typeof handOverTarget.get>>) {
  const { t } = useI18n()
  const { job, assessment, photoCount } = target
  // A choice in the target wins over the earlier hand-over: it is there when a mail left unsent
  // has brought the dialog back.
  const [choice, setChoice] = useState(() => target.choice ?? getFirstChoice(job))
  // The same one for as long as the dialog is open, however often the switch is turned.
  const [newKey] = useState(generateEncryptionKey)
  // A ref and not state, because the submit that follows in the same click has to read the new
  // value before any rerender. 'email' holds for a submit without a click on either button.
  const channel = useRef<Channel>('email')
  // Patches the latest choice, so that two changes before a rerender do not overwrite each other.
  const change = (patch: Partial<HandOverChoice>) => setChoice((old) => ({ ...old, ...patch }))
  const isBlocked = assessment.blockers.length > 0

  const send = async () => {
    // Keeps the choice as it was when sending began. By the time the mail is closed this dialog is
    // gone, so the target is opened again with that choice. The assessment and photo count are
    // those of the first opening; the export makes its own check anyway.
    const onCancelled = () => handOverTarget.open({ ...target, choice })
    const options = { channel: channel.current, onCancelled }
    // False means that the user stopped on the way, for example at the question about a mail
    // without a key. The target then stays open and nothing typed is lost.
    if (await exportJobTransferToWorkshop(job, choice, options)) handOverTarget.close()
  }

  return (
    <Dialog
      title={[t.jobTransferExportTitle, job.reportNumber].filter(Boolean).join(' ')}
      closeOnBackdrop={!choice.message && !choice.recipientLabel}
      onClose={handOverTarget.close}
      onSubmit={send}
      footer={
        <>
          <Button onClick={handOverTarget.close}>{t.cancel}</Button>
          <SendButtons
            disabled={isBlocked}
            onChoose={(chosen) => {
              channel.current = chosen
            }}
          />
        </>
      }
    >
      <div className="grid gap-4">
        <HandOverSummary job={job} photoCount={photoCount} />
        {isBlocked ? (
          <Blockers jobId={job.id} blockers={assessment.blockers} />
        ) : (
          <>
            <Warnings warnings={assessment.warnings} />
            <RadioGroup
              label={t.jobTransferModeTitle}
              value={choice.mode}
              onChange={(mode) => change({ mode })}
              options={[
                { value: 'full', label: t.jobTransferModeFull, hint: t.jobTransferModeFullHint },
                {
                  value: 'shared',
                  label: t.jobTransferModeShared,
                  hint: t.jobTransferModeSharedHint,
                },
              ]}
            />
            <TextField
              label={t.jobTransferRecipientLabel}
              placeholder={t.jobTransferRecipientPlaceholder}
              value={choice.recipientLabel}
              onChange={(recipientLabel) => change({ recipientLabel })}
            />
            <TextArea
              label={t.jobTransferMessageLabel}
              placeholder={t.jobTransferMessagePlaceholder}
              hint={t.jobTransferMessageHint}
              rows={2}
              maxLength={TRANSFER_MESSAGE_MAX_LENGTH}
              value={choice.message}
              onChange={(message) => change({ message })}
            />
            <EncryptionFields
              job={job}
              newKey={newKey}
              value={choice.encryptionKey}
              onChange={(encryptionKey) => change({ encryptionKey })}
            />
            <p className="text-ink-soft text-xs">{t.jobTransferSignatureNote}</p>
          </>
        )}
      </div>
    </Dialog>
  )
}

type SendProps = { disabled: boolean; onChoose: (channel: Channel) => void }

/** Enter sends the mail. */
function SendButtons({ disabled, onChoose }: SendProps) {
  const { t } = useI18n()
  // The context tells that the dialog is busy, but not through which button. That is why the
  // pressed one is remembered in running. It is still undefined after a submit without a click,
  // and then the mail button shows the progress.
  const isBusy = useContext(DialogBusyContext)
  const [running, setRunning] = useState<Channel>()
  const choose = (channel: Channel) => {
    onChoose(channel)
    setRunning(channel)
  }
  return (
    <>
      <Button
        disabled={disabled}
        busy={isBusy && running === 'download'}
        onClick={({ currentTarget }) => {
          // The channel has to be set before the submit, or send would still find 'email' in the
          // ref. requestSubmit fires the form's submit event, so a download takes the same way
          // through onSubmit as a mail.
          choose('download')
          currentTarget.form?.requestSubmit()
        }}
      >
        {t.download}
      </Button>
      <Button
        variant="primary"
        type="submit"
        icon={Mail}
        disabled={disabled}
        busy={isBusy && running !== 'download'}
        onClick={() => choose('email')}
      >
        {t.emailSenden}
      </Button>
    </>
  )
}
