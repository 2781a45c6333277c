import { useEffect } from 'react'
import { writeCount } from '../../locales/writeCount'
import { useWaitingPdfs, writeWaitingPdfs } from '../../storage/audit/waitingPdfs'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** Told with the first one: while the work folder is away, each further mail would say it again. */
export function useWaitingPdfsToast() {
  useEffect(() => {
    void writeWaitingPdfs()
    return useWaitingPdfs.subscribe(({ count }, before) => {
      if (count === 0 || before.count > 0) return
      showToast({ text: writeCount(currentTexts(), 'pdfsWaiting', count), tone: 'warning' })
    })
  }, [])
}
