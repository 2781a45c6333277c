import { wait } from './wait'

const HOUR_MS = 60 * 60 * 1000

export type RepeatedWork = {
  name: string
  run: () => Promise<unknown>
  firstMs: number
  /** So that the devices of a workshop that starts its day don't all begin at once. */
  spreadMs: number
  pauseHours: number
}

/** Until somebody stops it. A run that fails has another try in its next turn. */
export async function repeatWork(
  { name, run, firstMs, spreadMs, pauseHours }: RepeatedWork,
  signal: AbortSignal,
) {
  await wait(firstMs + Math.random() * spreadMs)
  while (!signal.aborted) {
    await run().catch((failure) => console.warn(`[${name}] failed:`, failure))
    await wait(pauseHours * HOUR_MS)
  }
}
