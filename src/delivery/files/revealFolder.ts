import { FolderOpen } from 'lucide-react'
import { resolveEstimateCustomer } from '../../data/contacts/customerNames'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { useMasterLists } from '../../data/state/masterLists'
import { isDesktopHost } from '../../host/detect'
import { revealJobFolder } from '../../host/jobFolders/jobFolderFiles'
import { buildFolderPath } from '../../host/jobFolders/jobFolderPath'
import type { JobAction } from '../../jobs/jobActions'
import { showToast } from '../../ui/toasts'

/** Only a desktop has a file manager, and only a job that was saved into the work folder a place. */
export const revealFolder: JobAction = {
  describe: ({ lastFolderPath }, t) =>
    isDesktopHost() && lastFolderPath ? { icon: FolderOpen, label: t.ordnerOeffnen } : undefined,
  async run(id) {
    const t = currentTexts()
    const job = await estimateRepo.get(id)
    if (!job) return showToast({ text: t.errorRevealFolderNotFound, tone: 'error' })
    const customer = resolveEstimateCustomer(job, useMasterLists.getState().customers)
    const folder = buildFolderPath(job.estimatePayload ?? {}, customer, job.reportNumber)
    const { success, error, code } = await revealJobFolder(folder)
    if (success) return
    const reason = error ? `${t.errorRevealFolder}: ${error}` : t.errorRevealFolder
    const text = code === 'NOT_FOUND' ? t.errorRevealFolderNotFound : reason
    showToast({ text, tone: 'error' })
  },
}
