import type { AppSettings } from '../../data/records/settings'
import { positiveRate, readNumber } from '../../engine/values'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'

export function Logo({ settings }: { settings: AppSettings }) {
  const source = sanitizeImageUrl(settings.logo)
  const maxHeight = positiveRate(readNumber(settings.logoMaxHeight)) ?? 100
  return source && <img className="logo" src={source} alt="Logo" style={{ maxHeight }} />
}
