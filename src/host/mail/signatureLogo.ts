import type { AppSettings } from '../../records/types/settings'
import { blobBytesToBase64 } from '../../utils/base64'
import { rememberLast } from '../../utils/rememberLast'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'
import { logWarn } from '../hostLog'
import { shrinkLogo } from '../photos/imageTools'
import type { EncodedAttachment } from './encodeAttachment'

/** Small, because every mail carries it. */
const MAX_SIZE = { width: 900, height: 300 }
const MAX_BYTES = 200 * 1024
const MAX_SOURCE_LENGTH = 8 * 1024 * 1024

const INLINE_LOGO_CID = 'logo@zelvano'

type LogoSettings = Pick<AppSettings, 'smtpLogoUrl' | 'smtpLogoEmbed' | 'logo'>

/** An address wins over the logo that the documents print. */
export function resolveSignatureLogoMode({ smtpLogoUrl, smtpLogoEmbed, logo }: LogoSettings) {
  if (sanitizeImageUrl(smtpLogoUrl)) return 'url'
  const isEmbedded = smtpLogoEmbed !== false && sanitizeImageUrl(logo).startsWith('data:image/')
  return isEmbedded ? 'embed' : 'none'
}

/** With its attachment where the image travels in the mail. */
export type SignatureLogo = { source: string; attachment?: EncodedAttachment }

async function buildInlineLogo(dataUrl: string): Promise<SignatureLogo | null> {
  if (dataUrl.length > MAX_SOURCE_LENGTH) return null
  try {
    const image = await shrinkLogo(dataUrl, MAX_SIZE)
    if (image.size > MAX_BYTES) return null
    const filename = image.type === 'image/jpeg' ? 'logo.jpg' : 'logo.png'
    const content = await blobBytesToBase64(image)
    const inline = { inline: true, cid: INLINE_LOGO_CID }
    const attachment = { filename, content, contentType: image.type, ...inline }
    return { source: `cid:${INLINE_LOGO_CID}`, attachment }
  } catch (failure) {
    logWarn('[email]', 'The logo cannot go along:', failure)
    return null
  }
}

const inlineLogoOf = rememberLast(buildInlineLogo)

/** Never fails: a mail without its logo is still the mail. */
export async function resolveSignatureLogo(settings: LogoSettings): Promise<SignatureLogo | null> {
  const mode = resolveSignatureLogoMode(settings)
  if (mode === 'none') return null
  if (mode === 'url') return { source: sanitizeImageUrl(settings.smtpLogoUrl) }
  return inlineLogoOf(sanitizeImageUrl(settings.logo))
}
