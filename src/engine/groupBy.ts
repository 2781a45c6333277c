/** The groups stand in the order in which their keys are first met. */
export function groupBy<Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key) {
  const groups = new Map<Key, Item[]>()
  for (const item of items) {
    const key = keyOf(item)
    const group = groups.get(key)
    if (group) group.push(item)
    else groups.set(key, [item])
  }
  return groups
}

/** Only of those that share their key. Most have it for themselves, and thousands of groups take long. */
export function groupRepeated<Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key) {
  const known = new Set<Key>()
  const repeated = new Set<Key>()
  for (const item of items) {
    const key = keyOf(item)
    if (known.has(key)) repeated.add(key)
    else known.add(key)
  }
  return groupBy(
    items.filter((item) => repeated.has(keyOf(item))),
    keyOf,
  )
}
