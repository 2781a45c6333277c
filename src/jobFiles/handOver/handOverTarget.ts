/*
 * Holds the job for which the hand-over dialog is open, and prepares it. openHandOver sets the
 * target after the job, its photos and the assessment have been read, so a failure on the way
 * opens no half-filled dialog. What it holds is a snapshot that later changes to the job do not
 * reach.
 */
import {
  assessJobTransferExport,
  type TransferAssessment,
} from '../../jobs/transfer/assessJobTransferExport'
import type { EstimateRecord } from '../../records/types/estimate'
import type { TransferMode } from '../../records/types/partnerWork'
import { createTarget } from '../../state/createTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'

/** What the user decides about a hand-over. */
export type HandOverChoice = {
  mode: TransferMode
  /**
   * Undefined means an unencrypted file, and a mail with it needs the user's consent first.
   */
  encryptionKey?: string | undefined
  recipientLabel: string
  message: string
}

type HandOverTarget = {
  job: EstimateRecord
  assessment: TransferAssessment
  photoCount: number
  /** As it was chosen before the mail was left unsent. */
  choice?: HandOverChoice
}

export const handOverTarget = createTarget<HandOverTarget>()

export async function openHandOver(id: string) {
  const job = await estimateRepo.get(id)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  const { photos } = await estimateRepo.readAttachments(id)
  const assessment = await assessJobTransferExport(job)
  handOverTarget.open({ job, assessment, photoCount: photos.length })
}
