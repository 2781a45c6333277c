import { createContext, useContext } from 'react'
import type { JobAction } from '../jobs/jobActions'
import type { JobMark, JobSign, JobTask, MarkSource } from '../jobs/jobMarks'

/** What the features put into the rows of the saved jobs, each list in the order of the screen. */
export type RowParts = {
  /** The row itself is the button for it. */
  main: JobAction
  /** The next steps. They stand in the row, and in its menu where there is no room for all. */
  buttons: readonly JobAction[]
  menu: readonly (JobAction | 'separator')[]
  /** What asks for something to be done. */
  tasks: readonly MarkSource<JobTask>[]
  marks: readonly MarkSource<JobMark>[]
  signs: readonly MarkSource<JobSign>[]
}

const RowPartsContext = createContext<RowParts | undefined>(undefined)

/** The frame puts them together, once and for all. */
export const RowPartsProvider = RowPartsContext.Provider

export function useRowParts() {
  const parts = useContext(RowPartsContext)
  if (!parts) throw new Error('Rows need a RowPartsProvider')
  return parts
}
