/*
 * Builds a small PDF byte by byte. rawPdf collects the objects, numbers them by their place in the
 * list, and writes them out with a table of byte offsets and a trailer; drawTexts makes the
 * drawing commands of one page. References between objects are worked out before the objects
 * exist, so the order of the `add` calls must not change.
 */
import { deflateSync } from 'node:zlib'

const HELVETICA = '/Subtype /Type1 /BaseFont /Helvetica'

/**
 * A PDF written by hand: each page shows the texts of its drawing commands in `font`. `letters` are
 * further fonts, F0 and so on, each with the range of letters that its table names.
 */
export function rawPdf(
  pages: readonly string[],
  { trailer = '', isPackedTwice = false, letters = [] as readonly string[], font = HELVETICA } = {},
): Uint8Array<ArrayBuffer> {
  const objects: Buffer[] = []
  const add = (body: string | Buffer) => objects.push(Buffer.from(body))
  // Objects 1 to 3 are catalog, page tree and font; then each page takes two numbers, one for
  // itself and one for its content. Two pages are 4 and 6, with contents 5 and 7, and further
  // fonts begin at 8.
  const kids = pages.map((_, index) => `${4 + 2 * index} 0 R`)
  const firstFont = 4 + 2 * pages.length
  const fonts = letters.map((_, index) => `/F${index} ${firstFont + 2 * index} 0 R`).join(' ')
  add('<< /Type /Catalog /Pages 2 0 R >>')
  add(`<< /Type /Pages /Kids [${kids.join(' ')}] /Count ${pages.length} >>`)
  add(`<< /Type /Font ${font} >>`)
  for (const [index, content] of pages.entries()) {
    add(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F 3 0 R ${fonts} >> >> /Contents ${5 + 2 * index} 0 R >>`,
    )
    const once = deflateSync(Buffer.from(content, 'latin1'), { level: 9 })
    const packed = isPackedTwice ? deflateSync(once, { level: 9 }) : once
    // Names one decoding step for each time the content was packed.
    const filter = isPackedTwice ? '[/FlateDecode /FlateDecode]' : '/FlateDecode'
    add(
      Buffer.concat([
        Buffer.from(`<< /Length ${packed.length} /Filter ${filter} >>\nstream\n`),
        packed,
        Buffer.from('\nendstream'),
      ]),
    )
  }
  for (const [index, range] of letters.entries()) {
    const table = `1 begincodespacerange <00> <ff> endcodespacerange 1 beginbfrange ${range} endbfrange`
    add(
      `<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /ToUnicode ${firstFont + 2 * index + 1} 0 R >>`,
    )
    add(`<< /Length ${table.length} >>\nstream\n${table}\nendstream`)
  }
  const parts: Buffer[] = [Buffer.from('%PDF-1.7\n')]
  const offsets: number[] = []
  // The 9 bytes of the header line, since offsets count from the start of the file.
  let length = 9
  const write = (part: Buffer) => {
    parts.push(part)
    length += part.length
  }
  for (const [index, object] of objects.entries()) {
    offsets.push(length)
    write(Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), object, Buffer.from('\nendobj\n')]))
  }
  // Each entry has to be exactly 20 bytes, hence the padding and the space before the line break.
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')
  const start = length
  write(
    Buffer.from(
      `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R ${trailer} >>\nstartxref\n${start}\n%%EOF`,
    ),
  )
  // Copies the bytes into an ArrayBuffer of their own.
  return new Uint8Array(Buffer.concat(parts))
}

/** Texts at their places, in points from the lower left corner. */
export const drawTexts = (texts: readonly (readonly [x: number, y: number, text: string])[]) =>
  `BT /F 10 Tf ${texts.map(([x, y, text]) => `1 0 0 1 ${x} ${y} Tm (${text}) Tj`).join(' ')} ET`
