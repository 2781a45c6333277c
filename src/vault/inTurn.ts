import type { FileOutcome, FileWriter } from './waitingQueue'

/** One after the other: the files of a record are all there, or it goes on waiting. */
export const inTurn =
  (...writers: readonly FileWriter[]): FileWriter =>
  async (id) => {
    let outcome: FileOutcome = 'done'
    for (const write of writers) {
      const written = await write(id)
      if (written === 'away') return written
      if (written === 'failed') outcome = written
    }
    return outcome
  }
