const INPUTS = ['keydown', 'pointerdown', 'input'] as const

let inputAt = Number.NEGATIVE_INFINITY

const note = () => {
  inputAt = performance.now()
}

// From the start of the window on: whoever asks later must know what was typed before.
for (const name of INPUTS) globalThis.addEventListener?.(name, note, true)

/** How long ago somebody has typed or pressed anything. */
export const msSinceInput = () => performance.now() - inputAt
