/** Loads a later layer on first use. */
export type Load<Port> = () => Promise<Port>

/**
 * Lets this layer call one that is built on it. While nothing is attached, and when the loading
 * fails, `unattached` answers; `afterFailure` is for what must not be left undone in silence.
 */
export function createLazyPort<Port>(
  unattached: Port,
  afterFailure: (failure: unknown) => Port = () => unattached,
) {
  let load: Load<Port> | null = null
  let loading: Promise<Port> | null = null

  async function loaded(from: Load<Port>) {
    try {
      return await from()
    } catch (failure) {
      console.warn('[host] a part of the application could not be loaded', failure)
      loading = null
      return afterFailure(failure)
    }
  }

  return {
    attach(newLoad: Load<Port> | null) {
      load = newLoad
      loading = null
    },
    isAttached: () => load !== null,
    async use() {
      if (load) loading ??= loaded(load)
      return loading ?? unattached
    },
  }
}
