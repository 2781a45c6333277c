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

/** By path, what this device knows to be in the file: a record without change then costs no look. */
const known = new Map<string, string>()

export const isKnownContent = (path: string, text: string) =>
  known.get(path) === contentHash64(text)

export const rememberContent = (path: string, text: string) =>
  void known.set(path, contentHash64(text))

/** For whoever removes or replaces a file or a folder by other means. */
export function invalidateContentHashes(path: string) {
  if (!path) return
  const folder = path.endsWith('/') ? path : `${path}/`
  for (const name of known.keys()) {
    if (name === path || name.startsWith(folder)) known.delete(name)
  }
}

export const forgetContents = () => known.clear()
