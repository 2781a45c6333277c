/** As the browser has it: the entries are properties of the storage itself. */
export function createStorage(entries: { [key: string]: string } = {}): Storage {
  const storage = Object.create({
    getItem: (key: string) => storage[key] ?? null,
    setItem(key: string, value: string) {
      storage[key] = value
    },
    removeItem(key: string) {
      delete storage[key]
    },
  })
  return Object.assign(storage, entries)
}
