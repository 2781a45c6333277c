import type { BackupArchiveSink } from '../archiveSink'

/** No text holds all jobs of a business, and to hand over a long one holds up the window. */
const FLUSH_SIZE = 1024 * 1024

/** An entry that is written in pieces. */
export function openTextEntry(sink: BackupArchiveSink, path: string, flushSize = FLUSH_SIZE) {
  let pending = ''
  return {
    async add(text: string) {
      pending += text
      if (pending.length < flushSize) return
      const piece = pending
      pending = ''
      await sink.addTextChunk(path, piece, false)
    },
    async close(end: string) {
      await sink.addTextChunk(path, pending + end, true)
    },
  }
}

type TextEntry = ReturnType<typeof openTextEntry>

const INDENT = '  '

/** As the whole list would be written with an indent of two; nothing at all for no rows. */
export async function writeRows(
  sink: BackupArchiveSink,
  path: string,
  rows: AsyncIterable<unknown> | Iterable<unknown>,
  flushSize?: number,
) {
  let entry: TextEntry | undefined
  for await (const row of rows) {
    const text = JSON.stringify(row, null, 2).replaceAll('\n', `\n${INDENT}`)
    const start = entry ? ',' : '['
    entry ??= openTextEntry(sink, path, flushSize)
    await entry.add(`${start}\n${INDENT}${text}`)
  }
  await entry?.close('\n]')
}
