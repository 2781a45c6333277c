const tails = new Map<string, Promise<unknown>>()

async function runAfterTheLast<Result>(key: string, action: () => Promise<Result>) {
  const run = (tails.get(key) ?? Promise.resolve()).then(action)
  const tail = run.catch(() => undefined)
  tails.set(key, tail)
  try {
    return await run
  } finally {
    if (tails.get(key) === tail) tails.delete(key)
  }
}

/**
 * Runs one action at a time for each key, also between the windows of the application. An action
 * must not ask for its own key again: it would wait for itself.
 */
export async function withKeyedLock<Result>(key: string, action: () => Promise<Result>) {
  const locks = globalThis.navigator?.locks
  if (!locks) return runAfterTheLast(key, action)
  return (await locks.request(`zelvano:${key}`, action)) as Result
}

/** Does nothing while somebody holds the key, in this window or another one. */
export async function withFreeLock(key: string, action: () => Promise<unknown>) {
  const locks = globalThis.navigator?.locks
  const run = (lock: unknown) => (lock ? action() : undefined)
  if (locks) await locks.request(`zelvano:${key}`, { ifAvailable: true }, run)
  else if (!tails.has(key)) await runAfterTheLast(key, action)
}
