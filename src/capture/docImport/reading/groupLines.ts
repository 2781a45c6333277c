import type { PdfTextLine, TextCell } from '../documentTypes'

/** A text as it stands on the page. */
export type PlacedText = TextCell & { y: number }

type Row = { y: number; cells: TextCell[] }

/** Figures in another size than the names beside them stand on a slightly different height. */
const SAME_LINE = 2

/** Texts closer than this belong to one word. */
const WORD_GAP = 1

/** No figure and no name is longer. */
const LONGEST_CELL = 500

const roundToHalf = (y: number) => Math.round(y * 2) / 2

const byPlace = (a: TextCell, b: TextCell) => a.x - b.x

/** Both from left to right. */
function overlap(a: readonly TextCell[], b: readonly TextCell[]): boolean {
  let [i, j] = [0, 0]
  for (;;) {
    const [one, other] = [a[i], b[j]]
    if (!one || !other) return false
    if (one.x + one.w <= other.x) i++
    else if (other.x + other.w <= one.x) j++
    else return true
  }
}

function joinWords(texts: readonly TextCell[]): TextCell[] {
  const cells: TextCell[] = []
  let parts: string[] = []
  let right = Number.NEGATIVE_INFINITY
  const close = () => {
    const cell = cells.at(-1)
    if (!cell) return
    cell.s = parts.join('').slice(0, LONGEST_CELL)
    cell.w = right - cell.x
  }
  for (const { x, w, s } of texts) {
    if (x - right < WORD_GAP) {
      parts.push(s)
      right = Math.max(right, x + w)
      continue
    }
    close()
    cells.push({ x, w, s })
    parts = [s]
    right = x + w
  }
  close()
  return cells
}

/** The texts of one page as lines from top to bottom. */
export function groupLines(texts: readonly PlacedText[], page: number): PdfTextLine[] {
  const heights = new Map<number, TextCell[]>()
  for (const { x, y, w, s } of texts) {
    const height = roundToHalf(y)
    const line = heights.get(height)
    if (line) line.push({ x, w, s })
    else heights.set(height, [{ x, w, s }])
  }

  const rows: Row[] = []
  for (const [y, cells] of [...heights].sort(([a], [b]) => b - a)) {
    cells.sort(byPlace)
    const near = rows.slice(-2 * SAME_LINE).filter((row) => row.y - y <= SAME_LINE)
    const row = near.findLast((one) => !overlap(one.cells, cells))
    if (row) row.cells = [...row.cells, ...cells].sort(byPlace)
    else rows.push({ y, cells })
  }
  return rows.map(({ y, cells }) => {
    const words = joinWords(cells)
    return { page, y, cells: words, text: words.map(({ s }) => s).join(' ') }
  })
}
