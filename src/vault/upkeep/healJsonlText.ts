/** Letters that were stored byte by byte: "Ã¤" for "ä", also several times over. */
const MOJIBAKE = /[\u00c2-\u00f4][\u0080-\u00bf]/

const MAX_ROUNDS = 24

/** The bytes that the letters stand for; nothing where one is larger than a byte. */
function bytesOf(text: string) {
  const bytes = new Uint8Array(text.length)
  for (let index = 0; index < text.length; index += 1) {
    const code = text.charCodeAt(index)
    if (code > 0xff) return undefined
    bytes[index] = code
  }
  return bytes
}

function decodeOnce(text: string) {
  const bytes = MOJIBAKE.test(text) ? bytesOf(text) : undefined
  try {
    return bytes ? new TextDecoder('utf-8', { fatal: true, ignoreBOM: true }).decode(bytes) : text
  } catch {
    return text
  }
}

export function decodeMojibake(text: string, maxRounds = MAX_ROUNDS) {
  let decoded = text
  for (let round = 0; round < maxRounds; round += 1) {
    const next = decodeOnce(decoded)
    if (next === decoded) break
    decoded = next
  }
  return decoded
}

/** Gives garbled lines of a log their letters back, and keeps each line once. */
export function healJsonlText(text: string) {
  const lines = text.split('\n').filter((line) => line.trim())
  let changedLines = 0
  const kept = new Set<string>()
  for (const line of lines) {
    const decoded = decodeMojibake(line)
    if (decoded !== line) changedLines += 1
    kept.add(decoded)
  }
  return {
    healed: [...kept].map((line) => `${line}\n`).join(''),
    totalLines: lines.length,
    changedLines,
    dedupedLines: lines.length - kept.size,
  }
}
