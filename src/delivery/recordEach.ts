/** One that fails does not keep the others from being noted. */
export async function recordEach<Item>(
  items: readonly Item[],
  record: (item: Item) => Promise<unknown>,
) {
  const results = await Promise.allSettled(items.map(record))
  const failed = results.find((result) => result.status === 'rejected')
  if (failed) throw failed.reason
}
