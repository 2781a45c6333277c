import { ascending } from '../../utils/ascending'
import { canonicalJson } from '../../utils/json'
import { patchFields } from '../../utils/patchFields'
import {
  changedAt,
  fieldChangedAt,
  hasTimes,
  type ListRow,
  listFields,
  readWithField,
  timesOf,
} from './changedRow'

/** Numbers under them are given out: nobody may go back behind the highest. */
const COUNTERS = ['assignedRapportCounter', 'subRapportCounter']

type Fields = { readonly [name: string]: unknown }

/** Two copies of one row, made one by field: who changes a phone number leaves the address alone. */
export function mergeRow<Row extends ListRow>(first: Row, second: Row): Row {
  // What no release with times has saved is merged as ever, by row.
  if (!hasTimes(first) && !hasTimes(second)) {
    return changedAt(second) > changedAt(first) ? second : first
  }
  if (JSON.stringify(first) === JSON.stringify(second)) return first
  const [a, b] = [first, second] as [Fields, Fields]
  const [timesA, timesB] = [timesOf(first), timesOf(second)]

  /** Below zero when that of the second copy stands. The same whichever copy comes first. */
  function compare(name: string): number {
    const other = readWithField(name)
    if (other !== undefined && a[other] !== b[other]) return compare(other)
    if (COUNTERS.includes(name)) {
      const byCount = ascending(Number(a[name] ?? 0), Number(b[name] ?? 0))
      if (byCount !== 0) return byCount
    }
    const byTime = ascending(fieldChangedAt(timesA, name), fieldChangedAt(timesB, name))
    if (byTime !== 0 || a[name] === b[name]) return byTime
    const byContent = ascending(canonicalJson(a[name]), canonicalJson(b[name]))
    return byContent && (ascending(changedAt(first), changedAt(second)) || byContent)
  }

  const order = listFields(first, second, timesA, timesB).map(
    (name) => [name, compare(name)] as const,
  )
  if (order.every(([, sign]) => sign >= 0)) return first
  if (order.every(([, sign]) => sign <= 0)) return second
  const news = order.flatMap(([name, sign]) => (sign < 0 ? [name] : []))
  const changes = Object.fromEntries(news.map((name) => [name, b[name]])) as Partial<Row>
  const times = order.map(([name, sign]) => [
    name,
    fieldChangedAt(sign < 0 ? timesB : timesA, name),
  ])
  // Earlier releases take the newer row.
  const updatedAt = Math.max(changedAt(first), changedAt(second)) + 1
  return {
    ...patchFields(first, changes),
    updatedAt,
    times: { ...Object.fromEntries(times), at: updatedAt },
  }
}
