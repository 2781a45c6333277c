/** Collects rows by their table and hands them on as soon as they are many, or long. */
export function createPages<Name extends string, Row>(
  write: (name: Name, rows: Row[]) => Promise<unknown>,
  { mostRows, mostSize = Infinity }: { mostRows: number; mostSize?: number },
) {
  const pages = new Map<Name, { rows: Row[]; size: number }>()
  /** The next page is made ready while one reaches the disk. */
  let writing: Promise<unknown> = Promise.resolve()

  async function flush(name: Name) {
    const page = pages.get(name)
    pages.delete(name)
    await writing
    if (page) writing = write(name, page.rows)
    // Told by the next page, or by the end.
    writing.catch(() => {})
  }

  return {
    async add(name: Name, row: Row, size = 0) {
      const page = pages.get(name) ?? { rows: [], size: 0 }
      page.rows.push(row)
      page.size += size
      pages.set(name, page)
      if (page.rows.length >= mostRows || page.size >= mostSize) await flush(name)
    },
    async close() {
      for (const name of [...pages.keys()]) await flush(name)
      await writing
    },
  }
}
