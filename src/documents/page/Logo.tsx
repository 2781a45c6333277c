import { positiveRate, readNumber } from '../../engine/values'
import { getIssuerName } from '../../records/contacts/issuerName'
import type { AppSettings } from '../../records/types/settings'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'

/** A business without one shows its name in that place. */
export function Logo({ settings }: { settings: AppSettings }) {
  const source = sanitizeImageUrl(settings.logo)
  if (!source) return <p className="logo company-name">{getIssuerName(settings)}</p>
  const maxHeight = positiveRate(readNumber(settings.logoMaxHeight)) ?? 100
  const name = getIssuerName(settings) || 'Logo'
  return <img className="logo company-name" src={source} alt={name} style={{ maxHeight }} />
}
