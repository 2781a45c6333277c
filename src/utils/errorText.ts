type Reword = (failure: unknown) => string | undefined

/** Until the application attaches its own words, each failure speaks for itself. */
let reword: Reword = () => undefined

/** For failures whose own words no user understands. */
export function rewordFailures(words: Reword) {
  reword = words
}

/** What a failure says; anything can be thrown. */
export const errorText = (failure: unknown) =>
  reword(failure) ?? (failure instanceof Error ? failure.message : String(failure ?? ''))
