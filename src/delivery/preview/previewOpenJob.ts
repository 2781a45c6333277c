import { Save } from 'lucide-react'
import { readOpenJob } from '../../jobs/readOpenJob'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { hasUnsavedEntries, useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { settleFields } from '../../ui/unreadable'
import type { JobVariant } from '../jobVariant'
import { previewJobPDF } from './previewJob'
import { previewReports } from './previewReports'

/**
 * The job in the editor as it stands. Only what is stored leaves the house: else nobody could tell
 * later what the customer holds in his hand.
 */
export async function previewOpenJob(first?: JobVariant) {
  if (!settleFields()) return
  const open = useOpenJob.getState()
  if (open.currentEstimateId && !hasUnsavedEntries(open)) {
    return previewJobPDF(open.currentEstimateId, first)
  }
  const { job, photos } = await readOpenJob()
  const save = {
    icon: Save,
    label: currentTexts().save,
    async run() {
      const id = await saveCurrentEstimate({ suppressNavigation: true })
      if (id) await previewJobPDF(id, first)
    },
  }
  previewReports(job, photos, () => [save], first)
}
