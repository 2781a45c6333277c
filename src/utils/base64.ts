/** Newer browsers do both by themselves, ten times as fast. */
type Native = {
  toBase64?: () => string
  fromBase64?: (base64: string) => Uint8Array<ArrayBuffer>
}

/** A call takes only so many arguments. */
const SLICE = 32_768

/** Photos pass through here: spread arguments and `Uint8Array.from` take five to twenty times as long. */
export function bytesToBase64(bytes: Uint8Array & Native) {
  if (bytes.toBase64) return bytes.toBase64()
  let characters = ''
  for (let start = 0; start < bytes.length; start += SLICE) {
    const slice: ArrayLike<number> = bytes.subarray(start, start + SLICE)
    characters += String.fromCharCode.apply(null, slice as number[])
  }
  return btoa(characters)
}

export const blobBytesToBase64 = async (blob: Blob) =>
  bytesToBase64(new Uint8Array(await blob.arrayBuffer()))

/** Throws for a text that is not base64. */
export function base64ToByteArray(base64: string): Uint8Array<ArrayBuffer> {
  const { fromBase64 } = Uint8Array as Native
  if (fromBase64) return fromBase64.call(Uint8Array, base64)
  const characters = atob(base64)
  const bytes = new Uint8Array(characters.length)
  for (let index = 0; index < bytes.length; index++) bytes[index] = characters.charCodeAt(index)
  return bytes
}
