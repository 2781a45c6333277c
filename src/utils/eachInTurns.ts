/** Whoever types notices a piece that is several times as long, also on a slow machine. */
const LONGEST_PIECE_MS = 8

/**
 * Timers take a second each while the window is hidden, and a long list would take hours. What the
 * scheduler gives back first goes before all answers of the database: a save would wait for the end.
 */
function nextTurn() {
  return new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => {
      port1.close()
      resolve()
    }
    port2.postMessage(undefined)
  })
}

/** Between the pieces of long work: gives the window its turn again and again. */
export function createTurns() {
  let beganAt = performance.now()
  return async () => {
    if (performance.now() - beganAt < LONGEST_PIECE_MS) return
    await nextTurn()
    beganAt = performance.now()
  }
}

/** Goes through a long list, and gives the window its turn. */
export async function eachInTurns<Item>(items: Iterable<Item>, visit: (item: Item) => void) {
  const takeTurns = createTurns()
  for (const item of items) {
    visit(item)
    await takeTurns()
  }
}
