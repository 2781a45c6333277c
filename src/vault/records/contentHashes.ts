/** Both lanes of the hash, each with the sign that it takes over from the other. */
const mix = (own: number, other: number) =>
  Math.imul(own ^ (own >>> 16), 0x85ebca6b) ^ Math.imul(other ^ (other >>> 13), 0xc2b2ae35)

/** Fast and good enough to tell two contents of one file apart; no protection against anybody. */
export function contentHash64(text: string) {
  let a = 0xdeadbeef
  let b = 0x41c6ce57
  for (let index = 0; index < text.length; index += 1) {
    const sign = text.charCodeAt(index)
    a = Math.imul(a ^ sign, 0x9e3779b1)
    b = Math.imul(b ^ sign, 0x5f356495)
  }
  a = mix(a, b)
  b = mix(b, a)
  return (a >>> 0).toString(16) + (b >>> 0).toString(16)
}

/** Longer than a save that waits for the folder is ahead of the queue, and shorter than any look. */
const HOLDS_MS = 10_000

/**
 * By path, what this device has just found or left in the file: writing the same again costs no look.
 * Later on another device may have replaced it.
 */
const known = new Map<string, { hash: string; until: number }>()

export function findKnownHash(path: string) {
  const content = known.get(path)
  return content && Date.now() < content.until ? content.hash : undefined
}

export function rememberContent(path: string, text: string) {
  for (const [old, { until }] of known) {
    if (Date.now() < until) break
    known.delete(old)
  }
  known.delete(path)
  known.set(path, { hash: contentHash64(text), until: Date.now() + HOLDS_MS })
}

/** For whoever removes or replaces a file or a folder by other means. */
export function invalidateContentHashes(path: string) {
  if (!path) return
  const folder = path.endsWith('/') ? path : `${path}/`
  for (const name of known.keys()) {
    if (name === path || name.startsWith(folder)) known.delete(name)
  }
}

export const forgetContents = () => known.clear()
