import { msSinceInput } from '../../utils/lastInput'
import { wait } from '../../utils/wait'

const PAUSE_MS = 1000

/** Comes when nobody has typed for a moment: what holds up the screen, or opens by itself, waits for it. */
export async function typingPause() {
  for (;;) {
    const rest = PAUSE_MS - msSinceInput()
    if (rest <= 0) return
    await wait(rest)
  }
}
