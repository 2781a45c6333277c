/** Fills the first place of each name. A value is taken as it stands, also with a "$" in it. */
export const fillPlaceholders = (text: string, values: { [name: string]: string | number }) =>
  Object.entries(values).reduce(
    (filled, [name, value]) => filled.replace(`{${name}}`, () => String(value)),
    text,
  )
