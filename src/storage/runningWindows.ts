/**
 * Each window holds its share of this lock for as long as it lives. Whoever has the whole lock knows
 * that no other one runs, and none starts meanwhile.
 */
const LOCK = 'zelvano:running'
const CHANNEL = 'zelvano-leave'

/** Leaving takes no time, but a busy machine does. */
const PATIENCE_MS = 15_000

/** Asks nobody whether unsaved entries may go. Never returns: no more code of this page is to run. */
export function beginAnew() {
  window.addEventListener('beforeunload', (event) => event.stopImmediatePropagation(), true)
  location.reload()
  return new Promise<never>(() => {})
}

/** Waits while another window is alone. `leave` tidies up before this one has to make way. */
export async function joinRunningWindows(leave: () => unknown) {
  new BroadcastChannel(CHANNEL).onmessage = () => {
    leave()
    void beginAnew()
  }
  const { locks } = navigator
  await new Promise<void>((joined) => {
    const stay = () => {
      joined()
      return new Promise(() => {})
    }
    // Not every browser lets every page have locks; it starts all the same.
    if (locks) locks.request(LOCK, { mode: 'shared' }, stay).catch(() => joined())
    else joined()
  })
}

/**
 * All other windows leave first, and begin anew when the work is done. Rejects with a `TimeoutError`
 * of the browser, and without having begun, when one of them stays.
 */
export async function runAlone<Result>(work: () => Promise<Result>) {
  const others = new BroadcastChannel(CHANNEL)
  others.postMessage('leave')
  others.close()
  const signal = AbortSignal.timeout(PATIENCE_MS)
  return navigator.locks ? navigator.locks.request(LOCK, { signal }, work) : work()
}
