import type { LucideIcon } from 'lucide-react'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import type { EstimateRecord } from '../records/types/estimate'
import type { Tone } from '../ui/Badge'

/** A word or two about a job. */
export type JobMark = {
  text: string
  /** What is left of it where names need the room. */
  short?: string
  icon?: LucideIcon
  /** The whole story. */
  title?: string
  /** Leads to what the mark stands for. Always the same function, else every row is drawn anew. */
  open?: (id: string) => void
}

/** Asks for something to be done, and alone has a colour. */
export type JobTask = JobMark & { tone: Tone }

/** A picture instead of words. */
export type JobSign = JobMark & { icon: LucideIcon; count?: number }

type Describe<Mark> = (job: EstimateRecord, t: TextTable) => Mark | undefined

/** The job mostly tells all. What else is needed, a hook reads once for all jobs. */
export type MarkSource<Mark> = Describe<Mark> | { useDescribe: () => Describe<Mark> }

/** The sources must be a constant list. */
export function useMarks<Mark>(sources: readonly MarkSource<Mark>[]) {
  const { t } = useI18n()
  const describers = sources.map((source) =>
    // biome-ignore lint/correctness/useHookAtTopLevel: a constant list calls the same hooks each time
    typeof source === 'function' ? source : source.useDescribe(),
  )
  return (job: EstimateRecord) =>
    describers.map((describe) => describe(job, t)).filter((mark) => mark !== undefined)
}
