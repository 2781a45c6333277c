import { workThrough } from '../../app/dialogs/progress'
import { currentTexts } from '../../data/state/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { wait } from '../../utils/wait'

/** Browsers drop files that follow each other too fast. */
const PAUSE_MS = 500

/** The files of several documents, one after the other. */
export function downloadAll(ids: readonly string[], download: (id: string) => Promise<unknown>) {
  const title = fillPlaceholders(currentTexts().batchDownloadTooltip, { count: ids.length })
  return workThrough(title, ids, async (id) => {
    await download(id)
    if (id !== ids.at(-1)) await wait(PAUSE_MS)
  })
}
