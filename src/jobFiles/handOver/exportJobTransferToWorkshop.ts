import { proposeMail } from '../../delivery/proposeMail'
import { showConfirm } from '../../dialogs/confirm'
import { downloadBlob } from '../../host/downloads'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { checkTransfer } from '../../jobs/transfer/assessJobTransferExport'
import { type JobTransfer, markTransferred } from '../../jobs/transfer/markTransferred'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { ensureSubSenderId } from '../../storage/stores/ensureSubSenderId'
import { useSettings } from '../../storage/stores/settings'
import { generateUUID } from '../../utils/uuid'
import { exportJobTransfer } from './exportJobTransfer'
import { findTransferAddress } from './findTransferAddress'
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

/**
 * Gives the file of the job as it is now. Each file is asked for twice, to know it and to let it go: in
 * between, photos were packed or a mail was written, and another window may have changed or billed it.
 */
function createWriter(jobId: string, sent: JobTransfer & Pick<HandOverChoice, 'message'>) {
  let version: number | undefined
  let file: File | undefined
  return async () => {
    await checkTransfer(jobId)
    const { version: newest } = (await estimateRepo.get(jobId)) ?? {}
    if (!file || newest !== version) file = await exportJobTransfer(jobId, sent)
    version = newest
    return file ?? null
  }
}

type Mailing = {
  file: File
  getFile: () => Promise<File | null>
  transfer: JobTransfer
  onCancelled: () => void
}

async function mailFile({ id, reportNumber = '' }: EstimateRecord, mailing: Mailing) {
  const { file, getFile, transfer, onCancelled } = mailing
  return proposeMail({
    to: await findTransferAddress(id),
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
        getFile,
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
  ensureSubSenderId()
  const transfer = createTransfer(choice)
  const getFile = createWriter(job.id, { ...transfer, message: choice.message })
  const file = await getFile()
  if (!file) return false
  if (channel === 'email') return mailFile(job, { file, getFile, transfer, onCancelled })
  const newest = await getFile()
  if (!newest) return false
  await downloadBlob(newest, newest.name)
  return markTransferred(job.id, transfer)
}
