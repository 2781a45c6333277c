import { useState } from 'react'
import { errorText } from '../utils/errorText'

/** Runs one action at a time and holds what it threw, to be shown where it was started. */
export function useAction() {
  const [isBusy, setBusy] = useState(false)
  const [problem, setProblem] = useState<string>()
  async function run(action: () => Promise<unknown>) {
    if (isBusy) return
    setBusy(true)
    setProblem(undefined)
    try {
      await action()
    } catch (failure) {
      setProblem(errorText(failure))
    } finally {
      setBusy(false)
    }
  }
  return { isBusy, problem, run }
}
