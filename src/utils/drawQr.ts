import { encode } from 'uqr'

/** Neighbouring squares of a row are one piece, so that no printer leaves hairlines between them. */
function drawRow(row: readonly boolean[], y: number) {
  const pieces: string[] = []
  let start = 0
  for (let x = 0; x <= row.length; x++) {
    if (row[x]) continue
    if (x > start) pieces.push(`M${start} ${y}h${x - start}v1H${start}z`)
    start = x + 1
  }
  return pieces.join('')
}

/** The path of a QR code in a square of this size; the border around it stays free. */
export function drawQr(payload: string, border = 0) {
  const { data, size } = encode(payload, { ecc: 'M', border })
  return { size, path: data.map(drawRow).join('') }
}
