import { wait } from './wait'

/** Whoever types notices a piece that is several times as long, also on a slow machine. */
const LONGEST_PIECE_MS = 8

/** Goes through a long list, and gives the window its turn again and again. */
export async function eachInTurns<Item>(items: Iterable<Item>, visit: (item: Item) => void) {
  let beganAt = performance.now()
  for (const item of items) {
    visit(item)
    if (performance.now() - beganAt < LONGEST_PIECE_MS) continue
    await wait(0)
    beganAt = performance.now()
  }
}
