import { useState } from 'react'
import { errorText } from '../../utils/errorText'

/** One thing at a time. What fails is told where it was started. */
export function useWork() {
  const [isBusy, setBusy] = useState(false)
  const [failure, setFailure] = useState<string>()
  async function run(work: () => Promise<unknown>) {
    if (isBusy) return
    setBusy(true)
    setFailure(undefined)
    try {
      await work()
    } catch (error) {
      console.error('[insurance]', error)
      setFailure(errorText(error))
    } finally {
      setBusy(false)
    }
  }
  return { isBusy, failure, start: (work: () => Promise<unknown>) => void run(work) }
}
