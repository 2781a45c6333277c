import { createDrafts } from '../../state/createDrafts'
import { createQuestion } from '../../state/createQuestion'

type Job = { jobId: string; reportNumber: string }

/** What was changed in a job, for its principal. Nothing when the user gave up. */
export const changeNoteQuestion = createQuestion<Job, string | undefined>(undefined)

/** What was typed about it waits for its job until the principal knows it. */
const useChangeNotes = createDrafts<string>('xqb_pdr_change_notes')

export const useChangeNote = (jobId: string) => useChangeNotes((notes) => notes[jobId])

export const keepChangeNote = (jobId: string, note: string | undefined) =>
  useChangeNotes.setState({ [jobId]: note })
