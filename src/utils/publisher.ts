import { APP_VERSION_LABEL } from './version'

/**
 * Who gives this program out, and where he can be reached. Whoever builds a release fills it in;
 * what is missing is left out on the screens.
 */
export type Publisher = {
  company?: string
  owner?: string
  street?: string
  place?: string
  /** Its code, such as CH: screens write its name in the language of their reader. */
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

/** Stands in the footer and below the legal texts. */
export const writeNoticeLine = () =>
  `${APP_VERSION_LABEL} · © ${new Date().getFullYear()} ${PUBLISHER.company ?? 'Zelvano'}`
