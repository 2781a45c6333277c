import { createLazyPort } from '../../host/lazyPort'
import type { EstimateRecord } from '../../records/types/estimate'

/** One file of a job's folder that people open without the application. */
export type JobFolderFile = {
  filename: string
  /** Another text once the file is to be written anew; a signed paper keeps its own for ever. */
  state: string
  /** Nothing when it can't be made by now: then what lies there stays. */
  make: () => Promise<string | Blob | null>
  /** What is noted of the one that was made, where that differs from `state`. */
  madeState?: () => Promise<string>
}

/** What one feature puts into the folders of jobs. `printed` changes with what the reports show. */
export type JobFolderSource = (
  job: EstimateRecord,
  printed: string,
) => readonly JobFolderFile[] | Promise<readonly JobFolderFile[]>

const sources = createLazyPort<readonly JobFolderSource[]>([])

export const attachJobFolderSources = sources.attach
export const hasJobFolderSources = sources.isAttached

/** Nothing when the sources could not be loaded: a file that is not named would be removed. */
export async function listJobFolderFiles(job: EstimateRecord, printed: string) {
  const known = await sources.use()
  if (known.length === 0) return null
  return (await Promise.all(known.map((source) => source(job, printed)))).flat()
}
