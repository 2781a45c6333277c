import { showConfirm } from '../../app/dialogs/confirm'
import type { EstimateRecord } from '../../data/records/estimate'
import { currentTexts } from '../../data/state/currentTexts'
import { ensureSubSenderId } from '../../data/state/ensureSubSenderId'
import { useSettings } from '../../data/state/settings'
import { proposeMail } from '../../delivery/proposeMail'
import { downloadBlob } from '../../host/downloads'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { checkTransfer } from '../../jobs/transfer/assessJobTransferExport'
import { type JobTransfer, markTransferred } from '../../jobs/transfer/markTransferred'
import { generateUUID } from '../../utils/uuid'
import { exportJobTransfer } from './exportJobTransfer'
import type { HandOverChoice } from './handOverTarget'

function confirmPlainMail() {
  const t = currentTexts()
  return showConfirm({
    title: t.jobTransferPlainEmailTitle,
    message: t.jobTransferPlainEmailBody,
    variant: 'warning',
    confirmLabel: t.jobTransferPlainEmailYes,
  })
}

const createTransfer = ({ mode, encryptionKey, recipientLabel }: HandOverChoice): JobTransfer => ({
  transferId: generateUUID(),
  mode,
  exportedAt: new Date().toISOString(),
  ...(recipientLabel.trim() && { recipientLabel: recipientLabel.trim() }),
  ...(encryptionKey && { encryptionKey }),
})

function writeMail(nr: string) {
  const t = currentTexts()
  const body = t.jobTransferEmailBody.replace('{nr}', () => nr)
  const { company = '' } = useSettings.getState()
  return {
    subject: `${t.jobTransferEmailSubject} ${nr}`.trim(),
    body: `${t.subEmailGreeting}\n\n${body}\n\n${t.subEmailRegards}\n${company}`,
  }
}

type Mailing = { transfer: JobTransfer; onCancelled: () => void }

function mailFile({ id, reportNumber = '' }: EstimateRecord, file: File, mailing: Mailing) {
  const { transfer, onCancelled } = mailing
  return proposeMail({
    to: '',
    availableEmails: [],
    ...writeMail(reportNumber),
    attachments: [
      {
        id: transfer.transferId,
        filename: file.name,
        sizeBytes: file.size,
        ownerId: id,
        isTicked: true,
        isLocked: true,
        isRecorded: false,
        async getFile() {
          // The mail may have been on screen for hours.
          await checkTransfer(id)
          return file
        },
      },
    ],
    // What is to be marked goes along: the browser may die right after the mail went out.
    documents: { kind: 'transfers', ids: [id], transfer },
    onCancelled,
  })
}

type Options = {
  channel: 'download' | 'email'
  /** The mail was closed unsent. */
  onCancelled: () => void
}

/**
 * Writes the file of a job for another workshop and sends or saves it. False when the user stopped.
 * Throws what to tell him.
 */
export async function exportJobTransferToWorkshop(
  job: EstimateRecord,
  choice: HandOverChoice,
  { channel, onCancelled }: Options,
) {
  if (channel === 'email' && !choice.encryptionKey && !(await confirmPlainMail())) return false
  if (!(await saveEntriesOf(job.id))) throw new Error(currentTexts().subExportSaveFailed)
  await checkTransfer(job.id)
  ensureSubSenderId()
  const transfer = createTransfer(choice)
  const file = await exportJobTransfer(job.id, { ...transfer, message: choice.message })
  if (!file) return false
  if (channel === 'email') return mailFile(job, file, { transfer, onCancelled })
  await downloadBlob(file, file.name)
  return markTransferred(job.id, transfer)
}
