import { buildJobPage } from '../../documents/jobPdf/buildJobPage'
import { loadPrintableJob } from '../../documents/jobPdf/loadPrintableJob'
import { makePdf } from '../../documents/makePdf'
import {
  buildJobFilenames,
  DEFAULT_FILENAME_TEMPLATE_RAPPORT,
} from '../../host/jobFolders/filenameTemplates'
import { jobFileVariables } from '../../host/jobFolders/jobFileVariables'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import { useSettings } from '../../storage/stores/settings'
import type { JobFolderSource } from './jobFolderFiles'

/** Nobody waits for them, so nothing is asked or told. */
const SILENTLY = { skipPhotoConfirm: true, isSilent: true } as const

/** Both reports show the same photos, which are loaded once. */
function makePrinter(jobId: string) {
  let printable: ReturnType<typeof loadPrintableJob> | undefined
  return async (filename: string, withDiscount: boolean) => {
    printable ??= loadPrintableJob(jobId, SILENTLY)
    const loaded = await printable
    if (!loaded) return null
    const html = await buildJobPage(loaded.job, { withDiscount, photos: loaded.photos })
    return makePdf({ html, filename }, SILENTLY)
  }
}

const copyOf = async (job: EstimateRecord) => JSON.stringify(job, null, 2)

/** The report, that of the customer where he has a discount, and the job as other programs read it. */
export const reportFiles: JobFolderSource = (job, printed) => {
  const template = useSettings.getState().filenameTemplateRapport
  const names = buildJobFilenames(
    template || DEFAULT_FILENAME_TEMPLATE_RAPPORT,
    jobFileVariables(job, job.customerSnapshot),
    hasDiscount(job),
  )
  const print = makePrinter(job.id)
  return names.map(({ filename, variant }) => ({
    filename,
    state: printed,
    make: () => (variant === 'backup' ? copyOf(job) : print(filename, variant === 'mitRabatt')),
  }))
}
