import fc from 'fast-check'
import { expect, it } from 'vitest'
import { safeJsonParse } from './json'
import { JSON_ROW_TOO_LONG, readJsonRows } from './readJsonRows'

/** In pieces that end anywhere, also inside a sign. */
function streamOf(bytes: Uint8Array, size: number) {
  let at = 0
  return new ReadableStream<Uint8Array>({
    pull(controller) {
      if (at >= bytes.length) return controller.close()
      controller.enqueue(bytes.subarray(at, at + size))
      at += size
    },
  })
}

async function readAll(text: string, size = 5) {
  const rows: unknown[] = []
  for await (const { name, isRow, value } of readJsonRows(
    streamOf(new TextEncoder().encode(text), size),
  )) {
    rows.push([name, isRow, value])
  }
  return rows
}

/** Names that could change how objects are built are left out everywhere. */
const withoutUnsafe = (value: unknown) => safeJsonParse(JSON.stringify(value))

it('gives what stands in any file, wherever its pieces end', async () => {
  const lists = fc.dictionary(
    fc.string({ unit: 'binary' }).filter((name) => name !== '__proto__'),
    fc.oneof(fc.array(fc.jsonValue()), fc.jsonValue()),
  )
  await fc.assert(
    fc.asyncProperty(
      lists,
      fc.integer({ min: 1, max: 40 }),
      fc.nat(2),
      async (file, size, indent) => {
        // As texts hold them: a lone half of a sign is written as a replacement.
        const text = JSON.stringify(file, null, indent)
        const expected = Object.entries(JSON.parse(text)).flatMap(([name, value]) =>
          Array.isArray(value) && value.length > 0
            ? value.map((row) => [name, true, withoutUnsafe(row)])
            : [[name, false, withoutUnsafe(value)]],
        )
        expect(await readAll(text, size)).toEqual(expected)
      },
    ),
    { numRuns: 200 },
  )
  expect(await readAll(' \uFEFF[1, {"a": "]"}]'.trim())).toEqual([
    ['', true, 1],
    ['', true, { a: ']' }],
  ])
})

it.each([
  '',
  'null',
  '{',
  '{"a":[1,2',
  '{"a":[1,]}',
  '{"a":[1 2]}',
  '{"a" 1}',
  '{"a":"never ends',
  '[1]]',
  '{"a":1} x',
])('refuses %j', async (text) => {
  await expect(readAll(text)).rejects.toThrow(SyntaxError)
})

it('refuses a row that is longer than any record, while it is read', async () => {
  let bytes = 0
  const endless = new ReadableStream<Uint8Array>({
    pull(controller) {
      controller.enqueue(new TextEncoder().encode(bytes ? 'x'.repeat(1 << 20) : '{"a":["'))
      bytes += 1 << 20
    },
  })
  await expect(readJsonRows(endless).next()).rejects.toThrow(JSON_ROW_TOO_LONG)
  expect(bytes).toBeLessThan(30 * 1024 * 1024)
})
