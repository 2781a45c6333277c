import { useEffect, useState } from 'react'
import { isDialogOpen } from '../../ui/isLayerOpen'

const PAUSE_MS = 1000

/**
 * Comes true once nobody has typed for a moment, nor answers another question: a dialog that opens by
 * itself would take the rest of the word, and Enter for its answer.
 */
export function useQuietMoment() {
  const [isQuiet, setQuiet] = useState(false)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const waitAgain = () => {
      clearTimeout(timer)
      timer = setTimeout(() => (isDialogOpen() ? waitAgain() : setQuiet(true)), PAUSE_MS)
    }
    waitAgain()
    window.addEventListener('keydown', waitAgain, true)
    return () => {
      clearTimeout(timer)
      window.removeEventListener('keydown', waitAgain, true)
    }
  }, [])
  return isQuiet
}
