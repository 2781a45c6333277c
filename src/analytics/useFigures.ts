import { useEffect, useState } from 'react'
import { create } from 'zustand'
import { shallow } from 'zustand/shallow'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import type { StatsFilter } from '../records/statistics/statsFilter'
import {
  type AnalyticsResult,
  type Business,
  computeFigures,
  type PreparedBusiness,
  prepareBusiness,
} from './figures/computeFigures'
import { useStatsChoice } from './statsChoice'

type Run = { source: Business; filter: StatsFilter; texts: TextTable }

export type ShownFigures = Run & { business: PreparedBusiness; figures: AnalyticsResult }

interface Figures {
  /** They outlive the screen: whoever comes back finds the page at once, as long as it was. */
  shown: ShownFigures | undefined
  /** What could not be worked out. */
  failed: Run | undefined
}

const useShownFigures = create<Figures>(() => ({ shown: undefined, failed: undefined }))

/** What is the same for every filter is made once for each state of the records. */
let prepared: { source: Business; business: PreparedBusiness } | undefined

async function prepare(source: Business, signal: AbortSignal) {
  if (!prepared || !shallow(prepared.source, source)) {
    prepared = { source, business: await prepareBusiness(source, signal) }
  }
  return prepared.business
}

async function show(run: Run, signal: AbortSignal) {
  try {
    const business = await prepare(run.source, signal)
    const figures = await computeFigures(business, run.filter, run.texts, signal)
    if (!signal.aborted) {
      useShownFigures.setState({ shown: { ...run, business, figures }, failed: undefined })
    }
  } catch (failure) {
    if (signal.aborted) return
    console.error('Analytics compute failed:', failure)
    useShownFigures.setState({ failed: run })
  }
}

const isSameRun = (a: Run | undefined, b: Run) =>
  a?.filter === b.filter && a.texts === b.texts && shallow(a.source, b.source)

/** The records as they are by now, and who waits for newer ones. */
let newest: Business | undefined
let tellNewer = () => {}

const waitForNewer = (signal: AbortSignal) =>
  new Promise<void>((resolve) => {
    tellNewer = resolve
    signal.addEventListener('abort', () => resolve(), { once: true })
  })

/**
 * Works the figures out, and again whenever records have changed. What is under way is finished first:
 * while another device sends its work, records change all the time.
 */
async function follow(choice: Omit<Run, 'source'>, signal: AbortSignal) {
  while (!signal.aborted) {
    const source = newest
    const run = source && { ...choice, source }
    if (run && !isSameRun(useShownFigures.getState().shown, run)) await show(run, signal)
    if (source === newest) await waitForNewer(signal)
  }
}

/** The figures of the chosen period. Until those of a new choice are there, the old ones stay. */
export function useFigures(source: Business | undefined) {
  const filter = useStatsChoice()
  const { t: texts } = useI18n()
  const { shown, failed } = useShownFigures()
  const [tries, setTries] = useState(0)
  useEffect(() => {
    newest = source
    tellNewer()
  }, [source])
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try begins the same work again
  useEffect(() => {
    const work = new AbortController()
    void follow({ filter, texts }, work.signal)
    return () => work.abort()
  }, [filter, texts, tries])
  return {
    shown,
    isOutdated: shown !== undefined && shown.filter !== filter,
    hasFailed: failed !== undefined && failed.filter === filter,
    retry() {
      useShownFigures.setState({ failed: undefined })
      setTries(tries + 1)
    },
  }
}
