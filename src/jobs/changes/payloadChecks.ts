import type { JobPayload } from '../../data/records/estimate'

/** The name under which a difference is reported, and what makes one. */
export type Check<Fields> = readonly [name: string, differs: (a: Fields, b: Fields) => boolean]

export type PayloadCheck = Check<JobPayload>

export const findChanges = <Fields>(checks: readonly Check<Fields>[], a: Fields, b: Fields) =>
  checks.filter(([, differs]) => differs(a, b)).map(([name]) => name)

/** Null and a missing value are the same. */
export const contentDiffers = (a: unknown, b: unknown) =>
  JSON.stringify(a ?? null) !== JSON.stringify(b ?? null)

export const byValue = (name: keyof JobPayload): PayloadCheck => [
  name,
  (a, b) => a[name] !== b[name],
]

export const byFlag = (name: keyof JobPayload): PayloadCheck => [
  name,
  (a, b) => Boolean(a[name]) !== Boolean(b[name]),
]

export const byContent = (name: keyof JobPayload): PayloadCheck => [
  name,
  (a, b) => contentDiffers(a[name], b[name]),
]

/** Here a field that was set to nothing is a change. */
export const byExactContent = (name: keyof JobPayload): PayloadCheck => [
  name,
  (a, b) => JSON.stringify(a[name]) !== JSON.stringify(b[name]),
]

/** The check counts only where the condition holds on either side. */
export const whenEither = (
  condition: (job: JobPayload) => boolean,
  [name, differs]: PayloadCheck,
): PayloadCheck => [name, (a, b) => (condition(a) || condition(b)) && differs(a, b)]
