import { useEffect, useState } from 'react'
import { isDialogDue } from '../../ui/isLayerOpen'
import { wait } from '../../utils/wait'
import { typingPause } from '../papers/typingPause'

const LOOK_AGAIN_MS = 500

async function quietMoment() {
  await typingPause()
  while (isDialogDue()) {
    await wait(LOOK_AGAIN_MS)
    await typingPause()
  }
}

/**
 * Comes true once nobody types, nor answers another question: a dialog that opens by itself would take
 * the rest of the word, and Enter for its answer.
 */
export function useQuietMoment() {
  const [isQuiet, setQuiet] = useState(false)
  useEffect(() => void quietMoment().then(() => setQuiet(true)), [])
  return isQuiet
}
