import type { PartyId } from '../../records/types/stamp'

/** Field by field, the record whose value was chosen. */
export type Picks<Row> = { readonly [Name in keyof Row]?: PartyId | undefined }

type Mergeable = { id?: PartyId }

/** What the merged record has: the chosen value, else that of the kept record, else any. */
export function resolveField<Row extends Mergeable, Name extends keyof Row>(
  rows: readonly Row[],
  keptId: PartyId | undefined,
  picks: Picks<Row>,
  name: Name,
): Row[Name] | undefined {
  const findValue = (id: PartyId | undefined) => rows.find((row) => row.id === id)?.[name]
  return (
    findValue(picks[name]) ||
    findValue(keptId) ||
    rows.map((row) => row[name]).find(Boolean) ||
    undefined
  )
}

export const isFieldDifferent = <Row>(rows: readonly Row[], name: keyof Row) =>
  new Set(rows.map((row) => row[name]).filter(Boolean)).size > 1
