import { readFile, stat } from 'node:fs/promises'
import { basename, resolve } from 'node:path'
import { MAX_JOB_FILE_SIZE } from '../../src/host/jobFileMagic'
import { errorText } from '../../src/utils/errorText'
import type { HostEvents } from './hostEvents'

/** Gives how to tell the page of it. */
async function readJobFile(path: string, events: HostEvents) {
  const sourcePath = resolve(path)
  const filename = basename(sourcePath)
  const refuse = (payload: object) => () =>
    void events.emit('file.onSubJobOpenError', { ...payload, filename })
  try {
    const { size } = await stat(sourcePath)
    if (size > MAX_JOB_FILE_SIZE) return refuse({ reason: 'too_large', sizeBytes: size })
    const bytes = await readFile(sourcePath)
    return () => void events.emit('file.onSubJobOpen', { filename, sourcePath }, bytes)
  } catch (error) {
    console.error(`Could not open ${sourcePath}: ${errorText(error)}`)
    return refuse({ reason: 'unreadable' })
  }
}

/**
 * Job files that the operating system opened with the application, in the order in which they were
 * chosen. They are read at once: mail programs remove theirs soon.
 */
export async function openJobFiles(paths: readonly string[], events: HostEvents) {
  for (const reading of paths.map((path) => readJobFile(path, events))) (await reading)()
}
