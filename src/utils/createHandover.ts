type Listener<Item> = (item: Item) => void

/**
 * Hands what arrives to every listener. While there is none, all of it waits for the first;
 * `onWaiting` hears what waits, whenever that changes.
 */
export function createHandover<Item extends object>(
  onWaiting: (items: readonly Item[]) => void = () => {},
) {
  const listeners = new Set<Listener<Item>>()
  let waiting: readonly Item[] = []

  function setWaiting(items: readonly Item[]) {
    waiting = items
    onWaiting(items)
  }

  function hand(item: Item, listener: Listener<Item>) {
    try {
      listener(item)
    } catch (failure) {
      console.error('A listener failed', failure)
    }
  }

  function deliver(item: Item) {
    if (listeners.size === 0) setWaiting([...waiting, item])
    for (const listener of listeners) hand(item, listener)
  }

  function takeWaiting(listener: Listener<Item>) {
    if (waiting.length === 0 || !listeners.has(listener)) return
    const items = waiting
    setWaiting([])
    for (const item of items) hand(item, listener)
  }

  /** What waits follows after the subscriber has finished its own set-up. */
  function subscribe(listener: Listener<Item>) {
    listeners.add(listener)
    queueMicrotask(() => takeWaiting(listener))
    return () => {
      listeners.delete(listener)
    }
  }

  return { deliver, subscribe }
}
