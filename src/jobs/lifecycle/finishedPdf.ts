/*
 * Files a PDF of a finished report in the vault, rendered by a generator that is attached from
 * elsewhere; without a host file system it does nothing.
 */
import { hasHostFileSystem } from '../../host/detect'
import { createLazyPort } from '../../host/lazyPort'
import { snapshotPdfToVault } from '../../storage/audit/snapshotPdfToVault'

type JobPdf = { file: File; filename: string }

type GenerateJobPdfFile = (
  jobId: string,
  withDiscount: boolean,
  options: { skipPhotoConfirm?: boolean },
) => Promise<JobPdf | null>

const generator = createLazyPort<GenerateJobPdfFile>(async () => null)

export const attachJobPdfGenerator = generator.attach

/** The report as it was when the work was done. It never holds up the job. */
export async function keepFinishedPdf(jobId: string, versionId: string | undefined) {
  if (!hasHostFileSystem()) return
  // `setStatus` doesn't await this work, so a rejection would go unhandled; here it ends as a log
  // line.
  try {
    const generateJobPdfFile = await generator.use()
    const pdf = await generateJobPdfFile(jobId, true, { skipPhotoConfirm: true })
    if (!pdf) return
    const { file: pdfBlob, filename } = pdf
    const document = { entityType: 'estimate', entityId: jobId, variant: 'rapport_erledigt' }
    // Without a version id the key is left out altogether.
    await snapshotPdfToVault({ ...document, pdfBlob, filename, ...(versionId && { versionId }) })
  } catch (failure) {
    console.error('[snapshot] erledigt PDF capture failed:', failure)
  }
}
