import { trimmedText } from '../engine/values'

/** For `patchFields`: the texts without blanks around; empty ones are taken out. */
export const trimTexts = <Row extends object, Name extends keyof Row>(
  row: Row,
  names: readonly Name[],
) =>
  Object.fromEntries(names.map((name) => [name, trimmedText(row[name]) || undefined])) as Partial<
    Record<Name, string>
  >
