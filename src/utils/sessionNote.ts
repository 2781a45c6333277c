/** A word to the next start of this window, and of no other one. */
export const sessionNote = (key: string) => ({
  leave: (text: string) => sessionStorage.setItem(key, text),
  /** Counts once. Every start asks, also where the browser refuses the storage. */
  take() {
    try {
      const text = sessionStorage.getItem(key)
      sessionStorage.removeItem(key)
      return text
    } catch {
      return null
    }
  },
})
