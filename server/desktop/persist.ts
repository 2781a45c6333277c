import { wait } from '../../src/utils/wait'

const PATIENCE_MS = 20_000

/** A host that is leaving, or has just crashed, holds its place for a moment longer. */
export async function persist<Result>(attempt: () => Promise<Result>) {
  for (const start = Date.now(); ; await wait(200)) {
    try {
      return await attempt()
    } catch (error) {
      if (Date.now() - start > PATIENCE_MS) throw error
    }
  }
}
