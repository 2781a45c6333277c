/**
 * Who gives this program out, and where he can be reached. Whoever builds a release fills it in;
 * what is missing is left out on the screens.
 */
export type Publisher = {
  company?: string
  owner?: string
  street?: string
  place?: string
  country?: string
  /** Number in the commercial register or for value-added tax. */
  registration?: string
  phone?: string
  mail?: string
  privacyMail?: string
  supportMail?: string
  web?: string
  privacyWeb?: string
  /** A film that shows the work with subcontractors. */
  subcontractorVideo?: string
}

export const PUBLISHER: Publisher = {}
