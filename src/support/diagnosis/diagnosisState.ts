import { create } from 'zustand'
import { type DiagnosticsSnapshot, runDiagnostics } from './runDiagnostics'

type Diagnosis = { snapshot?: DiagnosticsSnapshot | undefined; isRunning: boolean }

/** As long as the tab is shown. The mail to support takes the same snapshot along. */
export const useDiagnosis = create<Diagnosis>(() => ({ isRunning: false }))

let latest = 0

/** The last snapshot stays until the new one is there. Nothing when the tab was left meanwhile. */
export async function diagnose(...input: Parameters<typeof runDiagnostics>) {
  latest += 1
  const run = latest
  useDiagnosis.setState({ isRunning: true })
  const snapshot = await runDiagnostics(...input).catch((failure) => {
    console.error('[diagnose] run failed:', failure)
    return undefined
  })
  if (run !== latest) return undefined
  useDiagnosis.setState({ isRunning: false, ...(snapshot && { snapshot }) })
  return snapshot
}

export function endDiagnosis() {
  latest += 1
  useDiagnosis.setState({ snapshot: undefined, isRunning: false })
}
