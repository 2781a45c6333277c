/*
 * Saves the entries of a job, makes its PDF and prints it; a falsy result of either of the first
 * two steps ends the call without printing.
 */
import { generateJobPdfFile } from '../../documents/jobPdf/generateJobPdfFile'
import { printPdfBlob } from '../../host/printPdfBlob'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import type { JobVariant } from '../jobVariant'
import { logCopy } from './logCopy'

type Options = { asCopy?: boolean }

export async function printJobPDF(
  jobId: string,
  variant: JobVariant,
  { asCopy: isCopy = false }: Options = {},
) {
  if (!(await saveEntriesOf(jobId))) return
  const pdf = await generateJobPdfFile(jobId, variant === 'mit', { isCopy })
  if (!pdf) return
  await printPdfBlob(pdf.file, pdf.filename)
  // Only a copy is logged here, and only once the print call has resolved.
  if (isCopy) logCopy(pdf.job, 'print', pdf.filename)
}
