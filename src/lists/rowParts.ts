import { type ComponentType, createContext, useContext } from 'react'
import type { BatchAction, JobAction } from '../jobs/jobActions'
import type { JobMark, JobSign, JobTask, MarkSource } from '../jobs/jobMarks'
import type { DocumentTab } from '../state/navigation'

/** What the features put into the rows of the saved jobs, each list in the order of the screen. */
export type RowParts = {
  /** The row itself is the button for it. */
  main: JobAction
  /** The next steps. They stand in the row, and in its menu where there is no room for all. */
  buttons: readonly JobAction[]
  /** Those of the buttons that lead a job on. The first stands on the card of the phone by name. */
  steps: readonly JobAction[]
  menu: readonly (JobAction | 'separator')[]
  /** For the selected jobs together. Without any, the rows have no boxes. */
  batch: readonly BatchAction[]
  /** What asks for something to be done. */
  tasks: readonly MarkSource<JobTask>[]
  marks: readonly MarkSource<JobMark>[]
  signs: readonly MarkSource<JobSign>[]
  /** What a tab is opened for stands before all other words there. */
  firstOnTab?: { tab: DocumentTab; words: readonly MarkSource<JobTask | JobMark>[] }
  /** What waits to become a job of the tab. */
  Above?: ComponentType
  /** Beside the search: what begins here without a job. */
  ListStart?: ComponentType
  /** Below the choices of how the list looks: what is done with all of it. */
  ListTools?: ComponentType<{ selected: readonly string[] }>
}

const RowPartsContext = createContext<RowParts | undefined>(undefined)

/** The frame puts them together, once and for all. */
export const RowPartsProvider = RowPartsContext.Provider

export function useRowParts() {
  const parts = useContext(RowPartsContext)
  if (!parts) throw new Error('Rows need a RowPartsProvider')
  return parts
}

/** Those that a letter starts. */
export const listKeyActions = ({ buttons, menu }: RowParts) =>
  [...buttons, ...menu].filter((entry) => entry !== 'separator' && entry.key) as JobAction[]
