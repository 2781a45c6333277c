import { appendFile, mkdir, open, rename, stat } from 'node:fs/promises'
import { dirname } from 'node:path'
import { withKeyedLock } from '../../src/utils/keyedLock'

const LEVELS = ['INFO', 'WARN', 'ERROR']
const ROTATE_AT = 2 * 1024 * 1024
/** The tail is mailed to the support. */
const TAIL_BYTES = 256 * 1024

export interface LogLine {
  level: string
  prefix: string
  message: string
}

const sizeOf = (file: string) =>
  stat(file).then(
    (entry) => entry.size,
    () => 0,
  )

async function readTail(file: string) {
  const size = await sizeOf(file)
  if (size === 0) return ''
  const length = Math.min(size, TAIL_BYTES)
  const handle = await open(file)
  try {
    const { buffer } = await handle.read(Buffer.alloc(length), 0, length, size - length)
    const text = buffer.toString('utf8')
    return length < size ? text.slice(text.indexOf('\n') + 1) : text
  } finally {
    await handle.close()
  }
}

/** Further lines of one message are set in, so that none can pass for an entry of its own. */
export const createHostLog = (file: string) => ({
  append: ({ level, prefix, message }: LogLine) =>
    withKeyedLock(file, async () => {
      await mkdir(dirname(file), { recursive: true })
      if ((await sizeOf(file)) > ROTATE_AT) await rename(file, `${file}.old`)
      const name = LEVELS.includes(level) ? level : 'INFO'
      const text = `${prefix} ${message}`.replace(/\r?\n|\r/g, '\n    ')
      await appendFile(file, `${new Date().toISOString()} ${name} ${text}\n`, { mode: 0o600 })
      return { success: true }
    }),
  tail: () => readTail(file),
})
