/*
 * Gathers the background of a delegation in foldable sections: the job's price, the partner's
 * contact details and permissions, and the shared key. Contact details come from the snapshot in
 * the assignment, while the app and key status come from the partner's own record, sub. That
 * record may be absent, in which case the key section is left out.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import { keyStatusOf } from '../../records/contacts/partnerKey'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { Section } from '../../ui/Section'
import { useAction } from '../../ui/useAction'
import { KeyStatusBadge } from '../keys/KeyStatusBadge'
import { PartnerKeyFields } from '../keys/PartnerKeyFields'
import { sendKey } from '../sending/sendKey'
import { Permission } from '../terms/Permission'
import { changePartnerKey, retransmitKey } from './changePartnerKey'
import { JobCost } from './JobCost'
import type { DelegatedJob } from './useDelegatedJob'

/** Who he is, what he may do, and how files to him are locked. */
export function PartnerFacts({ delegated }: { delegated: DelegatedJob }) {
  const { t } = useI18n()
  const { assignment, sub } = delegated
  // An assignment without a snapshot gives three undefined values, which the filters below remove.
  const { contactPerson, email, phone } = assignment.subcontractorSnapshot ?? {}
  // The order matters: permissions on the assignment override those on the partner's record, and
  // either may be missing. If the partner may edit in general but the assignment says false, the
  // result is false.
  const permissions = { ...sub?.permissions, ...assignment.permissions }
  const hasApp = partnerHasApp(sub)
  // Editing and creating reports count as given only if the partner has the app, whatever the
  // permissions say. The ban on customer contact doesn't depend on the app and is listed only when
  // it is set.
  return (
    <div className="border-rule -mx-4 border-y">
      <JobCost job={delegated.job} figures={delegated.figures} />
      <Section
        title={t.subcontractors}
        detail={[contactPerson, phone, email].filter(Boolean).join(' · ')}
      >
        <ul className="grid gap-1">
          {[contactPerson, phone, email].filter(Boolean).map((fact) => (
            <li key={fact}>{fact}</li>
          ))}
          <Permission label={t.hasZelvano} isGiven={hasApp} />
          <Permission label={t.subCanEditRapport} isGiven={hasApp && permissions.canEditRapport} />
          <Permission
            label={t.subCanCreateRapports}
            isGiven={hasApp && permissions.canCreateRapports}
          />
          {permissions.noCustomerContact && <li>{t.subPermNoCustomerContact}</li>}
        </ul>
      </Section>
      {sub && hasApp && <KeySection sub={sub} />}
    </div>
  )
}

/**
 * Kept apart so that sub is certain to exist here and the hooks for the key run only when the
 * section is shown.
 */
function KeySection({ sub }: { sub: NonNullable<DelegatedJob['sub']> }) {
  const { t } = useI18n()
  const { company = '' } = useSettings()
  const status = keyStatusOf(sub)
  const { isBusy, problem, run } = useAction()
  // A changed key goes to changePartnerKey at once, as there is no surrounding form to save.
  // Sending it needs both a key and an address on the partner's record, not on the snapshot.
  // Passing it on again is offered only in the status confirmed.
  return (
    <Section title={t.subEncryptionKey} summary={<KeyStatusBadge level={status} />}>
      <PartnerKeyFields
        isGiver
        hasFiles
        company={company}
        status={status}
        encryptionKey={sub.encryptionKey}
        onChange={(key) => changePartnerKey(sub, key)}
      />
      <div className="mt-2 flex flex-wrap gap-2">
        {sub.encryptionKey && sub.email && (
          <Button size="sm" busy={isBusy} onClick={() => void run(() => sendKey(sub))}>
            {t.subKeySendEmail}
          </Button>
        )}
        {status === 'confirmed' && (
          <Button size="sm" onClick={() => void retransmitKey(sub)}>
            {t.subKeyRetransmit}
          </Button>
        )}
      </div>
      {problem && <Notice tone="error">{problem}</Notice>}
    </Section>
  )
}
