import type { DemoDataSet } from '../../src/data-sets/demoDataSet'

/** One line a record, so that a later run shows what has changed. */
export function writeDataSet(set: DemoDataSet) {
  const lines = Object.entries(set).flatMap(([member, value]) =>
    Array.isArray(value)
      ? [JSON.stringify([member, []]), ...value.map((row) => JSON.stringify([member, row, true]))]
      : [JSON.stringify([member, value])],
  )
  return `${lines.join('\n')}\n`
}
