import { workThrough } from '../../dialogs/progress'
import type { NamedBlob } from '../../host/android/androidSharing'
import { isAndroid } from '../../host/detect'
import { downloadBlobs } from '../../host/downloads'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { wait } from '../../utils/wait'

/** Browsers drop files that follow each other too fast. */
const PAUSE_MS = 500

/** The files of several documents, made one after the other. */
export async function downloadAll(
  ids: readonly string[],
  makeFiles: (id: string) => Promise<NamedBlob[]>,
) {
  const { batchDownloadTooltip, downloadPDF } = currentTexts()
  const several = fillPlaceholders(batchDownloadTooltip, { count: ids.length })
  const title = ids.length === 1 ? downloadPDF : several
  const shared: NamedBlob[] = []
  try {
    await workThrough(title, ids, async (id) => {
      const files = await makeFiles(id)
      // A phone asks where they are to go: once, for all of them.
      if (isAndroid()) {
        shared.push(...files)
        return
      }
      await downloadBlobs(files)
      if (id !== ids.at(-1)) await wait(PAUSE_MS)
    })
  } finally {
    await downloadBlobs(shared)
  }
}
