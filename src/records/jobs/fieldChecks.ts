/** Whether a field differs between two states of a record. */
export type Differs<Fields> = (a: Fields, b: Fields, name: keyof Fields) => boolean

export function byValue<Fields>(a: Fields, b: Fields, name: keyof Fields) {
  return a[name] !== b[name]
}

export function byFlag<Fields>(a: Fields, b: Fields, name: keyof Fields) {
  return Boolean(a[name]) !== Boolean(b[name])
}

/** A missing text is an empty one. */
export function byText<Fields>(a: Fields, b: Fields, name: keyof Fields) {
  return (a[name] ?? '') !== (b[name] ?? '')
}

/** A missing number is 0. */
export function byNumber<Fields>(a: Fields, b: Fields, name: keyof Fields) {
  return (a[name] ?? 0) !== (b[name] ?? 0)
}

/** Null and a missing value are the same. */
export function byContent<Fields>(a: Fields, b: Fields, name: keyof Fields) {
  return JSON.stringify(a[name] ?? null) !== JSON.stringify(b[name] ?? null)
}

/** Here a field that was set to nothing is a change. */
export function byExactContent<Fields>(a: Fields, b: Fields, name: keyof Fields) {
  return JSON.stringify(a[name]) !== JSON.stringify(b[name])
}
