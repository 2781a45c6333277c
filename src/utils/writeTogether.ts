/**
 * Each write waits for the disk, so those that are asked for meanwhile go there together. Where that
 * fails, each is tried alone: one may have kept back the others.
 */
export function writeTogether<Item>(write: (items: readonly Item[]) => PromiseLike<unknown>) {
  let next: { items: Item[]; written: Promise<unknown> } | undefined
  let last: Promise<unknown> = Promise.resolve()
  return (item: Item) => {
    if (!next) {
      const items: Item[] = []
      const written = last.then(() => {
        next = undefined
        return write(items)
      })
      next = { items, written }
      last = written.catch(() => undefined)
    }
    const { items, written } = next
    items.push(item)
    return written.catch((failure) => {
      if (items.length === 1) throw failure
      return write([item])
    })
  }
}
