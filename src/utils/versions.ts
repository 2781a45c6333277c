/** "v4.26.63-beta" counts as 4.26.63; what is no version counts as 0. */
export function parseVersionParts(text: unknown): number[] {
  if (typeof text !== 'string' || !text) return [0]
  const [numbers = ''] = text.replace(/^v/, '').split(/[-+]/)
  return numbers.split('.').map((part) => Number.parseInt(part, 10) || 0)
}

/** Below 0 where the first is older. */
export function compareVersionParts(a: readonly number[], b: readonly number[]): number {
  const length = Math.max(a.length, b.length)
  for (let index = 0; index < length; index++) {
    const difference = (a[index] ?? 0) - (b[index] ?? 0)
    if (difference !== 0) return difference
  }
  return 0
}
