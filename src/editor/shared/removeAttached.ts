import { type Attachments, changeRows } from '../../jobs/attachments/attachments'
import { takeOverFiles } from '../../jobs/attachments/takeOverFiles'
import { recallJob, useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** Asks nothing, since it can be taken back. */
export function removeAttached<Kind extends { id: string }>(kind: Attachments<Kind>, id: string) {
  const { session } = useOpenJob.getState()
  const texts = currentTexts()
  changeRows(kind, session, (rows) => {
    const index = rows.findIndex((row) => row.id === id)
    const row = rows[index]
    if (!row) return rows
    const restore = () => {
      const job = recallJob(session)
      if (!job) return
      changeRows(kind, job.session, (now) => now.toSpliced(index, 0, row))
      void takeOverFiles(kind, job.session)
    }
    showToast({
      text: texts.attachmentRemoved.replace('{name}', () => kind.nameOf(row) ?? ''),
      action: { label: texts.vaultScanUndo, onClick: restore },
    })
    return rows.toSpliced(index, 1)
  })
}
