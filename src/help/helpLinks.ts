import { PUBLISHER } from '../utils/publisher'

const mailLink = (address: string | undefined) => address && `mailto:${address}`

/** A paragraph whose link leads nowhere in this build is left out. */
export const HELP_LINKS = {
  video: PUBLISHER.subcontractorVideo,
  privacy: PUBLISHER.privacyWeb,
  privacyMail: mailLink(PUBLISHER.privacyMail),
}

export type HelpLink = keyof typeof HELP_LINKS
