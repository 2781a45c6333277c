import { wait } from '../../utils/wait'

const PAUSE_MS = 1000

let typedAt = Number.NEGATIVE_INFINITY

globalThis.addEventListener?.('keydown', () => (typedAt = performance.now()), { capture: true })

/** Comes when nobody has typed for a moment: what holds up the screen, or opens by itself, waits for it. */
export async function typingPause() {
  for (;;) {
    const rest = typedAt + PAUSE_MS - performance.now()
    if (rest <= 0) return
    await wait(rest)
  }
}
