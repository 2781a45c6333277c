/*
 * Turns a job into its report files and saves them. A job is loaded in printable form, the wanted
 * variant decides which reports it gets, and each becomes a PDF or, failing that, a page; photos
 * that don't fit go into one zip beside them. The download functions store pending entries first,
 * while makeJobFiles relies on its caller for that.
 */
import { buildJobPage } from '../../documents/jobPdf/buildJobPage'
import { buildPhotosZip } from '../../documents/jobPdf/buildPhotosZip'
import { getJobFileStem, getJobPdfName } from '../../documents/jobPdf/jobFileNames'
import { loadPrintableJob, type PrintableJob } from '../../documents/jobPdf/loadPrintableJob'
import { splitPhotosForEmbed } from '../../engine/photoBudget'
import type { NamedBlob } from '../../host/android/androidSharing'
import { downloadBlobs } from '../../host/downloads'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import { getMainVariant, type JobVariant } from '../jobVariant'
import { downloadAll } from './downloadAll'
import { logCopy } from './logCopy'
import { makePdfOrPage } from './makePdfOrPage'

type Report = { filename: string; withDiscount: boolean; isCopy?: boolean }

/** None when the user has said no or knows why. */
export async function makeJobFiles(jobId: string, variant?: JobVariant | 'beide') {
  const printable = await loadPrintableJob(jobId)
  if (!printable) return []
  const { job } = printable
  // Without a variant the job's main one is taken.
  return makeReports(
    printable,
    listReports(job, variant ?? getMainVariant(job)),
    getJobFileStem(job),
  )
}

export async function downloadJobPDFs(jobId: string, variant?: JobVariant | 'beide') {
  if (await saveEntriesOf(jobId)) await downloadBlobs(await makeJobFiles(jobId, variant))
}

export async function downloadSeveralJobs(ids: readonly string[]) {
  // The entries of all jobs are stored up front, before the first document is made. downloadAll
  // passes only the id, so each job comes in its main variant.
  if (await saveEntriesOf(...ids)) await downloadAll(ids, makeJobFiles)
}

export async function downloadJobCopy(jobId: string, variant: JobVariant) {
  if (!(await saveEntriesOf(jobId))) return
  const printable = await loadPrintableJob(jobId)
  if (!printable) return
  const withDiscount = variant === 'mit'
  const filename = getJobPdfName(printable.job, withDiscount, true)
  // The zip with extra photos then carries the copy's name too: "x.pdf" leads to "x -
  // photos-extra.zip".
  const stem = filename.replace(/\.pdf$/, '')
  await downloadBlobs(
    await makeReports(printable, [{ filename, withDiscount, isCopy: true }], stem),
  )
  // Logged only once the files have been handed to the download.
  logCopy(printable.job, 'download', filename)
}

/** The insurer's report stands for the job: alone, it needs no word for its variant. */
function listReports(job: EstimateRecord, variant: JobVariant | 'beide'): Report[] {
  const customers = { filename: getJobPdfName(job, true), withDiscount: true }
  const insurers = { filename: getJobPdfName(job, false), withDiscount: false }
  // Without a discount there is one report whatever was asked for, and its name carries no
  // variant.
  if (!hasDiscount(job) || variant === 'mit') return [customers]
  if (variant === 'beide') return [customers, insurers]
  // Reached only for a job with a discount whose insurer's report is wanted alone. Next to the
  // customer's, it keeps its full name.
  return [{ ...insurers, filename: `${getJobFileStem(job)}.pdf` }]
}

/** Photos that have no room in the reports lie beside them. */
async function makeReports({ job, photos }: PrintableJob, reports: Report[], stem: string) {
  const files: NamedBlob[] = []
  for (const { filename, ...options } of reports) {
    const html = await buildJobPage(job, { ...options, photos })
    files.push(await makePdfOrPage(html, filename))
  }
  // Split once from all photos, so two reports still share a single zip.
  const zip = await buildPhotosZip(splitPhotosForEmbed(photos).overflow)
  if (zip) files.push({ blob: zip, filename: `${stem} - photos-extra.zip` })
  return files
}
