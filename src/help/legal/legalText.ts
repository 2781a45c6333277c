/** A paragraph under its heading, or a list whose items begin with what they are about. */
export type LegalBlock =
  { heading?: string; text: string } | { list: readonly (readonly [name: string, text: string])[] }

export type LegalText = {
  imprint: {
    /** Nobody has filled in the publisher of this build. */
    missing: string
    contact: string
  }
  datenschutz: readonly LegalBlock[]
  haftung: readonly LegalBlock[]
}
