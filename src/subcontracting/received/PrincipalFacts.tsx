/*
 * Lists the name, contact, address, phone and e-mail address of the principal, with a badge for
 * his encryption key. Name, address and phone are those sent with the job, while the key comes
 * from the matching principal. Without a match the badge therefore shows `none`.
 */
import { listAddressLines } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'
import { Section } from '../../ui/Section'
import { KeyStatusBadge } from '../keys/KeyStatusBadge'
import type { ReceivedJob } from './describeReceivedJob'

/** Who pays for the work, and whether files to him are locked. */
export function PrincipalFacts({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { origin, principal, principalEmail } = received
  const { senderCompany = '', senderContact, senderBranding } = origin
  const address = listAddressLines(senderBranding, useRegion())
  // Details that are missing stay in as empty values here and are filtered out before rendering.
  const facts = [senderContact, ...address, senderBranding?.phone, principalEmail]
  return (
    <Section
      title={t.subAuftraggeber}
      detail={senderCompany}
      summary={<KeyStatusBadge level={principal?.encryptionKey ? 'active' : 'none'} />}
    >
      <ul>
        {[senderCompany, ...facts].filter(Boolean).map((fact) => (
          <li key={fact}>{fact}</li>
        ))}
      </ul>
    </Section>
  )
}
