import Papa from 'papaparse'

const startsWith = (bytes: Uint8Array, mark: readonly number[]) =>
  mark.every((byte, index) => bytes[index] === byte)

/** Programs write UTF-8, Excel also UTF-16, and older ones the letters of Windows. */
export function decodeCsvBytes(bytes: Uint8Array): string {
  if (startsWith(bytes, [0xff, 0xfe])) return new TextDecoder('utf-16le').decode(bytes)
  if (startsWith(bytes, [0xfe, 0xff])) return new TextDecoder('utf-16be').decode(bytes)
  try {
    // Strictly: a "�" that an earlier program left in a file in UTF-8 is no sign of another encoding.
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes)
  } catch {
    return new TextDecoder('windows-1252').decode(bytes)
  }
}

const DELIMITERS = [',', ';', '\t']

/** The most frequent one of the header, where it stands in no quotes. */
export function detectCsvDelimiter(firstLine: string): string {
  const plain = firstLine.replace(/"[^"]*"?/g, '')
  const count = (delimiter: string) => plain.split(delimiter).length
  return DELIMITERS.reduce((best, one) => (count(one) > count(best) ? one : best))
}

/** Excel may say first how the columns are parted. */
const SEPARATOR_LINE = /^sep=(.)\n/i

/**
 * A quoted field that ends wrongly or never swallows the rows after it without a word. `brokenLine`
 * is the line of the file where it begins.
 */
export function parseCsv(text: string): { rows: string[][]; brokenLine: number | undefined } {
  const lines = text.replace(/\r\n?/g, '\n')
  const [separator = '', named] = SEPARATOR_LINE.exec(lines) ?? []
  const table = lines.slice(separator.length)
  const delimiter =
    named ?? detectCsvDelimiter(table.slice(0, table.indexOf('\n') + 1 || undefined))
  const { data, errors } = Papa.parse<string[]>(table, { delimiter, newline: '\n' })
  const lineOf = (index: number) => lines.slice(0, separator.length + index).split('\n').length
  const [error] = errors
  return { rows: data, brokenLine: error && lineOf(error.index ?? 0) }
}

/** Spreadsheets put an apostrophe before what is no number or formula; names may begin with one. */
export const cleanCsvValue = (value: string | undefined) =>
  (value ?? '').replace(/^'(?=[\d(+\-=@])/, '').trim()
