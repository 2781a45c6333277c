import { FolderOpen } from 'lucide-react'
import { revealJob } from '../../delivery/files/revealFolder'
import { isDesktopHost } from '../../host/detect'
import { listJobFileNames } from '../../host/jobFolders/jobFolderFiles'
import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import type { JobAction } from '../../jobs/jobActions'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { withinTime } from '../../utils/withinTime'

/** Then the folder opens as it is. */
const LONGEST_WAIT_MS = 20_000

/** Jobs of other devices or from a backup may not have been printed yet. */
async function printIfEmpty(id: string) {
  const job = await estimateRepo.get(id)
  const names = job && (await listJobFileNames(jobFolderOf(job)))
  if (!names || names.some((name) => /\.pdf$/i.test(name))) return
  const { writeReports } = await import('./writeReports')
  await writeReports(id)
}

/** Only a desktop has a file manager, and only a job that was saved into the work folder a place. */
export const openJobFolder: JobAction = {
  describe: ({ lastFolderPath }, t) =>
    isDesktopHost() && lastFolderPath ? { icon: FolderOpen, label: t.ordnerOeffnen } : undefined,
  async run(id) {
    await withinTime(printIfEmpty(id), LONGEST_WAIT_MS, undefined).catch((failure) =>
      console.warn('[revealJobFolder] lazy-PDF generation failed:', failure),
    )
    await revealJob(id)
  },
}
