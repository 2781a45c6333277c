import { create } from 'zustand'

/** What a dialog is about. The dialog is on screen exactly while a value is set. */
export function createTarget<T>() {
  const useCell = create<{ value: T | null }>(() => ({ value: null }))
  return {
    use: () => useCell((cell) => cell.value),
    get: () => useCell.getState().value,
    open: (value: T) => useCell.setState({ value }),
    close: () => useCell.setState({ value: null }),
  }
}
