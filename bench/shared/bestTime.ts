/** The best round: everything else is the noise of the machine. */
export async function bestTime(rounds: number, work: () => Promise<unknown>) {
  let best = Infinity
  for (let round = 0; round < rounds; round++) {
    const started = performance.now()
    await work()
    best = Math.min(best, performance.now() - started)
  }
  return best
}
