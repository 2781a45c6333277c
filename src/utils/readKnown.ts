/** A choice that this release offers; a newer one may have stored others. */
export const readKnown = <Value extends string>(
  known: readonly Value[],
  value: string | undefined,
): Value | undefined => known.find((one) => one === value)
