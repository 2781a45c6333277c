import { appendFileSync } from 'node:fs'

type Figure = {
  unit?: string
  /** Leave it out where there is nothing to keep to. */
  atMost?: number
}

/** Prints a figure beside its limit, and hands it on to the table that `npm run bench` ends with. */
export function report(what: string, figure: number, { unit = 'ms', atMost }: Figure = {}) {
  const write = (value: number) => `${Number(value.toPrecision(3)).toLocaleString('en')} ${unit}`
  const limit = atMost === undefined ? '' : write(atMost)
  // Nothing is kept by a figure that is none.
  const isKept = atMost === undefined || figure <= atMost
  console.log(`${isKept ? ' ' : '✗'} ${what}: ${write(figure)}${limit && `, at most ${limit}`}`)
  const { ZELVANO_BENCH_FIGURES: file } = process.env
  if (file)
    appendFileSync(file, `${JSON.stringify({ what, figure: write(figure), limit, isKept })}\n`)
  if (!isKept) process.exitCode = 1
}
