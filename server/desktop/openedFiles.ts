import { readFile, stat } from 'node:fs/promises'
import { basename, resolve } from 'node:path'
import { MAX_JOB_FILE_SIZE } from '../../src/host/jobFileMagic'
import { errorText } from '../../src/utils/errorText'
import type { HostEvents } from './hostEvents'

/** A job file that the operating system opened with the application. It is read at once: mail programs remove theirs soon. */
export async function openJobFile(path: string, events: HostEvents) {
  const sourcePath = resolve(path)
  const filename = basename(sourcePath)
  try {
    const { size } = await stat(sourcePath)
    if (size > MAX_JOB_FILE_SIZE) {
      const payload = { reason: 'too_large', filename, sizeBytes: size }
      events.emit('file.onSubJobOpenError', payload)
      return
    }
    events.emit('file.onSubJobOpen', { filename, sourcePath }, await readFile(sourcePath))
  } catch (error) {
    console.error(`Could not open ${sourcePath}: ${errorText(error)}`)
    events.emit('file.onSubJobOpenError', { reason: 'unreadable', filename })
  }
}
