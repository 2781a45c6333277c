import { useEffect } from 'react'
import { isLayerOpen, isQuestionOpen } from '../../ui/isLayerOpen'
import { docImportTarget } from './docImportTarget'

/** A dialog keeps what lies below it; only the import itself goes on with another file. */
const isCovered = () => (docImportTarget.get() ? isQuestionOpen() : isLayerOpen())

async function takeEstimate(event: DragEvent) {
  const [file] = event.dataTransfer?.files ?? []
  // Whoever has a place for files of his own has taken it by now.
  if (event.defaultPrevented || !file || !/\.pdf$/i.test(file.name) || isCovered()) return
  event.preventDefault()
  const { offerImport } = await import('./offerImport')
  offerImport(file)
}

/** A PDF that is dropped anywhere on the window is read for the open job. */
export function useDroppedEstimates() {
  useEffect(() => {
    const take = (event: DragEvent) => void takeEstimate(event)
    document.addEventListener('drop', take)
    return () => document.removeEventListener('drop', take)
  }, [])
}
