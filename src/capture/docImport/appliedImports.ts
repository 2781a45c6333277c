import { create } from 'zustand'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import type { ImportSummary } from './plan/summarizeImportPlan'

type AppliedImport = {
  before: JobPayload
  after: JobPayload
  /** The same one until the job is stored: from then on the import is part of it. */
  untouched: JobPayload
  summary: ImportSummary
}

/** The last import of each session. */
const useImports = create<{ [session: number]: AppliedImport }>(() => ({}))

/** Puts the changed job into the editor and remembers how it was. */
export function applyToOpenJob(after: JobPayload, summary: ImportSummary) {
  const { session, currentEstimate: before, untouchedEstimate: untouched } = useOpenJob.getState()
  useImports.setState({ [session]: { before, after, untouched, summary } })
  changeEstimate(() => after)
}

/** The import of the open job that isn't saved yet, with the way back. */
export function useUnsavedImport() {
  const session = useOpenJob((job) => job.session)
  const untouched = useOpenJob((job) => job.untouchedEstimate)
  const applied = useImports((imports) => imports[session])
  return applied?.untouched === untouched ? applied : undefined
}

export async function undoImport() {
  const { takeBackImport } = await import('./takeBackImport')
  const { session } = useOpenJob.getState()
  const applied = useImports.getState()[session]
  if (!applied) return
  changeEstimate((now) => takeBackImport(now, applied))
  useImports.setState(({ [session]: _gone, ...others }) => others, true)
}
