import { writeCompletionFile } from '../../jobs/partnerFiles/writing/writeCompletionFile'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { MailAttachment } from '../mailAttachment'

/** The job as its principal takes it back. Nothing when the user stopped. */
export async function attachCompletionFile(
  jobId: string,
  options: NonNullable<Parameters<typeof writeCompletionFile>[1]>,
): Promise<MailAttachment | undefined> {
  const readState = async () => (await estimateRepo.get(jobId))?.updatedAt
  const write = async () => ({
    file: await writeCompletionFile(jobId, options),
    state: await readState(),
  })
  let written = await write()
  const { file } = written
  if (!file) return undefined
  return {
    id: `completion_${jobId}`,
    filename: file.name,
    sizeBytes: file.size,
    ownerId: jobId,
    isTicked: true,
    isLocked: true,
    isRecorded: false,
    async getFile() {
      // Another window or device may have changed the job while the mail was on screen.
      if (written.state !== (await readState())) written = await write()
      return written.file ?? null
    },
  }
}
