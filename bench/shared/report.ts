import { appendFileSync } from 'node:fs'

type Figure = {
  unit?: string
  /**
   * How long a plain piece of work of the same kind took in the same run. The limit then says how many
   * times as long it may take, and means the same on every machine.
   */
  plain?: number
  /** Leave it out where there is nothing to keep to. */
  atMost?: number
}

const write = (value: number, unit: string) =>
  `${Number(value.toPrecision(3)).toLocaleString('en')} ${unit}`

/** Prints a figure beside its limit, and hands it on to the table that `npm run bench` ends with. */
export function report(what: string, value: number, { unit = 'ms', plain, atMost }: Figure = {}) {
  const compared = plain === undefined ? value : value / plain
  const comparedUnit = plain === undefined ? unit : '×'
  const figure =
    plain === undefined
      ? write(value, unit)
      : `${write(value, unit)} / ${write(plain, unit)} = ${write(compared, '×')}`
  const limit = atMost === undefined ? '' : write(atMost, comparedUnit)
  // Nothing is kept by a figure that is none.
  const isKept = atMost === undefined || compared <= atMost
  console.log(`${isKept ? ' ' : '✗'} ${what}: ${figure}${limit && `, at most ${limit}`}`)
  const { ZELVANO_BENCH_FIGURES: file } = process.env
  if (file) appendFileSync(file, `${JSON.stringify({ what, figure, limit, isKept })}\n`)
  if (!isKept) process.exitCode = 1
}
