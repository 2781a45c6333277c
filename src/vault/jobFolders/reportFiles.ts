import { buildJobPage } from '../../documents/jobPdf/buildJobPage'
import { loadPrintableJob } from '../../documents/jobPdf/loadPrintableJob'
import { makePdf } from '../../documents/makePdf'
import {
  buildJobFilenames,
  DEFAULT_FILENAME_TEMPLATE_RAPPORT,
} from '../../host/jobFolders/filenameTemplates'
import { jobFileVariables } from '../../host/jobFolders/jobFileVariables'
import { countMissing } from '../../jobs/photoShortfall'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import { useSettings } from '../../storage/stores/settings'
import type { JobFolderSource } from './jobFolderFiles'

/** Nobody waits for them, so nothing is asked or told. */
const SILENTLY = { skipPhotoConfirm: true, isSilent: true } as const

/** Both reports show the same photos, which are loaded once. */
function makePrinter(jobId: string) {
  let printable: ReturnType<typeof loadPrintableJob> | undefined
  const load = () => {
    printable ??= loadPrintableJob(jobId, SILENTLY)
    return printable
  }
  return {
    async print(filename: string, withDiscount: boolean) {
      const loaded = await load()
      if (!loaded) return null
      const html = await buildJobPage(loaded.job, { withDiscount, photos: loaded.photos })
      return makePdf({ html, filename }, SILENTLY)
    },
    lacksPhotos: async () => countMissing((await load())?.allPhotos ?? []) > 0,
  }
}

const copyOf = async (job: EstimateRecord) => JSON.stringify(job, null, 2)

/** The report, that of the customer where he has a discount, and the job as other programs read it. */
export const reportFiles: JobFolderSource = async (job, printed) => {
  const template = useSettings.getState().filenameTemplateRapport
  const names = buildJobFilenames(
    template || DEFAULT_FILENAME_TEMPLATE_RAPPORT,
    jobFileVariables(job, job.customerSnapshot),
    hasDiscount(job),
  )
  const { print, lacksPhotos } = makePrinter(job.id)
  // Photos can come after the report. One without them is made anew then, and not before.
  const incomplete = `${printed} without photos`
  const madeState = async () => ((await lacksPhotos()) ? incomplete : printed)
  const wasIncomplete = Object.values(job.writtenFiles?.files ?? {}).includes(incomplete)
  const state = wasIncomplete ? await madeState() : printed
  return names.map(({ filename, variant }) =>
    variant === 'backup'
      ? { filename, state: printed, make: () => copyOf(job) }
      : { filename, state, madeState, make: () => print(filename, variant === 'mitRabatt') },
  )
}
