import { revealJob } from '../../delivery/files/revealFolder'
import { hasHostFileSystem } from '../../host/detect'
import {
  type JobFile,
  listJobFileNames,
  removeJobFiles,
  saveJobFiles,
} from '../../host/jobFolders/jobFolderFiles'
import { jobFolderOf, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { formatDisplayPath } from '../../host/jobFolders/jobFolderPath'
import type { EstimateRecord } from '../../records/types/estimate'
import type { WrittenFiles } from '../../records/types/stamp'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import {
  documentPathInJob,
  forgetLeftFiles,
  type LeftFile,
  listLeftFiles,
  noteFilesAway,
  photoPathInJob,
} from '../../storage/repository/leftFiles'
import { keepWrittenFiles } from '../../storage/repository/writtenFiles'
import { areSettingsSaved } from '../../storage/stores/settings'
import { explainFailure } from '../explainFailure'
import type { FileOutcome } from '../waitingQueue'
import { putAwayFiles } from './awayFiles'
import { describePrinted, isPrintedAsBefore } from './describePrinted'
import { inJobFolder } from './inJobFolder'
import { hasJobFolderSources, type JobFolderFile, listJobFolderFiles } from './jobFolderFiles'
import { forgetAnswer, mayReplace } from './overwriteQuestion'
import { tellPapersFollow, tellSavedFiles } from './tellSavedFiles'

type States = WrittenFiles['files']

type Plan = {
  /** Missing, or made of what has changed since. */
  due: readonly JobFolderFile[]
  /** Ours, under names that the job no longer has. */
  gone: readonly string[]
  /** Of photos and documents that are no longer the job's. */
  left: readonly LeftFile[]
  /** Right as they lie there. */
  kept: readonly JobFolderFile[]
  /** Whether anything that lies there would change. */
  isReplacing: boolean
}

/** Those of photos and documents that came back are the job's again. */
async function findLeftFiles(jobId: string) {
  const left = await listLeftFiles(jobId)
  if (left.length === 0) return left
  const { photos, documents } = await estimateRepo.readAttachments(jobId)
  const used = new Set([...photos.map(photoPathInJob), ...documents.map(documentPathInJob)])
  await forgetLeftFiles(
    jobId,
    left.filter(({ path }) => used.has(path)),
  )
  return left.filter(({ path }) => !used.has(path))
}

/** Earlier releases wrote the same files and kept no list of them. */
function whatWasWritten(job: EstimateRecord, files: readonly JobFolderFile[]): States {
  if (job.writtenFiles || !isPrintedAsBefore(job)) return job.writtenFiles?.files ?? {}
  return statesOf(files)
}

async function makePlan(
  job: EstimateRecord,
  files: readonly JobFolderFile[],
  names: readonly string[],
): Promise<Plan> {
  const written = whatWasWritten(job, files)
  const isThere = (name: string) => names.includes(name.normalize())
  const isRight = ({ filename, state }: JobFolderFile) =>
    isThere(filename) && written[filename] === state
  const due = files.filter((file) => !isRight(file))
  const gone = Object.keys(written).filter(
    (name) => isThere(name) && !files.some(({ filename }) => filename === name),
  )
  const left = await findLeftFiles(job.id)
  return {
    due,
    gone,
    left,
    kept: files.filter(isRight),
    isReplacing: gone.length + left.length > 0 || due.some(({ filename }) => isThere(filename)),
  }
}

type MadeFile = JobFile & JobFolderFile

async function makeFiles(due: readonly JobFolderFile[]) {
  const made: MadeFile[] = []
  for (const file of due) {
    const content = await file.make()
    if (content === null) continue
    made.push({ ...file, content, state: (await file.madeState?.()) ?? file.state })
  }
  return made
}

const statesOf = (files: readonly JobFolderFile[]): States =>
  Object.fromEntries(files.map(({ filename, state }) => [filename, state]))

/** Only those that are still to go. A plain browser keeps their bytes by itself. */
async function letGo(job: EstimateRecord, allowed: readonly LeftFile[]) {
  const isAllowed = ({ path }: LeftFile) => allowed.some((file) => file.path === path)
  const left = (await findLeftFiles(job.id)).filter(isAllowed)
  if (!hasHostFileSystem()) {
    const paths = left.map(({ path }) => path)
    if (!(await removeJobFiles(jobFolderOf(job), paths))) return false
    await forgetLeftFiles(job.id, left)
    return true
  }
  if (!(await putAwayFiles(job.id, jobFolderPathOf(job), left))) return false
  await noteFilesAway(job.id, left)
  return true
}

/** What could not be made keeps the file that was written before, under whatever name. */
async function carryOut(job: EstimateRecord, plan: Plan, made: MadeFile[]) {
  const { due, gone, left, kept, isReplacing } = plan
  const folder = jobFolderOf(job)
  const isComplete = made.length === due.length
  const staying = isComplete ? {} : job.writtenFiles?.files
  const written = { ...staying, ...statesOf(kept), ...statesOf(made) }
  // Else files that a crash leaves without a note would pass for somebody else's.
  if (!isReplacing) await keepWrittenFiles('estimates', job.id, written)
  try {
    await saveJobFiles(folder, made)
  } catch (failure) {
    console.warn('[vault] the files of a job were not written', failure)
    return explainFailure()
  }
  if (isComplete && !(await removeJobFiles(folder, gone))) return explainFailure()
  if (!(await letGo(job, left))) return explainFailure()
  await keepWrittenFiles('estimates', job.id, written)
  if (!isComplete) tellPapersFollow(job)
  else if (made.length > 0) tellSavedFiles(job, folder, () => revealJob(job.id))
  return isComplete ? 'done' : 'failed'
}

/** Reports and papers of a job, as its folder is to hold them. */
export async function writeReports(jobId: string): Promise<FileOutcome> {
  const job = await estimateRepo.get(jobId)
  if (!job?.reportNumber || !hasJobFolderSources()) return 'done'
  const folder = jobFolderOf(job)
  const { photos } = await estimateRepo.readAttachments(jobId)
  const files = await listJobFolderFiles(job, describePrinted(job, photos))
  const names = await listJobFileNames(folder)
  if (!files || !names) return explainFailure()

  const plan = await makePlan(job, files, names)
  const { due, gone, left, kept, isReplacing } = plan
  if (due.length + gone.length + left.length === 0) {
    await keepWrittenFiles('estimates', jobId, statesOf(kept))
    return 'done'
  }
  // A page would show half of what somebody is typing.
  if (!areSettingsSaved()) return 'failed'
  const wanted = { table: 'estimates', id: jobId } as const
  if (isReplacing) {
    const state = JSON.stringify([due.map((file) => [file.filename, file.state]), gone, left])
    const isAllowed = mayReplace({ ...wanted, folder: formatDisplayPath(folder), state })
    if (!isAllowed) return isAllowed === undefined ? 'failed' : 'done'
  }
  const made = await makeFiles(due)
  const outcome = await inJobFolder(jobId, (newest) => carryOut(newest, plan, made))
  if (outcome === 'done') forgetAnswer(wanted)
  return outcome
}
