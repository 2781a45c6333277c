import { buildVehicleFileStem } from '../../host/jobFolders/buildVehicleFileStem'
import { getDocumentDate } from '../../records/jobs/jobDates'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'

/** The start of the names of all files that leave the house with this job. */
export const getJobFileStem = (job: EstimateRecord) =>
  buildVehicleFileStem({ ...job.estimatePayload?.vehicle, date: getDocumentDate(job) })

/** In the language of the screen: the user looks for the file. */
export function getJobPdfName(job: EstimateRecord, withDiscount: boolean, isCopy?: boolean) {
  const { variantKunde, variantVersicherung, kopieFilenameSuffix } = currentTexts()
  const parts = [
    getJobFileStem(job),
    hasDiscount(job) && (withDiscount ? variantKunde : variantVersicherung),
    isCopy && kopieFilenameSuffix,
  ]
  return `${parts.filter(Boolean).join(' - ')}.pdf`
}
