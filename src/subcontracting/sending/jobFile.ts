/*
 * Builds the file of a delegated job for its subcontractor and either mails it or downloads it.
 * Both ways share prepareJobFile, which saves open entries, checks the job, makes sure of the ids
 * and the prefix, and exports. It also prepares the note of what was sent; the download records
 * that note itself, while the mail path passes it on to mailPartnerFile.
 */
import { downloadBlob } from '../../host/downloads'
import { exportSubJob } from '../../jobs/partnerFiles/writing/exportSubJob'
import { computeOwedWork } from '../../jobs/pricing/owedSubWork'
import { computeSubManifestJobExtras, getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { notePartnerFile, type SentPartnerFile } from '../../jobs/subWork/notePartnerFile'
import { currentTexts } from '../../storage/stores/currentTexts'
import { ensureSubSenderId } from '../../storage/stores/ensureSubSenderId'
import { joinNameParts } from '../../utils/joinTexts'
import { listDelegationBlocks } from '../assigning/checkAssignable'
import { ensureSubPrefix } from '../assigning/subNumbers'
import { readDelegation } from '../papers/readDelegation'
import { describeVisit } from '../papers/writeSubMail'
import { mailPartnerFile } from './mailPartnerFile'
import { resolvePartnerKey } from './resolvePartnerKey'

/** The job as it is entered by now. Nothing when the user stopped; throws what to tell him. */
async function prepareJobFile(jobId: string) {
  const t = currentTexts()
  // Must come before readDelegation, or the file could lack what the user has just typed.
  if (!(await saveEntriesOf(jobId))) throw new Error(t.subExportSaveFailed)
  const { job, assignment } = await readDelegation(jobId)
  // Only the first obstacle is reported; it serves as the key of its message in the texts.
  const [block] = listDelegationBlocks(job.estimatePayload ?? {})
  if (block) throw new Error(t[block])
  const { subcontractorId: subId = '', subcontractorSnapshot: snapshot } = assignment
  const sub = ensureSubPrefix(subId)
  const key = sub && resolvePartnerKey(sub)
  ensureSubSenderId()
  const pricing = getSubPricing()
  // Later spreads win: a permission that is true for the subcontractor but false in the assignment
  // goes out as false. Without a key, the last spread adds nothing.
  const written = await exportSubJob({
    jobId,
    assignment: { ...assignment, currency: computeOwedWork(job, assignment, pricing).currency },
    permissions: { ...sub?.permissions, ...assignment.permissions },
    subRecord: sub ?? {},
    jobExtras: computeSubManifestJobExtras(job, pricing),
    ...key,
  })
  if (!written) return undefined
  // Splits off the file itself, so the note keeps only the remaining details of the export.
  const { file, ...asSent } = written
  const partnerFile: SentPartnerFile = {
    subId: sub?.id,
    subName: snapshot?.companyName ?? '',
    isEncrypted: key !== undefined,
    isKeyEmbedded: key?.embedKey,
    job: { assignmentId: assignment.id, kind: 'file', ...asSent },
  }
  const embeddedKey = key?.embedKey ? key.encryptionKey : undefined
  return { job, assignment, file, partnerFile, embeddedKey }
}

/** To a subcontractor who works with the application too: he opens the job in his own. */
export async function sendJobFile(jobId: string) {
  const prepared = await prepareJobFile(jobId)
  if (!prepared) return
  const { job, assignment, file, partnerFile, embeddedKey } = prepared
  const { make, model } = job.estimatePayload?.vehicle ?? {}
  const car = joinNameParts(make, model)
  await mailPartnerFile({
    id: jobId,
    file,
    to: assignment.subcontractorSnapshot?.email,
    key: embeddedKey,
    // The filter drops an empty vehicle name, so the subject does not end in a dangling dash.
    write: (t) => ({
      subject: [`${t.subJobExportSubject} ${job.reportNumber ?? ''}`, car]
        .filter(Boolean)
        .join(' — '),
      text: t.subJobExportBody,
      blocks: describeVisit(job, assignment, t),
    }),
    partnerFile,
  })
}

/** To be handed over in another way. */
export async function downloadJobFile(jobId: string) {
  const prepared = await prepareJobFile(jobId)
  if (!prepared) return
  await downloadBlob(prepared.file, prepared.file.name)
  // Noted after the download, so one that throws leaves no record of a sent file.
  await notePartnerFile(prepared.partnerFile, { sentAt: new Date().toISOString() })
}
