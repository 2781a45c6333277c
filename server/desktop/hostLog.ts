import { appendFileSync } from 'node:fs'
import { appendFile, mkdir, open, rename, stat } from 'node:fs/promises'
import { dirname } from 'node:path'
import { formatLogMessage, maskAddresses } from '../../src/host/hostLog'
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
function writeEntry({ level, prefix, message }: LogLine) {
  const name = LEVELS.includes(level) ? level : 'INFO'
  const text = `${prefix} ${message}`.replace(/\r?\n|\r/g, '\n    ')
  return `${new Date().toISOString()} ${name} ${text}\n`
}

export const createHostLog = (file: string) => ({
  append: (line: LogLine) =>
    withKeyedLock(file, async () => {
      await mkdir(dirname(file), { recursive: true, mode: 0o700 })
      if ((await sizeOf(file)) > ROTATE_AT) await rename(file, `${file}.old`)
      await appendFile(file, writeEntry(line), { mode: 0o600 })
      return { success: true }
    }),
  tail: () => readTail(file),
})

const FOLLOWED = { warn: 'WARN', error: 'ERROR' } as const

/** The installed program has no terminal: what the host itself warns of, or ends with, would be lost. */
export function followHostConsole(file: string) {
  const log = createHostLog(file)
  const describe = (level: string, values: unknown[]) => ({
    level,
    prefix: '[host]',
    message: maskAddresses(formatLogMessage(...values)),
  })
  for (const method of ['warn', 'error'] as const) {
    const write = console[method]
    console[method] = (...values: unknown[]) => {
      write(...values)
      log.append(describe(FOLLOWED[method], values)).catch(() => {})
    }
  }
  process.on('uncaughtExceptionMonitor', (failure) =>
    appendFileSync(file, writeEntry(describe('ERROR', [failure])), { mode: 0o600 }),
  )
}
