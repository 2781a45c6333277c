/*
 * Holds one flag for all saves: whoever gets true from `beginSaving` must call `endSaving`, also
 * after a failure, or later saves are refused.
 */
import { create } from 'zustand'

const useSaving = create(() => ({ isSaving: false }))

export const useIsSaving = () => useSaving((state) => state.isSaving)

/** False while another save runs. */
export function beginSaving() {
  if (useSaving.getState().isSaving) return false
  useSaving.setState({ isSaving: true })
  return true
}

export const endSaving = () => useSaving.setState({ isSaving: false })
