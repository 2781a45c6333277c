import { getIssuerName } from '../../records/contacts/issuerName'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/** Says beside what else is to be known that nobody will see from whom the papers are. */
export function warnOfIssuer(warning: string | undefined) {
  if (getIssuerName(useSettings.getState())) return warning
  const t = currentTexts()
  const place = [t.settings, t['settings.nav.betrieb'], t.unternehmensdaten].join(' › ')
  const missing = `${t.issuerMissing} ${fillPlaceholders(t.issuerMissingPlace, { place })}`
  return [warning, missing].filter(Boolean).join(' ')
}
