/** As the texts for support write what is missing. */
export const orDash = (value: unknown) =>
  value === undefined || value === null || value === '' ? '-' : String(value)

export const quoted = (value: unknown) => `"${orDash(value)}"`
