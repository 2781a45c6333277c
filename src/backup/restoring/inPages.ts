/** Collects rows by their table and hands them on as soon as they are many, or long. */
export function createPages<Name extends string, Row>(
  write: (name: Name, rows: Row[]) => Promise<unknown>,
  { mostRows, mostSize = Infinity }: { mostRows: number; mostSize?: number },
) {
  const pages = new Map<Name, { rows: Row[]; size: number }>()

  async function flush(name: Name) {
    const page = pages.get(name)
    pages.delete(name)
    if (page) await write(name, page.rows)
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
    },
  }
}
