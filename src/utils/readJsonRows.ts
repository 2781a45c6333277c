import { createTurns } from './eachInTurns'
import { safeJsonParse } from './json'

/** A row of a list, or another member of the outermost object. */
export type JsonPart = {
  /** The member that holds it; empty for the rows of an outermost list. */
  name: string
  /** An empty list comes as a whole, so that it can be told from a missing one. */
  isRow: boolean
  value: unknown
}

/** More than any record holds; a small archive can unpack to more than the device has. */
const LONGEST_ROW = 20 * 1024 * 1024

export const JSON_ROW_TOO_LONG = 'JSON_ROW_TOO_LONG'

const TOO_SHORT = 'Unexpected end of JSON'

const codeOf = (sign: string) => sign.charCodeAt(0)
const [QUOTE, BACKSLASH, COMMA] = ['"', '\\', ','].map(codeOf)
const OPENING = ['{', '['].map(codeOf)
const CLOSING = ['}', ']'].map(codeOf)

async function* decode(source: ReadableStream<Uint8Array>) {
  const decoder = new TextDecoder()
  const reader = source.getReader()
  try {
    for (let next = await reader.read(); !next.done; next = await reader.read()) {
      yield decoder.decode(next.value, { stream: true })
    }
    yield decoder.decode()
  } finally {
    // Whoever stops early needs no more of the file.
    await reader.cancel().catch(() => {})
  }
}

/** Reads on in a text of which only the part around `at` is held. */
function createCursor(source: ReadableStream<Uint8Array>) {
  const pieces = decode(source)
  let text = ''
  let at = 0

  async function readOn() {
    const next = await pieces.next()
    if (next.done) return false
    text = next.value
    at = 0
    return true
  }

  /** The next sign that is no space; empty at the end. */
  async function peek() {
    for (;;) {
      while (at < text.length && /\s/.test(text.charAt(at))) at += 1
      if (at < text.length) return text.charAt(at)
      if (!(await readOn())) return ''
    }
  }

  async function expect(signs: string) {
    const sign = await peek()
    if (sign === '' || !signs.includes(sign)) {
      throw new SyntaxError(sign ? `Unexpected "${sign}" in JSON` : TOO_SHORT)
    }
    at += 1
    return sign
  }

  /** The text of one value, up to the sign that follows it. */
  async function takeValue() {
    let taken = ''
    let depth = 0
    let isText = false
    let isEscaped = false
    for (;;) {
      const start = at
      for (; at < text.length; at += 1) {
        const code = text.charCodeAt(at)
        if (isEscaped) isEscaped = false
        else if (isText) {
          if (code === QUOTE) isText = false
          else if (code === BACKSLASH) isEscaped = true
        } else if (code === QUOTE) isText = true
        else if (code === OPENING[0] || code === OPENING[1]) depth += 1
        else if (code === CLOSING[0] || code === CLOSING[1]) {
          if (depth === 0) return taken + text.slice(start, at)
          depth -= 1
        } else if (code === COMMA && depth === 0) return taken + text.slice(start, at)
      }
      taken += text.slice(start)
      if (taken.length > LONGEST_ROW) throw new Error(JSON_ROW_TOO_LONG)
      if (!(await readOn())) throw new SyntaxError(TOO_SHORT)
    }
  }

  /** With the colon behind it. */
  async function takeName() {
    await expect('"')
    let name = ''
    for (let isEscaped = false; ; ) {
      const sign = text.charAt(at)
      at += 1
      if (sign === '"' && !isEscaped) break
      isEscaped = sign === '\\' && !isEscaped
      name += sign
      if (name.length > LONGEST_ROW) throw new Error(JSON_ROW_TOO_LONG)
      while (at >= text.length) if (!(await readOn())) throw new SyntaxError(TOO_SHORT)
    }
    await expect(':')
    return String(JSON.parse(`"${name}"`))
  }

  return { peek, expect, takeValue, takeName, close: () => pieces.return(undefined) }
}

type Cursor = ReturnType<typeof createCursor>

async function* readList(cursor: Cursor, name: string): AsyncGenerator<JsonPart> {
  await cursor.expect('[')
  if ((await cursor.peek()) === ']') {
    await cursor.expect(']')
    yield { name, isRow: false, value: [] }
    return
  }
  do yield { name, isRow: true, value: safeJsonParse(await cursor.takeValue()) }
  while ((await cursor.expect(',]')) === ',')
}

async function* readMembers(cursor: Cursor): AsyncGenerator<JsonPart> {
  await cursor.expect('{')
  if ((await cursor.peek()) === '}') {
    await cursor.expect('}')
    return
  }
  do {
    const name = await cursor.takeName()
    if ((await cursor.peek()) === '[') yield* readList(cursor, name)
    else yield { name, isRow: false, value: safeJsonParse(await cursor.takeValue()) }
  } while ((await cursor.expect(',}')) === ',')
}

/**
 * Reads a JSON file of any size, one row after the other: those of a list, or of all lists that stand
 * in the outermost object. Throws where the file is damaged, also after rows that were whole. The window
 * gets its turn in between, so no transaction of the caller stays open.
 */
export async function* readJsonRows(source: ReadableStream<Uint8Array>): AsyncGenerator<JsonPart> {
  const cursor = createCursor(source)
  const takeTurns = createTurns()
  try {
    const parts = (await cursor.peek()) === '[' ? readList(cursor, '') : readMembers(cursor)
    for await (const part of parts) {
      yield part
      await takeTurns()
    }
    if (await cursor.peek()) throw new SyntaxError('Unexpected text behind JSON')
  } finally {
    await cursor.close()
  }
}
