/*
 * Sorts the reseals by time and puts neighbouring synchronisations of one local day on a single
 * line. While it runs, each synchronisation belongs to a 'sync-day'; at the end toLine turns those
 * that stayed alone back into single ones.
 */
import type { ChainVerification } from '../../../storage/audit/verifyChain'
import { ascending } from '../../../utils/ascending'
import { formatLocalDay } from '../../../utils/days'

export type ResealEvent = ChainVerification['resealEvents'][number]

export type ResealLine =
  | { kind: 'single'; reseal: ResealEvent }
  | { kind: 'sync-day'; date: string; count: number; firstTs: string; lastTs: string }

type Run = Extract<ResealLine, { kind: 'sync-day' }>

/**
 * A time that cannot be read yields no day, so its own text serves as one and it joins only an
 * equal text.
 */
const dayOf = (timestamp: string) => formatLocalDay(new Date(timestamp)) || timestamp

const toLine = (run: Run): ResealLine =>
  run.count > 1
    ? run
    : { kind: 'single', reseal: { timestamp: run.firstTs, cause: 'vault_sync', actorName: '' } }

/** Devices on one work folder reseal many times a day: one line stands for them. The oldest first. */
export function groupResealEvents(events: readonly ResealEvent[]): ResealLine[] {
  const lines: ResealLine[] = []
  for (const reseal of events.toSorted((a, b) => ascending(a.timestamp, b.timestamp))) {
    const { timestamp, cause } = reseal
    const date = dayOf(timestamp)
    // Looking at the last line alone is enough because the events are sorted. It also means that
    // another reseal ends the run: synchronisations at 10:00 and 12:00 with a restore at 11:00
    // between them stay three lines.
    const last = lines.at(-1)
    if (cause !== 'vault_sync') lines.push({ kind: 'single', reseal })
    else if (last?.kind === 'sync-day' && last.date === date) {
      last.count += 1
      last.lastTs = timestamp
    } else lines.push({ kind: 'sync-day', date, count: 1, firstTs: timestamp, lastTs: timestamp })
  }
  return lines.map((line) => (line.kind === 'sync-day' ? toLine(line) : line))
}
