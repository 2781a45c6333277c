/** How the same document can look. */
export type PrintedLook = {
  /** Points by which figures are larger than names. */
  largerFigures?: number
  alignFigures?: 'left' | 'right'
  /** Stands on every page. */
  letterhead?: readonly string[]
  /** Points of empty space that move what follows towards the next page. */
  spaceAbove?: number
}

export type Cell = string | number | undefined

export type PrintedTable = {
  /** Of each column, in points. */
  widths: readonly number[]
  header?: readonly Cell[]
  rows: readonly (readonly Cell[])[]
}

const escapeHtml = (text: Cell) =>
  String(text ?? '')
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')

/** Headings of figures stand above them. */
const isFigure = (cell: Cell) =>
  /^([-\d'’.,]+\*?|[≤>] \d+ mm|Dellen|Anzahl|ZE|Std\.|Preis|Gesamtpr\.)$/.test(String(cell ?? ''))

/** Codes are figures as well, but stand below a name. */
const writeRow =
  (tag: 'td' | 'th', header: readonly Cell[] | undefined) => (cells: readonly Cell[]) =>
    `<tr>${cells
      .map((cell, column) => {
        const isAligned = isFigure(cell) && (!header || isFigure(header[column]))
        return `<${tag}${isAligned ? ' class="figure"' : ''}>${escapeHtml(cell)}</${tag}>`
      })
      .join('')}</tr>`

export const writeTable = ({ widths, header, rows }: PrintedTable) =>
  `<table><colgroup>${widths.map((width) => `<col style="width:${width}pt">`).join('')}</colgroup>${
    header ? `<thead>${writeRow('th', header)(header)}</thead>` : ''
  }<tbody>${rows.map(writeRow('td', header)).join('')}</tbody></table>`

export const writeHeading = (text: string) => `<h2>${escapeHtml(text)}</h2>`

export function writePage(parts: readonly string[], look: PrintedLook = {}) {
  const { largerFigures = 0, alignFigures = 'left', letterhead = [], spaceAbove = 0 } = look
  const top = 28 + 12 * letterhead.length
  return `<!doctype html><html lang="de"><head><meta charset="utf-8"><style>
    @page { size: A4; margin: ${top}pt 28pt 28pt }
    body { font: 8pt Arial, sans-serif; margin: 0 }
    h2 { font-size: 9pt; margin: 8pt 0 2pt; break-after: avoid }
    table { table-layout: fixed; border-collapse: collapse; width: 0 }
    th, td { font-weight: 400; text-align: left; vertical-align: middle; padding: 1pt 4pt 1pt 0 }
    .figure { font-size: ${8 + largerFigures}pt; text-align: ${alignFigures} }
    header { position: fixed; top: ${20 - top}pt; line-height: 12pt }
  </style></head><body>
    <header>${letterhead.map((line) => `<div>${escapeHtml(line)}</div>`).join('')}</header>
    <div style="height:${spaceAbove}pt"></div>
    ${parts.join('\n')}
  </body></html>`
}
