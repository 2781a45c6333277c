import { createTarget } from '../../state/createTarget'

/** The first one comes before the demo data, and saves what is here. */
export type DemoPhase =
  'backup' | 'loading' | 'database' | 'importing' | 'audit' | 'extras' | 'done'

export type DemoLoadProgress = {
  phase: DemoPhase
  processed: number
  total: number
  currentLabel?: string
  /** Where the work can be given up. */
  stop?: () => void
}

/** As long as it is set, nothing else can be done. */
export const demoLoadProgress = createTarget<DemoLoadProgress>()
