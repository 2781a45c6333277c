import { positiveRate, readNumber } from '../../engine/values'
import { getIssuerName } from '../../records/contacts/issuerName'
import type { AppSettings } from '../../records/types/settings'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'

/** A business without one shows its name in that place. */
export function Logo({ settings }: { settings: AppSettings }) {
  const source = sanitizeImageUrl(settings.logo)
  if (!source) {
    // Each word is a box of its own, so that "Smart-Repair" moves to the next line as a whole.
    const words = getIssuerName(settings).split(' ')
    return (
      <p className="logo company-name">
        {words.map((word, index) => [
          index > 0 && ' ',
          <span key={`${index} ${word}`}>{word}</span>,
        ])}
      </p>
    )
  }
  const maxHeight = positiveRate(readNumber(settings.logoMaxHeight)) ?? 100
  const name = getIssuerName(settings) || 'Logo'
  return <img className="logo company-name" src={source} alt={name} style={{ maxHeight }} />
}
